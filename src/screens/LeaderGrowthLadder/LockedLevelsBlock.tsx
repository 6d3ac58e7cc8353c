/*
 * Lists the levels that lie beyond the next one, each with its locked title and a hint on how to
 * unlock it. The first is a card that can be pressed as a whole and is followed by its rewards;
 * the others are plain cards with a details link. Both kinds open a level through useOpenLevel.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { LglLevel } from '@/api/records/ladder';
import { recordsIn } from '@/api/reply';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { ladderStyles } from './cards/ladderStyles';
import { LevelTitle } from './cards/LevelTitle';
import { RewardList } from './cards/RewardList';
import { useOpenLevel } from './useOpenLevel';
import { ViewDetails } from './ViewDetails';

/**
 * The caller supplies the control at the end of the title row, so both kinds of card share this
 * layout. A level without a name gets an empty one, which keeps "undefined" out of the hint.
 */
function LockedLevelRow({ level, wayIn }: { level: LglLevel; wayIn: ReactNode }) {
  const t = useT();
  const name = level.name ?? '';
  return (
    <>
      <View style={ladderStyles.row}>
        <LevelTitle title={name} locked />
        {wayIn}
      </View>
      <Typography variant="body_text_3" style={ladderStyles.note}>
        {t('screens/LGL/index/unlockNextLevel', { name })}
      </Typography>
    </>
  );
}

/** The levels beyond the next one, which has a card of its own. */
export function LockedLevelsBlock({ levelsAhead }: { levelsAhead?: LglLevel[] | null }) {
  const openLevel = useOpenLevel();
  // The leading comma skips the next level: Iron, Brass, Pearl gives Brass as first and Pearl as
  // the rest. With one level or none, first is undefined and the block is left out.
  const [, first, ...further] = recordsIn(levelsAhead);
  if (!first) return null;

  // The first level's rewards are disabled, as they can't be had yet. Further levels don't list
  // theirs.
  return (
    <View style={ladderStyles.section}>
      <Touchable onPress={() => openLevel(first)} style={ladderStyles.card}>
        <LockedLevelRow
          level={first}
          wayIn={<ChevronRightIcon width={24} height={24} strokeColor={colors.primary} />}
        />
      </Touchable>
      <RewardList rewards={first.rewards} disabled />
      {further.map((level, index) => (
        <View key={index} style={ladderStyles.card}>
          <LockedLevelRow
            level={level}
            wayIn={<ViewDetails of={level.name} onPress={() => openLevel(level)} />}
          />
        </View>
      ))}
    </View>
  );
}

/*
 * Draws a pressable card for one level, with its name and a reset date, and the level's target
 * rings below it. A press hands the level to useOpenLevel, which navigates to the details screen.
 * The rings stand outside the pressable part, so a tap on them opens nothing.
 */
import { View } from 'react-native';

import type { LglLevel } from '@/api/records/ladder';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { ladderStyles } from './cards/ladderStyles';
import { TargetRings } from './cards/TargetProgressRing';
import { useOpenLevel } from './useOpenLevel';
import { formatLadderDate } from './wording';

/**
 * resetsOn may be missing or unreadable. formatLadderDate then gives an empty text, so the label
 * is still drawn, with no date after it.
 */
export function NextLevelCard({ level, resetsOn }: { level: LglLevel; resetsOn?: string | null }) {
  const t = useT();
  const openLevel = useOpenLevel();

  return (
    <View style={ladderStyles.section}>
      <Touchable onPress={() => openLevel(level)} style={ladderStyles.card}>
        <View style={ladderStyles.row}>
          <Typography variant="title_18" style={ladderStyles.rowText}>
            {t('screens/LGL/index/unlock')} {level.name}
          </Typography>
          <ChevronRightIcon width={24} height={24} strokeColor={colors.primary} />
        </View>
        <Typography variant="body_text_3" style={ladderStyles.note}>
          {t('screens/LGL/index/timeLeftToResetTarget')}
          <Typography variant="body_text_2">{formatLadderDate(resetsOn)}</Typography>
        </Typography>
      </Touchable>
      <TargetRings targets={level.eligibility} />
    </View>
  );
}

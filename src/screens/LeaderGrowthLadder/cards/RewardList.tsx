/*
 * Lists rewards as pressable cards with a picture, a title, an optional subtitle and a chevron.
 * RewardList gives the same disabled flag to each card. A disabled card turns grey and its press
 * is switched off, while an enabled one opens the reward's own link.
 */
import { StyleSheet, View } from 'react-native';

import type { LglReward } from '@/api/records/ladder';
import { recordsIn } from '@/api/reply';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { GreyedImage } from '@/components/ui/pictures/GreyedImage';
import { Typography } from '@/components/ui/text/Typography';
import { openLink } from '@/routes/openLink';
import { colors } from '@/theme/colors';

import { ladderStyles, LOCKED_GREY } from './ladderStyles';

function RewardCard({ reward, disabled }: { reward: LglReward; disabled: boolean }) {
  const ink = { color: disabled ? LOCKED_GREY : colors.black };
  const accent = disabled ? LOCKED_GREY : colors.primary;
  // Made into text whatever its type, so that trim() works on a number too. A missing subtitle
  // becomes an empty text, and its line isn't drawn.
  const subTitle = String(reward.sub_title ?? '');
  // A leading star is drawn apart, in the accent colour. " *On orders" is trimmed and becomes a
  // coloured "*" followed by "On orders". A subtitle without the star is shown as it came, spaces
  // included.
  const hasStar = subTitle.trim().startsWith('*');

  return (
    <Touchable
      disabled={disabled}
      onPress={() => openLink(reward.cta_link, reward.cta_type)}
      style={[ladderStyles.card, ladderStyles.row, styles.card]}
    >
      <GreyedImage
        greyed={disabled}
        source={reward.icon}
        resizeMode="contain"
        style={[styles.icon, disabled && styles.faded]}
      />
      <View style={styles.texts}>
        <Typography variant="heading_24" style={[styles.title, ink]}>
          {reward.title}
        </Typography>
        {!!subTitle && (
          <Typography variant="body_text_3" style={ink}>
            {hasStar && <Typography style={{ color: accent }}>*</Typography>}
            {hasStar ? subTitle.trim().slice(1) : subTitle}
          </Typography>
        )}
      </View>
      <ChevronRightIcon width={24} height={24} strokeColor={accent} />
    </Touchable>
  );
}

type Props = { rewards?: LglReward[] | null; disabled?: boolean };

export function RewardList({ rewards, disabled = false }: Props) {
  return recordsIn(rewards).map((reward, index) => (
    <RewardCard key={index} reward={reward} disabled={disabled} />
  ));
}

const styles = StyleSheet.create({
  card: { gap: 14 },
  icon: { width: 60, height: 60 },
  faded: { opacity: 0.5 },
  texts: { flex: 1 },
  title: { fontSize: 30, lineHeight: 44 },
});

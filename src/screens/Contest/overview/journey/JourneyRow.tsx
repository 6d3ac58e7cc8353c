import { StyleSheet, View } from 'react-native';

import { rupeesAsSent } from '@/api/records/money';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/auth';
import type { JourneyStep } from '@/store/slices/contestViews';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';
import { fontFamily } from '@/theme/typography';

import { contestStyles } from '../../contestStyles';
import { StepMark } from './StepMark';

type Props = {
  step: JourneyStep;
  next?: JourneyStep;
  isLit: boolean;
  isCurrent: boolean;
  hasEnded: boolean;
};

function Customers({ step, next, isCurrent, hasEnded }: Props) {
  const t = useT();
  const isHindi = useAppSelector(selectLanguage) !== 'en';
  if (!step.left_side_data) return null;
  const { name, count } = step.left_side_data;
  const isLowered = step.icon === 'finalProgressIcon' || (isCurrent && isHindi);
  const line = [styles.line, isLowered && styles.lowered];

  if (isCurrent && hasEnded) {
    const maxWidth = normalize(isHindi ? 110 : 120);
    return (
      <View style={line}>
        <Typography
          variant="body_text_4"
          numberOfLines={3}
          style={[styles.name, styles.current, { maxWidth }]}
        >
          {name}
        </Typography>
        <Typography variant="title_20" style={styles.current}>
          {count}
        </Typography>
      </View>
    );
  }

  const toNextLevel = Math.abs((next?.left_side_data?.count ?? 0) - (count ?? 0));
  return (
    <>
      <View style={line}>
        <Typography variant="title_18" style={isCurrent ? styles.current : contestStyles.dark}>
          {count}
        </Typography>
        <Typography
          variant="subtitle_16"
          numberOfLines={3}
          style={[styles.name, styles.bold, isCurrent ? styles.current : contestStyles.dim]}
        >
          {name}
        </Typography>
      </View>
      {isCurrent && next && (
        <Typography variant="caption_2" numberOfLines={1} style={[styles.bold, styles.current]}>
          {`${toNextLevel} ${t('screens/Contest/contestDetails/moreRequired')}`}
        </Typography>
      )}
    </>
  );
}

function Bonus({ step: { icon, right_side_data }, isCurrent }: Props) {
  const { name, count } = right_side_data;
  const isFinal = icon === 'finalProgressIcon';

  if (icon === 'startProgressIcon') {
    return (
      <Typography variant="title_18_semi" numberOfLines={2} style={styles.start}>
        {name}
      </Typography>
    );
  }
  return (
    <>
      {!!name && (
        <Typography
          variant="caption_2"
          numberOfLines={2}
          style={isCurrent ? [styles.bold, styles.current, styles.here] : styles.caption}
        >
          {name}
        </Typography>
      )}
      {count != null && (
        <Typography
          variant={isFinal ? 'heading_24' : 'title_18'}
          numberOfLines={1}
          style={[
            styles.amount,
            !name && styles.alone,
            isCurrent && styles.current,
            isFinal && styles.topPrize,
          ]}
        >
          {rupeesAsSent(count)}
        </Typography>
      )}
    </>
  );
}

export function JourneyRow(props: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        <Customers {...props} />
      </View>
      <View style={[styles.middle, props.next && styles.spaced]}>
        <StepMark icon={props.step.icon} isLit={props.isLit} />
      </View>
      <View style={styles.right}>
        <Bonus {...props} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  left: { width: '47%', alignItems: 'flex-end' },
  middle: { width: '15%', alignItems: 'center' },
  spaced: { paddingBottom: 35 },
  right: { width: '38%', alignItems: 'flex-start' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%' },
  lowered: { marginTop: normalize(4) },
  name: { flexShrink: 1, textAlign: 'right' },
  bold: { fontFamily: fontFamily.bold },
  current: { color: colors.color_3782A3 },
  start: { marginTop: normalize(10), lineHeight: 24, color: colors.lightBlack },
  caption: { lineHeight: 24, color: colors.lightBlack },
  here: { lineHeight: 18 },
  amount: { lineHeight: 24, color: colors.mediumBlack },
  alone: { marginTop: normalize(5) },
  // The pale gold can be read on white only with a dark edge.
  topPrize: {
    marginTop: normalize(10),
    lineHeight: 28,
    color: colors.paleGold,
    textShadowColor: colors.light_text_yellow,
    textShadowOffset: { width: 0, height: 0.5 },
    textShadowRadius: 2,
  },
});

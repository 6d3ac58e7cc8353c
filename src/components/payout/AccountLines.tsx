import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

type Props = {
  /** The text whose first letter is a UPI id's badge. Without it the badge shows a bank. */
  initialOf?: string;
  first?: string | null;
  second?: string | null;
  /** The other line is grey. */
  bold?: 'first' | 'second';
};

/** An account's badge, with two lines beside it. */
export function AccountLines({ initialOf, first, second, bold = 'first' }: Props) {
  const line = (text: Props['first'], isBold: boolean) =>
    !!text && (
      <Typography
        variant={isBold ? 'subtitle_16' : 'body_text_3'}
        style={isBold ? styles.bold : styles.grey}
      >
        {text}
      </Typography>
    );

  return (
    <View style={styles.row}>
      <View aria-hidden style={[styles.badge, initialOf !== undefined && styles.upiBadge]}>
        {initialOf === undefined ? (
          <Icon name="bank" color={colors.profileBlue} />
        ) : (
          <Typography variant="title_18" style={styles.bold}>
            {[...initialOf.trim()][0]?.toUpperCase()}
          </Typography>
        )}
      </View>
      <View style={styles.lines}>
        {line(first, bold === 'first')}
        {line(second, bold === 'second')}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.starPill,
  },
  upiBadge: { backgroundColor: colors.accountIcon },
  lines: { flex: 1 },
  bold: { color: colors.mediumBlack },
  grey: { color: colors.lightBlack },
});

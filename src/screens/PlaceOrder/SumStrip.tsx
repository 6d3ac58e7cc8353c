import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CartPageSection } from '@/api/records/cartPage';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';
import { width } from '@/theme/windowMetrics';

export type SumStripProps = {
  strip: CartPageSection<'redBottomStrip'>;
  isBusy: boolean;
  disabled: boolean;
  onOrder: () => void;
};

/** The red strip with the sum and the button that orders it. Children stand above the two. */
export function SumStrip(props: PropsWithChildren<SumStripProps & { isGreyed?: boolean }>) {
  const { strip, isBusy, disabled, isGreyed } = props;
  const ink = isGreyed || disabled ? colors.lightMediumBlack : colors.black;

  return (
    <View style={styles.strip}>
      {props.children}
      <View style={styles.row}>
        <View style={styles.words}>
          <Typography variant="body_text_3" numberOfLines={1} style={styles.white}>
            {strip.subTitle}
          </Typography>
          <View style={styles.amounts}>
            <Typography testID="order-sum" variant="title_18" style={styles.white}>
              {strip.amount}
            </Typography>
            <Typography variant="body_text_3" style={[styles.white, styles.struck]}>
              {strip.amountStrikeThrough}
            </Typography>
          </View>
        </View>
        <Touchable
          testID="place-order"
          aria-label={strip.ctaText}
          aria-busy={isBusy}
          disabled={disabled || isBusy}
          onPress={props.onOrder}
          style={styles.button}
        >
          {isBusy ? (
            <Spinner size="small" />
          ) : (
            <Typography style={[styles.label, { color: ink }]}>{strip.ctaText}</Typography>
          )}
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    paddingHorizontal: 16,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: colors.cartStrip,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 10 },
  words: { flex: 1 },
  amounts: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  white: { color: colors.white },
  struck: { textDecorationLine: 'line-through' },
  button: {
    minWidth: 0.3 * width,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  label: { fontFamily: fontFamily.bold, fontSize: 16, lineHeight: 24 },
});

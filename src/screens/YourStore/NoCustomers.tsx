/*
 * Draws the empty state of the customer screens: a shop picture, a message if there is one, and a
 * button if the caller asks for it. It holds no state and decides nothing about when to appear.
 */
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { Icon } from '@/components/ui/icons/Icon';
import { ShopPicture } from '@/components/ui/pictures/ShopPicture';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { width } from '@/theme/metrics';

/**
 * Leaving out `add` removes the button altogether, whereas `disabled` keeps it in view, greyed and
 * not pressable.
 */
type Props = { message?: string; add?: { label: string; onPress: () => void; disabled?: boolean } };

export function NoCustomers({ message, add }: Props) {
  return (
    <EmptyView picture={<ShopPicture size={140} />} message={message}>
      {add && (
        <Touchable
          disabled={add.disabled}
          style={[styles.button, add.disabled && styles.dimmed]}
          onPress={add.onPress}
        >
          <Icon name="plus" size={20} strokeWidth={2.4} color={colors.white} />
          <Typography variant="title_18" style={styles.label}>
            {add.label}
          </Typography>
        </Touchable>
      )}
    </EmptyView>
  );
}

/**
 * The button's width is worked out once, when the module loads: a width of 400 gives 360.
 */
const styles = StyleSheet.create({
  button: {
    width: width * 0.9,
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 10,
    backgroundColor: colors.primary,
  },
  dimmed: { backgroundColor: colors.lightMediumBlack },
  label: { fontSize: 16, color: colors.white },
});

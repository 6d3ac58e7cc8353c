/*
 * Draws the heading above a section of the customer list, with an update button when the caller
 * passes onUpdate. It keeps no state; reading the contacts again is left to that callback.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { PHONE_BOOK } from './icons';

/**
 * Leaving out onUpdate leaves out the button. Whatever the callback returns is ignored, so an
 * async one fits too.
 */
type Props = { title: string; onUpdate?: () => unknown };

/** A section's title; that of the contacts with the button that reads them again. */
export function AapkeContactsHeader({ title, onUpdate }: Props) {
  const t = useT();
  // The hit slop widens the button's touch area from 36 to 48 in height: 36 + 2 × 6.
  return (
    <View style={styles.header}>
      <Typography role="heading" variant="body_text_2" style={styles.title}>
        {title}
      </Typography>
      {onUpdate && (
        <Touchable onPress={onUpdate} hitSlop={6} style={styles.update}>
          <Icon path={PHONE_BOOK} size={18} color={colors.primary} />
          <Typography variant="body_text_4" style={styles.label}>
            {t('screens/Customer/Customer/update')}
          </Typography>
        </Touchable>
      )}
    </View>
  );
}

/**
 * With the button the header grows to 52, from 36 plus two paddings of 8; without it, minHeight
 * holds it at 44 or more. The title's flex pushes the button to the far edge.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: colors.darkBackground,
  },
  title: { flex: 1, color: colors.lightBlack },
  update: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 36,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: colors.primary,
    backgroundColor: colors.white,
  },
  label: { color: colors.primary },
});

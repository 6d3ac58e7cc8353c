/*
 * Explains why the position is needed and offers one button to allow it. It holds no state: the
 * caller decides when it is visible and what the button does.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/ui/buttons/Button';
import { Dialog } from '@/components/ui/modals/Dialog';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';
import { accentFont, fontSize } from '@/theme/typography';

import { LocationWithoutAddressTexts } from './hindi';
import { LocationPermissionIllustration } from './LocationPermissionIllustration';

/**
 * onAllow closes nothing by itself. In LocationWithoutAddress it starts a new check, which clears
 * the 'denied' answer that visible depends on.
 */
type Props = { visible: boolean; onAllow: () => void };

/** Says why, after a first refusal. Only its button closes it. */
export function LocationPermissionModal({ visible, onAllow }: Props) {
  const t = useT();
  return (
    <Dialog visible={visible} contentStyle={styles.content}>
      <LocationPermissionIllustration />
      <Typography variant="body_text_3" style={styles.reason}>
        {t('screens/LocationWithoutAddress/index/knowYourPelorin')}
      </Typography>
      <Button
        btnText={LocationWithoutAddressTexts.allowLocation}
        fontFamily={accentFont.mulishBold}
        fontSize={fontSize.xl}
        buttonWidth="100%"
        borderRadius={12}
        containerStyle={styles.button}
        onPress={onAllow}
      />
    </Dialog>
  );
}

/**
 * The content centres its children, so the button has to stretch itself to get the full width.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16 },
  reason: { textAlign: 'center', color: colors.mediumBlack },
  button: { alignSelf: 'stretch' },
});

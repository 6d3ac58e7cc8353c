/*
 * Offers a QR code on a screen of its own and a sign-up code to copy. The page owns the
 * visibility: `show` comes in, and both the close button and the QR row answer through `close`.
 * The QR row also passes `referralLink` on to the next screen, while `SignupCode` works by itself
 * and leaves the sheet open.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/buttons/Button';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Input } from '@/components/ui/forms/Input';
import { Dialog } from '@/components/ui/modals/Dialog';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { clipboard } from '@/platform/clipboard';
import { showShortToast } from '@/platform/toast';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectAppSettings } from '@/store/slices/configReducer';
import { colors, designColors } from '@/theme/colors';

import { trackReferral } from '../events';

/**
 * The page passes an empty `signupCode` when the programme has no phone number. `referralLink` may
 * be missing as well, and the QR screen then shows its texts without a picture.
 */
type Props = { show: boolean; close: () => void; referralLink?: string; signupCode: string };

/**
 * The field and the button are joined into one box: the field has no right border, so the button's
 * left edge closes it.
 */
function SignupCode({ code }: { code: string }) {
  const t = useT();

  async function copy() {
    // An empty code stops here, before the clipboard is touched. The toast and the event wait for
    // a truthy answer from `copy`, so an attempt without one is neither announced nor counted.
    if (!code || !(await clipboard.copy(code))) return;
    showShortToast(t('screens/ReferEarn/codeCopied'));
    trackReferral('code');
  }

  return (
    <View style={styles.code}>
      <Typography variant="body_text_3" style={styles.grey}>
        {t('screens/ReferEarn/copyCodekare')}
      </Typography>
      <View style={styles.joined}>
        <Input
          readOnly
          aria-label={t('screens/ReferEarn/copyCodekare')}
          value={code}
          style={styles.field}
        />
        <Button
          btnText={t('screens/ReferEarn/copyCode')}
          buttonWidth={92}
          height={42}
          fontSize={13}
          buttonColor={colors.white}
          borderColor={colors.primary}
          textColor={colors.primary}
          buttonStyle={styles.copy}
          onPress={() => void copy()}
        />
      </View>
    </View>
  );
}

/** The two other ways to refer. Neither the back key nor the veil closes it. */
export function ReferInviteSheet({ show, close, referralLink, signupCode }: Props) {
  const t = useT();
  const { navigate } = useAppNavigation();
  // Without a referral entry in the settings this is undefined, and the sheet begins with its
  // heading instead of a picture.
  const picture = useAppSelector(selectAppSettings).LEADER_TO_LEADER_REFERRAL?.REFERRAL_MODAL;

  // The page keeps the sheet's state, and navigating does not change it. Without the call to
  // `close`, `show` would stay true after the move to the QR screen.
  function showQrCode() {
    close();
    navigate('ReferQRScreen', { referralLink });
  }

  return (
    <Dialog visible={show} contentStyle={styles.content}>
      <IconButton name="close" label={t('common/close')} onPress={close} style={styles.close} />
      {!!picture && <CachedImage source={picture} style={styles.picture} />}
      <Typography role="heading" variant="title_18" style={styles.title}>
        {t('screens/ReferEarn/inviteFriends')}
      </Typography>
      <Typography variant="body_text_3" style={styles.grey}>
        {t('screens/ReferEarn/chooseType')}
      </Typography>
      <Touchable onPress={showQrCode} style={styles.qr}>
        <CachedImage source={referralLink} style={styles.thumbnail} />
        <Typography variant="subtitle_16" style={styles.link}>
          {t('screens/ReferEarn/referFromQRCode')}
        </Typography>
      </Touchable>
      <SignupCode code={signupCode} />
    </Dialog>
  );
}

/**
 * The field has the button's height of 42, so their borders line up, and its vertical padding of 0
 * leaves that height to the text. `minWidth: 0` lets the field give way to the button, which is 92
 * wide. In `copy` the two left corners override the general radius, which keeps the joint
 * straight.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: 32 },
  close: { position: 'absolute', top: 2, right: 2 },
  picture: { width: 100, height: 65, borderRadius: 8 },
  title: { marginTop: 12, textAlign: 'center' },
  grey: { color: colors.lightBlack },
  qr: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, marginVertical: 12 },
  thumbnail: { width: 20, height: 20 },
  link: { color: colors.primary },
  code: {
    alignSelf: 'stretch',
    gap: 6,
    paddingTop: 16,
    borderTopWidth: 1,
    borderTopColor: colors.lighterBlack,
  },
  joined: { flexDirection: 'row' },
  field: {
    flex: 1,
    minWidth: 0,
    height: 42,
    paddingHorizontal: 12,
    paddingVertical: 0,
    fontSize: 16,
    borderWidth: 1,
    borderRightWidth: 0,
    borderColor: designColors.gray4,
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
  },
  copy: { borderRadius: 8, borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
});

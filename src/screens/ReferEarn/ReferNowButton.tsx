/*
 * Records the press and then opens WhatsApp with the referral text and picture. They come from the
 * `wa` prop when there is one and from the referral summary otherwise.
 */
import { StyleSheet } from 'react-native';

import { getReferredCustomersV2, type ReferralShare } from '@/api/referrals';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useFirstPress } from '@/behaviour/useFirstPress';
import { shareOnWhatsapp } from '@/components/sharing/shareOnWhatsapp';
import { Button } from '@/components/ui/buttons/Button';
import { useT } from '@/i18n';
import { showShortToast } from '@/platform/toast';

import { trackReferral } from './events';

type Props = {
  on: 'mainPage' | 'stepsPage';
  /** Without it, the referral summary is asked for the text and the picture. */
  wa?: ReferralShare;
};

export function ReferNowButton({ on, wa }: Props) {
  const t = useT();

  async function share(content?: ReferralShare | null) {
    // One of the two is enough to share, so the toast appears only when text and picture are both
    // missing or empty.
    if (!content?.waMsg && !content?.waImage) return showShortToast(t('common/tryLater'));
    await shareOnWhatsapp({ message: content.waMsg, image: content.waImage });
  }

  async function referKare() {
    trackReferral(on);
    if (wa) return share(wa);
    // A falsy result here ends the press silently. An accepted summary without `referralMetaInfo`
    // still reaches `share`, as undefined, and ends in the toast.
    const summary = await ifAccepted(getReferredCustomersV2());
    if (summary) await share(summary.body?.referralMetaInfo);
  }

  return (
    <Button
      btnText={t('screens/ReferEarn/referNow')}
      buttonWidth="100%"
      height={56}
      borderRadius={10}
      containerStyle={styles.band}
      onPress={useFirstPress(referKare)}
    />
  );
}

const styles = StyleSheet.create({ band: { paddingHorizontal: 16, paddingVertical: 12 } });

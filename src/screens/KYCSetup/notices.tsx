/*
 * Draws the coloured boxes of the KYC screen: a banner for the state of the whole record and a red
 * box for a comment. Both end in Notice, which knows nothing of statuses; the banner looks its
 * words and colours up in a table.
 */
import { StyleSheet, View } from 'react-native';

import type { KycStatus } from '@/api/kyc';
import { Icon } from '@/components/ui/icons/Icon';
import type { IconName } from '@/components/ui/icons/iconPaths';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { KYCSetupTexts } from './hindi';

type NoticeProps = { icon: IconName; color: string; tint: string; title?: string; text: string };

const BLUE = { color: colors.noticeBlue, tint: colors.noticeBlueTint };
const RED = { color: colors.primary, tint: colors.noticeRedTint };

/**
 * Partial, because a status may go without a banner: NONE has no entry, so the lookup gives
 * undefined and nothing is drawn.
 */
const BANNERS: Partial<Record<KycStatus, NoticeProps>> = {
  PROCESSING: {
    ...BLUE,
    icon: 'clock',
    title: KYCSetupTexts.inProcess,
    text: KYCSetupTexts.inProcessMore,
  },
  REJECTED: {
    ...RED,
    icon: 'closeCircle',
    title: KYCSetupTexts.rejected,
    text: KYCSetupTexts.rejectedMore,
  },
  VERIFIED: {
    ...BLUE,
    icon: 'checkCircle',
    title: 'Congratulations !',
    text: KYCSetupTexts.verifiedMore,
  },
  PARTIALLY_VERIFIED: {
    color: colors.plain_green,
    tint: colors.shadowLighter,
    icon: 'info',
    title: KYCSetupTexts.partlyVerified,
    text: KYCSetupTexts.partlyVerifiedMore,
  },
};

/**
 * The title is optional: without one, as for a comment, the icon shrinks from 32 to 22.
 */
function Notice({ icon, color, tint, title, text }: NoticeProps) {
  return (
    <View style={[styles.box, { borderColor: color, backgroundColor: tint }]}>
      <Icon name={icon} size={title ? 32 : 22} color={color} />
      <View style={styles.words}>
        {!!title && <Typography variant="body_text_2">{title}</Typography>}
        <Typography variant="body_text_3" style={styles.text}>
          {text}
        </Typography>
      </View>
    </View>
  );
}

/**
 * A record without a status falls back to NONE and so shows no banner.
 */
export function KycStatusBanner({ statusText = 'NONE' }: { statusText?: KycStatus }) {
  const banner = BANNERS[statusText];
  return banner ? <Notice {...banner} /> : null;
}

/**
 * Null, undefined and an empty string draw nothing, so callers can pass the comment on unchecked.
 */
export function KycCommentBox({ kycComment }: { kycComment?: string | null }) {
  if (typeof kycComment !== 'string' || !kycComment) return null;
  return <Notice {...RED} icon="comment" text={kycComment} />;
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
  },
  words: { flex: 1, gap: 2 },
  text: { color: colors.mediumBlack },
});

/*
 * Previews a group offer in a bottom sheet: the picture and the text of the message, with the
 * share button in the footer. The sheet keeps no state, as `GroupBuyBanner` decides when it shows
 * and lends it the same `share` that the banner uses.
 */
import { StyleSheet } from 'react-native';

import type { GroupBuyItem } from '@/api/pages';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { EntityPicture } from '../EntityPicture';
import { CmsTexts } from '../hindi';
import { WhatsAppShareButton } from '../WhatsAppShareButton';

type Props = {
  visible: boolean;
  offer: GroupBuyItem;
  /** Of the picture. */
  height: number;
  /**
   * Sharing does not call `onClose`, so it leaves `visible` as it was.
   */
  onShare: () => void;
  onClose: () => void;
};

/** The offer as the customers will get it. */
export function GroupBuyDetails({ visible, offer, height, onShare, onClose }: Props) {
  // The picture meant for the message comes first; the banner's own stands in when that is missing
  // or empty.
  const t = useT();
  return (
    <BottomSheet
      visible={visible}
      onClose={onClose}
      title={t('components/Cards/groupOffer')}
      testID="group-buy-details"
      footer={
        <WhatsAppShareButton
          title={CmsTexts.share}
          semiBold
          onShare={onShare}
          wrapperStyles={styles.share}
        />
      }
    >
      <EntityPicture
        image_link={offer.share_image || offer.image_link}
        height={height}
        borderRadius={10}
      />
      <Typography variant="body_text_1" style={styles.text}>
        {offer.share_text}
      </Typography>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: 16, color: colors.mediumBlack },
  share: { width: '100%', height: 48 },
});

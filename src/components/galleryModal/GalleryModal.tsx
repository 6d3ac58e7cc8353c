/*
 * Shows pictures in a full-window modal that is paged by swiping or with arrows, with a button for
 * the offer on the current page. Gallery holds the page number, which both the arrows and the
 * pager's settling update, and the number picks the item whose button is shown. Closing is left to
 * the caller: the gallery only calls handleGalleryModalOpen, and the caller must then turn
 * showModal off.
 */
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { VIEW_OFFER_MODAL } from '@/analytics/eventConstants';
import type { Id } from '@/api/reply';
import { Button } from '@/components/ui/buttons/Button';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Icon } from '@/components/ui/icons/Icon';
import { WhatsAppLogoIcon } from '@/components/ui/icons/WhatsappIcon';
import { Modal } from '@/components/ui/modals/Modal';
import { Pager, type PagerHandle } from '@/components/ui/pagers/Pager';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Pressable } from '@/components/ui/press/Pressable';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

/** With a `url` it is an offer: one for customers is shared, any other is opened. */
export type GalleryItem = { image: string; url?: string; promotion_type?: string; id?: Id };

type Props = {
  data?: GalleryItem[];
  showModal?: boolean;
  /**
   * Counted from zero and read only when the gallery is built; a change while it is open doesn't
   * turn the page.
   */
  clickedIndex?: number;
  /** Called to close the gallery. */
  handleGalleryModalOpen?: () => void;
  shareOfferOnWhatsapp?: (image: string, url: string) => void;
  onClickTlOffer?: (url: string) => void;
};

const SPENT_ARROW = '#aaa';

/**
 * The way is also a key into the styles and the end of the translation key, so a new value needs
 * an entry in both.
 */
type ArrowProps = { way: 'previous' | 'next'; disabled: boolean; onPress: () => void };

function Arrow({ way, disabled, onPress }: ArrowProps) {
  const t = useT();
  return (
    <Pressable
      role="button"
      aria-label={t(`components/GalleryModal/${way}`)}
      disabled={disabled}
      hitSlop={12}
      onPress={onPress}
      style={[styles.arrow, styles[way]]}
    >
      <Icon
        name={way === 'next' ? 'chevronRight' : 'chevronLeft'}
        size={18}
        strokeWidth={2.5}
        color={disabled ? SPENT_ARROW : colors.white}
      />
    </Pressable>
  );
}

/**
 * Takes the gallery's props along with the item, because the press needs the close handler as well
 * as the two offer handlers.
 */
function OfferButton({ item, ...gallery }: Props & { item: GalleryItem }) {
  const t = useT();
  const { image, url = '', promotion_type } = item;
  // Just these two spellings count as shared; any other value, or none, gets the button that opens
  // the offer.
  const isShared = promotion_type === 'customer' || promotion_type === 'Customer';
  // A missing url becomes '' and a placeholder such as '#' has one character, so neither gets a
  // button.
  if (url.length < 2) return null;

  function press() {
    // Closing comes first, so that whatever the offer opens doesn't start beneath the gallery.
    gallery.handleGalleryModalOpen?.();
    if (isShared) gallery.shareOfferOnWhatsapp?.(image, url);
    else gallery.onClickTlOffer?.(url);
  }

  return (
    <Button
      btnText={t(`components/GalleryModal/${isShared ? 'share' : 'viewOffer'}`)}
      buttonColor={isShared ? colors.lima : colors.primary}
      iconForStdBtn={isShared && <WhatsAppLogoIcon />}
      buttonWidth="100%"
      height={40}
      borderRadius={20}
      fontSize={14}
      containerStyle={styles.offer}
      onPress={press}
    />
  );
}

function Gallery(props: Props) {
  const { data = [], clickedIndex = 0, handleGalleryModalOpen } = props;
  const t = useT();
  const { width } = useWindowDimensions();
  const pager = useRef<PagerHandle>(null);
  // The page at rest, or the one an arrow is heading for.
  const [index, setIndex] = useState(clickedIndex);
  // Undefined for an empty list or an index outside it; the offer button is then left out.
  const item = data[index];

  // Sets the number at once instead of waiting for the pager to settle, so a quick second press on
  // an arrow counts from the new page. There is no range check here: the arrows are disabled at
  // both ends.
  function turnTo(next: number) {
    setIndex(next);
    pager.current?.goTo(next);
  }

  // The controls follow the pager so that they lie over the pictures. Sizes come from the window's
  // width alone: at 400, a picture's box is 360 by 540. A single picture gets no arrows.
  return (
    <View testID="gallery" style={styles.stage}>
      <Pager ref={pager} initialPage={clickedIndex} onSettle={setIndex}>
        {data.map(({ image }, at) => (
          <CachedImage
            key={`gallery-item-${at}`}
            source={image}
            resizeMode="contain"
            accessibilityLabel={t('components/GalleryModal/picture', { number: at + 1 })}
            style={[styles.picture, { width: 0.9 * width, height: 1.35 * width }]}
          />
        ))}
      </Pager>
      {data.length > 1 && (
        <>
          <Arrow way="previous" disabled={index <= 0} onPress={() => turnTo(index - 1)} />
          <Arrow way="next" disabled={index >= data.length - 1} onPress={() => turnTo(index + 1)} />
        </>
      )}
      {item && <OfferButton {...props} item={item} />}
      <IconButton
        name="close"
        color={colors.white}
        label={t('common/close')}
        onPress={handleGalleryModalOpen}
        style={styles.cross}
      />
    </View>
  );
}

/** Pictures over the whole window. It is built anew at each opening, on the tapped picture. */
export function GalleryModal(props: Props) {
  // onRequestClose answers Android's back button, which must go through the caller too, as
  // showModal is the caller's state.
  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="fade"
      visible={!!props.showModal}
      eventName={VIEW_OFFER_MODAL}
      onRequestClose={() => props.handleGalleryModalOpen?.()}
    >
      <SafeAreaView style={styles.veil}>
        <Gallery {...props} />
      </SafeAreaView>
    </Modal>
  );
}

/**
 * The negative margin is half the arrow's height and centres it on the 50% line; the offer button
 * is centred by a left of 25% and a width of 50%.
 */
const styles = StyleSheet.create({
  veil: { flex: 1, backgroundColor: colors.darkestVeil },
  stage: { flex: 1, justifyContent: 'center', paddingVertical: 16 },
  picture: { alignSelf: 'center' },
  cross: { position: 'absolute', top: 15, right: 5 },
  arrow: {
    position: 'absolute',
    top: '50%',
    width: 30,
    height: 30,
    marginTop: -15,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: colors.darkestVeil,
  },
  previous: { left: 15 },
  next: { right: 15 },
  offer: { position: 'absolute', bottom: 15, left: '25%', width: '50%' },
});

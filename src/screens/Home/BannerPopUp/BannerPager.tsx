/*
 * Shows the pop-up banners as pages under a veil, one page for each entry of images. The swiped
 * page lives in one piece of state here, which feeds the bars above and the dots below. Taps go
 * back to the parent: a clickable banner through handleBannersClick, the veil and the cross
 * through closeModal. Nothing in here closes the pop-up by itself.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PopUpBanner } from '@/api/records/popUp';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { HoldModals } from '@/components/ui/modals/modalHold';
import { Pager, type PagerHandle } from '@/components/ui/pagers/Pager';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Pressable } from '@/components/ui/press/Pressable';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { VeiledModal } from '../VeiledModal';
import { BannerDots, PagerBars } from './pageMarks';

type PageProps = { banner: PopUpBanner; label: string; onPress: () => void };

function BannerPage({ banner, label, onPress }: PageProps) {
  const picture = (
    <CachedImage
      source={{ uri: banner.banner_url ?? '' }}
      resizeMode="contain"
      accessibilityLabel={label}
      style={styles.picture}
    />
  );

  // A banner that isn't clickable stays a plain view, without the button role, so its onPress is
  // never handed on.
  if (!banner.clickable) return <View style={styles.page}>{picture}</View>;
  return (
    <Pressable role="button" aria-label={label} style={styles.page} onPress={onPress}>
      {picture}
    </Pressable>
  );
}

type Props = {
  images: PopUpBanner[];
  handleBannersClick: (banner: PopUpBanner) => void;
  closeModal: () => void;
};

export function BannerPager({ images, handleBannersClick, closeModal }: Props) {
  const t = useT();
  const pager = useRef<PagerHandle>(null);
  // Set only from the pager's onPageChange. A picked dot calls goTo and the marks follow once the
  // pager reports the page.
  const [page, setPage] = useState(0);
  const count = images.length;

  // HoldModals keeps other modals that wait for a turn closed for as long as this one is mounted.
  // Pages and dots build their labels from the same index + 1 and count.
  return (
    <VeiledModal testID="banner-pop-up" style={styles.veil} onClose={closeModal}>
      <HoldModals />
      <PagerBars count={count} activeIndex={page} />
      <Pager ref={pager} style={styles.pager} onPageChange={setPage}>
        {images.map((banner, index) => (
          <BannerPage
            key={index}
            banner={banner}
            label={t('screens/Home/BannerPopUp/offer', { number: index + 1, count })}
            onPress={() => handleBannersClick(banner)}
          />
        ))}
      </Pager>
      <BannerDots count={count} activeIndex={page} onPick={(next) => pager.current?.goTo(next)} />
      <IconButton
        name="close"
        label={t('common/close')}
        style={styles.close}
        onPress={closeModal}
      />
    </VeiledModal>
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: colors.darkVeil },
  pager: { flex: 1, marginVertical: 20 },
  page: { flex: 1, alignItems: 'center' },
  picture: { flex: 1, width: '90%' },
  close: {
    alignSelf: 'center',
    width: 50,
    height: 50,
    marginVertical: 20,
    borderRadius: 25,
    backgroundColor: colors.white,
  },
});

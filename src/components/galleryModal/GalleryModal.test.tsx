/*
 * Checks which button an offer gets from its promotion_type, and that pressing it closes the
 * gallery before it shares or opens the offer.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '../../../testing/screen';
import { GalleryModal } from './GalleryModal';

const image = 'https://example.test/offer.png';
const url = 'https://example.test/offer';

test.each([
  ['Customer', 'शेयर करें', ['share', image, url]],
  ['leader', 'ऑफ़र देखें', ['open', url]],
])('the button of a %s offer closes the gallery, then acts', async (promotion_type, label, act) => {
  // Collects the calls of all three handlers in one list, so that their order can be compared too.
  const done: unknown[] = [];
  const Offers = () => (
    <GalleryModal
      showModal
      data={[
        { image, url: '#' },
        { image, url, promotion_type },
      ]}
      handleGalleryModalOpen={() => done.push('close')}
      shareOfferOnWhatsapp={(...offer) => done.push('share', ...offer)}
      onClickTlOffer={(address) => done.push('open', address)}
    />
  );
  await renderScreen('ProductDetails', { draw: Offers });
  // The first picture's url is a single '#', which is too short to count as an offer, so neither
  // label may show.
  expect(screen.queryByText(/शेयर करें|ऑफ़र देखें/)).toBeNull();
  fireEvent.press(screen.getByLabelText('अगली फ़ोटो'));
  fireEvent.press(screen.getByText(label));
  expect(done).toEqual(['close', ...act]);
});

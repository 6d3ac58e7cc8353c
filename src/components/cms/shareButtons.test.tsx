/*
 * Checks that three share controls ignore the second press of a double tap. The clock is mocked,
 * so the gaps between taps are exact.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '../../../testing/screen';
import { GreenShareButton } from './GreenShareButton';
import { ListingHeader } from './ListingHeader/ListingHeader';
import { WhatsAppShareButton } from './WhatsAppShareButton';

const share = jest.fn();

test.each([
  ['a banner', () => <WhatsAppShareButton onShare={share} />],
  ['a picture', () => <GreenShareButton onPress={share} />],
  ['a list', () => <ListingHeader showSearch={false} shareOnWhatsapp={share} />],
])('a double tap shares %s once, and a later tap again', async (_what, draw) => {
  await renderScreen('Home', { draw });
  const clock = jest.spyOn(performance, 'now');
  // Returns the running total of shares, not those of this tap. The last button is pressed because
  // a control may draw others before it.
  const sharesAfterTapAt = (ms: number) => {
    clock.mockReturnValue(ms);
    fireEvent.press(screen.getAllByRole('button').at(-1)!);
    return share.mock.calls.length;
  };
  // The first tap comes at time 0 and must count, so a guard can't treat 0 as the time of an
  // earlier tap.
  expect([0, 200, 2000].map(sharesAfterTapAt)).toEqual([1, 1, 2]);
});

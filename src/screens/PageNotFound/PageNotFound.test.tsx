/*
 * Checks where the not-found screen leads when it is left, and what it reports. The routes still
 * open afterwards tell where she landed.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { NavigationService } from '@/routes/NavigationService';
import { setLanguage } from '@/store/slices/auth';

import { outbox } from '../../../testing/outbox';
import { openRoutes, pressBackKey, renderScreen } from '../../../testing/screen';

// Each row is crossed with both ways of leaving. Search is not a screen to return to here, so it
// leads Home; ShopPerformance is, and just the screens above it are closed.
describe.each([
  [undefined, 'Go to Home', ['Home']],
  [{ previousScreen: 'Search' }, 'Go to Home', ['Home']],
  [{ previousScreen: 'ShopPerformance' }, 'Go to Shop Performance', ['Home', 'ShopPerformance']],
])('opened with %j', (params, label, routesAfter) => {
  test.each([
    ['its button', () => fireEvent.press(screen.getByRole('button', { name: label }))],
    ['the back key', pressBackKey],
  ])(`%s does "${label}"`, async (_, leave) => {
    await renderScreen('PageNotFound', {
      params,
      beneath: ['Home', 'ShopPerformance', 'ProductDetails'],
      after: [setLanguage('en')],
    });
    leave();
    expect(openRoutes()).toEqual(routesAfter);
  });
});

// The back key closes Search alone, and coming into view again must not add a second event.
test('under another screen it lets the back key go, and is reported only once', async () => {
  await renderScreen('PageNotFound', { params: { slug: 'aloo' } });
  act(() => NavigationService.push('Search'));
  pressBackKey();
  expect(openRoutes()).toEqual(['Home', 'PageNotFound']);
  expect(outbox('event')).toEqual([{ name: 'Not found screen', payload: { slug: 'aloo' } }]);
});

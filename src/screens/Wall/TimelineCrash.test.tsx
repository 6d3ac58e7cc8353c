/*
 * Renders the crash page by itself, presses its retry button and expects the Timeline route to be
 * shown.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { t } from '@/i18n';

import { renderScreen, shownRoute } from '../../../testing/screen';

test('the error page leads to the feed', async () => {
  await renderScreen('TimelineCrash');
  fireEvent.press(screen.getByText(t('screens/TimelineCrash/tryAgain')));
  expect(shownRoute().name).toBe('Timeline');
});

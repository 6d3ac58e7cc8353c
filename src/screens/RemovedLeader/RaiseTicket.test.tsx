/*
 * Sends the support form as a suspended and as a removed leader, and checks the path, the bodies
 * and the route left open.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { leaderPhones } from '../../../service/neighbourhood/leaderPhones';
import { openRoutes } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { press, supportDesk } from '../../../testing/support';

const remote = withLocalService();
const open = supportDesk(remote);

// The flag is text, as route params can be. The reason is expected back untrimmed, and an empty
// one is accepted.
test.each([
  [leaderPhones.suspended, 'true', '/leader/unsuspend-me', ' Sorry\n'],
  [leaderPhones.discarded, undefined, '/leader/undiscard-me', ''],
])(
  '%s asks with consent, once a press, and again after a failure',
  async (phone_number, isLeaderSuspended, path, reason) => {
    await open('RaiseTicket', { isLeaderSuspended }, { phone_number });
    fireEvent.changeText(screen.getByPlaceholderText('यहाँ लिखें...'), reason);
    expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
    fireEvent.press(screen.getByRole('checkbox'));

    await remote.fail('POST', path);
    // Two quick presses must give one request; with the retry below that makes two bodies.
    await press('Submit', 2);
    await act(remote.quiet);
    expect(screen.queryByText('Successful!')).toBeNull();

    await press('Submit');
    await press('Okay');
    expect(await remote.bodies(path)).toEqual([{ reason }, { reason }]);
    expect(openRoutes()).toEqual(['Bottoms']);
  },
);

/*
 * Checks through real deliveries on a local service that a referrer's reward is paid once, however
 * many orders the referred leader delivers.
 */
import { withLocalService } from '../../../testing/service';
import { leaderPhones } from '../../neighbourhood/leaderPhones';
import { leaderByPhone } from '../../neighbourhood/leaders';
import { ordersOf, withdrawableOf } from '../books';
import { REFERRAL_REWARD } from '../wallet';
import { deliverOrder } from './orders';

const remote = withLocalService();

test('of all the deliveries of a referred leader, only the first pays a reward', () => {
  const { ledger } = remote;
  const referrer = leaderByPhone(ledger, leaderPhones.feeWaived);
  leaderByPhone(ledger, leaderPhones.approved).record.referred_by = referrer.record.id;
  const atTheDoor = ordersOf(ledger, leaderPhones.approved).filter(
    ({ state }) => state === 'withLeader',
  );
  // With a single order the test could not tell one reward from one per delivery, and the empty
  // wallet makes the final balance the reward alone.
  expect([atTheDoor.length > 1, withdrawableOf(ledger, referrer.phone)]).toEqual([true, 0]);

  for (const order of atTheDoor) deliverOrder(ledger, order, order.code);
  expect(withdrawableOf(ledger, referrer.phone)).toBe(REFERRAL_REWARD);
});

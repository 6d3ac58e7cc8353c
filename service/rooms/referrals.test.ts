/*
 * Checks the referral page of two first-day leaders, one with referred people and one without, and
 * follows the picture and the link that the page hands out.
 */
import type { ReferralInfo } from '../../src/api/referrals';
import { withRooms } from '../../testing/rooms';
import { leaderPhones } from '../neighbourhood/leaderPhones';

const rooms = withRooms();

const summaryOf = async (phone: string): Promise<ReferralInfo> =>
  (await (await rooms.as(phone)).get('/leader/get-pl-referred-customers-v2')).data;

/**
 * Gives the number of confirmed steps for each referred person, in the order of the reply.
 */
const stepsDone = ({ referredCustomers }: ReferralInfo) =>
  referredCustomers?.map(({ steps }) => steps?.filter((step) => step.stepConfirmed).length);

test('on the first day one leader has people at every step, and another has nobody', async () => {
  // Sorted because the order of the people does not matter here. The default sort compares as
  // text, which is right for single digits.
  expect(stepsDone(await summaryOf(leaderPhones.approved))?.sort()).toEqual([1, 2, 3, 4]);
  expect(await summaryOf(leaderPhones.busy)).toMatchObject({
    referralMetaInfo: { totalAmountEarned: 0 },
    referredCustomers: [],
  });
});

test("the QR code is a picture, and the invitation's link names the leader", async () => {
  const { referralMetaInfo } = await summaryOf(leaderPhones.busy);
  const api = await rooms.as(leaderPhones.busy);
  // The message ends with the link, and the link ends with the hash, so the piece after the last
  // slash is the hash.
  const hash = referralMetaInfo?.waMsg?.split('/').at(-1);

  expect((await api.get(String(referralMetaInfo?.cdn_url))).headers['content-type']).toBe(
    'image/webp',
  );
  // Opening the link must lead back to the id of the leader who sent the invitation.
  expect((await api.get(`/leader/v1/applinks/${hash}`)).data).toMatchObject({
    data: { data: { teamLeaderId: (await api.get('/leader/me')).data.id } },
  });
});

/*
 * Tests the community wall through its routes: the feed, likes, comments, follows and their
 * notifications, follower pages, polls, and the limits on comments and posts. Several tests sign
 * in more than one leader, because what one does must show up for another. Most counts are
 * compared with a reading taken earlier in the same test, so the order of the calls matters.
 */
import type { WallNotification, WallPost } from '../../src/api/records/wall';
import { withRooms } from '../../testing/rooms';
import { leaderPhones } from '../neighbourhood/leaderPhones';

const rooms = withRooms();

type Api = Awaited<ReturnType<typeof rooms.as>>;

/**
 * Member ids as they appear in the paths under USER.
 */
const SUNITA = 5001;
const MEENA = 102;
const POST = '/wall/v1/community/post';
const USER = '/wall/v1/community/user';
const NOTIFICATIONS = '/wall/v1/user/notification';

const feed = async (api: Api, body = {}) =>
  (await api.post('/wall/v3/community/post-list', body)).data;

/**
 * Takes the count from the feed, because asking for the notifications would itself mark some of
 * them as read.
 */
const unread = async (api: Api) => (await feed(api)).unread_data.notification.count;

/**
 * Reads page after page until one comes back empty. Each request passes the timestamp of the last
 * post seen; on the first page it is still undefined.
 */
async function wholeFeed(api: Api) {
  const uuids: string[] = [];
  for (let page = 1, after; ; page++) {
    const posts: WallPost[] = (await feed(api, { page, last_updated_at_timestamp: after })).results;
    if (posts.length === 0) return uuids;
    uuids.push(...posts.map(({ uuid }) => uuid));
    after = posts.at(-1)?.updated_at_ts;
  }
}

test('the feed gives each post once, and one under review to its author alone', async () => {
  const sunita = await rooms.as(leaderPhones.approved);
  const own = await wholeFeed(sunita);
  const others = await wholeFeed(await rooms.as(leaderPhones.feePaid));

  expect(new Set(own).size).toBe(own.length);
  // One post is seen by its author and missing from the other leader's feed: the one under review.
  expect(own.filter((uuid) => !others.includes(uuid))).toEqual(['first-stock']);
  // A first page has to start from the newest post even when an old timestamp comes with it.
  const refreshed = await feed(sunita, { page: 1, last_updated_at_timestamp: 1 });
  expect(refreshed.results[0].uuid).toBe(own[0]);
});

test('a like, a comment and a follow count once, and reach the author until she has read them', async () => {
  const sunita = await rooms.as(leaderPhones.approved);
  const farida = await rooms.as(leaderPhones.feeWaived);
  const read = async () => (await sunita.get(`${POST}/morning-offers`)).data.data;
  // Listing the notifications marks the follow notices on the page as read. Doing so before the
  // first count keeps the later listing from lowering it by more than this test's own follow.
  await sunita.get(NOTIFICATIONS);
  const [before, unreadBefore] = [await read(), await unread(sunita)];

  // Each request is sent twice, and the second must change nothing.
  for (const path of [`${POST}/morning-offers/like`, `${USER}/${SUNITA}/follow`]) {
    await farida.post(path);
    await farida.post(path);
  }
  await farida.post(`${POST}/morning-offers/comment`, { comment: 'धन्यवाद' });

  expect(await read()).toMatchObject({
    has_user_liked: false,
    no_of_likes: before.no_of_likes + 1,
    no_of_comments: before.no_of_comments + 1,
  });
  // One notice each for the like, the follow and the comment.
  expect(await unread(sunita)).toBe(unreadBefore + 3);

  // Newest first, so the reverse of the order in which they were made. This request also marks the
  // follow as read, the first of the three to go.
  const listed: WallNotification[] = (await sunita.get(NOTIFICATIONS)).data.results.slice(0, 3);
  expect(listed.map((one) => one.action_type)).toEqual([
    'comment_post',
    'follow_user',
    'like_post',
  ]);
  // The newest is the comment; visiting it takes away the second. Withdrawing the like then
  // removes the third, which brings the count back to where it began.
  await sunita.patch(`${NOTIFICATIONS}/${listed[0]?._id}/visited`);
  await farida.delete(`${POST}/morning-offers/like`);
  expect(await unread(sunita)).toBe(unreadBefore);
});

test('the pages of followers leave out the asking leader, whom the count includes', async () => {
  const anita = await rooms.as(leaderPhones.feePaid);
  const read = async (path: string) => (await anita.get(`${USER}/${MEENA}/${path}`)).data.data;
  // Two pages of 12 hold at most 24 followers, so the comparison below needs a member with no more
  // than that besides the asking leader.
  const [first, second] = [await read('followers/1'), await read('followers/2')];
  const ids = [...first.follower_list, ...second.follower_list].map(({ user }) => user.id);

  expect(first.login_user_has_followed).toBe(true);
  expect(ids).not.toContain(first.login_user.id);
  // The asking leader is a follower but not listed, hence the one added. The set would also shrink
  // if the two pages shared a follower.
  expect(new Set(ids).size + 1).toBe((await read('profile')).follower_count);
});

test('a leader has one vote in a running poll, and none in one that has ended', async () => {
  const api = await rooms.as(leaderPhones.approved);
  const vote = (id: number, answerId: number) =>
    api.post(`/leader/submit-poll-response/${id}`, { answerId });
  const read = async () => (await api.get('/leader/poll?pollId=601')).data;
  // The answers before any vote, to compare with afterwards.
  const [one, two, three] = (await read()).poll_answers;

  await vote(601, 1);
  // Replaces the vote for answer 1, so below only the second count has risen by one. The two
  // refused votes that follow, for an answer that does not exist and in a poll that has ended,
  // must leave this one standing.
  await vote(601, 2);
  expect((await vote(601, 9)).status).toBe(400);
  expect((await vote(602, 1)).status).toBe(400);
  expect(await read()).toMatchObject({
    user_vote: 2,
    poll_answers: [one, { count: two.count + 1 }, three],
  });
});

test.each([
  ['a reported post', 'quick-money', 'hello'],
  ['a post that is not there', 'gone', 'hello'],
  ['blanks', 'welcome', '  '],
])('a comment is refused for %s', async (_case, uuid, comment) => {
  const api = await rooms.as(leaderPhones.approved);
  // The key is spelled messge in the reply, so the test has to spell it the same way.
  expect(await api.post(`${POST}/${uuid}/comment`, { comment })).toMatchObject({
    status: 400,
    data: { messge: expect.any(String) },
  });
});

const medium = (type: string, url = 'https://media.example/1') => ({ type, url, meta: {} });

// Tries both sides of each limit: 300 characters pass and 301 do not, five images pass and six do
// not. The content '_blank' is accepted with images but refused alone. Mixing images with video is
// refused, and so is an attachment whose address is not a web address.
test.each([
  [200, 'x'.repeat(300), []],
  [200, '_blank', Array(5).fill(medium('image'))],
  [400, 'x'.repeat(301), []],
  [400, '_blank', []],
  [400, 'Six', Array(6).fill(medium('image'))],
  [400, 'Mixed', [medium('image'), medium('video')]],
  [400, 'No address', [medium('gif', 'javascript:alert(1)')]],
])('a new post is answered with %i (%#)', async (status, content, attachments) => {
  const api = await rooms.as(leaderPhones.approved);
  const reply = await api.post('/wall/v2/community/post', { content, attachments });
  expect(reply.status).toBe(status);
});

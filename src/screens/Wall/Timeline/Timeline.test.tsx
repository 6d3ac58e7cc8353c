/*
 * Runs the whole Timeline screen against a local service and checks what a leader would see, what
 * was requested and what the store holds. A test plans its replies first, then opens the feed,
 * acts on it and waits for quiet before it reads the results. Replies have to be planned ahead of
 * the step that triggers the request, since the screen asks for its first page as soon as it is
 * rendered. Fillers of 30 posts keep the list from loading further pages unasked, which would
 * upset the request counts.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import type { WallPost } from '@/api/records/wall';
import type { Timeline } from '@/api/wall';
import * as shares from '@/components/sharing/shares';
import { t } from '@/i18n';
import { customerAppLink, wallShareLink } from '@/platform/settings';
import { sharing } from '@/platform/sharing';
import { getText } from '@/platform/storage';
import { NavigationService } from '@/routes/NavigationService';
import { forgetLeader } from '@/store/leaderMemory';
import { successSyncUser } from '@/store/slices/configReducer';
import { selectSnackbar } from '@/store/slices/snackbar';
import { selectImpressionPostIds } from '@/store/slices/wall';

import { lastAlert } from '../../../../testing/feedback';
import { reachListEnd } from '../../../../testing/pages';
import { renderScreen, shownRoute } from '../../../../testing/screen';
import { withLocalService } from '../../../../testing/service';
import { leaveAndReturn, pullList, wallPost } from '../../../../testing/wall';

const remote = withLocalService();

const FEED = '/wall/v3/community/post-list';
const POST = '/wall/v1/community/post';
const FOLLOW = '/wall/v1/community/user/102/follow';
const VOTE = '/leader/submit-poll-response/601';

/**
 * Waiting inside act lets React apply the state changes that replies cause before the next check
 * reads the screen.
 */
const quiet = () => act(remote.quiet);
const answerFeed = (body: Timeline) => remote.answer({ method: 'POST', path: FEED, body });

/** The feed's later requests bring no posts unless a test plans some. */
async function openFeed(results: WallPost[], rest: Timeline = {}) {
  // Sign-in and the first reply come before the render, because mounting the screen already sends
  // the first feed request.
  await remote.signIn({ language: 'en' });
  await answerFeed({ results, ...rest });
  const store = await renderScreen('Timeline', {
    after: [successSyncUser({})],
    also: ['CommentsScreen'],
  });
  await quiet();
  return store;
}

/** Too long for the list to reach its end by itself. */
const filler = (name: string) => Array.from({ length: 30 }, (_, n) => wallPost(`${name}${n}`));

/**
 * The event is fired on a post's text and climbs to the nearest ancestor that handles scrolling,
 * so the list itself needs no test id.
 */
const scrollList = (y: number) =>
  fireEvent.scroll(screen.getAllByText(/^Text of/)[0]!, {
    nativeEvent: { contentOffset: { x: 0, y }, contentSize: {}, layoutMeasurement: {} },
  });

/**
 * With nth beyond the matches, getByLabelText takes over: it finds a single match and throws when
 * there are several.
 */
const press = (name: string, nth = 0) =>
  fireEvent.press(screen.getAllByLabelText(name)[nth] ?? screen.getByLabelText(name));

describe('pages', () => {
  // The second page repeats a29, so 30 held posts become 31 and not 32. The third request brings
  // nothing, yet the next one still asks for page 4, as the number counts requests rather than
  // pages with posts.
  test('each request names the last post, its number and what was seen', async () => {
    await openFeed(filler('a'));
    await answerFeed({ results: [wallPost('a29'), wallPost('b')] });
    await answerFeed({});
    await answerFeed({});
    await answerFeed({});
    // The three list ends use up the first three planned replies, and the pull gets the last,
    // empty one.
    for (const step of [reachListEnd, reachListEnd, reachListEnd, pullList]) {
      await step();
      await quiet();
    }

    const bodies = await remote.bodies(FEED);
    // The first request names no timestamp, because no post is held or shown yet.
    expect(bodies[0]).toEqual({ page: 1, post_ids: {}, post_ids_count: 0 });
    expect(bodies.slice(1)).toMatchObject([
      { page: 2, last_updated_at_timestamp: 'a29-ts', post_ids_count: 30 },
      { page: 3, last_updated_at_timestamp: 'b-ts', post_ids_count: 31 },
      { page: 4 },
      { page: 1, last_updated_at_timestamp: 'b-ts' },
    ]);
    // The refresh came back empty, and the posts already on view must outlast it.
    expect(screen.getByText('Text of a0')).toBeOnTheScreen();
    // Thirteen digits are a time in milliseconds, written when a refresh succeeds.
    expect(await getText('WALL_LAST_ACCESSED_TS_KEY')).toMatch(/^\d{13}$/);
  });

  // The first return finds the wall disabled and asks again, which brings the posts. The second
  // finds it enabled and asks nothing, so the total stays at two requests.
  test('a return asks again only while the wall is switched off', async () => {
    await openFeed([], { wallDisabled: true });
    expect(screen.getByText(t('screens/Wall/index/wallDisabled'))).toBeOnTheScreen();
    // The button for a new post must be gone together with the list.
    expect(screen.queryByText('Post')).toBeNull();

    await answerFeed({ results: filler('a') });
    await leaveAndReturn();
    await screen.findByText('Text of a0');
    await leaveAndReturn();
    await quiet();
    expect(await remote.bodies(FEED)).toHaveLength(2);
  });

  // The comment raises the number from 2 to 3 on the card behind the comments screen, without the
  // feed being loaded again.
  test('a comment shows in the feed she returns to, which stays as it is', async () => {
    await openFeed([wallPost('welcome', { no_of_comments: 2 }), ...filler('a')]);
    press('Comments: 2');
    const field = await screen.findByPlaceholderText('अपना कमेंट लिखें...');
    fireEvent.changeText(field, 'Well done');
    fireEvent(field, 'submitEditing');
    await quiet();
    act(() => void NavigationService.goBack());
    await quiet();

    press('Comments: 3');
    expect(await screen.findByText('Well done')).toBeOnTheScreen();
    // One request in all shows that coming back did not reload the feed.
    expect(await remote.bodies(FEED)).toHaveLength(1);
  });

  // After the refresh, "new" stands where a0 stood. The list may see no change in which places are
  // on view, so Timeline asks it to tell them again after each refresh.
  test('posts that a refresh puts in the same places are reported as seen too', async () => {
    const store = await openFeed(filler('a'));
    const seen = () => selectImpressionPostIds(store.getState()).map(({ uuid }) => uuid);
    await waitFor(() => expect(seen()).toContain('a0'));
    await answerFeed({ results: [wallPost('new'), ...filler('a')] });
    await pullList();
    await waitFor(() => expect(seen()).toContain('new'));
    // The list reports the same posts more than once, and a set as large as the array proves that
    // repeats were filtered out.
    expect(new Set(seen()).size).toBe(seen().length);
  });

  // The reply holds a null, a record without any field, an unknown type and a post whose fields
  // are null. The cast is needed because none of these fit WallPost, and a0 must still appear
  // below them.
  test('null fields and unknown items break nothing', async () => {
    const bare = { uuid: 'bare', type: 'post', author: null, content: null, attachments: null };
    await openFeed([null, {}, { uuid: 'odd', type: 'ad' }, bare, ...filler('a')] as WallPost[]);
    expect(screen.getByText('Text of a0')).toBeOnTheScreen();
    expect(screen.queryByText(/undefined|null|NaN/)).toBeNull();
  });
});

describe('likes and shares', () => {
  const image = { type: 'image', url: 'https://pictures.example/1.jpg' } as const;

  // Both taps fall within the like pause, and the pause is shared by all cards. The like on "a" is
  // therefore dropped and not just delayed, while the one on "welcome" is sent. Its count arrives
  // as the text '7' and must become the number 8, not '71'.
  test('of quick taps only the last counts', async () => {
    await openFeed([
      wallPost('a', { no_of_likes: 3 }),
      wallPost('welcome', { no_of_likes: '7' }),
      ...filler('x'),
    ]);
    press('Likes: 3');
    press('Likes: 7');
    // Waiting for the label is needed, since the like takes effect after the pause.
    expect(await screen.findByLabelText('Likes: 8')).toBeChecked();
    await quiet();
    const likes = (await remote.requests()).filter(({ path }) => path.endsWith('/like'));
    expect(likes).toMatchObject([{ method: 'POST', path: `${POST}/welcome/like`, status: 200 }]);
  });

  // The reply is held back for 600 ms and still says 3 likes without one from the leader. The like
  // is given in the meantime, so taking the reply as it stands would turn 4 back into 3.
  test('a like that is given while the feed loads again stays on view', async () => {
    const posts = [wallPost('welcome', { no_of_likes: 3 }), ...filler('x')];
    await openFeed(posts);
    const body = { results: [wallPost('new'), ...posts] };
    await remote.answer({ method: 'POST', path: FEED, body, delayMs: 600 });
    await pullList();
    press('Likes: 3');
    await screen.findByText('Text of new');
    await quiet();
    expect(screen.getByLabelText('Likes: 4')).toBeChecked();
  });

  // The refresh moves "a" from the first place to the second while its unlike is under way.
  // Undoing the change by position would hit "new", so the count of 5 must stay untouched and
  // unchecked.
  test('a refused unlike is taken back where the post stands by then', async () => {
    const liked = wallPost('a', { has_user_liked: true, no_of_likes: 1 });
    const store = await openFeed([liked, ...filler('x')]);
    await remote.fail('DELETE', `${POST}/a/like`, 400, { messge: 'Not now' });
    await answerFeed({ results: [wallPost('new', { no_of_likes: 5 }), liked, ...filler('x')] });
    press('Likes: 1');
    await pullList();

    await waitFor(() => expect(selectSnackbar(store.getState()).message).toBe('Not now'));
    await quiet();
    expect(screen.getByLabelText('Likes: 1')).toBeChecked();
    expect(screen.getByLabelText('Likes: 5')).not.toBeChecked();
  });

  // Three rounds follow: WhatsApp is missing, then the service fails, then both work. Only the
  // last may pass the post on and raise the count from 4 to 5.
  test('a share needs WhatsApp and the service, and counts once', async () => {
    const isInstalled = jest.spyOn(sharing, 'isInstalled').mockResolvedValue(false);
    const passOn = jest.spyOn(shares, 'shareEntitiesOnWhatsApp').mockResolvedValue();
    const post = wallPost('welcome', { content: '_blank', attachments: [image], no_of_shares: 4 });
    await openFeed([post, ...filler('x')]);
    // Two taps in a row make each round also test that a second tap during a running share is
    // ignored.
    async function share() {
      press('Share on WhatsApp: 4');
      press('Share on WhatsApp: 4');
      await quiet();
    }

    await share();
    expect(lastAlert()?.buttons).toEqual(['Cancel', 'Install']);
    isInstalled.mockResolvedValue(true);
    // The failure is used up by the next round, so the third share reaches the service normally.
    await remote.fail('POST', `${POST}/welcome/share`);
    await share();
    expect(passOn).not.toHaveBeenCalled();

    await share();
    expect(screen.getByLabelText('Share on WhatsApp: 5')).toBeOnTheScreen();
    // Exactly one call is expected. A content of '_blank' adds no words of its own, which leaves
    // the message starting with two line breaks.
    expect(passOn.mock.calls).toEqual([
      [
        `\n\nपोस्ट देखने के लिए क्लिक करें: ${wallShareLink}\n\nपेलोरिन एप इनस्टॉल करने के लिए क्लिक करें: ${customerAppLink}`,
        [image.url],
      ],
    ]);
  });
});

describe('cards', () => {
  // Each row gives the post's fields, the expected banner and whether sharing is possible. A post
  // that is both reported and not reviewed shows the reported banner. A missing is_reviewed holds
  // nothing back, unlike false.
  test.each([
    [{ is_reported: true, is_reviewed: false }, 'This post is reported.', false],
    [{ is_reviewed: false }, 'This post is under review.', false],
    [{ is_reviewed: undefined }, undefined, true],
  ])('%j has the banner %s and no comment prompt', async (fields, banner, canShare) => {
    await openFeed(filler('a').map((post) => ({ ...post, ...fields })));
    // Without a banner the query gives an empty array, and the optional access turns that into the
    // undefined of the last row.
    expect(screen.queryAllByText(/^This post is/)[0]?.props.children).toBe(banner);
    expect(screen.queryByText('अपना कमेंट लिखें...')).toBeNull();
    // Either no share button is disabled or as many as there are share labels, which covers all
    // the rendered cards at once.
    expect(screen.queryAllByRole('button', { name: /^Share/, disabled: true }).length).toEqual(
      canShare ? 0 : screen.getAllByLabelText(/^Share/).length,
    );
  });

  // The fourth photo opens at index 3, as the index counts from 0, and the list that goes along
  // holds all seven and not the five on the card.
  test('seven photos show as five, and the viewer gets all', async () => {
    const attachments = [...'1234567'].map((url) => ({ type: 'image' as const, url }));
    await openFeed([wallPost('a', { attachments }), ...filler('x')]);
    expect(screen.getAllByLabelText(/^Photo/)).toHaveLength(5);
    press('Photo 4');
    expect(shownRoute()).toMatchObject({
      name: 'ImageModal',
      params: { imageList: attachments, imageIndex: 3 },
    });
  });

  test('one video plays at a time, and none after leaving', async () => {
    const attachments = [{ type: 'video' as const, url: 'https://videos.example/1.mp4' }];
    await openFeed([
      wallPost('a', { attachments }),
      wallPost('b', { attachments }),
      ...filler('x'),
    ]);
    // The first press turns that card's label into "Pause the video", so the second press finds
    // the other card's button. One pause label left means that starting b has stopped a.
    press('Play the video');
    press('Play the video');
    expect(screen.getAllByLabelText('Pause the video')).toHaveLength(1);
    await leaveAndReturn();
    expect(screen.queryByLabelText('Pause the video')).toBeNull();
  });

  // The video has to survive the list's late report on the scroll that came before the tap.
  test('a video that is tapped right after a scroll plays on while any of its card shows', async () => {
    const clip = wallPost('clip', { attachments: [{ type: 'video', url: 'https://a.example/1' }] });
    const store = await openFeed([wallPost('first'), clip, ...filler('x')]);
    const seen = () => selectImpressionPostIds(store.getState()).map(({ uuid }) => uuid);
    await waitFor(() => expect(seen()).toContain('clip'));
    // A growth beyond this number shows that the list has reported on the scroll. Without waiting
    // for it, the check for the pause label could pass too early.
    const before = seen().length;

    scrollList(150);
    press('Play the video');
    // The list tells late what the scroll has brought into view.
    await waitFor(() => expect(seen().length).toBeGreaterThan(before));
    expect(screen.getByLabelText('Pause the video')).toBeOnTheScreen();

    // This scroll takes the card out of view entirely, which must stop the video.
    scrollList(600);
    expect(screen.queryByLabelText('Pause the video')).toBeNull();
  });

  // Two presses must give one request, and the follow must reach the other cards of the same
  // author. The later load carries no follow, and its word then replaces what was remembered.
  test('a follow is sent once and shows on every card, until a later load says otherwise', async () => {
    await openFeed(filler('a'));
    const [button] = screen.getAllByText('फॉलो');
    fireEvent.press(button!);
    fireEvent.press(button!);
    await quiet();
    expect(await remote.requests(FOLLOW)).toHaveLength(1);
    // A plain string has to match the whole text, so the longer label of a followed author does
    // not count here.
    expect(screen.queryByText('फॉलो')).toBeNull();

    await answerFeed({ results: filler('a') });
    await pullList();
    await quiet();
    expect(screen.queryByText('फॉलोइंग')).toBeNull();
  });
});

describe('polls', () => {
  afterEach(forgetLeader);

  // The start lies in the past for each poll, so the end time alone decides whether it still runs:
  // 2999 for 601, 2020 for 602.
  const poll = (id: number, end_time: string) =>
    wallPost(`poll${id}`, { type: 'poll', poll: { id, start_time: '2020-01-01', end_time } });

  // One count is text and the other a number, and together they must add up to 4 votes.
  const POLL = {
    poll: { id: 601, question: 'When?' },
    poll_answers: [
      { id: 1, answer: 'Morning', count: '3' },
      { id: 2, answer: 'Noon', count: 1 },
    ],
  };

  // The poll's own reply is planned before the feed opens, because the running card asks for it
  // once it is drawn. Finding the question shows that it has arrived.
  async function openPoll() {
    await remote.answer({ method: 'GET', path: '/leader/poll', body: POLL });
    await openFeed([poll(601, '2999-01-01'), poll(602, '2020-01-02'), ...filler('x')]);
    await screen.findByText('When?');
  }

  // Picks out the percentages. An empty result means that the shares are still hidden, as they are
  // before a vote.
  const shownShares = () => screen.queryAllByText(/ %$/).map(({ props }) => props.children);

  test('a vote shows at once, and stays when only the reload fails', async () => {
    await openPoll();
    // The ended poll is left out of the feed.
    expect(screen.queryByText('Text of poll602')).toBeNull();
    expect(shownShares()).toEqual([]);
    await remote.fail('GET', '/leader/poll');
    // The second tap comes while the first vote is in force and must not be sent.
    fireEvent.press(screen.getByText('Noon'));
    fireEvent.press(screen.getByText('Morning'));
    await quiet();

    expect(await remote.bodies(VOTE)).toEqual([{ answerId: 2 }]);
    // Noon goes from 1 to 2 votes and the total from 4 to 5, which gives 3 / 5 = 60 % and 2 / 5 =
    // 40 %.
    expect(shownShares()).toEqual(['60 %', '40 %']);
    expect(screen.getByText(/Total : 5 Vote/)).toBeOnTheScreen();
  });

  // After the 403 the total falls back from 5 to 4 and the shares are hidden again, so the leader
  // can choose anew.
  test('a vote that was refused is taken back, and can be given again', async () => {
    await openPoll();
    await remote.fail('POST', VOTE, 403);
    fireEvent.press(screen.getByText('Noon'));
    await quiet();
    expect(shownShares()).toEqual([]);
    expect(screen.getByText(/Total : 4 Vote/)).toBeOnTheScreen();

    fireEvent.press(screen.getByText('Morning'));
    await quiet();
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/In the morning/);
  });

  // The vote's own answer never arrives, so the poll is loaded again to learn its fate. A stored
  // vote keeps Noon marked and a reply without one clears it. When the reload fails with 503, the
  // vote stays, as nothing speaks against it.
  test.each([
    ['arrived', { user_vote: 2 }, 200, ['Noon']],
    ['did not arrive', {}, 200, []],
    ['nobody can say', {}, 503, ['Noon']],
  ])('after a lost answer, a vote that %s', async (_fate, stored, status, chosen) => {
    await openPoll();
    await remote.fail('POST', VOTE);
    // Planned nine times over, so that repeated loads of the poll keep getting the same reply.
    await remote.answer({
      method: 'GET',
      path: '/leader/poll',
      status,
      body: { ...POLL, ...stored },
      times: 9,
    });
    fireEvent.press(screen.getByText('Noon'));
    await quiet();
    const marked = screen.queryAllByRole('radio', { checked: true });
    expect(marked.map((row) => within(row).getByText(/Noon/).props.children)).toEqual(chosen);
    // The vote must not be sent again, since the first one may have been counted.
    expect(await remote.bodies(VOTE)).toHaveLength(1);
  });
});

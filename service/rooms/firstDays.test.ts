/*
 * Follows new leaders through their first days over HTTP: name, location, quiz, address and the
 * way to the fee. The tests change a leader only through calls and then read back the boot
 * parameters, her record or the story that the local list of leaders tells about her. Others check
 * that bad input changes nothing, that the location services agree with each other, and that texts
 * follow the chosen language.
 */
import { withRooms } from '../../testing/rooms';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { places } from '../neighbourhood/town';

const { api, as, local } = withRooms();

const ANSWER = '/leader/early-journey-questions/answer';

/**
 * Reads the list anew for each call, so it tells the present stage; a phone that is not listed
 * gives undefined.
 */
async function storyOf(phone: string) {
  const { data } = await local().get<{ phone: string; story: string }[]>('/leaders');
  return data.find((leader) => leader.phone === phone)?.story;
}

test('a new leader walks from the name to the fee, and each step is remembered', async () => {
  const phone = leaderPhones.newcomer;
  const leader = await as(phone);
  // boot and quizLeft are functions, because the walk has to ask again after every step.
  const boot = async () => (await leader.get('/leader/setup-3')).data;
  const quizLeft = async () => (await leader.get('/leader/early-journey-questions')).data;

  await leader.post('/leader/update-leader-name', { name: 'Meera Joshi', code: 'sunita10' });
  expect(await storyOf(phone)).toBe('Without location');

  // These coordinates also supply the pincode and city that are expected after the address step.
  await leader.post('/leader/profile/device-coords', { latitude: 28.4735, longitude: 77.045 });
  expect(await storyOf(phone)).toBe('In the questionnaire');

  const [first, ...others] = await quizLeft();
  await leader.post(ANSWER, { key: first.key, value: first.answer[0].text });
  expect((await boot()).earlyJourney).toMatchObject({ enableIJ: false, questionAnswered: 1 });
  // One answer takes exactly one page off the front, and the remaining pages are unchanged,
  // numbers and percentages included.
  expect(await quizLeft()).toEqual(others);
  expect(others[0].initialPercentage).toBe(first.afterClickPercentage);

  // Answers arrive last question first. The first of them finishes the quiz, and the earlier
  // questions that follow must neither lower the count nor switch showCms1 off.
  for (const { key } of others.reverse()) await leader.post(ANSWER, { key });
  expect((await boot()).earlyJourney).toMatchObject({ enableEJ: true, showCms1: true });
  expect(await quizLeft()).toEqual([]);

  await leader.post(ANSWER, { key: 'cms_1_viewed', value: true });
  expect((await boot()).earlyJourney).toMatchObject({ showCms1: false, showAddressScreen: true });

  // The body has no pincode or city: the ones expected below come from the location saved earlier.
  await leader.post('/leader/sign-up-team-leader', { address1: 'House 12', address2: 'Sector 14' });
  expect(await boot()).toMatchObject({
    earlyJourney: { showAddressScreen: false, showCms2: true },
    meResponse: { address1: 'House 12', pincode: '122001', city: 'Gurugram', referred_by: 1 },
  });

  // Viewing the closing screen ends the journey, and only then does the story move on to the fee.
  await leader.post(ANSWER, { key: 'cms_2_viewed', value: true });
  expect(await storyOf(phone)).toBe('Fee pending');
});

test('the leaders of the first day each stand somewhere else', async () => {
  const stories = await Promise.all(Object.values(leaderPhones).map(storyOf));
  // A set drops duplicates, so two leaders at the same stage would make it smaller than the list.
  expect(new Set(stories).size).toBe(stories.length);
});

test('a leader set by hand is on no journey but the given one', async () => {
  const journeyOf = async (fields: object) =>
    (await (await as('9812345678', fields)).get('/leader/setup-3')).data.earlyJourney;

  expect(await journeyOf({ name: 'Meera' })).toMatchObject({ enableIJ: false, enableEJ: false });
  // The null matters: a given videoScreen has to win over the texts that the service fills in.
  const earlyJourney = { enableEJ: true, showCms1: true, videoScreen: null };
  expect(await journeyOf({ earlyJourney })).toMatchObject(earlyJourney);
});

test.each([
  ['a name with digits', '/leader/update-leader-name', { name: 'R2D2' }],
  ['an unknown referral code', '/leader/update-leader-name', { name: 'Meera', code: 'NOPE' }],
  ['a missing coordinate', '/leader/profile/device-coords', { latitude: 28.4, longitude: null }],
  ['a point off the earth', '/leader/profile/device-coords', { latitude: 128, longitude: 77 }],
  ['a short pincode', '/leader/sign-up-team-leader', { address1: 'House 12', pincode: '1220' }],
  ['an unknown quiz question', ANSWER, { key: 'nothing' }],
  ['an appeal without a cause', '/leader/unsuspend-me', { reason: 'Please' }],
])('%s is refused, and changes nothing', async (_what, path, body) => {
  const leader = await as(leaderPhones.newcomer);
  // The record is taken before the call and compared whole afterwards, so a partly saved form
  // would show up as well as a wrong status.
  const before = (await leader.get('/leader/me')).data;
  expect((await leader.post(path, body)).status).toBe(400);
  expect((await leader.get('/leader/me')).data).toEqual(before);
});

test('saving answers reaches no other field of the record', async () => {
  const leader = await as(leaderPhones.inQuestionnaire);
  // leader_state is no answer of this form. The age must be saved while the state stays
  // PAYMENT_PENDING.
  const answers = { age: 31, leader_state: 'LEADER_APPROVED' };
  await leader.post('/leader/update-pl-profile-other-details', answers);
  expect((await leader.get('/leader/me')).data).toMatchObject({
    age: 31,
    gender: null,
    leader_state: 'PAYMENT_PENDING',
  });
});

// The inputs cover a name typed in part, one in Hindi script, and a place that is found but not
// served.
test.each([
  ['palam vih', { pincode: '122017', city: 'Gurugram', is_serviceable: true }],
  ['उत्तम', { pincode: '110059', city: 'New Delhi', is_serviceable: true }],
  ['Alwar', { pincode: '301001', city: 'Alwar', is_serviceable: false }],
])('search, look-ups and the saved record agree about "%s"', async (input, expected) => {
  const leader = await as(leaderPhones.withoutLocation);
  const ask = async (what: string, params: object) =>
    (await leader.get(`/leader/google-places/${what}`, { params })).data;

  // The first suggestion is followed through: its place id gives coordinates, and those are saved
  // as the leader's location.
  const [found] = (await ask('places-autocomplete', { input })).predictions;
  const { result } = await ask('address-from-placeid', { placeid: found.place_id });
  const { lat, lng } = result.geometry.location;
  await leader.post('/leader/profile/device-coords', { latitude: lat, longitude: lng });

  expect((await leader.get('/leader/me')).data).toMatchObject({ ...expected, lat, lng });
  // Looking the coordinates up again must lead back to exactly one result, with the description
  // that the search gave.
  expect((await ask('address-from-lat-lng', { lat, lng })).results).toEqual([
    { formatted_address: found.description, pincode: expected.pincode, heading: expected.city },
  ]);
  // The last way round: the pincode alone has to name the same city.
  const ofPincode = await api().get(`/leader/get-city-from-pincode/${expected.pincode}`);
  expect(ofPincode.data.city).toBe(expected.city);
});

test('a point far from every place is located, but not served', async () => {
  const leader = await as(leaderPhones.withoutLocation);
  // The record still takes the pincode of a known place, so is_serviceable is what tells that she
  // is too far away.
  await leader.post('/leader/profile/device-coords', { latitude: 19.07, longitude: 72.87 });
  expect((await leader.get('/leader/me')).data).toMatchObject({
    pincode: places.johariBazar.pincode,
    is_serviceable: false,
  });
});

// Products keep their Hindi names for every reader.
const withoutProductNames = (key: string, value: unknown) =>
  ['product_name_hi', 'short_name_hi', 'variant_identifier'].includes(key) ? undefined : value;

test.each([
  '/leader/setup-3',
  '/leader/pl-profile-dropdown-option-1',
  '/leader/early-journey-questions',
  '/leader/nudges',
  '/support/v2/pl/config?id=PL_MAIN_LIST_V3&type=LIST',
])("%s follows the leader's language", async (path) => {
  const leader = await as(leaderPhones.withoutLocation);
  // Looks for any Devanagari letter in the answer as JSON. The replacer returns undefined for
  // product names, which leaves those keys out of the text.
  const hasHindi = async () =>
    /[ऀ-ॿ]/.test(JSON.stringify((await leader.get(path)).data, withoutProductNames));
  // Hindi has to be found first: without this check, a page with no texts at all would pass the
  // second one.
  expect(await hasHindi()).toBe(true);
  await leader.post('/leader/set-user-language', { language: 'en' });
  expect(await hasHindi()).toBe(false);
});

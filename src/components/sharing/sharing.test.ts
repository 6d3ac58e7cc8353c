import { PermissionsAndroid, Platform } from 'react-native';
import Share from 'react-native-share';

import { files } from '@/platform/files';
import { links } from '@/platform/links';
import { sharing } from '@/platform/sharing';

import { lastAlert, pressInAlert } from '../../../testing/feedback';
import { settle } from '../../../testing/store';
import { runWithStoragePermission } from './runWithStoragePermission';
import { InvokeType, shareOnWhatsapp, type ShareRequest } from './shareOnWhatsapp';
import { shareEntitiesOnWhatsApp, shareTextonWhatsApp, toWhatsAppNumber } from './shares';

const phoneNumber = '9876543210';
const image = 'a.jpg';
const TEXT = 'whatsapp://send?text=Hi';
const TEXT_TO_PHONE = `${TEXT}&phone=+91${phoneNumber}`;

let left: string[];

beforeEach(() => {
  left = [];
  jest.spyOn(links, 'openURL').mockImplementation(async (url) => void left.push(url));
  jest.spyOn(files, 'download').mockImplementation(async (source, name, type) => {
    if (source === 'gone.jpg') throw new Error('404');
    return { uri: source, name, type, source };
  });
  jest.mocked(Share.shareSingle).mockImplementation(async (options) => {
    const recipient = 'whatsAppNumber' in options ? options.whatsAppNumber : 'anyone';
    left.push(`${options.message}: ${options.urls} to ${recipient}`);
    return { success: true, message: '' };
  });
});

async function share(installed: string[], request: ShareRequest) {
  jest.spyOn(sharing, 'isInstalled').mockImplementation(async (app) => installed.includes(app));
  await shareOnWhatsapp({ message: 'Hi', phoneNumber, ...request });
  await settle();
}

const PLAIN = ['whatsapp'];
const BUSINESS = ['whatsappBusiness'];
const BOTH = [...PLAIN, ...BUSINESS];

test.each<[string[], ShareRequest, string[]]>([
  [PLAIN, {}, [TEXT_TO_PHONE]],
  [PLAIN, { image }, [`Hi: a.jpg to 91${phoneNumber}`]],
  [PLAIN, { image, invoke: InvokeType.both }, ['Hi: a.jpg to anyone']],
  [PLAIN, { image, images: ['b.jpg', 'c.jpg'] }, ['Hi: b.jpg,c.jpg to anyone']],
  [PLAIN, { images: ['b.jpg', 'gone.jpg'] }, []],
  [BUSINESS, { image }, [TEXT]],
  [BOTH, { invoke: InvokeType.whatsapp }, [TEXT_TO_PHONE]],
  [BOTH, { image, invoke: InvokeType.whatsappBiz }, [TEXT]],
  [[], { invoke: InvokeType.whatsapp }, [TEXT_TO_PHONE]],
  [[], { images: [image], invoke: InvokeType.whatsapp }, []],
])('with %j installed, %j sends %j', async (installed, request, sent) => {
  await share(installed, request);
  expect(left).toEqual(sent);
  expect(lastAlert()).toBeUndefined();
});

test.each([
  ['Whatsapp', 'Hi: a.jpg to anyone'],
  ['Whatsapp Business', TEXT],
])('with both apps the leader chooses: %s', async (choice, sent) => {
  await share(BOTH, { image });
  expect(lastAlert()?.cancelable).toBe(false);
  await pressInAlert(choice);
  await settle();
  expect(left).toEqual([sent]);
});

test('with neither app the leader is asked to install one', async () => {
  await share([], { image });
  expect(lastAlert()).toMatchObject({ buttons: ['Ok'], cancelable: true });
  expect(left).toEqual([]);
});

test('a message arrives whole', async () => {
  const message = 'दाल & चावल #1?\n₹50 + 5%';
  await shareTextonWhatsApp(message);
  expect([...new URL(left[0] ?? '').searchParams]).toEqual([['text', message]]);
});

test('offers without a picture go out as a message', async () => {
  await shareEntitiesOnWhatsApp('Hi', []);
  expect(left).toEqual([TEXT]);
});

test.each([
  ['919876543210', '919876543210'],
  ['+919876543210', '919876543210'],
  ['98765 43210', ''],
])('the recipient for %j is %j', (phone, recipient) => {
  expect(toWhatsAppNumber(phone)).toBe(recipient);
});

test.each([
  { android: 33, isHeld: false, answers: [], runs: true, alerts: false },
  { android: 30, isHeld: true, answers: [], runs: true, alerts: false },
  { android: 30, isHeld: false, answers: ['denied', 'denied'], runs: false, alerts: false },
  { android: 30, isHeld: false, answers: ['never_ask_again', 'denied'], runs: false, alerts: true },
  { android: 30, isHeld: false, answers: ['granted', 'never_ask_again'], runs: true, alerts: true },
] as const)('the storage gate: %j', async ({ android, isHeld, answers, runs, alerts }) => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(android);
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(isHeld);
  const request = jest.spyOn(PermissionsAndroid, 'request');
  for (const answer of answers) request.mockResolvedValueOnce(answer);
  const action = jest.fn();

  await runWithStoragePermission(action, 'quote.jpg');
  await settle();

  expect(request).toHaveBeenCalledTimes(answers.length);
  expect(action.mock.calls).toEqual(runs ? [['quote.jpg']] : []);
  expect(lastAlert()?.title).toBe(alerts ? 'Go to Settings' : undefined);
});

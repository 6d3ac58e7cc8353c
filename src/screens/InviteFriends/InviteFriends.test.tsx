import { act, fireEvent, screen } from '@testing-library/react-native';

import { shareOnWhatsapp } from '@/components/sharing/shareOnWhatsapp';
import { appState } from '@/platform/appState';
import { contacts } from '@/platform/contacts';
import { permissions } from '@/platform/permissions';
import { getData, setData } from '@/platform/storage';
import { successSyncUser } from '@/store/slices/configReducer';

import { renderScreen } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { settle } from '../../../testing/store';

jest.mock('@/components/sharing/shareOnWhatsapp');

const remote = withLocalService();

const ALL = '/leader/all-customers';
const asha = { user_id: 1, user_name: 'Asha', user_phone: '9000000101' };
const boot = { whatsAppMsg: { msg: 'Come' }, businessCard: { data: { transparent_url: 'card' } } };

beforeEach(async () => {
  jest.mocked(shareOnWhatsapp).mockClear();
  jest.spyOn(permissions, 'check').mockResolvedValue(true);
  jest.spyOn(contacts, 'read').mockResolvedValue([
    { key: 'a', name: 'Asha Didi', number: '+91 90000 00101' },
    { key: 'b', name: 'Mohan', number: '9876500001' },
    { key: 'c', name: 'Zoya', number: '9876500002' },
  ]);
  await remote.signIn();
});

// The load starts only once the permission's answer has been drawn.
async function loadEnds() {
  await act(settle);
  await act(remote.quiet);
}

async function open(customers = [asha], config: object = boot) {
  await remote.answer({ method: 'GET', path: ALL, body: customers });
  await renderScreen('InviteFriends', { after: [successSyncUser(config)] });
  await loadEnds();
}

const rows = () =>
  screen
    .queryAllByLabelText(/: (Invite|Invited|Added)$/)
    .map(({ props }) => props.accessibilityLabel);

test('two quick invitations go out once each, and both are remembered', async () => {
  await open();
  expect(rows()).toEqual(['Asha: Added', 'Mohan: Invite', 'Zoya: Invite']);
  for (const name of ['Zoya', 'Zoya', 'Mohan']) {
    fireEvent.press(screen.getByLabelText(`${name}: Invite`));
  }
  await screen.findByText('2 invited');

  const shares = jest.mocked(shareOnWhatsapp).mock.calls.flat();
  expect(shares.map(({ phoneNumber }) => phoneNumber)).toEqual(['9876500002', '9876500001']);
  expect(await getData('INVITED_FRIENDS')).toEqual(['9876500002', '9876500001']);

  screen.unmount();
  await open();
  expect(rows()).toEqual(['Mohan: Invited', 'Zoya: Invited', 'Asha: Added']);
});

test('without a business card nobody is invited', async () => {
  await open([], { whatsAppMsg: boot.whatsAppMsg });
  await act(async () => fireEvent.press(screen.getByLabelText('Zoya: Invite')));
  expect(shareOnWhatsapp).not.toHaveBeenCalled();
  expect(await getData('INVITED_FRIENDS')).toBeUndefined();
});

const kept = [{ key: 'k', name: 'Kept', number: '9876500009' }];

test.each([
  [6.9, kept, 0],
  [7, kept, 1],
  [0, [], 1],
])('%d days after %j was stored, the phone book is read %i times', async (days, entries, reads) => {
  const lastSyncedDate = new Date(Date.now() - days * 86_400_000).toISOString();
  await setData('INVITE_FRIENDS_CONTACTS_DATA', { reStructuredUsers: entries, lastSyncedDate });
  await open();
  expect(contacts.read).toHaveBeenCalledTimes(reads);
});

test('a search finds numbers too, and the total stays', async () => {
  await open();
  fireEvent.changeText(screen.getByLabelText('Customers search karein...'), '500002');
  expect(rows()).toEqual(['Zoya: Invite']);
  expect(screen.getByText('Total Contacts : 3')).toBeTruthy();
});

test.each([
  ['finds nobody', async () => []],
  ['fails', () => Promise.reject(new Error('No contacts'))],
])('a load that %s leaves the way on open', async (_how, read) => {
  jest.mocked(contacts.read).mockImplementation(read);
  await open([]);
  expect(screen.getByText('Aage Badhen')).toBeTruthy();
});

test('a refusal is asked for once, and the list loads on the return from the settings', async () => {
  jest.mocked(permissions.check).mockResolvedValue(false);
  const request = jest.spyOn(permissions, 'request').mockResolvedValue('denied');
  const subscribe = jest.spyOn(appState, 'subscribe');
  async function comeBack() {
    await act(async () => subscribe.mock.calls.forEach(([hear]) => hear('active')));
    await loadEnds();
  }
  await open();
  await comeBack();
  expect(screen.getByText('Contacts ko invite kare')).toBeTruthy();
  expect(request).toHaveBeenCalledTimes(1);

  jest.mocked(permissions.check).mockResolvedValue(true);
  await comeBack();
  await comeBack();
  expect(rows()).toHaveLength(3);
  expect(await remote.requests(ALL)).toHaveLength(1);
});

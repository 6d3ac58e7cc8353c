/*
 * Answers the same permission calls in a browser. Location and notifications ask the browser,
 * contacts take their answer from the phone book, and the remaining permissions count as granted.
 * Opening settings only records the link and shows the leader where to tap.
 */
import { showAlert } from '../alert';
import { recordInOutbox } from '../localService';
import { readPhoneBook } from '../localService/phoneBook';
import type { PermissionAnswer, Permissions } from './types';

const WAY_TO_SITE_SETTINGS = [
  'ब्राउज़र में ऊपर पते के पास वाला निशान दबाएँ और परमिशन चालू करें।',
  "Tap the sign beside the address in your browser's bar and allow the permission.",
].join('\n\n');

/**
 * Undefined where the browser has no notifications, which counts neither as granted nor as
 * blocked.
 */
const notificationState = () => ('Notification' in window ? Notification.permission : undefined);

async function isLocationGranted() {
  // Without the Permissions API the status is undefined, so location counts as not granted.
  const status = await navigator.permissions?.query({ name: 'geolocation' });
  return status?.state === 'granted';
}

// A browser asks only when a position is wanted, and never again after a refusal.
function requestLocation() {
  return new Promise<PermissionAnswer>((resolve) => {
    if (!navigator.geolocation) return resolve('never_ask_again');
    // Only a refusal counts against the permission: a timeout after one second still gives
    // 'granted'. Any cached position will do, as the position itself is dropped.
    navigator.geolocation.getCurrentPosition(
      () => resolve('granted'),
      (error) => resolve(error.code === error.PERMISSION_DENIED ? 'never_ask_again' : 'granted'),
      { maximumAge: Infinity, timeout: 1000 },
    );
  });
}

async function requestNotifications(): Promise<PermissionAnswer> {
  if (!notificationState()) return 'denied';
  // A question closed without an answer leaves 'default', which becomes 'denied' and may be asked
  // again.
  const answers = { granted: 'granted', default: 'denied', denied: 'never_ask_again' } as const;
  return answers[await Notification.requestPermission()];
}

/**
 * Where no phone book is found, nothing can refuse, so the answer is 'granted'.
 */
const contactsAnswer = async () => (await readPhoneBook())?.permission ?? 'granted';

// No page may open the browser's settings: tell the leader the way there.
function showWayToSettings(page: string) {
  recordInOutbox('link', { url: `app-settings:${page}` });
  showAlert(undefined, WAY_TO_SITE_SETTINGS, undefined, { cancelable: true });
}

// Contacts, camera and files go through the browser's own pickers, which need no permission.
// Only the phone page can refuse the contacts.
export const permissions: Permissions = {
  async check(permission) {
    if (permission === 'location') return isLocationGranted();
    if (permission === 'contacts') return (await contactsAnswer()) === 'granted';
    return permission !== 'notifications' || notificationState() === 'granted';
  },
  async request(permission) {
    if (permission === 'location') return requestLocation();
    if (permission === 'contacts') return contactsAnswer();
    return permission === 'notifications' ? requestNotifications() : 'granted';
  },
  requestStorage: async () => ['granted'],
  areNotificationsBlocked: async () => notificationState() === 'denied',
  openSettings: async () => showWayToSettings(''),
  async openSettingsPage(name) {
    // The other names known on Android are refused here, even "wifi".
    if (name !== 'notification' && name !== 'location') {
      throw new Error(`There is no settings page "${name}".`);
    }
    showWayToSettings(name);
  },
};

/*
 * Hands files to one of the two WhatsApp apps through react-native-share and tells whether another
 * app is installed. A check that fails counts as not installed.
 */
import Share, { Social } from 'react-native-share';

import { APP_PACKAGES } from './packages';
import type { Sharing } from './types';

export const sharing: Sharing = {
  isInstalled: (app) =>
    Share.isPackageInstalled(APP_PACKAGES[app]).then(
      ({ isInstalled }) => isInstalled,
      () => false,
    ),

  // The wait for a recent tap is a browser's rule, so a share can start here at any time.
  needsTap: () => false,

  async shareFiles({ app, files, message, recipient }) {
    await Share.shareSingle({
      social: app === 'whatsapp' ? Social.Whatsapp : Social.Whatsappbusiness,
      title: 'Share via',
      urls: files.map(({ uri }) => uri),
      message,
      // An empty number would open a chat with nobody.
      ...(recipient && { whatsAppNumber: recipient }),
    });
  },
};

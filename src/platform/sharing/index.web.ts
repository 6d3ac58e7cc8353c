/*
 * Shares files from a browser in one of three ways: a local build only records the share, a
 * browser with a share sheet opens it, and otherwise the files are downloaded and a WhatsApp link
 * is opened.
 */
import { offerDownload } from '../files/offerDownload';
import type { LocalFile } from '../files/types';
import { links } from '../links';
import { recordInOutbox } from '../localService';
import { isLocalBuild } from '../settings';
import { whatsAppSendLink } from './sendLink';
import type { Sharing } from './types';

const LONGEST_SOURCE = 200;

const toFile = async ({ uri, name, type }: LocalFile) =>
  new File([await (await fetch(uri)).blob()], name, { type });

/**
 * True means that nothing more is to be done, even after a cancel. False, for a missing sheet or
 * another error, sends the caller on to the downloads.
 */
async function openShareSheet(files: LocalFile[], text?: string): Promise<boolean> {
  const content = { files: await Promise.all(files.map(toFile)), text };
  // A browser without `canShare` gives undefined here and takes the same way as one that refuses
  // these files.
  if (!navigator.canShare?.(content)) return false;
  return navigator.share(content).then(
    () => true,
    // The leader closed the sheet, or that of the tap before is still open.
    (error: Error) => error.name === 'AbortError' || error.name === 'InvalidStateError',
  );
}

export const sharing: Sharing = {
  isInstalled: async (app) => app === 'whatsapp',

  needsTap: () => !isLocalBuild && !navigator.userActivation?.isActive,

  async shareFiles({ app, files, message, recipient }) {
    if (isLocalBuild) {
      // A source can be long, so the record keeps its first 200 characters.
      const urls = files.map(({ source }) => source.slice(0, LONGEST_SOURCE));
      const types = files.map(({ type }) => type);
      recordInOutbox('share', { app, message, recipient, urls, types });
    } else if (!(await openShareSheet(files, message))) {
      // Without a share sheet the leader gets the files, to attach in the chat that opens.
      for (const { uri, name } of files) offerDownload(uri, name);
      // Returns before the revoking below, so the addresses given to `offerDownload` stay valid.
      // The "+" is added because `recipient` comes without it.
      return links.openURL(whatsAppSendLink(message ?? '', recipient && `+${recipient}`));
    }
    // From here on the files' addresses are dead: a caller can't share the same ones again.
    for (const { uri } of files) URL.revokeObjectURL(uri);
  },
};

/*
 * Opens the dialog through the store, presses its two steps by their labels and reads the share
 * state after each press. Downloads, links and sharing are replaced, so the tests decide which
 * step fails.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { files } from '@/platform/files';
import { links } from '@/platform/links';
import { sharing } from '@/platform/sharing';
import { initShareDialog, selectShare } from '@/store/slices/share';

import { toasts } from '../../../testing/feedback';
import { renderWithStore } from '../../../testing/render';
import { ShareDialog } from './ShareDialog';

const LIST = 'आइटम्स की लिस्ट शेयर करे';
const LINK = 'स्टोर की लिंक शेयर करे';
const PDF = { uri: 'file:///a.pdf', name: 'a.pdf', type: 'application/pdf', source: 'https://a' };

const press = (label: string) => act(async () => fireEvent.press(screen.getByText(label)));

/**
 * Returns a reader and not a state, so each check sees the store as it is at that moment.
 */
async function open(urls: string[]) {
  jest.spyOn(links, 'openURL').mockResolvedValue();
  const after = [initShareDialog({ showShareModal: true, urls, message: 'My shop' })];
  const store = await renderWithStore(<ShareDialog />, { after });
  return () => selectShare(store.getState());
}

test('it closes once both steps were handed over, and a failed one can be repeated', async () => {
  // Only the first download fails: the first press on the list leaves its step open, and the
  // second completes it.
  jest.spyOn(files, 'download').mockRejectedValueOnce(new Error('offline')).mockResolvedValue(PDF);
  const shareFiles = jest.spyOn(sharing, 'shareFiles').mockResolvedValue();
  const state = await open([PDF.source]);

  await press(LINK);
  await press(LIST);
  expect(state()).toMatchObject({ isDescriptionShared: true, isImagesShared: false });
  await press(LIST);
  expect(shareFiles.mock.calls).toEqual([[{ app: 'whatsapp', files: [PDF] }]]);
  // Both steps are done, so the dialog has put the whole state back, marks included.
  expect(state()).toMatchObject({ showShareModal: false, urls: [], isDescriptionShared: false });
});

test('without PDFs their button does nothing', async () => {
  const state = await open([]);
  await press(LIST);
  // No toast shows that the press ended before the share was even announced.
  expect(toasts()).toEqual([]);
  await press(LINK);
  // The link alone is one step of two, so the dialog stays.
  expect(state().showShareModal).toBe(true);
});

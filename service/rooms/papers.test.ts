/*
 * Follows a leader's identity papers from uploading a photo through submission and review to
 * sending them again. `upload` yields an address that `submit` places in an otherwise valid set of
 * papers, so each test states only what differs. A second leader is used to show that photos stay
 * with their owner.
 */
import type { AxiosInstance } from 'axios';

import type { KycItem } from '../../src/api/kyc';
import { withRooms } from '../../testing/rooms';
import { leaderPhones } from '../neighbourhood/leaderPhones';

const rooms = withRooms();
const { approved, busy } = leaderPhones;

async function upload(leader: AxiosInstance): Promise<string> {
  // A multipart body written by hand, with a single part named `image` whose content is just the
  // GIF signature. The boundary 'e' in the header below must match the '--e' lines, and the line
  // ends must be CRLF.
  const form =
    '--e\r\nContent-Disposition: form-data; name="image"; filename="a"\r\n\r\nGIF89a\r\n--e--';
  const headers = { 'Content-Type': 'multipart/form-data; boundary=e' };
  return (await leader.post('/leader/upload-private-image', form, { headers })).data.url;
}

/**
 * Sends a complete, valid set of papers. `changes` is spread last and so replaces single values.
 * No `address_document` is included, which is allowed only while the address is the same.
 */
async function submit(leader: AxiosInstance, photo: string, changes = {}) {
  const values = {
    ...{ user_photo: photo, aadhar_front: photo, aadhar_back: photo, pan_image: photo },
    ...{
      aadhar_number: '123412341234',
      pan_number: 'ABCDE1234F',
      is_address_same_as_aadhar: 'yes',
    },
    ...changes,
  };
  const kyc_items = Object.entries(values).map(([kyc_item_name, kyc_item_value]) => ({
    kyc_item_name,
    kyc_item_value,
  }));
  return (await leader.post('/leader/submit-kyc', { kyc_items })).status;
}

test('only its owner deletes a photo; then it is served no more, and deleting it again is no error', async () => {
  const [owner, other] = [await rooms.as(approved), await rooms.as(busy)];
  const url = await upload(owner);
  const served = async () => (await rooms.api().get(url)).status;
  // The route wants the bare file name, so only the last segment of the address is sent.
  const remove = async (leader: AxiosInstance) =>
    (await leader.post('/leader/delete-private-image', { filename: url.split('/').pop() })).status;

  // The general delete address must not reach a private photo. The reply isn't looked at; what
  // counts is that the photo is still served on the next line.
  await other.post('/media/delete-image', { filename: url });
  expect([await remove(other), await served()]).toEqual([400, 200]);
  expect([await remove(owner), await served(), await remove(owner)]).toEqual([200, 404, 200]);
});

test('papers with a wrong number, a missing proof or another leader’s photo are refused', async () => {
  const leader = await rooms.as(approved);
  const photo = await upload(leader);
  // Each entry spoils one thing: small letters in the number, another address without a document
  // for it, and a photo uploaded by another leader.
  const faults = [
    { pan_number: 'abcde1234f' },
    { is_address_same_as_aadhar: 'no' },
    { pan_image: await upload(await rooms.as(busy)) },
  ];
  for (const fault of faults) expect(await submit(leader, photo, fault)).toBe(400);
  // The refused attempts have left nothing behind, so the valid papers are accepted; sent once
  // more, they are refused because they are being processed.
  expect([await submit(leader, photo), await submit(leader, photo)]).toEqual([200, 400]);
});

test('a rejected item’s comment stands on its section’s first, and verified items stay so', async () => {
  const leader = await rooms.as(approved);
  const photo = await upload(leader);
  const item = async (name: string) =>
    (await leader.get<KycItem[]>('/leader/get-kyc')).data.find((one) => one.kyc_item_name === name);

  await submit(leader, photo);
  // Rejecting a single item doesn't settle the whole: the overall status stays at PROCESSING until
  // the others have a verdict too.
  await rooms
    .remote()
    .reviewPapers(approved, { item: 'aadhar_back', verdict: 'REJECTED', comment: 'Blurred' });
  expect(await item('user_photo')).toMatchObject({ kyc_status: 'PROCESSING' });
  // A verdict without an item doesn't overturn the earlier rejection, so the papers end up
  // partially verified.
  await rooms.remote().reviewPapers(approved, { verdict: 'VERIFIED' });
  // `aadhar_back` was rejected, yet the comment is expected on `aadhar_number`, the first item of
  // that section.
  expect(await item('aadhar_number')).toMatchObject({
    kyc_status: 'PARTIALLY_VERIFIED',
    kyc_item_rejection_comment: 'Blurred',
  });

  // With a new photo for the rejected item the whole is in process again, while an item verified
  // before keeps its own status.
  await submit(leader, photo, { aadhar_back: await upload(leader) });
  expect(await item('user_photo')).toMatchObject({
    kyc_status: 'PROCESSING',
    kyc_item_status: 'VERIFIED',
  });
});

/*
 * Receives a leader's identity papers: photos are uploaded one by one, then submitted together
 * with the numbers. What ties the routes together is the leader's record in the `papers` book,
 * whose `files` name the photos she uploaded. Uploading adds a name, submitting accepts only
 * photos named there, and deleting takes the name out, so a photo has to be uploaded before the
 * papers are sent.
 */
import type {
  deletePrivateImage,
  getLeaderKycInfo,
  KycItem,
  submitLeaderKyc,
  uploadPrivateImage,
} from '../../src/api/kyc';
import { recordsIn } from '../../src/api/reply';
import { keepUpload, PRIVATE } from '../media/uploads';
import { sayTo } from '../neighbourhood/language';
import { signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, get, post } from '../operation';
import { handIn, kycItemsOf, papers, papersOf, SECTIONS, statusOf } from '../papers/book';
import { type Call, refuse } from '../router';
import { textOf } from './input';

/** Every other item is a photo. */
const FORMS: Record<string, RegExp> = {
  aadhar_number: /^\d{12}$/,
  pan_number: /^[A-Z]{5}\d{4}[A-Z]$/,
  is_address_same_as_aadhar: /^(yes|no)$/,
};

/**
 * Keeps what follows the last slash; a text without a slash comes back whole, since −1 + 1 is 0.
 */
const fileNameOf = (url: string) => url.slice(url.lastIndexOf('/') + 1);

/**
 * The routes change `held` in place to store their result, so it has to be the ledger's own record
 * and not a copy.
 */
function desk(call: Call) {
  const { phone, record } = signedInLeader(call);
  return { held: papersOf(call.ledger, phone), say: sayTo(record) };
}

function submit(call: Call) {
  const { held, say } = desk(call);
  // With any other status, such as after a rejected item, the papers may be sent again.
  if (['PROCESSING', 'VERIFIED'].includes(statusOf(held))) {
    refuse(400, say('आपके डाक्यूमेंट्स जमा हो चुके हैं', 'Your documents are in already'));
  }

  const sent = recordsIn(call.body.kyc_items as KycItem[]);
  // If a name was sent more than once, its last value counts.
  const valueOf = (name: string) =>
    textOf(sent.findLast((item) => item.kyc_item_name === name)?.kyc_item_value);
  // Walks the names in `SECTIONS` and not those that were sent, so a missing item is noticed and
  // an unknown one is dropped. The address document is demanded only if the address differs.
  const items = SECTIONS.flat()
    .filter((name) => name !== 'address_document' || valueOf('is_address_same_as_aadhar') === 'no')
    .map((name) => ({ name, value: valueOf(name) }));
  // Where a form exists, its result decides, because `??` passes on only for null or undefined and
  // not for false: a number of 11 digits fails without being looked up as a photo. Names without a
  // form must be photos that this leader uploaded.
  const isComplete = items.every(
    ({ name, value }) => FORMS[name]?.test(value) ?? held.files.includes(fileNameOf(value)),
  );
  if (!isComplete) {
    refuse(400, say('कोई नंबर या फोटो सही नहीं है', 'A number or a photo is missing or wrong'));
  }
  handIn(held, items);
  return { success: true };
}

export const paperRoutes: ApiRoute[] = [
  get<typeof getLeaderKycInfo>('/leader/get-kyc').answer((call) => kycItemsOf(desk(call).held)),
  post<typeof submitLeaderKyc>('/leader/submit-kyc').answer(submit),

  post<typeof uploadPrivateImage>('/leader/upload-private-image').answer((call) => {
    const { held } = desk(call);
    const url = keepUpload(call, PRIVATE);
    // The name is kept and not the address, since both submitting and deleting compare names.
    held.files.push(fileNameOf(url));
    return { url };
  }),

  post<typeof deletePrivateImage>('/leader/delete-private-image').answer((call) => {
    const { held, say } = desk(call);
    const name = textOf(call.body.filename);
    // There are three cases. A photo of her own is taken off her list and removed from the files;
    // one on another leader's list is refused; a name on nobody's list counts as a success, so
    // that deleting twice is no error.
    if (held.files.includes(name)) {
      held.files = held.files.filter((other) => other !== name);
      call.ledger.files.remove(name);
    } else if (Object.values(call.ledger.open(papers)).some(({ files }) => files.includes(name))) {
      refuse(400, say('यह फोटो आपकी नहीं है', 'This photo is not yours'));
    }
    return { success: true };
  }),
];

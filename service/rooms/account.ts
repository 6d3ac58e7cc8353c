/*
 * Answers the app's requests about the leader's own account: reading it, changing its details,
 * closing it and asking for it to be opened again. `editing` makes the routes that lay fields over
 * the leader's record, and `appealing` those that store a reason in the one `appeal` field. Both
 * find the leader through the session, so a request can't name another one. An appeal only waits
 * there: no route here gives the account its state back.
 */
import type {
  checkReactivationReason,
  deactivateAccount,
  getDropDownOptions,
  getLang,
  getUserDetails,
  LanguageOption,
  setLang,
  setReactivationReason,
  undiscardMe,
  unSuspendMe,
  updateBasicInfo,
  updateLeaderName,
  updateProfileImage,
} from '../../src/api/account';
import type { LeaderUser } from '../../src/api/records/leader';
import type { setAppConfigsApi } from '../../src/api/startUp';
import { type Say, sayTo } from '../neighbourhood/language';
import { asSent, isDeactivated, isDiscarded, isSuspended } from '../neighbourhood/leaders';
import { ANSWER_FIELDS, profileQuestions } from '../neighbourhood/profileQuestions';
import { leaderIfSignedIn, sayIn, signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, get, post } from '../operation';
import { type Call, refuse } from '../router';
import { requiredText, textOf } from './input';

/**
 * These are also the only values that `/leader/set-user-language` accepts, so a language added
 * here can be chosen at once.
 */
const LANGUAGES: LanguageOption[] = [
  { id: 'hi', value: 'hi', label: 'हिंदी', icon: '', is_active: true },
  { id: 'en', value: 'en', label: 'English', icon: '', is_active: true },
];

/**
 * Makes a handler from a function that picks the fields to change. Each route names its fields or
 * filters them by `ANSWER_FIELDS`; handing the body on whole would let a request overwrite
 * anything in the record, `leader_state` included.
 */
const editing =
  (changes: (body: Record<string, unknown>, record: LeaderUser) => object) => (call: Call) => {
    const { record } = signedInLeader(call);
    // `changes` runs before anything is assigned, so a refused name or language leaves the record
    // as it was. The record is changed in place, with no separate step to save it.
    Object.assign(record, changes(call.body, record));
    return { success: true };
  };

type ReadReason = (body: Record<string, unknown>, say: Say) => string;

/**
 * Discarded and suspended leaders may appeal without giving a reason; a deactivated one has to
 * write something.
 */
const anyReason: ReadReason = ({ reason }) => textOf(reason);

const reactivationReason: ReadReason = (body, say) =>
  requiredText(body.reactivation_reason, say('कृपया कारण लिखें', 'Please give a reason'));

/**
 * Makes a handler for an appeal. `mayAppeal` ties each route to one state of the account, so a
 * suspended leader can't use the route for deactivated ones.
 */
const appealing =
  (reasonIn: ReadReason, mayAppeal: (record: LeaderUser) => boolean) => (call: Call) => {
    const leader = signedInLeader(call);
    const say = sayTo(leader.record);
    if (!mayAppeal(leader.record)) {
      refuse(400, say('आपके अकाउंट को इसकी ज़रूरत नहीं है', 'Your account does not need this'));
    }
    // A later appeal replaces the earlier one. If the reason is missing where one is required, the
    // request is refused before this assignment and the earlier appeal stays.
    leader.appeal = reasonIn(call.body, say);
    return { success: true };
  };

export const accountRoutes: ApiRoute[] = [
  get<typeof getUserDetails>('/leader/me').answer((call) => asSent(signedInLeader(call).record)),

  get<typeof getDropDownOptions>('/leader/pl-profile-dropdown-option-1').answer((call) => ({
    plDropDownOptions: profileQuestions(sayIn(call)),
    supportTicket: null,
  })),

  get<typeof getLang>('/leader/get-languages').answer((call) => {
    leaderIfSignedIn(call);
    return { languages: LANGUAGES };
  }),

  post<typeof updateBasicInfo>('/leader/update-pl-profile-other-details').answer(
    editing((body) =>
      Object.fromEntries(Object.entries(body).filter(([field]) => ANSWER_FIELDS.includes(field))),
    ),
  ),
  post<typeof updateLeaderName>('/leader/edit-leader-name').answer(
    editing(({ name }, record) => ({
      name: requiredText(name, sayTo(record)('कृपया नाम लिखें', 'Please enter a name')),
    })),
  ),
  post<typeof updateProfileImage>('/leader/update-profile-image').answer(
    editing(({ user_image }) => ({
      user_image: textOf(user_image) || null,
    })),
  ),
  post<typeof setLang>('/leader/set-user-language').answer(
    editing(({ language }) =>
      LANGUAGES.some(({ value }) => value === language)
        ? { language }
        : refuse(400, 'There is no such language.'),
    ),
  ),
  post<typeof setAppConfigsApi>('/leader/set-one-signal-user-id').answer(
    editing(({ versionName, versionNumber }) => ({
      version_name: textOf(versionName),
      version_code: textOf(versionNumber),
    })),
  ),
  post<typeof deactivateAccount>('/leader/deactivate-leader-state').answer((call) => {
    const leader = signedInLeader(call);
    // The account stays in the books with its record; only its state and the reason for the change
    // are set.
    leader.record.leader_state = 'LEADER_DEACTIVATED';
    leader.record.change_reason = textOf(call.body.change_reason);
    // An appeal of earlier days is no request to reopen.
    delete leader.appeal;
    return { success: true };
  }),

  post<typeof undiscardMe>('/leader/undiscard-me').answer(appealing(anyReason, isDiscarded)),
  post<typeof unSuspendMe>('/leader/unsuspend-me').answer(appealing(anyReason, isSuspended)),
  post<typeof setReactivationReason>('/leader/reactivate-pl-data').answer(
    appealing(reactivationReason, isDeactivated),
  ),
  get<typeof checkReactivationReason>('/leader/check-pl-reactivation-data').answer((call) => {
    const leader = signedInLeader(call);
    // Both halves are needed. The `appeal` field also holds the appeals of discarded and suspended
    // leaders, which are no request to reopen a deactivated account.
    return { data_entered: isDeactivated(leader.record) && leader.appeal !== undefined };
  }),
];

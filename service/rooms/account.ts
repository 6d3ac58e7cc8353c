import type { LeaderUser } from '../../src/api/records/leader';
import { sayTo, type Say } from '../neighbourhood/language';
import { asSent, isDeactivated, isDiscarded, isSuspended } from '../neighbourhood/leaders';
import { ANSWER_FIELDS, profileQuestions } from '../neighbourhood/profileQuestions';
import { leaderIfSignedIn, signedInLeader } from '../neighbourhood/sessions';
import { get, post, refuse, type Route } from '../router';
import { requiredText, textOf } from './input';

const LANGUAGES = [
  { id: 'hi', value: 'hi', label: 'हिंदी', icon: '', is_active: true },
  { id: 'en', value: 'en', label: 'English', icon: '', is_active: true },
];

const edit = (
  path: string,
  changes: (body: Record<string, unknown>, record: LeaderUser) => object,
) =>
  post(path, (call) => {
    const { record } = signedInLeader(call);
    Object.assign(record, changes(call.body, record));
    return { success: true };
  });

type ReadReason = (body: Record<string, unknown>, say: Say) => string;

const anyReason: ReadReason = ({ reason }) => textOf(reason);

const reactivationReason: ReadReason = (body, say) =>
  requiredText(body.reactivation_reason, say('कृपया कारण लिखें', 'Please give a reason'));

const appeal = (path: string, reasonIn: ReadReason, mayAppeal: (record: LeaderUser) => boolean) =>
  post(path, (call) => {
    const leader = signedInLeader(call);
    const say = sayTo(leader.record);
    if (!mayAppeal(leader.record)) {
      refuse(400, say('आपके अकाउंट को इसकी ज़रूरत नहीं है', 'Your account does not need this'));
    }
    leader.appeal = reasonIn(call.body, say);
    return { success: true };
  });

export const accountRoutes: Route[] = [
  get('/leader/me', (call) => asSent(signedInLeader(call).record)),

  get('/leader/pl-profile-dropdown-option-1', (call) => ({
    plDropDownOptions: profileQuestions(sayTo(signedInLeader(call).record)),
    supportTicket: null,
  })),

  get('/leader/get-languages', (call) => {
    leaderIfSignedIn(call);
    return { languages: LANGUAGES };
  }),

  edit('/leader/update-pl-profile-other-details', (body) =>
    Object.fromEntries(Object.entries(body).filter(([field]) => ANSWER_FIELDS.includes(field))),
  ),
  edit('/leader/edit-leader-name', ({ name }, record) => ({
    name: requiredText(name, sayTo(record)('कृपया नाम लिखें', 'Please enter a name')),
  })),
  edit('/leader/update-profile-image', ({ user_image }) => ({
    user_image: textOf(user_image) || null,
  })),
  edit('/leader/set-user-language', ({ language }) =>
    LANGUAGES.some(({ value }) => value === language)
      ? { language }
      : refuse(400, 'There is no such language.'),
  ),
  edit('/leader/set-one-signal-user-id', ({ versionName, versionNumber }) => ({
    version_name: textOf(versionName),
    version_code: textOf(versionNumber),
  })),
  post('/leader/deactivate-leader-state', (call) => {
    const leader = signedInLeader(call);
    leader.record.leader_state = 'LEADER_DEACTIVATED';
    leader.record.change_reason = textOf(call.body.change_reason);
    // An appeal of earlier days is no request to reopen.
    delete leader.appeal;
    return { success: true };
  }),

  appeal('/leader/undiscard-me', anyReason, isDiscarded),
  appeal('/leader/unsuspend-me', anyReason, isSuspended),
  appeal('/leader/reactivate-pl-data', reactivationReason, isDeactivated),
  get('/leader/check-pl-reactivation-data', (call) => {
    const leader = signedInLeader(call);
    return { data_entered: isDeactivated(leader.record) && leader.appeal !== undefined };
  }),
];

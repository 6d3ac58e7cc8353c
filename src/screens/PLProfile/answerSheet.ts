import { updateBasicInfo } from '@/api/account';
import { type OpenRecord, recordsIn } from '@/api/reply';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { selectUser, selectUserToken, setUpdatedBasicInfo } from '@/store/slices/auth';
import { store } from '@/store/store';

/** Every save carries all the answers, so they go in order: also those of an earlier visit. */
let lastSave = Promise.resolve(true);

function storedAnswers(): OpenRecord {
  const leader = selectUser(store.getState());
  const names = recordsIn(leader.plDropDownOptions).map(({ name }) => name);
  return Object.fromEntries(names.map((name) => [name, leader[name]]));
}

/** The answers of one visit to the questionnaire, and their way to the service and the record. */
export function openAnswerSheet() {
  const token = selectUserToken(store.getState());
  const isSameSession = () => selectUserToken(store.getState()) === token;
  const atFirst = storedAnswers();
  const accepted: OpenRecord = {};
  const waiting: OpenRecord = {};
  const given = new Set<string>();
  let isClosed = false;

  function keep(answers: OpenRecord) {
    if (isSameSession()) store.dispatch(setUpdatedBasicInfo(answers));
  }

  async function send(name: string, value: unknown) {
    const body = { ...storedAnswers(), ...accepted, [name]: value };
    const isAccepted = isSameSession() && !!(await ifAccepted(updateBasicInfo(body)));
    delete waiting[name];
    if (isAccepted) accepted[name] = value;
    if (isClosed) keep({ [name]: { ...atFirst, ...accepted }[name] });
    return isAccepted;
  }

  return {
    /** Says whether the service took it. One that it did not take is forgotten, and no other. */
    save(name: string, value: unknown): Promise<boolean> {
      given.add(name);
      waiting[name] = value;
      return (lastSave = lastSave.then(() => send(name, value)));
    },
    /** Whether the service has taken an answer to every question that was answered. */
    isComplete: () => [...given].every((name) => name in accepted),
    /** Writes the answers into the leader's record, also those that are still on their way. */
    close() {
      isClosed = true;
      keep({ ...accepted, ...waiting });
    },
  };
}

/*
 * Turns the leader's record and its profile questions into what the profile shows: a percentage,
 * an answer's text and an address line.
 */
import type { LeaderUser } from '@/api/records/leader';
import type { ProfileQuestion } from '@/api/records/questions';
import { recordsIn } from '@/api/reply';

/** Only null is no answer: a field that the record lacks counts as answered. */
export function completionOf(leader: LeaderUser) {
  const required = recordsIn(leader.plDropDownOptions).filter(
    ({ show_profile, is_skipable }) => show_profile && !is_skipable,
  );
  const answered = required.filter(({ name }) => leader[name] !== null);
  // 3 of 7 gives 42. With nothing required the 0 itself is returned, before any division.
  return required.length && Math.floor((100 * answered.length) / required.length);
}

/** Empty where there is nothing to show. */
export function answerText(leader: LeaderUser, { name, component, options }: ProfileQuestion) {
  const answer = leader[name];
  if (component !== 'CustomDropDownInput' && component !== 'CustomWheelPicker') {
    return answer ? String(answer) : '';
  }
  const wanted = name === 'age' ? parseInt(String(answer), 10) : answer;
  // The record holds an option's `value` and the screen shows its `key`. `===` needs equal types,
  // so an age of '30' is parsed to 30 first.
  return recordsIn(options).find(({ key, value }) => key && value === wanted)?.key ?? '';
}

export const addressLine = ({ address1, address2, landmark, pincode, city, state }: LeaderUser) =>
  [address1, address2, landmark, pincode, city, state]
    .filter((part) => typeof part === 'string' && part.trim())
    .join(', ');

import type { LeaderUser } from '@/api/records/leader';
import type { ProfileQuestion, QuestionOption } from '@/api/records/questions';
import { recordsIn } from '@/api/reply';

const KINDS = ['CustomTextInput', 'CustomDropDownInput', 'CustomWheelPicker'];

/** The question named `key`, answered or not, then all whose answer is null. */
export function pagesFor(leader: LeaderUser, key?: string): ProfileQuestion[] {
  const askable = recordsIn(leader.plDropDownOptions).filter(
    ({ show_profile, component = '' }) => show_profile && KINDS.includes(component),
  );
  return [
    ...askable.filter(({ name }) => name === key),
    ...askable.filter(({ name }) => name !== key && leader[name] === null),
  ];
}

type Group = { heading?: string; tiles: QuestionOption[] };

/** An option with options of its own heads a group; the plain ones between those stand together. */
export function groupsOf(options: ProfileQuestion['options']): Group[] {
  const groups: Group[] = [];
  let plain: Group | undefined;
  for (const option of recordsIn(options)) {
    if (Array.isArray(option.subOptions)) {
      groups.push({ heading: option.key, tiles: recordsIn(option.subOptions) });
      plain = undefined;
    } else if (plain) plain.tiles.push(option);
    else groups.push((plain = { tiles: [option] }));
  }
  return groups;
}

import { bodyOf } from '@/api/outcome';
import { getPollFormItems } from '@/api/polls';
import { type Id, recordsIn } from '@/api/reply';

function shuffled<Item>(items: Item[]) {
  const left = [...items];
  return items.flatMap(() => left.splice(Math.floor(Math.random() * left.length), 1));
}

function decoded(title: string) {
  try {
    return decodeURIComponent(title);
  } catch {
    return title;
  }
}

/** The form's own fields come with its first item. An id that is empty or zero names no form. */
export async function loadPollForm(id: Id) {
  const items = id && id !== '0' ? recordsIn(bodyOf(await getPollFormItems(id))) : [];
  const [first] = items;
  const questions = items.filter(({ type }) => type === 'SUBJECTIVE_QUESTION');
  return {
    title: decoded(first?.pl_title ?? '').replaceAll('+', ' '),
    picture: first?.bg_img,
    pictureHeight: Number(first?.bg_img_height) || 0,
    thanks: first?.success_msg || 'Success',
    questions: first?.randomize ? shuffled(questions) : questions,
  };
}

export type Poll = Awaited<ReturnType<typeof loadPollForm>>;

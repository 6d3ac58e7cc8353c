import { getDeliveryReturn, getRefunds } from '@/api/deliveries';
import { recordOf } from '@/api/outcome';
import type { Answer, Notice } from '@/api/reply';
import { sendOnce } from '@/behaviour/sendOnce';
import { type Mark, showsMark } from '@/store/slices/rrdMark';

async function standsAtService(mark: Mark) {
  const askWork = mark.kind === 'refund' ? getRefunds : getDeliveryReturn;
  return showsMark(recordOf(await askWork()), mark);
}

/** Sends a mark, with or without the customer's code. One whose answer was lost is looked for. */
export const sendMark = (
  mark: Mark,
  send: () => Answer<Notice>,
  tellFailure: (error: unknown) => void,
) =>
  sendOnce(`${mark.action} of ${mark.kind} ${mark.id}`, send, () => standsAtService(mark), {
    tellFailure,
  });

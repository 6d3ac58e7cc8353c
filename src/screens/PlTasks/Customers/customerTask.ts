import { wholeOf } from '@/api/records/money';
import type { SubTaskRecord } from '@/api/records/task';
import { fillTemplate } from '@/components/sharing/fillTemplate';
import { readDate, twoDigits } from '@/i18n/dates';

export const isActive = ({ is_customer_connected: isConnected }: SubTaskRecord) =>
  isConnected === undefined || isConnected === true;

export const tagOf = (task: SubTaskRecord) => (task.new_user ? 'new' : 'old');

/** What every event about a customer's task carries. */
export const eventFieldsOf = (task: SubTaskRecord, task_type: string) => ({
  task_type,
  sub_task_id: task.id,
  cx_user_id: task.user_phone,
});

/** Each amount is cut to whole rupees before it is added. */
export const wholeSumOf = <Line>(lines: readonly Line[], amountOf: (line: Line) => unknown) =>
  lines.reduce((sum, line) => sum + wholeOf(amountOf(line)), 0);

/** Whole days count among the hours. Nothing without a valid time. */
export function timeLeftOf({ expires_at }: SubTaskRecord, now: number) {
  const end = readDate(expires_at)?.getTime();
  if (end === undefined) return undefined;
  const seconds = Math.max(0, Math.floor((end - now) / 1000));
  const hours = twoDigits(seconds / 3600);
  const text = [
    seconds >= 3600 && `${hours}hr`,
    seconds >= 60 && `${twoDigits((seconds / 60) % 60)}min`,
    `${twoDigits(seconds % 60)}s`,
  ];
  return { hours, text: text.filter(Boolean).join(' ') };
}

type Text = string | null | undefined;

/** The order of the values matters: those without a name take away the marks that nothing filled. */
export const messageTo = (task: SubTaskRecord, template: Text, appLink: Text, more: object = {}) =>
  fillTemplate(template, {
    customer_name: task.user_name ?? '',
    app_link: appLink ?? '',
    ' ': ' ',
    ...more,
    '': ' ',
  });

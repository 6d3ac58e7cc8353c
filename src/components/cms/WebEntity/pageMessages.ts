import type { OpenRecord } from '@/api/reply';

/** What a page asks of the app. */
export type PageRequest = {
  event?: { name: string; data: OpenRecord };
  navigation?: { link: string; link_type: string };
};

const recordOf = (value: unknown) =>
  (value && typeof value === 'object' && !Array.isArray(value) ? value : {}) as OpenRecord;

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

function readOne(message: unknown): PageRequest {
  const { type, payload } = recordOf(message);
  const { eventName, eventData, link, link_type } = recordOf(payload);
  switch (textOf(type).trim()) {
    case 'event':
      return { event: { name: textOf(eventName), data: recordOf(eventData) } };
    case 'navigation':
      return { navigation: { link: textOf(link), link_type: textOf(link_type) } };
    default:
      return {};
  }
}

/** One message, or a list that begins with one of each kind. Anything else asks for nothing. */
export function readPageMessage(text: string): PageRequest {
  let message: unknown;
  try {
    message = JSON.parse(text);
  } catch {
    return {};
  }
  if (!Array.isArray(message)) return readOne(message);
  const both = { ...readOne(message[0]), ...readOne(message[1]) };
  return both.event && both.navigation ? both : {};
}

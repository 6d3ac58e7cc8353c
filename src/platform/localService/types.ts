import type { PermissionAnswer } from '../permissions/types';

export type OutboxKind =
  'sms' | 'event' | 'crash' | 'attribution' | 'link' | 'share' | 'payment' | 'push' | 'telemetry';

export type InboxRows = {
  sms: { text: string };
  push: { title?: string; body?: string; data?: Record<string, string> };
  storeUpdate: { status: number; bytesDownloaded: number; totalBytesToDownload: number };
  link: { url: string };
  /** Opens any screen, also one that no link reaches. */
  screen: { name: string; params?: Record<string, unknown> };
};

export type PhoneBook = {
  contacts: { name: string; phone: string }[];
  /** What the phone answers when the app asks for its contacts. */
  permission: PermissionAnswer;
};

export type OpenStream = (address: string, onRow: (json: string) => void) => void;

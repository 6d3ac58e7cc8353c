import { get, type Manner, post } from './client';
import { path } from './paths';
import type { AppSettings, BootParams, DelayedData, Nudge } from './records/boot';
import type { Id, OpenRecord } from './reply';

export type InAppUpdate = {
  show_update_modal?: boolean;
  update_type?: 'IMMEDIATE' | 'FLEXIBLE';
  nudge_interval_days?: number;
};

export type AppLinkRecord = {
  hash?: string;
  prefix?: string;
  utm?: Record<string, string | undefined>;
  vendor?: string;
  nav_screen?: string | null;
  nav_params?: OpenRecord;
  /** An invitation names the leader who sent it. */
  data?: { teamLeaderId?: Id };
};

export const getAppBootParams = (manner?: Manner) => get<BootParams>('/leader/setup-3', {}, manner);

export const getDelayedData = () => get<DelayedData>('/leader/delayed-setup-3');

export const getAppSettings = () => get<AppSettings>('/leader/app-settings');

export const setAppConfigsApi = (versionName: string, versionNumber: Id, fcm_token?: string) =>
  post('/leader/set-one-signal-user-id', {
    body: { versionName, versionNumber, fcm_token },
    touches: [],
  });

export const shouldInAppUpdate = (currentVersion?: Id) =>
  get<InAppUpdate>('/leader/show-inapp-update', { currentVersion });

export const getApplinkData = (hash: string) =>
  get<{ data?: AppLinkRecord }>(path`/leader/v1/applinks/${hash}`);

export const getNudge = () => get<Nudge | null>('/leader/nudges');

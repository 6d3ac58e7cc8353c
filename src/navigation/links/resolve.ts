import { getStateFromPath } from '@react-navigation/native';

import {
  APPLINK_PREFIX,
  APPLINK_URI_SCHEME,
  LEGACY_BRANCH_PREFIX,
  NATIVE_PREFIX,
} from '@/platform/settings';

import { linkingConfig } from './paths';

const PREFIXES = [NATIVE_PREFIX, APPLINK_URI_SCHEME, APPLINK_PREFIX, LEGACY_BRANCH_PREFIX];

export type LinkState = NonNullable<ReturnType<typeof getStateFromPath>>;

/** The screens that an address describes; nothing when it is foreign, unknown or malformed. */
export function resolveLink(url?: string): LinkState | undefined {
  const prefix = PREFIXES.find((known) => url?.startsWith(known));
  if (!url || !prefix) return undefined;
  try {
    return getStateFromPath(url.slice(prefix.length).replace(/#.*/, ''), linkingConfig);
  } catch {
    return undefined;
  }
}

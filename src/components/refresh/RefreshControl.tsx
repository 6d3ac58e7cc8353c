/*
 * Gives the system's control the app's primary colour, which a caller's own `colors` replaces.
 */
import { RefreshControl as SystemRefreshControl } from 'react-native';

import { colors } from '@/theme/colors';

import type { RefreshControlProps } from './types';

/** For a list's `refreshControl`. */
export function RefreshControl(props: RefreshControlProps) {
  return <SystemRefreshControl colors={[colors.primary]} {...props} />;
}

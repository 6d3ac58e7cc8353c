import type { RefreshControlProps as SystemProps } from 'react-native';

/** The list that gets the control adds its scrolling view as the child. */
export type RefreshControlProps = Pick<
  SystemProps,
  'refreshing' | 'onRefresh' | 'enabled' | 'progressViewOffset' | 'children'
>;

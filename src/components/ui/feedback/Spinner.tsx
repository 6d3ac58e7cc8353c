import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import { colors } from '@/theme/colors';

/** The busy indicator of lists, cards and buttons. */
export function Spinner(props: ActivityIndicatorProps) {
  return (
    <ActivityIndicator
      accessible
      role="progressbar"
      size="large"
      color={colors.primary}
      {...props}
    />
  );
}

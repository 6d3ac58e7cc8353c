import { colors } from '@/theme/colors';

import { ScreenHeader } from './ScreenHeader';

/** The plain header on grey, for a screen that draws its own. */
export function BackHeader({ headerName }: { headerName: string }) {
  return <ScreenHeader headertitle={headerName} headerColor={colors.darkBackground} hideShadow />;
}

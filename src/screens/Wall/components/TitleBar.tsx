import type { ReactNode } from 'react';

import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { variants } from '@/theme/typography';

export function TitleBar({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <ScreenHeader
      headertitle={
        <>
          {title}
          {children}
        </>
      }
      headerStyle={variants.title_20}
      numberOfLines={1}
    />
  );
}

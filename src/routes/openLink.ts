import { links } from '@/platform/links';

import { NavigationService } from './NavigationService';
import type { RouteParams } from './params';

export function openLink(link = '', link_type = '', extraParams: RouteParams = {}): void {
  if (link_type === 'EXTERNAL' && /^https?:/.test(link)) links.openURL(link).catch(() => {});
  if (link_type !== 'INTERNAL') return;
  const { app_screen, ...params } = Object.fromEntries(new URLSearchParams(link.split('?')[1]));
  if (app_screen) NavigationService.push(app_screen, { ...params, ...extraParams });
}

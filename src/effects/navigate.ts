/*
 * Turns a `navigateTo` action into a call of the navigation service, which lets code that can only
 * dispatch change screens. A name that is no known route is ignored silently.
 */
import { NavigationService } from '@/routes/NavigationService';
import type { RouteParams } from '@/routes/params';
import { isRouteName } from '@/routes/tree';
import { navigateTo } from '@/store/slices/navigation';

import { type EffectGroup, latest } from './handlers';

function navigateWorker({ params: [name, params] }: ReturnType<typeof navigateTo>) {
  if (isRouteName(name)) NavigationService.navigate(name, params as RouteParams | undefined);
}

export const navigateWatchers: EffectGroup = [latest(navigateTo, navigateWorker)];

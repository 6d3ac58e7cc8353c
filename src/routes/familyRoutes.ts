import type { ComponentType } from 'react';

import type { ScreenName } from './tree';

export type LoadScreen = () => Promise<ComponentType>;

/** What `screens/<Family>/routes.ts` exports. `WalletDrawer` is the drawer's menu. */
export type FamilyRoutes = { [Name in ScreenName | 'WalletDrawer']?: LoadScreen };

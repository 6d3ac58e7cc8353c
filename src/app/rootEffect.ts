import { authWatchers } from '@/effects/auth';
import { deepLinkWatchers } from '@/effects/deepLink';
import { fetchMeWatchers } from '@/effects/fetchMe';
import { startGroups } from '@/effects/handlers';
import { leaderWatchers } from '@/effects/leader';
import { miscWatchers } from '@/effects/misc';
import { navigateWatchers } from '@/effects/navigate';
import { rrdInfoWatchers } from '@/effects/rrdInfo';
import { selectedContactWatchers } from '@/effects/selectedContact';
import { supportConfigWatchers } from '@/effects/supportConfig';
import { kycWatchers } from '@/screens/KYCSetup/effects';

import { appSetupWatchers } from './setup/watchers';

/** What listens from the first moment: all that start-up, a link or a sign-out sends to. */
export const rootEffect = startGroups([
  authWatchers,
  fetchMeWatchers,
  leaderWatchers,
  miscWatchers,
  deepLinkWatchers,
  navigateWatchers,
  appSetupWatchers,
  selectedContactWatchers,
  supportConfigWatchers,
  rrdInfoWatchers,
  kycWatchers,
]);

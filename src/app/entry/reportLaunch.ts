import { logAppLaunchCustom } from '@/analytics/attribution/launchEvent';

void logAppLaunchCustom();

import { initRemoteConfig } from '@/analytics/remoteConfig';

void initRemoteConfig();

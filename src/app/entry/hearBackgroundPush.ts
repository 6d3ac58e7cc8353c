import { setBackgroundMessageHandler } from '@/effects/backgroundPush';

setBackgroundMessageHandler();

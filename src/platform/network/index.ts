import NetInfo from '@react-native-community/netinfo';

import type { Network } from './types';

// Its own test of the internet would ask an outside host.
NetInfo.configure({ reachabilityShouldRun: () => false });

export const network: Network = {
  subscribe: (listener) =>
    NetInfo.addEventListener(({ isConnected }) => listener(isConnected !== false)),
};

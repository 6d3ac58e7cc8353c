import { recordInOutbox } from '../localService';
import type { PaymentGateway } from './types';

const record = (event: string, payload?: string) =>
  recordInOutbox('telemetry', { service: 'paymentGateway', event, payload });

/** The gateway's stand-in, as far as warming it up goes: it records what it is told. */
export const HyperSdkReact: Pick<PaymentGateway, 'preFetch' | 'createHyperServices' | 'initiate'> =
  {
    preFetch: (payload) => record('preFetch', payload),
    createHyperServices: () => record('createHyperServices'),
    initiate: (payload) => record('initiate', payload),
  };

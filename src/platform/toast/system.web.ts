import { systemToastHost } from './hosts';
import type { SystemToast } from './types';

export const systemToast: SystemToast = {
  show: (text, length, place = 'bottom') => systemToastHost.send({ text, length, place }),
};

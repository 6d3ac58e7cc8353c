import { useAppSelector } from '@/store/hooks';
import { selectConfig } from '@/store/slices/configReducer';

/** The service's invitation to the leader's shop; empty until the boot parameters have come. */
export const useWhatsAppMessage = () =>
  useAppSelector((state) => selectConfig(state).whatsAppMsg?.msg ?? '');

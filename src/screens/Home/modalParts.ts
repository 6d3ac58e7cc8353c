export { ShareDialog } from '@/components/ShareDialog/ShareDialog';

export { PayNowModal } from './PayNow/PayNowModal';
export { PayNowSuccessModal } from './PayNow/PayNowSuccessModal';

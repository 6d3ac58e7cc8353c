export { ShareDialog } from '@/components/shareDialog/ShareDialog';

export { PayNowModal } from './PayNow/PayNowModal';
export { PayNowSuccessModal } from './PayNow/PayNowSuccessModal';

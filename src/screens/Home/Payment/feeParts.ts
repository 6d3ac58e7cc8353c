export { AddressPrompt } from './AddressPrompt';
export { FeeCard } from './FeeCard';

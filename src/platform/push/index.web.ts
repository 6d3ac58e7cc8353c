export { pushStandIn as push } from './standIn';

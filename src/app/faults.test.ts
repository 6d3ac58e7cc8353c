import { LATER_FAULTS, runLaterCell } from '../../testing/faults/laterRunner';
import {
  amountDue,
  cashOrder,
  customOrder,
  fee,
  onlineOrder,
  withdrawal,
} from '../../testing/faults/moneyRows';
import {
  cancel,
  deliveryMark,
  deliveryMarkOnList,
  deliveryMarkOnOrder,
  productReturn,
  refundMark,
} from '../../testing/faults/orderRows';
import { leave, post, ticket } from '../../testing/faults/ownRows';
import { FAULTS, type Row } from '../../testing/faults/row';
import { runCell } from '../../testing/faults/runner';
import { withLocalService } from '../../testing/service';

const remote = withLocalService();

const ROWS: [string, Row][] = [
  ['an order in cash', cashOrder],
  ['an order online', onlineOrder],
  ['a custom order', customOrder],
  ['the fee', fee],
  ['a withdrawal', withdrawal],
  ['a delivery mark', deliveryMark],
  ['a delivery mark on the deliveries list', deliveryMarkOnList],
  ['a delivery mark on its order', deliveryMarkOnOrder],
  ['a refund mark', refundMark],
  ['a cancel', cancel],
  ['a return', productReturn],
  ['a ticket', ticket],
  ['a post', post],
  ['leave', leave],
];

describe.each(ROWS)('%s is booked once', (_name, row) => {
  test.each(FAULTS)('%s', (fault) => runCell(remote, row, fault));
});

describe.each([
  ['an order online', onlineOrder],
  ['a custom order', customOrder],
  ['the fee', fee],
  ['the amount due', amountDue],
])('%s that was paid is booked by itself', (_name, row) => {
  test.each(LATER_FAULTS)('%s', (fault) => runLaterCell(remote, row, fault));
});

import { readFileSync } from 'node:fs';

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
import { type Fault, FAULTS, type Row } from '../../testing/faults/row';
import { runCell } from '../../testing/faults/runner';
import { withLocalService } from '../../testing/service';

const remote = withLocalService();

type OtherTest = { file: string; title: string };

const testIn = (file: string) => (title: string) => ({ file, title });
const ordering = testIn('src/screens/PlaceOrder/ordering.test.tsx');
const custom = testIn('src/screens/CustomProductScreen/CustomProductScreen.test.tsx');
const feePayment = testIn('src/screens/Home/Payment/Registration/feePayment.test.tsx');
const withdrawing = testIn('src/screens/WithdrawMoney/withdrawal.test.tsx');
const marking = testIn('src/screens/RRD/marking.test.tsx');
const returnForms = testIn('src/screens/ReturnOrders/returnForms.test.tsx');
const helpTree = testIn('src/screens/SupportTree/helpTree.test.tsx');
const composer = testIn('src/screens/Wall/NayaPost/NayaPost.test.tsx');
const payoutJourney = testIn('journeys/payout.journey.ts');
const ordersJourney = testIn('journeys/orders.journey.ts');

/** Each row meets every fault: here, unless it names the test that does so already. */
const TABLE: [string, Row, Partial<Record<Fault, OtherTest>>][] = [
  [
    'an order in cash',
    cashOrder,
    {
      twice: ordering('a double press (gateway: %s) books one order'),
      lost: ordering('in cash, its answer lost'),
      500: ordering('a failed completion in cash'),
    },
  ],
  [
    'an order online',
    onlineOrder,
    {
      twice: ordering('a double press (gateway: %s) books one order'),
      lost: ordering('paid, its answer lost'),
      400: ordering('a payment that is still on its way'),
      500: ordering('paid, answered with 500'),
    },
  ],
  [
    'a custom order',
    customOrder,
    {
      twice: custom('"%s" books one order of the most units allowed'),
      400: custom('a refused completion after "%s" says so'),
    },
  ],
  [
    'the fee',
    fee,
    {
      twice: feePayment('"%s" completes the one order of a double press'),
      lost: feePayment('only its answer was lost'),
      400: feePayment('a payment that is still on its way is not begun anew'),
      500: feePayment('a paid completion is kept through failures'),
    },
  ],
  [
    'a withdrawal',
    withdrawal,
    {
      twice: withdrawing('the amount that was checked is sent once'),
      lost: payoutJourney('a withdrawal that times out is paid once, and the leader is warned'),
      412: withdrawing('a 412 is no success, and the leader is told'),
      500: withdrawing('a payout that is booked late stops the next press'),
    },
  ],
  [
    'a delivery mark',
    deliveryMark,
    {
      twice: marking('"%s" pressed twice on %j is sent once'),
      404: marking('a mark that is answered %i toasts %j'),
      412: marking('a mark that is answered %i toasts %j'),
    },
  ],
  ['a delivery mark on the deliveries list', deliveryMarkOnList, {}],
  ['a delivery mark on its order', deliveryMarkOnOrder, {}],
  ['a refund mark', refundMark, { twice: marking('"%s" pressed twice on %j is sent once') }],
  [
    'a cancel',
    cancel,
    {
      twice: ordersJourney('a leader cancels an order, once'),
      412: testIn('src/screens/OrderDetails/OrderDetails.test.tsx')(
        'a %s keeps the dialog with its choice',
      ),
    },
  ],
  [
    'a return',
    productReturn,
    {
      twice: returnForms('asks for no day, and goes out once'),
      lost: returnForms('after a lost answer, from a new form, %s'),
    },
  ],
  [
    'a ticket',
    ticket,
    {
      twice: helpTree('a form waits for its photo, and its ticket goes out once'),
      slow: helpTree('a form waits for its photo, and its ticket goes out once'),
    },
  ],
  [
    'a post',
    post,
    {
      twice: composer('a text of at most 300 characters goes once'),
      lost: composer('a post whose answer was lost is looked for'),
    },
  ],
  ['leave', leave, {}],
];

describe.each(TABLE)('%s is booked once', (_name, row, elsewhere) => {
  test.each(FAULTS.filter((fault) => !elsewhere[fault]))('%s', (fault) =>
    runCell(remote, row, fault),
  );
});

describe.each([
  ['an order online', onlineOrder],
  ['a custom order', customOrder],
  ['the fee', fee],
  ['the amount due', amountDue],
])('%s that was paid is booked by itself', (_name, row) => {
  test.each(LATER_FAULTS)('%s', (fault) => runLaterCell(remote, row, fault));
});

test('the tests that the table names still stand', () => {
  const named = TABLE.flatMap(([, , elsewhere]) => Object.values(elsewhere));
  expect(named.filter(({ file, title }) => !readFileSync(file, 'utf8').includes(title))).toEqual(
    [],
  );
});

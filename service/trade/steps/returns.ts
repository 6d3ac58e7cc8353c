/*
 * Opens returns of single lines or whole orders and carries them through pickup and refund, with a
 * way back from each. A whole order is tied to its order's state: opening marks it returned,
 * cancelling brings it back to the leader, pickup gives back stock and cashback. For a line,
 * moneyTo decides: the customer's refund is complete at pickup, while wallet money is credited
 * then and waits for refundReturn. walletRowId links the return to that credit.
 */
import type { Ledger } from '../../ledger';
import { type Day, now } from '../../neighbourhood/days';
import { orderOfReturn, returns, standingReturnsOf, wallet } from '../books';
import { type Order, type OrderLine, returnWindowOf } from '../orders';
import {
  FIRST_RETURN_ID,
  lineReturn,
  type LineReturnRequest,
  type Return,
  type ReturnState,
  stands,
  wholeOrderReturn,
} from '../returns';
import { refundEntry } from '../wallet';
import { backToLeader, enterState, giveBack, requireWithLeader } from './orders';
import { deny, requireBalance, requireCode } from './refusals';
import { writeWalletRow } from './wallet';

function writeReturn(ledger: Ledger, withId: (id: number) => Return) {
  const book = ledger.open(returns);
  // The id comes from the length of the book: with 3 returns in it, the next is FIRST_RETURN_ID +
  // 3. A return must therefore never be removed, or an id would be given twice; a cancelled one
  // stays as a row.
  const opened = withId(FIRST_RETURN_ID + book.length);
  book.push(opened);
  return opened;
}

/**
 * Unlike enterState for orders, this overwrites an earlier time.
 */
function mark(one: Return, state: ReturnState) {
  one.state = state;
  one.reached[state] = now();
}

function requireStanding(ledger: Ledger, one: Return) {
  if (!stands(one)) deny(ledger, one, 'यह रिटर्न बंद हो चुका है', 'This return is closed');
}

/** A line that has a standing return gets no second one: the first is given back. */
export function openLineReturn(
  ledger: Ledger,
  order: Order,
  line: OrderLine,
  request: LineReturnRequest,
): Return {
  // Looked up before the window is checked, so a repeated request gets its return even after the
  // window has closed.
  const standing = standingReturnsOf(ledger, order).find(({ lineId }) => lineId === line.id);
  if (standing) return standing;
  if (returnWindowOf(order).state !== 'open') {
    deny(ledger, order, 'यह सामान अभी वापस नहीं हो सकता', 'This product can’t be returned now');
  }
  const { quantity } = request;
  // Of a line of 3, the quantities 1, 2 and 3 pass; 0, 4 and 1.5 do not.
  if (!Number.isInteger(quantity) || quantity < 1 || quantity > line.quantity) {
    deny(ledger, order, 'मात्रा सही नहीं है', 'The quantity is not valid');
  }
  return writeReturn(ledger, (id) => lineReturn(id, order, line, request, now()));
}

/** The customer refuses the order at the door. */
export function openWholeOrderReturn(ledger: Ledger, order: Order): Return {
  const standing = standingReturnsOf(ledger, order).find(({ kind }) => kind === 'wholeOrder');
  // Must come before requireWithLeader: the first call has already moved the order out of that
  // state, and a repeat would be refused.
  if (standing) return standing;
  requireWithLeader(ledger, order);
  enterState(ledger, order, 'returned');
  return writeReturn(ledger, (id) => wholeOrderReturn(id, order, now()));
}

export function schedulePickup(one: Return, day: Day) {
  one.pickupDay = day;
}

/** A whole order then waits for its delivery again. */
export function cancelReturn(ledger: Ledger, one: Return, code?: string) {
  if (one.state === 'cancelled') return;
  if (one.state !== 'requested') {
    deny(ledger, one, 'यह रिटर्न अब कैंसिल नहीं हो सकता', 'This return can no longer be cancelled');
  }
  requireCode(ledger, one, code);
  mark(one, 'cancelled');
  // Also clears the order's returned mark, so a second refusal at the door gets its own time.
  if (one.kind === 'wholeOrder') backToLeader(ledger, orderOfReturn(ledger, one));
}

/** The leader takes a line from the customer; the hub's driver a whole order from the leader. */
export function pickUpReturn(ledger: Ledger, one: Return, code?: string) {
  // Asks for the time and not the state, because a return that is already refunded has been picked
  // up too.
  if (one.reached.pickedUp) return;
  requireStanding(ledger, one);
  requireCode(ledger, one, code);
  mark(one, 'pickedUp');
  // Only a whole order restores stock and cashback; a returned line leaves both alone.
  if (one.kind === 'wholeOrder') giveBack(ledger, orderOfReturn(ledger, one));
  // Runs after the pickup mark, so the return carries both times and ends as refunded.
  if (one.moneyTo === 'customer') mark(one, 'refunded');
  if (one.moneyTo === 'wallet') {
    // The id is kept because undoPickup needs it to find this credit and requireCashRefund takes
    // it as the sign of a debt.
    one.walletRowId = writeWalletRow(ledger, refundEntry(one, now())).id;
  }
}

export function undoPickup(ledger: Ledger, one: Return) {
  if (one.state === 'requested') return;
  requireStanding(ledger, one);
  if (one.kind === 'wholeOrder') {
    deny(ledger, one, 'यह ऑर्डर गोदाम लौट चुका है', 'This order has gone back to the warehouse');
  }
  const row = ledger.open(wallet).find(({ id }) => id === one.walletRowId);
  if (row) {
    // With a credit, refunded means that the leader has paid in cash, so undoRefund has to come
    // first.
    if (one.state === 'refunded') {
      deny(ledger, one, 'ग्राहक को रिफ़ंड दिया जा चुका है', 'The customer has had the refund');
    }
    requireBalance(ledger, one, row.amount);
    // The credit stays in the wallet as a cancelled row. Dropping its id lets a later pickup write
    // a new one.
    row.status = 'cancelled';
    delete one.walletRowId;
  }
  one.state = 'requested';
  // The pickup time has to go, or the next pickUpReturn would take the return as done and stop.
  one.reached = { requested: one.reached.requested };
}

function requireCashRefund(ledger: Ledger, one: Return) {
  if (one.walletRowId !== undefined) return;
  deny(ledger, one, 'इस रिटर्न पर आपको रिफ़ंड नहीं देना है', 'You owe no refund on this return');
}

/** The leader pays the customer in cash what the pickup put into the wallet. */
export function refundReturn(ledger: Ledger, one: Return, code?: string) {
  if (one.state === 'refunded') return;
  requireCashRefund(ledger, one);
  requireCode(ledger, one, code);
  mark(one, 'refunded');
}

/**
 * On a return that is picked up but not yet refunded this changes nothing, so it can be repeated.
 */
export function undoRefund(ledger: Ledger, one: Return) {
  requireCashRefund(ledger, one);
  one.state = 'pickedUp';
  delete one.reached.refunded;
}

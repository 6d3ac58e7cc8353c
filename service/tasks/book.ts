import {
  ABANDONED_CART,
  type CustomerTaskType,
  PROMOTION,
  type TaskType,
  WALLET_BALANCE_EXPIRY,
} from '../../src/api/records/task';
import { allSkus } from '../catalogue/shelves';
import { linesInCart } from '../checkout/bill';
import { defineBook, type Ledger } from '../ledger';
import { type Customer, customersOf } from '../neighbourhood/customers';
import { type Day, dayFromToday, endOf } from '../neighbourhood/days';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { hasOpened, type Leader } from '../neighbourhood/leaders';
import { orders } from '../trade/books';
import { type Cashback, cashback, cashbackOf } from '../trade/cashback';
import { type LineTerms, lineTermsOf } from '../trade/orders';
import { POSTS } from './wording';

/** Cashback that runs out within so many days is worth a call. */
const WARNING_DAYS = 3;

/** How many of the posts the approved leader shared yesterday, and on the days before. */
const SHARED_EARLIER = [5, 3, 5, 2, 5, 4];

type Addressee = Pick<Customer, 'id' | 'name' | 'phone' | 'hasOrdered'>;

/** She left a cart, and then went over to another shop. */
const FORMER_CUSTOMER = { id: 70099, name: 'Rekha Chauhan', phone: '9000040001', hasOrdered: true };

type Marked = { id: number; doneAt?: string; comment?: string };

export type PromotionTask = Marked & { type: typeof PROMOTION; post: number };

/** With cart and cashback as they were when the task was set. */
export type CustomerTask = Marked & {
  type: CustomerTaskType;
  customer: Addressee;
  cart: LineTerms[];
  cashback?: Cashback;
  /** How many orders the books held then: a later one of hers is the task's goal. */
  ordersBefore: number;
  isGoalSeen?: boolean;
};

export type SubTask = PromotionTask | CustomerTask;

const numbered = <Task>(day: Day, tasks: Task[]) =>
  tasks.map((task, place) => ({ ...task, id: Number(day.replaceAll('-', '')) * 1000 + place }));

const promotions = () => POSTS.map((_, post) => ({ type: PROMOTION, post }) as const);

/** By the leader's number, then by the day. */
const taskBook = defineBook<Record<string, Record<Day, SubTask[]>>>('tasks', () => {
  const earlier = SHARED_EARLIER.map((shared, back) => {
    const day = dayFromToday(-1 - back);
    const tasks = promotions().map((task) => ({
      ...task,
      doneAt: task.post < shared ? endOf(day) : undefined,
    }));
    return [day, numbered(day, tasks)];
  });
  return { [leaderPhones.approved]: Object.fromEntries(earlier) };
});

function customerTasks(ledger: Ledger, leaderPhone: string): Omit<CustomerTask, 'id'>[] {
  const standingOf = ({ id, name, phone, hasOrdered }: Addressee) => ({
    customer: { id, name, phone, hasOrdered },
    cart: linesInCart(ledger, id) as LineTerms[],
    cashback: cashbackOf(ledger, id) > 0 ? { ...ledger.open(cashback)[id]! } : undefined,
    ordersBefore: ledger.open(orders).length,
  });
  const everyone = customersOf(ledger, leaderPhone).map(standingOf);
  if (leaderPhone === leaderPhones.approved) {
    const cart = allSkus.slice(0, 1).map((sku) => lineTermsOf(sku, 1));
    everyone.push({ ...standingOf(FORMER_CUSTOMER), cart });
  }
  const soon = endOf(dayFromToday(WARNING_DAYS));
  return [
    ...everyone
      .filter(({ cart }) => cart.length > 0)
      .map((one) => ({ ...one, type: ABANDONED_CART }) as const),
    ...everyone
      .filter((one) => one.cashback && one.cashback.expiresAt <= soon)
      .map((one) => ({ ...one, type: WALLET_BALANCE_EXPIRY }) as const),
  ];
}

/** Today's are set when they are first asked for, and stay for the day. */
export function tasksOn(ledger: Ledger, { phone, record }: Leader, day: Day): SubTask[] {
  if (!hasOpened(record)) return [];
  const book = ledger.open(taskBook);
  if (day === dayFromToday(0) && !book[phone]?.[day]) {
    const tasks = numbered(day, [...customerTasks(ledger, phone), ...promotions()]);
    book[phone] = { ...book[phone], [day]: tasks };
  }
  return book[phone]?.[day] ?? [];
}

export const ofType = (tasks: SubTask[], type: TaskType) =>
  tasks.filter((task) => task.type === type);

export const goalOf = (ledger: Ledger, { customer, ordersBefore }: CustomerTask) =>
  ledger
    .open(orders)
    .slice(ordersBefore)
    .find(({ buyer, state }) => buyer.id === customer.id && state !== 'cancelled');

export const isConnected = (ledger: Ledger, { phone }: Leader, { customer }: CustomerTask) =>
  customersOf(ledger, phone).some(({ id }) => id === customer.id);

const isDone = (ledger: Ledger, task: SubTask) =>
  Boolean(task.doneAt || (task.type !== PROMOTION && goalOf(ledger, task)));

/** An open task whose customer has left can't be done, and so does not count. */
export const countingOf = (ledger: Ledger, leader: Leader, tasks: SubTask[]) =>
  tasks.filter(
    (task) => task.type === PROMOTION || isDone(ledger, task) || isConnected(ledger, leader, task),
  );

export const countsOf = (ledger: Ledger, leader: Leader, tasks: SubTask[]) => ({
  totalTasks: countingOf(ledger, leader, tasks).length,
  doneTasks: tasks.filter((task) => isDone(ledger, task)).length,
});

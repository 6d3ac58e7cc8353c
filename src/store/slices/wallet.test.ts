/*
 * Replays wallet actions and checks which filter is in force, and that each attempt to create an
 * account or withdraw money clears the result of the one before.
 */
import { stateAfter } from '../../../testing/state';
import * as wallet from './wallet';

const today = { key: 'today', fromDate: '2024-03-07', toDate: '2024-03-07' };
const custom = { key: 'custom', fromDate: '2024-03-01', toDate: '2024-03-07' };
/**
 * The default has no label while the listed filters do, so a `text` in a result shows that the
 * filter came from the list.
 */
const metaData = wallet.setWalletMetaData({
  filters: {
    default: today,
    availableFilters: [
      { ...today, label: 'Today' },
      { ...custom, label: 'Dates' },
    ],
  },
});

// With no further action the default stands. A known key takes the listed filter, and given dates
// replace only those they name. An unknown key keeps the filter in force but still applies the
// dates, and missing metadata leaves {}.
test.each([
  [[], today],
  [[wallet.setCurrentFilter('custom')], { ...custom, text: 'Dates' }],
  [
    [wallet.setCurrentFilter('custom', { toDate: '2024-03-04' })],
    { ...custom, text: 'Dates', toDate: '2024-03-04' },
  ],
  [
    [wallet.setCurrentFilter('unknown', { fromDate: '2024-02-01' })],
    { ...today, fromDate: '2024-02-01' },
  ],
  [[wallet.setWalletMetaData(undefined)], {}],
])('the filter in force after %j', (actions, filter) => {
  expect(stateAfter(metaData, ...actions).wallet.currentFilter).toEqual(filter);
});

const error = { error: 'INVALID_OTP' };
const made = { id: 'fa_1' };

// Starting an attempt moves only the status, so the initial nulls still show. After that, a UPI
// success clears a bank refusal and the bank reset clears a UPI one, because both kinds write the
// same fields. The withdrawal status must stay untouched throughout.
test.each([
  [[wallet.createFundAccountVpa({})], 'CREATING', null, null],
  [
    [wallet.failedCreateFundAccountBank(error), wallet.createdFundAccountVpa(made)],
    'CREATED',
    made,
    null,
  ],
  [
    [wallet.createdFundAccountBank(made), wallet.failedCreateFundAccountVpa(error)],
    'CREATE_FAILED',
    [],
    error,
  ],
  [
    [wallet.failedCreateFundAccountVpa(error), wallet.resetFundAccountBank()],
    'NOT_CREATED',
    [],
    null,
  ],
])('bank and UPI accounts share one progress: %j', (actions, status, data, refusal) => {
  expect(stateAfter(...actions).wallet).toMatchObject({
    createFundAccountStatus: status,
    createFundAccountData: data,
    createFundAccountError: refusal,
    withdrawAmountStatus: 'NOT_CREATED',
  });
});

test.each([
  [[wallet.failedWithdrawMoney(error), wallet.successWithdrawMoney(made)], 'CREATED', made, null],
  [
    [wallet.successWithdrawMoney(made), wallet.failedWithdrawMoney(error)],
    'CREATE_FAILED',
    [],
    error,
  ],
  [[wallet.successWithdrawMoney(made), wallet.resetWithdrawMoney()], 'NOT_CREATED', [], null],
])('a withdrawal keeps nothing of the one before: %j', (actions, status, data, refusal) => {
  expect(stateAfter(...actions).wallet).toMatchObject({
    withdrawAmountStatus: status,
    withdrawAmountData: data,
    withdrawAmountError: refusal,
  });
});

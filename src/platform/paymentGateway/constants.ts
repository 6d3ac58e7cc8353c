/**
 * Names the gateway's events and statuses, each key equal to its value, and the payment methods;
 * `as const` keeps the values as literal types, so a misspelt one fails type checking.
 */
export const juspayEvents = {
  show_loader: 'show_loader',
  hide_loader: 'hide_loader',
  initiate_result: 'initiate_result',
  process_result: 'process_result',
} as const;

export const juspayStatus = {
  user_aborted: 'user_aborted',
  api_failure: 'api_failure',
  authorizing: 'authorizing',
  backpressed: 'backpressed',
  cod_initiated: 'cod_initiated',
  success: 'success',
  timeout: 'timeout',
  process_result: 'process_result',
} as const;

export const availablePaymentMethods = { cod: 'COD', juspay: 'JUSPAY' } as const;

/** The values of a completion's `is_cod`. */
export const yes = 'YES';
export const no = 'NO';

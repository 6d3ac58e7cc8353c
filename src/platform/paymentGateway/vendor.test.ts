/*
 * Checks that the vendor gateway throws where a payment could not start, using a fake library and
 * a fake phone whose services depend on an activity.
 */
import { appState } from '../appState';
import { HyperSdkReact } from './index.vendor';

const mockProcess = jest.fn();
const mockPhone = { hasActivity: true, hasServices: false };
jest.mock('hyper-sdk-react', () => ({
  __esModule: true,
  default: {
    // Without an activity the call makes nothing and reports nothing.
    createHyperServices: () => void (mockPhone.hasServices = mockPhone.hasActivity),
    isNull: () => !mockPhone.hasServices,
    isInitialised: async () => false,
    process: (payload: string) => mockProcess(payload),
  },
}));

async function pay(hasActivity: boolean, state: 'active' | 'background') {
  Object.assign(mockPhone, { hasActivity, hasServices: false });
  jest.spyOn(appState, 'current').mockReturnValue(state);
  // Must come before `process`: it makes the missing services.
  await HyperSdkReact.isInitialised();
  HyperSdkReact.process('{}');
}

test.each([
  ['without services', false, 'active'],
  ['while the app is hidden', true, 'background'],
] as const)('a payment that would not start %s says so', async (_when, hasActivity, state) => {
  // `pay` is async, so what `process` throws arrives as a rejection.
  await expect(pay(hasActivity, state)).rejects.toThrow();
  expect(mockProcess).not.toHaveBeenCalled();
});

test('services that the start could not make are made for the payment', async () => {
  await pay(true, 'active');
  expect(mockProcess).toHaveBeenCalledTimes(1);
});

import type { LeaderBankAccount } from '@/api/records/leader';
import { lengthValidator, numberValidator } from '@/behaviour/validators';

type Value = Parameters<typeof lengthValidator>[0];

export const FIELDS = [
  {
    name: 'account_holder_name',
    label: 'screens/BankDetailsForm/accHolderName',
    error: 'screens/BankDetailsForm/pleaseEnterAccHolderName',
    fits: (value: Value) => lengthValidator(value, 4, 50),
    input: {},
  },
  {
    name: 'account_number',
    label: 'screens/BankDetailsForm/accNumber',
    error: 'screens/BankDetailsForm/accNumberRequired',
    fits: (value: Value) => numberValidator(value, 8, 25),
    input: { keyboardType: 'phone-pad' },
  },
  {
    name: 'ifsc_code',
    label: 'screens/BankDetailsForm/IFSCCode',
    error: 'screens/BankDetailsForm/IFSCCodeRequired',
    fits: (value: Value) => lengthValidator(value, 11, 11),
    input: { maxLength: 11 },
  },
  {
    name: 'bank_name',
    label: 'screens/BankDetailsForm/bankName',
    error: 'screens/BankDetailsForm/bankNameRequired',
    fits: (value: Value) => lengthValidator(value, 2, 50),
    input: {},
  },
] as const;

export const failingFields = (bank: LeaderBankAccount): string[] =>
  FIELDS.filter(({ name, fits }) => !fits(bank[name])).map(({ name }) => name);

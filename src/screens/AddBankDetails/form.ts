import type { FundAccount } from '@/api/records/wallet';
import type { AccountFields, FieldErrors } from '@/api/wallet';
import { complaintAbout } from '@/components/payout/refusals';
import { t } from '@/i18n';

export type Field = 'account_number' | 'again' | 'ifsc' | 'name' | 'upi_address';
export type Form = Record<Field, string>;
export type Messages = Partial<Form>;

export const TEXTS = 'screens/AddBankDetails/Content';

export const formOf = (account?: FundAccount | null): Form => ({
  account_number: String(account?.account_number ?? ''),
  again: String(account?.account_number ?? ''),
  ifsc: account?.ifsc_code ?? '',
  name: account?.user_name ?? '',
  upi_address: account?.upi_address ?? '',
});

const NOT_KEPT: Partial<Record<Field, RegExp>> = {
  account_number: /\D/g,
  again: /\D/g,
  name: /[^a-z _]/gi,
};

export const keptOf = (field: Field, text: string) => text.replace(NOT_KEPT[field] ?? '', '');

export const bankAccountOf = ({ ifsc, account_number, name }: Form): AccountFields => ({
  account_type: 'bank_account',
  ifsc,
  account_number,
  name: name.replace(/\s{2,}/g, ' ').trim(),
});

export function gapsIn(form: Form, isUpi: boolean): Messages {
  if (isUpi) return form.upi_address ? {} : { upi_address: t(`${TEXTS}/UPIRequired`) };
  return {
    ...(!form.account_number && { account_number: t(`${TEXTS}/accNumberRequired`) }),
    ...(form.again !== form.account_number && { again: t(`${TEXTS}/accNoDoesNotMatch`) }),
    ...(!form.ifsc && { ifsc: t(`${TEXTS}/IFSCCodeRequired`) }),
    ...(!form.name.trim() && { name: t(`${TEXTS}/bankNameRequired`) }),
  };
}

export const messagesIn = (errors?: FieldErrors | null): Messages => ({
  account_number: complaintAbout('account_number', errors),
  ifsc: complaintAbout('ifsc', errors),
  name: complaintAbout('name', errors),
});

export const hasAny = (messages: Messages) => Object.values(messages).some(Boolean);

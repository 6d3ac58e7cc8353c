/*
 * Shows the search bar, text inputs and radio lists. The inputs are controlled: the text lives in
 * state here and returns to them through `value` or `query`. The radio lists get fixed options and
 * no handler, so a press changes nothing in this component.
 */
import { useState } from 'react';

import { LabelledTextInput } from '@/components/ui/forms/LabelledTextInput';
import { RadioOptionList } from '@/components/ui/forms/RadioOptionList';
import { SearchBar } from '@/components/ui/forms/SearchBar';
import { Icon } from '@/components/ui/icons/Icon';

import { Specimen } from '../Specimen';
import { useSample } from '../useSample';

export function Forms() {
  const sample = useSample();
  const [query, setQuery] = useState('');
  const [name, setName] = useState('');
  // Begins with four characters so that the error shows at once: the input is marked wrong while
  // the length is below 9. Typing five more makes it 9 and clears the mark.
  const [account, setAccount] = useState('1234');
  const [address, setAddress] = useState('');

  // Spread into both search bars, which therefore share one query: text typed in one appears in
  // the other.
  const search = {
    query,
    handleQueryChange: setQuery,
    // Clearing goes through the same state, so it empties both bars.
    onPressRightIcon: () => setQuery(''),
    placeholder: sample('searchProduct'),
  };
  // `key` identifies an option; 'online' is the one that the first list marks through `active`.
  const payments = [
    { key: 'cash', text: sample('cashOnDelivery') },
    {
      key: 'online',
      text: sample('payOnline'),
      subTitle: sample('waysOnline'),
    },
  ];
  // Kept apart from `payments` because just the first list adds it, as its third option.
  const wallet = {
    key: 'wallet',
    text: sample('walletFirst'),
    rightIcon: <Icon name="wallet" />,
  };

  return (
    <>
      <Specimen name="SearchBar">
        <SearchBar {...search} />
        <SearchBar {...search} backBtn shouldShowIcon clearSearch />
      </Specimen>
      <Specimen name="LabelledTextInput">
        <LabelledTextInput
          required
          labelText={sample('accountHolder')}
          placeholder={sample('holderName')}
          helperText={sample('asInPassbook')}
          value={name}
          onChange={setName}
        />
        <LabelledTextInput
          password
          icon={<Icon name="lock" size={18} />}
          labelText={sample('accountNumber')}
          keyboardType="number-pad"
          error={account.length < 9}
          errorMessage={sample('tooFewDigits')}
          value={account}
          onChange={setAccount}
        />
        <LabelledTextInput
          multiline
          lines={3}
          maxLength={null}
          labelText={sample('address')}
          value={address}
          onChange={setAddress}
        />
      </Specimen>
      <Specimen name="RadioOptionList">
        <RadioOptionList radioOptions={[...payments, wallet]} active="online" />
      </Specimen>
      <Specimen name="RadioOptionList: mark last, large">
        <RadioOptionList radioOptions={payments} showRadioInLast fromPlTask />
      </Specimen>
    </>
  );
}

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
  const [account, setAccount] = useState('1234');
  const [address, setAddress] = useState('');

  const search = {
    query,
    handleQueryChange: setQuery,
    onPressRightIcon: () => setQuery(''),
    placeholder: sample('प्रोडक्ट खोजें', 'Search for a product'),
  };
  const payments = [
    { key: 'cash', text: sample('कैश ऑन डिलीवरी', 'Cash on delivery') },
    {
      key: 'online',
      text: sample('ऑनलाइन पेमेंट', 'Pay online'),
      subTitle: sample('UPI, कार्ड या नेट बैंकिंग', 'UPI, card or net banking'),
    },
  ];
  const wallet = {
    key: 'wallet',
    text: sample(
      'पहले सैवलो से, बाकी पैसे सामान मिलने पर नकद',
      'From the wallet first, and the rest in cash at the door',
    ),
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
          labelText={sample('खाताधारक का नाम', 'Account holder')}
          placeholder={sample('सुनीता देवी', 'Sunita Devi')}
          helperText={sample('जैसा पासबुक में लिखा है', 'As in the passbook')}
          value={name}
          onChange={setName}
        />
        <LabelledTextInput
          password
          icon={<Icon name="lock" size={18} />}
          labelText={sample('खाता नंबर', 'Account number')}
          keyboardType="number-pad"
          error={account.length < 9}
          errorMessage={sample('कम से कम 9 अंक लिखें', 'Enter at least 9 digits')}
          value={account}
          onChange={setAccount}
        />
        <LabelledTextInput
          multiline
          lines={3}
          maxLength={null}
          labelText={sample('पता', 'Address')}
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

import { IconButton } from '@/components/ui/buttons/IconButton';
import { CheckRow } from '@/components/ui/forms/CheckRow';
import { useUnlessSending } from '@/components/ui/forms/Form';
import { useT } from '@/i18n';

import { UnderlinedField } from './UnderlinedField';

export type Referral = { isTicked: boolean; code: string; isRejected: boolean };

export const NO_REFERRAL: Referral = { isTicked: false, code: '', isRejected: false };

type Props = {
  referral: Referral;
  onChange: (referral: Referral) => void;
  onSubmit: () => void;
};

export function ReferralFields({ referral, onChange, onSubmit }: Props) {
  const t = useT();
  const unlessSending = useUnlessSending();
  const { isTicked, code, isRejected } = referral;
  const setCode = (text: string) => onChange({ isTicked, code: text, isRejected: false });

  return (
    <>
      <CheckRow
        label={t('screens/Auth/EnterName/iHaveReferralCode')}
        checked={isTicked}
        onToggle={() => onChange({ ...NO_REFERRAL, isTicked: !isTicked })}
      />
      {isTicked && (
        <UnderlinedField
          autoFocus
          autoCapitalize="characters"
          autoComplete="off"
          placeholder={t('screens/Auth/EnterName/enterCouponCode')}
          value={code}
          onChangeText={setCode}
          onSubmitEditing={onSubmit}
          error={isRejected && t('screens/Auth/EnterName/checkCouponCode')}
          accessory={
            code !== '' && (
              <IconButton
                name="close"
                size={18}
                label={t('common/clear')}
                onPress={unlessSending(() => setCode(''))}
              />
            )
          }
        />
      )}
    </>
  );
}

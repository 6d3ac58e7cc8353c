import { useNavigation } from '@react-navigation/native';

import { NavigationService } from '@/routes/NavigationService';

const STEPS = ['AddBankDetails', 'AddNewUpi', 'VerifyAccount'] as const;

/** Leads from a form or the code screen to the list. With none below, the list takes their place. */
export function useReturnToAccounts() {
  const screen = useNavigation();

  return function returnToAccounts() {
    const open: string[] = screen.getState()?.routes.map(({ name }) => name) ?? [];
    const firstStep = STEPS.find((step) => open.includes(step));
    // No parameters: they would replace `from`, and the plan's withdrawal would take the wallet's money.
    if (open.includes('WithdrawMoney') || !firstStep) {
      return NavigationService.navigate('WithdrawMoney');
    }
    NavigationService.navigate(firstStep);
    NavigationService.replace('WithdrawMoney');
  };
}

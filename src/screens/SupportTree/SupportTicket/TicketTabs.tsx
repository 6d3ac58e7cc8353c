import { StyleSheet, View } from 'react-native';

import { TabButton } from '@/components/ui/buttons/TabButton';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

export type TicketTab = 'conversation' | 'full_info';

type Props = { tab: TicketTab; onChange: (tab: TicketTab) => void };

export function TicketTabs({ tab, onChange }: Props) {
  const t = useT();
  const button = (one: TicketTab, title: string) => (
    <TabButton
      title={title}
      selected={tab === one}
      style={styles.tab}
      onPress={() => onChange(one)}
    />
  );

  return (
    <View role="tablist" style={styles.tabs}>
      {button(
        'conversation',
        t('screens/SupportTree/SupportTickets/SupportTicket/statusDescription'),
      )}
      {button('full_info', t('screens/SupportTree/SupportTickets/SupportTicket/fullInfo'))}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: 12, paddingHorizontal: 12, paddingVertical: 10 },
  tab: { borderRadius: 8, borderColor: colors.color_D9D9D9, backgroundColor: colors.white },
});

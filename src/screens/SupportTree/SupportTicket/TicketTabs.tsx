import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/ui/Touchable';
import { Typography } from '@/components/ui/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

export type TicketTab = 'conversation' | 'full_info';

type ButtonProps = { btnText: string; active: boolean; onPress: () => void };

function TabToggleButton({ btnText, active, onPress }: ButtonProps) {
  return (
    <Touchable
      role="tab"
      aria-selected={active}
      style={[styles.tab, active && styles.active]}
      onPress={onPress}
    >
      <Typography
        variant="body_text_4"
        style={{ color: active ? colors.primary : colors.mediumBlack }}
      >
        {btnText}
      </Typography>
    </Touchable>
  );
}

export function TicketTabs({
  tab,
  onChange,
}: {
  tab: TicketTab;
  onChange: (tab: TicketTab) => void;
}) {
  const t = useT();
  return (
    <View role="tablist" style={styles.tabs}>
      <TabToggleButton
        btnText={t('screens/SupportTree/SupportTickets/SupportTicket/statusDescription')}
        active={tab === 'conversation'}
        onPress={() => onChange('conversation')}
      />
      <TabToggleButton
        btnText={t('screens/SupportTree/SupportTickets/SupportTicket/fullInfo')}
        active={tab === 'full_info'}
        onPress={() => onChange('full_info')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 10 },
  tab: {
    width: '45%',
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.color_D9D9D9,
    backgroundColor: colors.white,
  },
  active: { borderColor: colors.primary, backgroundColor: colors.commissionTint },
});

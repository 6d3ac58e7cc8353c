import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { CUSTOMER_PAGE } from '@/analytics/eventGroups';
import type { KnownCustomer } from '@/api/records/customer';
import { useFirstPress } from '@/behaviour/useFirstPress';
import { hasWhatsAppOrAlert } from '@/components/sharing/hasWhatsApp';
import { openWhatsAppChat } from '@/components/sharing/shares';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import type { IconName } from '@/components/ui/icons/iconPaths';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { dial } from '@/platform/dialler';
import { colors } from '@/theme/colors';

import { CARD_OVERLAP } from './TopSection';

type ActionProps = { icon: IconName; label: string; color: string; onPress: () => unknown };

function Action({ icon, label, color, onPress }: ActionProps) {
  const press = useFirstPress(onPress);
  return (
    <Touchable style={[styles.action, { borderColor: color }]} onPress={press}>
      <Icon name={icon} size={18} color={color} />
      <Typography variant="body_text_2" style={{ color }}>
        {label}
      </Typography>
    </Touchable>
  );
}

export function UserInfoCard({ user, address }: { user: KnownCustomer; address: string }) {
  const t = useT();
  const { user_id: cx_id, user_phone: phone } = user;

  async function call() {
    trackEvent(CUSTOMER_PAGE.CX_DETAIL_CALL, { cx_id });
    if (phone) await dial(phone);
  }

  async function message() {
    if (!(await hasWhatsAppOrAlert())) return;
    trackEvent(CUSTOMER_PAGE.CX_DETAIL_MESSAGE, { cx_id });
    if (phone) await openWhatsAppChat(phone);
  }

  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <Icon name="phone" size={20} color={colors.lightBlack} />
        <Typography variant="body_text_2">{phone ? `+ 91 - ${phone}` : '-'}</Typography>
      </View>
      <View style={styles.line}>
        <Icon name="location" size={20} color={colors.lightBlack} />
        <Typography variant="body_text_3" style={styles.address}>
          {address.replace(/ +/g, ' ') || '-'}
        </Typography>
      </View>
      <View style={styles.line}>
        <Action
          icon="phone"
          label={t('screens/CustomerProfile/UserInfoCard/call')}
          color={colors.primary}
          onPress={call}
        />
        <Action
          icon="whatsApp"
          label={t('screens/CustomerProfile/UserInfoCard/sendMsg')}
          color={colors.whatsAppGreen}
          onPress={message}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginTop: -CARD_OVERLAP,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.15)',
  },
  line: { flexDirection: 'row', gap: 12 },
  address: { flex: 1, color: colors.mediumBlack },
  action: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1,
    borderRadius: 10,
  },
});

import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LeaveType } from '@/api/records/vacation';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

const LEAVE_LOOKS = {
  PAID: {
    title: 'screens/Vacation/index/paidLeave',
    icon: 'rupee',
    color: colors.plain_green,
  },
  UNPAID: {
    title: 'screens/Vacation/index/unpaidLeave',
    icon: 'calendar',
    color: colors.plain_amber,
  },
} as const;

/** The icon and the name of a type of leave. Children stand under the name. */
export function LeaveTitle({ type, children }: PropsWithChildren<{ type: LeaveType }>) {
  const t = useT();
  const { title, icon, color } = LEAVE_LOOKS[type];
  return (
    <View style={styles.row}>
      <View style={[styles.disc, { backgroundColor: color }]}>
        <Icon name={icon} size={16} strokeWidth={2.2} color={colors.white} />
      </View>
      <View style={styles.words}>
        <Typography variant="body_text_3" style={styles.title}>
          {t(title)}
        </Typography>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  disc: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  words: { flexShrink: 1 },
  title: { color: colors.lightBlack },
});

/*
 * Sets a level's title on one line, with an amber lock after it when the level is locked.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

export function LevelTitle({ title, locked }: { title: string; locked: boolean }) {
  return (
    <View style={styles.line}>
      <Typography variant="title_18" style={styles.title}>
        {title}
      </Typography>
      {locked && <Icon name="lock" size={18} strokeWidth={2.2} color={colors.plain_amber} />}
    </View>
  );
}

/**
 * The title may shrink but doesn't grow: a long one leaves room for the lock, and a short one
 * keeps it close by.
 */
const styles = StyleSheet.create({
  line: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1, color: colors.mediumBlack },
});

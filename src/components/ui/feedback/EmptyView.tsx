import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';

import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconPaths';
import { Typography } from '../text/Typography';

/** Children stand beneath the words: the button that leads on. */
export type EmptyViewProps = PropsWithChildren<{
  title?: string;
  message?: string;
  icon?: IconName;
  /** A drawing in place of the icon. */
  picture?: ReactNode;
  /** For a part of a page: no icon, and no more height than the words need. */
  compact?: boolean;
  style?: StyleProp<ViewStyle>;
}>;

/** Fills the free room and says that there is nothing to show. */
export function EmptyView({ title, message, icon = 'parcel', compact, ...rest }: EmptyViewProps) {
  const disc = !compact && (
    <View style={styles.disc}>
      <Icon name={icon} size={40} strokeWidth={1.4} color={colors.lightMediumBlack} />
    </View>
  );

  return (
    <View style={[styles.view, !compact && styles.filling, rest.style]}>
      {rest.picture ?? disc}
      {!!title && (
        <Typography variant="subtitle_16" style={styles.title}>
          {title}
        </Typography>
      )}
      {!!message && (
        <Typography variant="body_text_3" style={styles.message}>
          {message}
        </Typography>
      )}
      {!!rest.children && <View style={styles.action}>{rest.children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', justifyContent: 'center', gap: 4, padding: 16 },
  filling: { flexGrow: 1, padding: 32 },
  disc: {
    width: 88,
    height: 88,
    marginBottom: 12,
    borderRadius: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.shadowLighter,
  },
  title: { textAlign: 'center', color: colors.mediumBlack },
  message: { textAlign: 'center', color: colors.lightBlack },
  action: { marginTop: 12 },
});

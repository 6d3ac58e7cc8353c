/*
 * Draws a small share icon with its text as a pill over the lower right corner of whatever holds
 * it.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

/** Says in a picture's corner what a tap on the picture does. It is not shared with it. */
export function ShareLabel() {
  const t = useT();
  return (
    <View style={styles.label}>
      <Icon name="share" size={13} color={colors.white} strokeWidth={2.2} />
      <Typography variant="caption_1" style={styles.text}>
        {t('screens/LeaderTraining/BannerListHorizontal/share')}
      </Typography>
    </View>
  );
}

/**
 * The absolute position is measured from the parent, so the label has to stay inside the pressable
 * around the picture. It takes no room there and leaves the picture's height as it is.
 */
const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    right: 8,
    bottom: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.modalBackground,
  },
  text: { color: colors.white },
});

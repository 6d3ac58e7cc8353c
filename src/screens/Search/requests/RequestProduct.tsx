/*
 * Draws a banner that is pressable as a whole and opens the request form. `fromScreen` goes with
 * the route and the tracked event, and it also settles where the form leads after sending: any
 * name but that of the request list makes it push the list.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors, designColors } from '@/theme/colors';

import { useOpenRequestForm } from './useOpenRequestForm';

/** The banner that leads to the request form. */
export function RequestProduct({ fromScreen }: { fromScreen: string }) {
  const t = useT();
  const openForm = useOpenRequestForm(fromScreen);

  return (
    <Touchable onPress={openForm} style={styles.banner}>
      <View style={styles.disc}>
        <Icon name="parcel" size={30} color={designColors.skyBlue1} />
      </View>
      <Typography variant="title_18" style={styles.text}>
        {t('components/RequestProduct/whatWereYouSearching')}
      </Typography>
      <ChevronRightIcon width={24} height={24} strokeWidth={0.6} strokeColor={colors.white} />
    </Touchable>
  );
}

/**
 * The icon of 30 with a padding of 11 on both sides makes 52, and the radius of 26 is half of
 * that, which gives a circle. The text takes the free width and so keeps the arrow at the right
 * edge.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    margin: 15,
    marginBottom: 30,
    padding: 16,
    borderRadius: 12,
    backgroundColor: designColors.skyBlue2,
  },
  disc: { padding: 11, borderRadius: 26, backgroundColor: colors.white },
  text: { flex: 1, color: colors.white },
});

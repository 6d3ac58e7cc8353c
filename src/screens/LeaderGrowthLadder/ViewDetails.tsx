/*
 * A small link made of a translated label and a chevron, which takes its colour and its press
 * handler from the caller.
 */
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

type Props = {
  /** The level's name, for screen readers. */
  of?: string | null;
  color?: string;
  onPress: () => void;
};

export function ViewDetails({ of, color = colors.primary, onPress }: Props) {
  // The label reads the same on each link, so a screen reader hears the level first: with "Gold"
  // it is "Gold: " and the label. A missing or empty name leaves the label alone.
  const label = useT()('screens/LGL/index/viewDetails');
  return (
    <Touchable aria-label={of ? `${of}: ${label}` : label} onPress={onPress} style={styles.link}>
      <Typography variant="body_text_4" style={{ color }}>
        {label}
      </Typography>
      <ChevronRightIcon strokeColor={color} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', paddingLeft: 8 },
});

import { StyleSheet, View } from 'react-native';

import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { contestStyles } from './contestStyles';

/** The foot of a card that leads on. */
export function CardStrip({ text }: { text: string }) {
  return (
    <View style={[contestStyles.row, styles.strip]}>
      <Typography
        variant="body_text_4"
        numberOfLines={1}
        style={[contestStyles.wide, contestStyles.dark]}
      >
        {text}
      </Typography>
      <ChevronRightIcon strokeColor={colors.lightBlack} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { height: 44, paddingHorizontal: 16, borderTopWidth: 1, borderColor: colors.mercury },
});

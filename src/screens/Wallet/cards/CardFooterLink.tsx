import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { cardStyles } from './cardStyles';

type Props = { ctaText: string; onPress: () => void };

export function CardFooterLink({ ctaText, onPress }: Props) {
  return (
    <Touchable onPress={onPress} style={styles.footer}>
      <Typography variant="body_text_4" style={cardStyles.link}>
        {ctaText}
      </Typography>
      <ChevronRightIcon strokeColor={colors.primary} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    borderTopWidth: 1,
    borderTopColor: colors.lighterBlack,
  },
});

/*
 * Draws the cross that closes a card or prompt; the caller gives the handler and placement, while
 * the look and the translated label are fixed here, after the spread.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { IconButton } from '@/components/ui/buttons/IconButton';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

type Props = { onPress: () => void; style?: StyleProp<ViewStyle> };

export function CloseButton(props: Props) {
  const t = useT();
  return (
    <IconButton
      {...props}
      path="M2 2l20 20M22 2 2 22"
      size={14}
      strokeWidth={3}
      color={colors.lightBlack}
      label={t('common/close')}
    />
  );
}

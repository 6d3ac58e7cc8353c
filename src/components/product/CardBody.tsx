import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/ui/press/Pressable';

type Props = PropsWithChildren<{
  disabled?: boolean;
  onOpen: () => void;
  style: StyleProp<ViewStyle>;
  testID?: string;
}>;

/** A link, since buttons stand inside it; and no disabled one, which would silence them too. */
export function CardBody({ disabled, onOpen, ...body }: Props) {
  return disabled ? <View {...body} /> : <Pressable role="link" onPress={onOpen} {...body} />;
}

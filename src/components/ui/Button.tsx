import { Pressable } from 'react-native';

import { Typography } from './Typography';

export type ButtonProps = { btnText: string; onPress: () => void };

export function Button({ btnText, onPress }: ButtonProps) {
  return (
    <Pressable role="button" onPress={onPress}>
      <Typography>{btnText}</Typography>
    </Pressable>
  );
}

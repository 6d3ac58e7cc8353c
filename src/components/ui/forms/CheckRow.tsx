import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';

import { Pressable } from '../press/Pressable';
import { Typography } from '../text/Typography';
import { CheckMark, type CheckMarkProps } from './CheckMark';
import { useUnlessSending } from './Form';

type Props = CheckMarkProps &
  PropsWithChildren<{
    /** Stands beside the box, unless there are children to stand there. */
    label?: string;
    onToggle: () => void;
    disabled?: boolean;
    style?: StyleProp<ViewStyle>;
    labelStyle?: StyleProp<TextStyle>;
    testID?: string;
    /** For a box without words beside it. */
    'aria-label'?: string;
  }>;

/** A tick box and its words: a press anywhere on the row turns it. */
export function CheckRow(props: Props) {
  const { label, checked, color, onToggle, style, labelStyle, children, ...control } = props;
  const unlessSending = useUnlessSending();
  return (
    <Pressable
      {...control}
      role="checkbox"
      aria-checked={checked}
      onPress={unlessSending(() => onToggle())}
      style={[styles.row, style]}
    >
      <CheckMark checked={checked} color={color} />
      {children ??
        (!!label && (
          <Typography variant="body_text_3" style={[styles.label, labelStyle]}>
            {label}
          </Typography>
        ))}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  label: { flex: 1, color: colors.mediumBlack },
});

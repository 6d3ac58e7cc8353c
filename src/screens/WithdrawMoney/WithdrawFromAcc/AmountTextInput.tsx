import { StyleSheet, View } from 'react-native';

import {
  LabelledTextInput,
  type LabelledTextInputProps,
} from '@/components/ui/forms/LabelledTextInput';
import { Typography } from '@/components/ui/text/Typography';

export const FIELD_HEIGHT = 50;

/** A bold field for a sum, behind a rupee sign. */
export function AmountTextInput(props: LabelledTextInputProps) {
  return (
    <View style={styles.box}>
      <LabelledTextInput
        bold
        aria-label={props.placeholder}
        aria-invalid={props.error}
        keyboardType="number-pad"
        autoComplete="off"
        borderRadius={6}
        inputStyle={styles.field}
        {...props}
      />
      <Typography aria-hidden variant="title_18" style={styles.rupee}>
        ₹
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, justifyContent: 'center' },
  field: { height: FIELD_HEIGHT, paddingLeft: 28, fontSize: 16, textAlignVertical: 'center' },
  rupee: { position: 'absolute', left: 12, pointerEvents: 'none' },
});

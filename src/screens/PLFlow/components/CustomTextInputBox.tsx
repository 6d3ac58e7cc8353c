import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/buttons/Button';
import { disabledStepButton } from '@/components/ui/buttons/stepButtonLook';
import { LabelledTextInput } from '@/components/ui/forms/LabelledTextInput';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { ChatBubbleRow } from './ChatBubbleRow';
import { ChatCard } from './ChatCard';
import type { ControlProps, ReportAnswer } from './types';

type Props = ControlProps & { onSubmit: ReportAnswer; onSkip: () => void };

const LINES = 6;
const LINE_HEIGHT = 20;

export function CustomTextInputBox({ item, value, onSubmit, onSkip }: Props) {
  const t = useT();
  const [text, setText] = useState(String(value ?? ''));
  const isBlank = text.trim() === '';

  return (
    <ChatBubbleRow>
      <ChatCard heading={item.heading}>
        <LabelledTextInput
          multiline
          lines={LINES}
          maxLength={null}
          returnKeyType="default"
          aria-label={item.heading}
          placeholder={t('screens/PLFlow/components/CustomTextInputBox/typeHere')}
          value={text}
          onChange={setText}
          fontType="content1"
          borderRadius={10}
          inputStyle={styles.box}
        />
        <View style={styles.buttons}>
          {/* It reads the wrong way round, and is meant so: this button ends the whole chat. */}
          {!item.is_skipable && (
            <Button
              {...halfRow}
              btnText={t('screens/PLFlow/components/CustomTextInputBox/continue')}
              buttonColor={colors.white}
              borderColor={colors.silver}
              textColor={colors.black}
              {...(!isBlank && disabledStepButton)}
              onPress={onSkip}
            />
          )}
          <Button
            {...halfRow}
            btnText={t('screens/PLFlow/components/CustomTextInputBox/submit')}
            {...(isBlank && disabledStepButton)}
            onPress={() => onSubmit(item.isLast, { [item.name]: text })}
          />
        </View>
      </ChatCard>
    </ChatBubbleRow>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: LINES * LINE_HEIGHT + 20, lineHeight: LINE_HEIGHT, marginVertical: 10 },
  buttons: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
});

const halfRow = {
  buttonWidth: '100%',
  height: 44,
  borderRadius: 10,
  fontSize: 14,
  containerStyle: styles.half,
} as const;

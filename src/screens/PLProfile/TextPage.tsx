import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NUMBER_LENGTH, numberAfterEdit } from '@/behaviour/phoneNumber';
import { Input } from '@/components/ui/forms/Input';
import { WarningTriangleIcon } from '@/components/ui/icons/WarningTriangleIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors, designColors } from '@/theme/colors';

import { type PageProps, QuestionPage } from './QuestionPage';

export function TextPage(page: PageProps) {
  const t = useT();
  const { heading, placeholder, keyboardType, type } = page.question;
  const [text, setText] = useState(String(page.stored ?? ''));

  function change(typed: string) {
    setText(type === 'phone' ? numberAfterEdit(text, typed.replace(/[^\d+]/g, '')) : typed);
  }

  return (
    <QuestionPage page={page} answer={text.length === NUMBER_LENGTH ? text : undefined}>
      <View style={styles.field}>
        <Typography variant="body_text_1" style={styles.prefix}>
          +91
        </Typography>
        <Input
          aria-label={heading}
          placeholder={placeholder ?? undefined}
          keyboardType={keyboardType ?? undefined}
          value={text}
          onChangeText={change}
          style={styles.input}
        />
      </View>
      {page.isOwnNumber && (
        <View role="alert" style={styles.error}>
          <WarningTriangleIcon />
          <Typography variant="body_text_3" style={styles.errorText}>
            {t('screens/PLProfile/components/inputField/thiIsYouPrimaryNumber')}
          </Typography>
        </View>
      )}
    </QuestionPage>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: designColors.gray4,
    borderRadius: 10,
  },
  prefix: {
    paddingHorizontal: 14,
    borderRightWidth: 1,
    borderRightColor: designColors.gray4,
    color: colors.lightBlack,
  },
  input: { flex: 1, minWidth: 0, minHeight: 52, marginHorizontal: 14 },
  error: { flexDirection: 'row', gap: 6, marginTop: -10 },
  errorText: { flex: 1, color: colors.errorRed },
});

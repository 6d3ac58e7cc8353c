import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { recordsIn } from '@/api/reply';
import { WheelPicker } from '@/components/profile/WheelPicker';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { type PageProps, QuestionPage } from './QuestionPage';

export function WheelPage(page: PageProps) {
  const t = useT();
  const [reported, setReported] = useState<unknown>();
  return (
    <QuestionPage
      page={page}
      answer={reported}
      buttonText={t('screens/PLProfile/components/WheelPickerView/save')}
    >
      <View style={styles.box}>
        <Typography variant="title_18">{String(page.stored ?? '')}</Typography>
      </View>
      <WheelPicker
        data={recordsIn(page.question.options)}
        value={page.stored}
        onChange={setReported}
      />
    </QuestionPage>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 52,
    borderRadius: 10,
    backgroundColor: colors.searchBg,
  },
});

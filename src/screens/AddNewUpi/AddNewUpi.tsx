import { ScrollView, StyleSheet, View } from 'react-native';

import { useNewAccount } from '@/components/payout/useNewAccount';
import { Button } from '@/components/ui/buttons/Button';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { FloatingLabelInput } from './FloatingLabelInput';
import { looksLikeUpiId } from './upiId';
import { useUpiCheck } from './useUpiCheck';

const TEXTS = 'screens/Wallet/AddNewUPI';

export function AddNewUpi() {
  const t = useT();
  const { text, type, verify, isRunning, isWrong, verified } = useUpiCheck();
  const { requestCode } = useNewAccount();

  return (
    <AboveKeyboard style={styles.screen}>
      <ScreenHeader headertitle={t('savlo/addNewUpi')} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Typography role="heading" variant="title_18">
          {t(`${TEXTS}/enterUPIheading`)}
        </Typography>
        <View>
          <FloatingLabelInput
            label={t(`${TEXTS}/enterUPI`)}
            value={text}
            isVerified={!!verified}
            aria-invalid={isWrong}
            autoCapitalize="none"
            autoComplete="off"
            autoCorrect={false}
            onChangeText={type}
          />
          {isWrong && (
            <Typography role="alert" variant="body_text_2" style={styles.wrong}>
              {t('savlo/wrongUpi')}
            </Typography>
          )}
        </View>
        {!!verified?.name && (
          <View>
            <Typography variant="caption_2" style={styles.caption}>
              {t('savlo/registeredName')}
            </Typography>
            <Typography variant="title_18">{verified.name}</Typography>
          </View>
        )}
        <View style={styles.verify}>
          {isRunning && <Spinner />}
          {!isRunning && !verified && (
            <Button
              btnText={t(`${TEXTS}/verify`)}
              disabled={!looksLikeUpiId(text)}
              buttonWidth={140}
              height={44}
              borderRadius={10}
              onPress={() => void verify()}
            />
          )}
        </View>
      </ScrollView>
      {verified && (
        <Button
          btnText={t(`${TEXTS}/save`)}
          buttonWidth="100%"
          borderRadius={10}
          containerStyle={styles.save}
          onPress={() => requestCode({ account_type: 'vpa', ...verified })}
        />
      )}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: 16, padding: 16, paddingTop: 24 },
  wrong: { marginTop: 6, color: colors.internationalOrange },
  caption: { color: colors.lightBlack },
  verify: { alignItems: 'flex-end' },
  save: { padding: 16, paddingTop: 8 },
});

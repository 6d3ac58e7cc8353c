import { StyleSheet, View } from 'react-native';

import { useCountdown } from '@/behaviour/useCountdown';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { twoDigits } from '@/i18n/dates';
import { colors } from '@/theme/colors';

const SHOWN_SECONDS = 30;

export function ResendLine({ onResend }: { onResend: () => Promise<unknown> }) {
  const t = useT();
  // 00:00 gets its second too.
  const { secondsLeft, isRunning, restart } = useCountdown(SHOWN_SECONDS + 1);

  function resend() {
    restart();
    return onResend();
  }

  return (
    <View style={styles.row}>
      <Typography role="timer" variant="body_text_3" style={styles.time}>
        {`00:${twoDigits(Math.max(0, secondsLeft - 1))}`}
      </Typography>
      <Touchable disabled={isRunning} style={styles.resend} onPress={resend}>
        <Typography
          variant="body_text_4"
          style={{ color: isRunning ? colors.lightMediumBlack : colors.primary }}
        >
          {t('screens/VerifyAccount/resend')}
        </Typography>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  time: { minWidth: 44, color: colors.lightBlack },
  resend: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
});

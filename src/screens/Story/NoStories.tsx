/*
 * Tells the reader that there are no stories or that they failed to load, and offers another try
 * only after a failure. The retry goes through useOneAtATime, whose busy state fades the button's
 * label while it runs.
 */
import { StyleSheet, View } from 'react-native';

import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { TextButton } from '@/components/ui/buttons/TextButton';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

/**
 * The promise lets the caller's load be followed to its end.
 */
type Props = { hasFailed?: boolean; onRetry: () => Promise<void> };

/** On the black page of a list that is empty or didn't come. Taps beside the button step on. */
export function NoStories({ hasFailed, onRetry }: Props) {
  const t = useT();
  const { run, isBusy } = useOneAtATime();
  return (
    <View style={styles.block}>
      <View style={styles.words}>
        <Typography variant="subtitle_16" style={styles.title}>
          {t(hasFailed ? 'components/FailedLoad/title' : 'screens/Story/noStories')}
        </Typography>
      </View>
      {hasFailed && (
        <TextButton
          label={t('components/FailedLoad/tryAgain')}
          color={isBusy ? colors.fadedWhite : colors.white}
          onPress={() => run(onRetry)}
          style={styles.button}
        />
      )}
    </View>
  );
}

/**
 * With 'box-none' the block takes no taps itself but its button does, and the words take none.
 * Taps there reach the page behind, which steps on.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 16, pointerEvents: 'box-none' },
  words: { pointerEvents: 'none' },
  title: { textAlign: 'center', color: colors.white },
  button: { borderWidth: 1, borderRadius: 22, borderColor: colors.fadedWhite },
});

/*
 * Shows the warning about a leader's duties in a dialog, with the texts taken from the list's
 * meta. The dialog is visible for as long as it is mounted, so the owner opens and closes it by
 * rendering it or not. The HTML reader is loaded apart from this module, with a spinner in its
 * place meanwhile.
 */
import { StyleSheet, View } from 'react-native';

import type { PzoCxListMeta } from '@/api/records/customerRequest';
import { TextButton } from '@/components/ui/buttons/TextButton';
import { lazyPart } from '@/components/ui/feedback/lazyPart';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Icon } from '@/components/ui/icons/Icon';
import { Dialog } from '@/components/ui/modals/Dialog';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

// The reader of HTML weighs as much as ten screens, and the card stands on Home.
const HtmlText = lazyPart(
  async () => (await import('@/components/ui/text/html/HtmlText')).HtmlText,
  {
    waiting: <Spinner size="small" />,
  },
);

type Props = { texts: PzoCxListMeta['warning_modal']; onClose: () => void };

/**
 * A touch on the backdrop does not close the dialog, so the warning is not dismissed by accident;
 * the button calls `onClose`. Missing texts do not keep it from opening: the description falls
 * back to empty HTML, and the button to the common label, also when its text is empty.
 */
export function PzoCxWarningModal({ texts, onClose }: Props) {
  const t = useT();
  return (
    <Dialog visible closeOnBackdrop={false} onClose={onClose} contentStyle={styles.content}>
      <View style={styles.heading}>
        <Icon name="warning" color={colors.plain_red} />
        <Typography variant="title_18" style={styles.title}>
          {texts?.title}
        </Typography>
      </View>
      <View style={styles.box}>
        <Typography variant="title_18" style={styles.subTitle}>
          {texts?.subTitle}
        </Typography>
        <HtmlText html={texts?.desc ?? ''} />
      </View>
      <TextButton
        label={texts?.btnText || t('common/ok')}
        style={styles.button}
        onPress={onClose}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingBottom: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1 },
  box: {
    gap: 4,
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.wrongAnswerBorder,
    backgroundColor: colors.wrongAnswerTint,
  },
  subTitle: { fontSize: 16, lineHeight: 24, color: colors.plain_red },
  button: { alignSelf: 'flex-end' },
});

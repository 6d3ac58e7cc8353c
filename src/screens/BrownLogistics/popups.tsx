import { StyleSheet, View } from 'react-native';

import { brownLogisticsEvents } from '@/analytics/eventGroups';
import type { AddressWarning } from '@/api/records/brownLogistics';
import { TextButton } from '@/components/ui/buttons/TextButton';
import { Icon } from '@/components/ui/icons/Icon';
import { CenteredModal } from '@/components/ui/modals/CenteredModal';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

import { reportNoticeClosed } from './programme';

type Props = { visible: boolean; setVisible: (visible: boolean) => void };

/** Every way of closing it confirms it. */
export function AddressWarningPopup(props: Props & { warning?: AddressWarning | null }) {
  const t = useT();
  const { title, body_title, description, cta } = props.warning ?? {};

  function confirm() {
    props.setVisible(false);
    reportNoticeClosed(brownLogisticsEvents.address_confirm_btn_click);
  }

  return (
    <CenteredModal visible={props.visible} handleModal={confirm}>
      <View style={styles.content}>
        <View style={styles.heading}>
          <Icon name="info" />
          <Typography variant="title_18" style={styles.title}>
            {title}
          </Typography>
        </View>
        <View style={styles.box}>
          <Typography variant="subtitle_16" style={styles.red}>
            {body_title}
          </Typography>
          <Typography variant="body_text_3">{description}</Typography>
        </View>
        <TextButton
          label={cta || t('screens/BrownLogistics/okey')}
          style={styles.button}
          onPress={confirm}
        />
      </View>
    </CenteredModal>
  );
}

/** The offer was gone before the leader's answer came. */
export function SorryPopup({ visible, setVisible, message }: Props & { message?: string | null }) {
  const t = useT();
  return (
    <CenteredModal visible={visible} setVisible={setVisible}>
      <View style={styles.content}>
        <Typography role="heading" variant="subtitle_16" style={styles.bold}>
          {t('screens/BrownLogistics/sorry')}
        </Typography>
        <Typography variant="body_text_3" style={styles.grey}>
          {message}
        </Typography>
        <TextButton
          label={t('screens/BrownLogistics/okey')}
          style={styles.button}
          onPress={() => setVisible(false)}
        />
      </View>
    </CenteredModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 20, paddingBottom: 10 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, color: colors.mediumBlack },
  box: {
    gap: 4,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.wrongAnswerBorder,
    backgroundColor: colors.wrongAnswerTint,
  },
  red: { color: colors.plain_red },
  bold: { fontFamily: fontFamily.bold },
  grey: { color: '#757575' },
  button: { alignSelf: 'flex-end', marginRight: -8 },
});

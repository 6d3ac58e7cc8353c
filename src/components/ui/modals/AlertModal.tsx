import { StyleSheet, type TextStyle, View } from 'react-native';

import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';
import { fontFamily as faces } from '@/theme/typography';

import { Pressable } from '../press/Pressable';
import { Typography } from '../text/Typography';
import { Dialog } from './Dialog';

export type AlertModalButton = {
  text: string;
  color?: string | null;
  /** False makes a button that only closes. */
  isApi?: boolean;
};

export type AlertModalProps = {
  visible?: boolean;
  heading?: string | null;
  message?: string | null;
  buttons?: AlertModalButton[];
  /** The one action, whichever button is pressed. */
  onPress?: () => void;
  /** Asked to close: after every press, and by the back key. */
  setShowModal?: () => void;
  /** False leaves the texts in the default face. */
  fontFamily?: boolean;
  headingFontSize?: number;
  messageFontSize?: number;
  headingFontWeight?: TextStyle['fontWeight'];
};

/** Leaves the vowel signs of two lines room between them. */
const sized = (fontSize: number) => ({ fontSize, lineHeight: Math.round(fontSize * 1.5) });

export function AlertModal(props: AlertModalProps) {
  const { buttons = [], fontFamily = true, onPress, setShowModal } = props;
  const headingLook = {
    ...sized(props.headingFontSize ?? normalize(18)),
    fontWeight: props.headingFontWeight,
  };
  const messageLook = sized(props.messageFontSize ?? normalize(14));

  function press({ isApi = true }: AlertModalButton) {
    if (isApi) onPress?.();
    setShowModal?.();
  }

  return (
    <Dialog
      visible={props.visible}
      onClose={setShowModal}
      closeOnBackdrop={false}
      contentStyle={styles.card}
    >
      <Typography style={[fontFamily && styles.heading, headingLook]}>{props.heading}</Typography>
      <Typography style={[styles.message, messageLook]}>{props.message}</Typography>
      <View style={styles.buttons}>
        {buttons.map((button, index) => (
          <Pressable key={index} role="button" style={styles.button} onPress={() => press(button)}>
            <Typography style={[styles.label, { color: button.color || colors.lightBlack }]}>
              {button.text}
            </Typography>
          </Pressable>
        ))}
      </View>
    </Dialog>
  );
}

// The buttons reach beyond their labels, so that a finger finds them.
const REACH = 12;

const styles = StyleSheet.create({
  card: { padding: normalize(24) },
  heading: { fontFamily: faces.semiBold },
  message: { marginTop: normalize(16), marginBottom: normalize(24), color: colors.lightBlack },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: normalize(40),
    marginVertical: -REACH,
  },
  button: { flexShrink: 1, paddingHorizontal: 8, paddingVertical: REACH },
  label: { fontSize: normalize(14) },
});

/*
 * Shows alerts in the browser as a modal `<dialog>`. `AlertHost` gives its state setter to
 * `alertHost`, and the request that arrives there is drawn by `Alert` until `onClose` clears it.
 * Buttons always close; Escape, a click on the backdrop and a close by the browser do so only if
 * the alert is cancelable. All of them end in `closeWith`.
 */
import {
  type CSSProperties,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { alertHost } from '@/platform/alert/host';
import type { AlertRequest } from '@/platform/alert/types';
import { colors } from '@/theme/colors';

import { TextButton } from '../buttons/TextButton';
import { useNewView } from '../press/lastPress';
import { Typography } from '../text/Typography';

/** Keeps Escape from the modals and screens beneath, and hears only presses that began here. */
function takeEscape(onPress: () => void) {
  // Escape acts on its keyup, and only after a fresh keydown was heard here. A key held since
  // before the alert opened sends nothing but repeats, so letting it go closes nothing.
  let isDown = false;
  function hear(event: KeyboardEvent) {
    if (event.key !== 'Escape') return;
    event.preventDefault();
    event.stopImmediatePropagation();
    // `||=` keeps a counted press: a plain assignment would lose it at the first repeat of a held
    // key.
    if (event.type === 'keydown') isDown ||= !event.repeat;
    else if (isDown) onPress();
  }
  const listening = new AbortController();
  // Capturing on `window` hears the key before listeners deeper in the page, so stopping it there
  // keeps it from them. One abort removes both listeners.
  const options = { capture: true, signal: listening.signal };
  window.addEventListener('keydown', hear, options);
  window.addEventListener('keyup', hear, options);
  return () => listening.abort();
}

type AlertProps = { alert: AlertRequest; onClose: () => void };

// A modal <dialog> lies above everything else on the page, whichever was opened first.
function Alert({ alert, onClose }: AlertProps) {
  const { title, message, buttons, cancelable, onDismiss } = alert;
  const dialog = useRef<HTMLDialogElement>(null);

  // The order matters: an action may show the next alert, and closing after it would clear that
  // one.
  function closeWith(action?: () => void) {
    onClose();
    action?.();
  }
  const dismiss = () => cancelable && closeWith(onDismiss);
  const onEscape = useEffectEvent(dismiss);
  useNewView();

  // Runs again for each new alert object. When one alert replaces another, the element is still
  // open, so `showModal` is skipped, while focus, fade and the watch on Escape start afresh. A
  // layout effect opens the dialog before the browser paints.
  useLayoutEffect(() => {
    if (!dialog.current?.open) dialog.current?.showModal();
    dialog.current?.focus();
    dialog.current?.animate({ opacity: [0, 1] }, 120);
    return takeEscape(() => onEscape());
  }, [alert]);

  return (
    <dialog
      ref={dialog}
      role="alertdialog"
      aria-modal
      aria-label={title || message}
      aria-description={title ? message : undefined}
      tabIndex={-1}
      style={backdrop}
      onClick={({ target, currentTarget }) => target === currentTarget && dismiss()}
      // A phone browser's back gesture closes the element whatever it is told.
      onClose={({ currentTarget }) => (cancelable ? dismiss() : currentTarget.showModal())}
    >
      <View style={styles.card}>
        <ScrollView contentContainerStyle={styles.words}>
          {!!title && <Typography variant="title_18_semi">{title}</Typography>}
          {!!message && (
            <Typography variant="body_text_1" style={styles.message}>
              {message}
            </Typography>
          )}
        </ScrollView>
        <View style={styles.buttons}>
          {buttons.map(({ text, onPress }, index) => (
            <TextButton key={index} label={text} onPress={() => closeWith(onPress)} />
          ))}
        </View>
      </View>
    </dialog>
  );
}

export function AlertHost() {
  const [alert, setAlert] = useState<AlertRequest>();
  // The setter is attached once, and what `attach` returns serves as the cleanup on unmount.
  useEffect(() => alertHost.attach(setAlert), []);
  return alert ? <Alert alert={alert} onClose={() => setAlert(undefined)} /> : null;
}

const backdrop: CSSProperties = {
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  boxSizing: 'border-box',
  width: '100%',
  height: '100%',
  maxWidth: 'none',
  maxHeight: 'none',
  padding: 28,
  border: 0,
  outline: 0,
  background: colors.modalBackground,
};

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 360,
    maxHeight: '100%',
    borderRadius: 6,
    backgroundColor: colors.white,
    boxShadow: `0 8px 24px ${colors.extraLightBlack}`,
  },
  words: { gap: 8, paddingHorizontal: 24, paddingTop: 22, paddingBottom: 12 },
  message: { color: colors.mediumBlack },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', padding: 8 },
});

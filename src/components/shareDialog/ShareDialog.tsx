/*
 * Shows a modal with two steps: one downloads PDFs and passes them to WhatsApp, the other opens a
 * WhatsApp link with the message. A step that succeeds dispatches the action that marks it in the
 * store, and once both marks are set an effect resets the share state, which hides the modal. The
 * close button and the system's request to close reset the same state. Nothing about the opening
 * is kept here; visibility, addresses and message are all read from the store.
 */
import type { Action } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useLatestQuestion } from '@/behaviour/useLatestQuestion';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { WhatsAppLogoIcon } from '@/components/ui/icons/WhatsappIcon';
import { Modal } from '@/components/ui/modals/Modal';
import { useLoop } from '@/components/ui/motion/useLoop';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { files } from '@/platform/files';
import { links } from '@/platform/links';
import { sharing } from '@/platform/sharing';
import { whatsAppSendLink } from '@/platform/sharing/sendLink';
import { showLongToast } from '@/platform/toast';
import { useAppSelector, useDispatch } from '@/store/hooks';
import {
  changeDescriptionStatus,
  changeImageSharedStatus,
  returnToInitState,
  selectShare,
} from '@/store/slices/share';
import { colors } from '@/theme/colors';
import { width } from '@/theme/windowMetrics';

/**
 * The downloads run side by side, and sharing waits for all of them. If one of three fails, the
 * promise rejects and none of the files is shared, so another try downloads all three again.
 */
async function sharePdfs(urls: string[]) {
  const downloads = urls.map((url) => files.download(url, 'Pelorin', 'application/pdf'));
  await sharing.shareFiles({ app: 'whatsapp', files: await Promise.all(downloads) });
}

/**
 * Without `share` the step is still drawn, but a press does nothing. `done` is dispatched only
 * after the share has resolved.
 */
type StepProps = { label: string; toast: string; share?: () => Promise<unknown>; done: Action };

function Step({ label, toast, share, done }: StepProps) {
  const dispatch = useDispatch();
  const ask = useLatestQuestion();

  async function send() {
    if (!share) return;
    // Taken before the share starts and asked again after it ends. A share that ends too late must
    // not set its mark, which could otherwise land in a state that was reset in the meantime.
    const isStillOpen = ask();
    // Comes before the share, since downloads can take a while; a share that fails has therefore
    // shown it as well.
    showLongToast(toast, 'bottom');
    // Success means that the files or the link were handed over, not that the leader has sent them
    // in WhatsApp. The second handler also keeps a failure from becoming an unhandled rejection of
    // the press.
    await share().then(
      () => isStillOpen() && dispatch(done),
      // The step stays open for another try.
      () => {},
    );
  }

  return (
    <Touchable onPress={send} style={styles.pill}>
      <WhatsAppLogoIcon />
      <Typography variant="body_text_2" style={styles.label}>
        {label}
      </Typography>
    </Touchable>
  );
}

function EndlessBar() {
  // The runner is a third of the window wide, so it starts just beyond the left edge and ends
  // beyond the right one: in a window of 360 it goes from -120 to 360. The track clips it, so the
  // jump back to the start isn't seen. A change to the runner's width needs the same change here.
  const translateX = useLoop(1200).interpolate({
    inputRange: [0, 1],
    outputRange: [-width / 3, width],
  });
  return (
    <View accessible role="progressbar" style={styles.track}>
      <Animated.View style={[styles.runner, { transform: [{ translateX }] }]} />
    </View>
  );
}

/** Shares a list of products in two steps, and closes when both are done. The store opens it. */
export function ShareDialog() {
  const t = useT();
  const dispatch = useDispatch();
  const { showShareModal, urls, message, progressBar, ...marks } = useAppSelector(selectShare);
  const isDone = marks.isImagesShared && marks.isDescriptionShared;
  const close = () => dispatch(returnToInitState());

  // The reset clears both marks along with the rest, so `isDone` falls back to false and the next
  // list starts with two open steps.
  useEffect(() => {
    if (isDone) dispatch(returnToInitState());
  }, [isDone, dispatch]);

  // With no addresses the PDF step gets no `share`, so it can't be marked and the dialog stays
  // until it is closed.
  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="fade"
      visible={showShareModal}
      onRequestClose={close}
    >
      <SafeAreaView style={styles.veil}>
        <View style={styles.stage}>
          <View style={styles.dialog}>
            <Step
              label={t('components/ShareDialog/shareItemList')}
              toast={t('components/ShareDialog/sharingPDF')}
              share={urls.length > 0 ? () => sharePdfs(urls) : undefined}
              done={changeImageSharedStatus()}
            />
            <Step
              label={t('components/ShareDialog/shareStoreLink')}
              toast={t('components/ShareDialog/sharingDescription')}
              share={() => links.openURL(whatsAppSendLink(message))}
              done={changeDescriptionStatus()}
            />
            {progressBar && <EndlessBar />}
          </View>
          <IconButton
            name="close"
            color={colors.white}
            label={t('common/close')}
            onPress={close}
            style={styles.cross}
          />
        </View>
      </SafeAreaView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, backgroundColor: colors.darkestVeil },
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  dialog: {
    width: 0.85 * width,
    gap: 12,
    padding: 16,
    borderRadius: 5,
    elevation: 6,
    backgroundColor: colors.white,
  },
  cross: { position: 'absolute', top: 10, right: 5 },
  pill: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderRadius: 20,
    backgroundColor: colors.lima,
  },
  label: { flexShrink: 1, color: colors.white },
  track: { height: 4, marginVertical: 8, overflow: 'hidden', backgroundColor: colors.mercury },
  runner: { width: width / 3, height: 4, backgroundColor: colors.lima },
});

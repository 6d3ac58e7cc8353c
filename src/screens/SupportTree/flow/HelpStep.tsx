/*
 * Wraps the content of a help screen with what a walk through the tree needs at its start and its
 * end. The first help screen of the stack clears the old answers, an EXIT node finishes the flow,
 * and a veil covers the page during sending. The sending state and the dialog are shared by all
 * help screens, so only the one in view draws the dialog.
 */
import { useNavigationState, useRoute } from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SupportTreeNode } from '@/api/records/support';
import { useIsInView } from '@/behaviour/useIsInView';
import { LoadingView } from '@/components/ui/feedback/LoadingView';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { useSendsForm } from '@/components/ui/forms/Form';
import { useDispatch } from '@/store/hooks';
import { resetSupportTicketPayload } from '@/store/slices/support';
import { colors } from '@/theme/colors';

import { CreateTicketDialog } from './CreateTicketDialog';
import { useIsSending } from './sending';
import { HELP_SCREENS } from './stacks';
import { finishSupportFlow } from './supportNextAction';

/** A walk begins without answers: a form that a link opened has left its own behind. */
function useFreshWalk() {
  const dispatch = useDispatch();
  const { key } = useRoute();
  // With the routes Bottoms, SupportTree, SupportItem this holds for SupportTree alone, as the
  // first help screen among them.
  const isFirst = useNavigationState(
    ({ routes }) =>
      routes.find(({ name }) => HELP_SCREENS.some((help) => help === name))?.key === key,
  );
  // Keeps the answer of the first render. Later changes to the stack can't make a screen in the
  // middle of a walk wipe the answers.
  const [opensWalk] = useState(isFirst);

  useEffect(() => {
    if (opensWalk) dispatch(resetSupportTicketPayload());
  }, [opensWalk, dispatch]);
}

/** What a list and an item share: they begin a walk, end it, and show what became of it. */
export function HelpStep({ node, children }: PropsWithChildren<{ node?: SupportTreeNode }>) {
  const isInView = useIsInView();
  const isSending = useIsSending();
  useSendsForm(isSending);
  useFreshWalk();

  // Waits for the screen to be in view, so an EXIT node on a covered screen doesn't end the flow.
  useEffect(() => {
    if (isInView && node?.item_type === 'EXIT') finishSupportFlow(node);
  }, [node, isInView]);

  // The veil lets touches through, so it is endWalkBy that refuses a second sending.
  return (
    <AboveKeyboard style={styles.page}>
      {children}
      {isSending && (
        <View style={styles.veil}>
          <LoadingView />
        </View>
      )}
      {isInView && <CreateTicketDialog />}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  veil: { ...StyleSheet.absoluteFill, pointerEvents: 'none', backgroundColor: colors.fadedWhite },
});

import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { unsentDrafts } from '@/behaviour/unsentDrafts';
import { useIsInView } from '@/behaviour/useIsInView';
import { useIsMounted } from '@/behaviour/useIsMounted';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Input } from '@/components/ui/forms/Input';
import { Icon } from '@/components/ui/icons/Icon';
import { useT } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { leaderMemory } from '@/store/leaderMemory';
import { colors } from '@/theme/colors';

import { InitialsAvatar } from '../components/InitialsAvatar';
import { SIDE_MARGIN } from '../components/wallStyles';
import { showRefusal } from '../feedback';
import { WallTexts } from '../hindi';
import { useOwnMember } from '../member';
import type { CommentDraft } from './useComments';

const MOST_CHARACTERS = 500;

const FAILURE = 'Error while commenting on the post, please try again';

/** Under the title: at the bottom it would cover the text that has come back. */
const UNDER_TITLE = { position: 'top', bottom: 74 } as const;

const unsent = unsentDrafts<CommentDraft>();

/** Why a comment was refused. It is said at its own post, once that is on view. */
const refusals = leaderMemory<unknown>();

let drafts = 0;
const emptyDraft = (): CommentDraft => ({ subject: `comment ${++drafts}`, text: '' });

type Props = {
  postId: string;
  /** Says whether the comment has arrived. */
  onSend: (draft: CommentDraft, tellFailure: (error: unknown) => void) => Promise<boolean>;
};

export function CommentBar({ postId, onSend }: Props) {
  const t = useT();
  const me = useOwnMember();
  const place = `${me.id} ${postId}`;
  const [draft, setDraft] = useState(emptyDraft);
  // A second press, and a late failure, come before or long after a draw.
  const inField = useRef(draft);
  const isMounted = useIsMounted();
  const isInView = useIsInView();
  const canSend = draft.text.trim() !== '';

  function write(next: CommentDraft) {
    inField.current = next;
    setDraft(next);
  }

  function type(text: string) {
    if (text.trim().length <= MOST_CHARACTERS) return write({ ...inField.current, text });
    showAlert('Maximum character reached', 'Comment cannot be more than 500 characters', [
      { text: 'OK' },
    ]);
  }

  function takeBack() {
    const returned = inField.current.text ? undefined : unsent.take(place);
    if (returned) write(returned);
  }
  const look = useEffectEvent(() => {
    if (!isInView) return;
    takeBack();
    const refusal = refusals.get(place);
    refusals.delete(place);
    if (refusal) showRefusal(refusal, FAILURE, UNDER_TITLE);
  });
  useEffect(() => look(), [isInView]);

  const leave = useEffectEvent(() => {
    if (inField.current.text.trim()) unsent.keep(place, inField.current);
  });
  useEffect(() => {
    const stop = unsent.subscribe(() => look());
    return () => {
      stop();
      leave();
    };
  }, []);

  async function send() {
    const sent = inField.current;
    if (!sent.text.trim()) return;
    write(emptyDraft());
    Keyboard.dismiss();
    const hasArrived = await onSend(sent, (error) => refusals.set(place, error));
    if (!hasArrived) unsent.keep(place, sent);
    else if (isMounted()) takeBack();
  }

  return (
    <View style={styles.bar}>
      <InitialsAvatar username={me.name} user_image={me.image} size={30} />
      <Input
        aria-label={WallTexts.writeComment}
        placeholder={WallTexts.writeComment}
        value={draft.text}
        returnKeyType="send"
        onChangeText={type}
        onSubmitEditing={() => void send()}
        style={styles.field}
      />
      <Touchable
        key={draft.subject}
        aria-label={t('screens/Wall/labels/sendComment')}
        disabled={!canSend}
        onPress={send}
        style={styles.send}
      >
        <Icon name="send" color={canSend ? colors.primary : colors.silver} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: SIDE_MARGIN,
    borderTopWidth: 1,
    borderColor: colors.shadow,
  },
  field: { flex: 1, minWidth: 0, height: 44 },
  send: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center' },
});

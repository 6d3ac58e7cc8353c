import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { useIsMounted } from '@/behaviour/useIsMounted';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Input } from '@/components/ui/forms/Input';
import { Icon } from '@/components/ui/icons/Icon';
import { useT } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { colors } from '@/theme/colors';

import { InitialsAvatar } from '../components/InitialsAvatar';
import { SIDE_MARGIN } from '../components/wallStyles';
import { WallTexts } from '../hindi';
import { useOwnMember } from '../member';
import { unsentDrafts } from '../unsentDrafts';
import type { CommentDraft } from './useComments';

const MOST_CHARACTERS = 500;

const unsent = unsentDrafts<CommentDraft>();

let drafts = 0;
const emptyDraft = (): CommentDraft => ({ subject: `comment ${++drafts}`, text: '' });

type Props = { postId: string; onSend: (draft: CommentDraft) => Promise<boolean> };

export function CommentBar({ postId, onSend }: Props) {
  const t = useT();
  const me = useOwnMember();
  const place = `${me.id} ${postId}`;
  const [draft, setDraft] = useState(emptyDraft);
  // A second press, and a late failure, come before or long after a draw.
  const inField = useRef(draft);
  const isMounted = useIsMounted();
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
  const begin = useEffectEvent(takeBack);
  const leave = useEffectEvent(() => {
    const { hasFailed, text } = inField.current;
    if (hasFailed && text.trim()) unsent.keep(place, inField.current);
  });
  useEffect(() => {
    begin();
    return () => leave();
  }, []);

  async function send() {
    const sent = inField.current;
    if (!sent.text.trim()) return;
    write(emptyDraft());
    Keyboard.dismiss();
    if (!(await onSend(sent))) unsent.keep(place, { ...sent, hasFailed: true });
    if (isMounted()) takeBack();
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

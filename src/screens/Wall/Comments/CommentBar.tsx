import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { Input } from '@/components/ui/forms/Input';
import { Icon } from '@/components/ui/icons/Icon';
import { useT } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { colors } from '@/theme/colors';

import { InitialsAvatar } from '../components/InitialsAvatar';
import { COMMENT_PROMPT } from '../components/PostActionBar';
import { SIDE_MARGIN } from '../components/wallStyles';
import { useOwnMember } from '../member';

const MOST_CHARACTERS = 500;

export function CommentBar({ onSend }: { onSend: (text: string) => Promise<boolean> }) {
  const t = useT();
  const me = useOwnMember();
  const [text, setText] = useState('');
  // A second press, and a late failure, come before or long after a draw.
  const inField = useRef('');
  const canSend = text.trim() !== '';

  function write(next: string) {
    inField.current = next;
    setText(next);
  }

  function type(next: string) {
    if (next.trim().length <= MOST_CHARACTERS) return write(next);
    showAlert('Maximum character reached', 'Comment cannot be more than 500 characters', [
      { text: 'OK' },
    ]);
  }

  async function send() {
    const comment = inField.current;
    if (!comment.trim()) return;
    write('');
    Keyboard.dismiss();
    const hasArrived = await onSend(comment);
    if (!hasArrived && inField.current === '') write(comment);
  }

  return (
    <View style={styles.bar}>
      <InitialsAvatar username={me.name} user_image={me.image} size={30} />
      <Input
        aria-label={COMMENT_PROMPT}
        placeholder={COMMENT_PROMPT}
        value={text}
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

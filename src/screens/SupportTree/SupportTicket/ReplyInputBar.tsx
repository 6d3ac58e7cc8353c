import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PhotoTile } from '@/components/photos/PhotoTiles';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Input } from '@/components/ui/forms/Input';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { SupportTreeTexts } from '../hindi';
import { AttachmentChooser } from './AttachmentChooser';
import type { ReplyDraft } from './useReply';

const PAPER_CLIP =
  'm20 11.5-7.8 7.8a5 5 0 0 1-7-7l8.1-8.2a3.3 3.3 0 0 1 4.7 4.7L9.8 17a1.65 1.65 0 0 1-2.3-2.4L15 7';
const SEND_ARROW = 'M4 4l17 8-17 8 2.5-8z';

/** A browser's input does not grow with its text: an unseen copy of the text gives it its height. */
function GrowingInput({ text, write }: Pick<ReplyDraft, 'text' | 'write'>) {
  return (
    <View style={styles.field}>
      <Typography aria-hidden style={[styles.text, styles.unseen]}>
        {`${text}\u200b`}
      </Typography>
      <Input
        multiline
        aria-label={SupportTreeTexts.writeMessage}
        placeholder={SupportTreeTexts.writeMessage}
        value={text}
        onChangeText={write}
        style={[styles.text, styles.input]}
      />
    </View>
  );
}

export function ReplyInputBar({ reply }: { reply: ReplyDraft }) {
  const t = useT();
  const [height, setHeight] = useState(0);
  const { photos, canSend, isSending } = reply;

  return (
    <View style={styles.bar} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <View style={styles.row}>
        <IconButton
          path={PAPER_CLIP}
          label={t('screens/SupportTree/SupportTickets/SupportTicket/attachPhoto')}
          onPress={() => void photos.toggleChooser()}
        />
        <GrowingInput text={reply.text} write={reply.write} />
        <Touchable
          key={reply.timesReturned}
          aria-label={t('screens/SupportTree/SupportTickets/SupportTicket/send')}
          aria-busy={isSending}
          disabled={!canSend}
          style={[styles.send, canSend && styles.active]}
          onPress={reply.send}
        >
          {isSending ? (
            <Spinner size="small" />
          ) : (
            <Icon path={SEND_ARROW} filled color={canSend ? colors.white : colors.silver} />
          )}
        </Touchable>
      </View>
      {photos.entries.length > 0 && (
        <View style={styles.photos}>
          {photos.entries.map((entry) => (
            <PhotoTile
              key={entry.id}
              entry={entry}
              side={70}
              onRemove={() => photos.remove(entry.id)}
            />
          ))}
        </View>
      )}
      {photos.isChoosing && (
        <AttachmentChooser barHeight={height} onPick={photos.pick} onClose={photos.closeChooser} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { padding: 8, backgroundColor: colors.white, boxShadow: '0 -1px 4px rgba(0, 0, 0, 0.12)' },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
  field: { flex: 1, minHeight: 42, maxHeight: 138, overflow: 'hidden' },
  text: { paddingHorizontal: 4, paddingVertical: 9, fontSize: 16, lineHeight: 24 },
  unseen: { opacity: 0 },
  input: { ...StyleSheet.absoluteFill, textAlignVertical: 'top' },
  send: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.shadowLighter,
  },
  active: { backgroundColor: colors.primary },
  photos: { flexDirection: 'row', gap: 12, padding: 8 },
});

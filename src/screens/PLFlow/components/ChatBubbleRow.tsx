import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { Id } from '@/api/reply';
import { FadeIn } from '@/components/ui/motion/FadeIn';

import { BotAvatar } from './BotAvatar';
import { SpokenMessage } from './SpokenMessage';
import { TypingBubble } from './TypingBubble';

type Props = PropsWithChildren<{
  /** The content takes only the width that it needs. */
  wrap?: boolean;
  styles?: StyleProp<ViewStyle>;
  messageLoading?: boolean;
  item?: { audio_link?: string; is_viewed?: boolean; cms_item_id?: Id };
  isMute?: boolean;
  onVideoStart?: (loaded: boolean) => void;
  onVideoEnd?: (id: Id | undefined, ended: boolean) => void;
}>;

/** One message of the bot. */
export function ChatBubbleRow({ wrap, messageLoading, item = {}, children, ...props }: Props) {
  return (
    <FadeIn rise={6} style={[styles.row, props.styles]}>
      <BotAvatar />
      {messageLoading ? (
        <TypingBubble />
      ) : (
        <View style={wrap ? styles.fitting : styles.filling}>{children}</View>
      )}
      {!!item.audio_link && !item.is_viewed && (
        <SpokenMessage
          link={item.audio_link}
          isMute={props.isMute}
          onLoad={() => props.onVideoStart?.(true)}
          onEnd={() => props.onVideoEnd?.(item.cms_item_id, true)}
        />
      )}
    </FadeIn>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  fitting: { flexShrink: 1, maxWidth: '85%' },
  filling: { flex: 1 },
});

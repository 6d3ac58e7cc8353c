import { StyleSheet, View } from 'react-native';

import type { WallAuthor } from '@/api/records/wall';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Typography } from '@/components/ui/text/Typography';
import { defaultMemberPicture } from '@/platform/settings';
import { colors, titleColor } from '@/theme/colors';

import { useTimeSince } from '../clock';
import { InitialsAvatar } from './InitialsAvatar';
import { wallStyles } from './wallStyles';

type Props = {
  member: WallAuthor | null | undefined;
  /** Shown after the town, as the time that has passed since. */
  time?: string | null;
  nameLines?: number;
  onPress?: () => void;
};

/** A member's picture, name, role and town. It fills the free width of a row. */
export function MemberLine({ member, time, nameLines = 1, onPress }: Props) {
  const { name, image, title, city } = member ?? {};
  const details = [city, useTimeSince(time)].filter(Boolean).join(' • ');

  const line = (
    <>
      <InitialsAvatar username={name} user_image={image || defaultMemberPicture} />
      <View style={styles.words}>
        <View style={styles.nameAndRole}>
          <Typography variant="subtitle_16" numberOfLines={nameLines} style={styles.name}>
            {name}
          </Typography>
          {!!title && (
            <Typography variant="body_text_3" style={[styles.role, { color: titleColor(title) }]}>
              <Typography style={styles.divider}>| </Typography>
              {title}
            </Typography>
          )}
        </View>
        {!!details && (
          <Typography variant="caption_2" numberOfLines={1} style={wallStyles.grey}>
            {details}
          </Typography>
        )}
      </View>
    </>
  );

  return onPress ? (
    <Touchable onPress={onPress} style={styles.line}>
      {line}
    </Touchable>
  ) : (
    <View style={styles.line}>{line}</View>
  );
}

const styles = StyleSheet.create({
  line: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1 },
  nameAndRole: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, color: colors.mediumBlack },
  role: { flexShrink: 0 },
  divider: { color: colors.silver },
});

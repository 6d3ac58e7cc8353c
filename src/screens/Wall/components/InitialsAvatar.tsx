import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

type Props = { username?: string | null; user_image?: string | null; size?: number };

const initialsOf = (name: string) =>
  name
    .split(' ')
    .slice(0, 2)
    .map(([first = '']) => first.toUpperCase());

function circleColor(initials: string) {
  const [red = 0, green = 0] = [...initials].map((letter) => 8 * (letter.charCodeAt(0) - 64));
  const channels = [red, green, (red + green) / 2].map((one) => Math.min(255, Math.max(0, one)));
  // White initials need a ground.
  return channels.every((one) => one === 255) ? colors.primary : `rgb(${channels.join(',')})`;
}

/** A member's round picture. Initials stand in where there is none, or it fails. */
export function InitialsAvatar({ username, user_image, size = 43 }: Props) {
  const [failedImage, setFailedImage] = useState('');
  const disc = { width: size, height: size, borderRadius: size / 2 };

  if (user_image && user_image !== failedImage) {
    return (
      <CachedImage
        source={user_image}
        style={[styles.picture, disc]}
        onError={() => setFailedImage(user_image)}
      />
    );
  }

  const initials = initialsOf(username ?? '').join('');
  const lettering = { fontSize: Math.max(13, Math.round(size / 3)), lineHeight: size };
  return (
    <View aria-hidden testID="initials" style={[disc, { backgroundColor: circleColor(initials) }]}>
      <Typography variant="body_text_4" style={[styles.initials, lettering]}>
        {initials}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { backgroundColor: colors.placeholderBg },
  initials: { color: colors.white, textAlign: 'center' },
});

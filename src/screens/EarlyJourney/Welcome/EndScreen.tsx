/*
 * Shows the welcome page that follows the video, with a logo, a greeting and the ways on.
 * Everything variable comes from the video record, whose fields may be missing, so the page has a
 * substitute or leaves the part out. It keeps no state and does no navigation: replaying and
 * continuing are left to the two callbacks.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import type { WelcomeVideo } from '@/api/records/leader';
import { ArrowButton } from '@/components/ui/buttons/ArrowButton';
import { Button } from '@/components/ui/buttons/Button';
import { stepButtonLook } from '@/components/ui/buttons/stepButtonLook';
import { FadeIn } from '@/components/ui/motion/FadeIn';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { ShopPicture } from '@/components/ui/pictures/ShopPicture';
import { Typography } from '@/components/ui/text/Typography';
import { replayPictureURL } from '@/platform/settings';
import { colors, designColors } from '@/theme/colors';

/**
 * Darkens towards the bottom, from 0.2 to 0.7, so that the white words and the buttons stand out
 * from the picture. The const assertion keeps it a fixed pair, not an array of any length.
 */
const SHADE = ['rgba(0, 0, 0, 0.2)', 'rgba(0, 0, 0, 0.7)'] as const;
const OUTLINE = 'rgba(255, 255, 255, 0.5)';

/**
 * Lays the video's cover over a replay picture, which is left out when the settings give no
 * address for it. The cover is 25 wide in a box of 32, so 3.5 of what lies beneath shows on each
 * side.
 */
function ReplayThumbnail({ cover = '' }: { cover?: string }) {
  return (
    <View style={styles.thumbnail}>
      {!!replayPictureURL && (
        <CachedImage source={{ uri: replayPictureURL }} style={StyleSheet.absoluteFill} />
      )}
      <CachedImage source={{ uri: cover }} style={styles.cover} />
    </View>
  );
}

/**
 * The video may be an empty object: FullPageVideoModal passes one when the journey has no video.
 */
type Props = { video: WelcomeVideo; onReplay: () => void; onContinue: () => void };

export function EndScreen({ video, onReplay, onContinue }: Props) {
  // The order of the children is the order of painting: picture, shade, then content. The first
  // two fill the screen absolutely and take no room in the layout. Without a logo the shop picture
  // stands in at the same size of 88. The replay button needs a videoUrl, while the button to go
  // on is there in every case, so the page is not a dead end.
  return (
    <View style={styles.screen}>
      <CachedImage
        source={{ uri: video.backgroundImageUrl ?? '' }}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />
      <FadeIn rise={16} duration={400} style={styles.welcome}>
        {video.logoUrl ? (
          <CachedImage source={{ uri: video.logoUrl }} style={styles.logo} />
        ) : (
          <ShopPicture size={88} />
        )}
        <Typography variant="title_18_semi" style={[styles.words, styles.apart]}>
          Welcome to
        </Typography>
        <Typography role="heading" variant="heading_24" style={styles.words}>
          PELORIN PARTNER
        </Typography>
        <Typography variant="body_text_1" style={[styles.words, styles.apart]}>
          {video.text}
        </Typography>
      </FadeIn>
      <View style={styles.buttons}>
        {!!video.videoUrl && (
          <Button
            btnText="Dobara video dekhein"
            IconRight={<ReplayThumbnail cover={video.imageReplayCover} />}
            buttonWidth="100%"
            height={stepButtonLook.height}
            borderRadius={stepButtonLook.borderRadius}
            fontSize={stepButtonLook.fontSize}
            buttonColor="transparent"
            borderColor={OUTLINE}
            onPress={onReplay}
          />
        )}
        <ArrowButton
          btnText="Chaliye! aage badhte hein"
          buttonColor={designColors.raddishPink1}
          onPress={onContinue}
        />
      </View>
    </View>
  );
}

/**
 * The welcome part takes the free height and centres its content, which pushes the buttons to the
 * bottom. The blue shows where no background picture is drawn.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.ceruleanBlue },
  welcome: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  logo: { width: 88, height: 88, borderRadius: 20, overflow: 'hidden' },
  words: { color: colors.white, textAlign: 'center' },
  apart: { marginTop: 14 },
  buttons: { gap: 12, padding: 16 },
  thumbnail: {
    width: 32,
    height: 32,
    marginLeft: 12,
    borderRadius: 8,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  cover: { width: 25, height: 25, borderRadius: 5, overflow: 'hidden' },
});

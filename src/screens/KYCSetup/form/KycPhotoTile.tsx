/*
 * Shows one photo slot of the form, either as the stored picture with a bin or as a button that
 * adds one. The value under the slot's name decides: an upload enters an address there and a
 * deletion enters an empty string, so the tile changes over by itself. The form's single piece of
 * work is shared by the tiles, so while it runs none of them offers to add or delete.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/ui/buttons/IconButton';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Icon } from '@/components/ui/icons/Icon';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors, designColors } from '@/theme/colors';

import type { PhotoName } from '../papers';
import type { KycForm } from '../useKycForm';

/**
 * Also the height of a stored photo, so the short tile keeps its height once it is filled.
 */
const SIDE = 105;

type Props = {
  form: KycForm;
  name: PhotoName;
  ctaText: string;
  isLocked: boolean;
  variant?: 'long' | 'short';
};

function StoredPhoto({ form, name, ctaText, isLocked }: Props) {
  const t = useT();
  // Width divided by height, known only after the picture has loaded; until then the frame takes
  // half the width.
  const [shape, setShape] = useState<number>();
  const [isLoading, setLoading] = useState(true);
  // form.work equals the name only while this very photo is being deleted; an upload goes by
  // "upload" and puts no veil here.
  const isWaiting = isLoading || form.work === name;

  // A picture of 1600 by 800 has shape 2 and gets a width of 206; one of 300 by 1000 would get 36,
  // which minWidth raises to 48.
  return (
    <View style={[styles.frame, styles.photoBox, { width: shape ? shape * 100 + 6 : '50%' }]}>
      <CachedImage
        isPrivate
        source={{ uri: form.values[name] }}
        accessibilityLabel={ctaText}
        resizeMode="contain"
        onLoad={({ width, height }) => height > 0 && setShape(width / height)}
        onLoadEnd={() => setLoading(false)}
        style={StyleSheet.absoluteFill}
      />
      {isWaiting && (
        <View style={styles.veil}>
          <Spinner size="large" color={colors.primary} />
        </View>
      )}
      {!isLocked && !isLoading && !form.work && (
        <IconButton
          name="trash"
          size={20}
          color={colors.primary}
          label={`${t('screens/KYCSetup/index/deletePhoto')}: ${ctaText}`}
          onPress={() => form.removePhoto(name)}
          style={styles.bin}
        />
      )}
    </View>
  );
}

/** One photo of the papers, or the way to add it. */
export function KycPhotoTile(props: Props) {
  const { form, name, ctaText, isLocked, variant = 'long' } = props;
  const source = form.values[name];
  // The key remounts the photo for a new address, since isLoading starts true and is not set back
  // within one mount.
  if (source) return <StoredPhoto key={source} {...props} />;

  const isShort = variant === 'short';
  const color = isShort ? colors.primary : colors.mediumBlack;
  return (
    <Touchable
      testID={name}
      disabled={isLocked || !!form.work}
      onPress={() => form.addPhoto(name)}
      style={isShort ? styles.square : [styles.frame, styles.bar]}
    >
      <Icon name={isShort ? 'camera' : 'upload'} size={isShort ? 30 : 20} color={color} />
      <Typography variant={isShort ? 'caption_2' : 'body_text_3'} style={[styles.label, { color }]}>
        {ctaText}
      </Typography>
    </Touchable>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderColor: designColors.gray4, borderRadius: 6, overflow: 'hidden' },
  bar: {
    ...centred,
    flexDirection: 'row',
    gap: 6,
    minHeight: 52,
    padding: 6,
    backgroundColor: colors.mercury,
  },
  square: {
    ...centred,
    gap: 6,
    width: SIDE,
    height: SIDE,
    borderRadius: 10,
    backgroundColor: colors.searchBg,
  },
  label: { flexShrink: 1, textAlign: 'center' },
  photoBox: { height: SIDE, minWidth: 48, maxWidth: '100%' },
  veil: { ...StyleSheet.absoluteFill, ...centred, backgroundColor: colors.fadedWhite },
  bin: {
    position: 'absolute',
    right: 0,
    width: 40,
    height: 40,
    borderBottomLeftRadius: 10,
    backgroundColor: colors.modalBg,
  },
});

/*
 * Provides a popup over the screen and the two cards shown in it, one for the opened shop and one
 * with the shop's new name. The popup keeps no state: the caller owns visible and has to set it to
 * false when onClose is called. The cards are plain content without buttons, since closing is the
 * popup's task.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Modal } from '@/components/ui/modals/Modal';
import { FadeIn } from '@/components/ui/motion/FadeIn';
import { NameMark } from '@/components/ui/pictures/HeaderWordmark';
import { ShopPicture } from '@/components/ui/pictures/ShopPicture';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { CelebratedShop } from './CelebratedShop';

type Props = PropsWithChildren<{ visible: boolean; onClose: () => void }>;

/** A card that any touch puts away. */
export function Popup({ visible, onClose, children }: Props) {
  // The card lies inside the pressable backdrop, so a touch on either one closes the popup.
  // onRequestClose does the same for Android's back button. The modal's own animation is off
  // because FadeIn brings the card in.
  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="none"
      visible={visible}
      onRequestClose={onClose}
    >
      <Pressable role="button" style={styles.backdrop} onPress={onClose}>
        <FadeIn growFrom={0.85} duration={300} style={styles.card}>
          {children}
        </FadeIn>
      </Pressable>
    </Modal>
  );
}

export function CongratulationsCard() {
  return (
    <>
      <CelebratedShop />
      <Typography variant="heading_24" style={styles.cheer}>
        Badhayi ho!
      </Typography>
      <Typography variant="body_text_1" style={styles.words}>
        Aapki shop open ho gyi hai
      </Typography>
    </>
  );
}

/**
 * The name is shown as given, cut after four lines. The second line joins a drawn word mark and a
 * text, so it needs a row of its own.
 */
export function ShopCard({ name }: { name: string }) {
  return (
    <>
      <View style={styles.badge}>
        <ShopPicture size={72} />
      </View>
      <Typography variant="heading_24" numberOfLines={4} style={styles.words}>
        {`${name} Ji ki `}
      </Typography>
      <View style={styles.sign}>
        <NameMark height={17} color={colors.primary} />
        <Typography variant="heading_24" style={styles.words}>
          {' Dukaan'}
        </Typography>
      </View>
    </>
  );
}

/**
 * The badge is 72 plus 20 of padding on each side, 112 in all, and a radius of 56 makes it a
 * circle. The margin of -80 against the card's padding of 24 lifts it 56 above the card's edge, so
 * half of it stands out.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    padding: 32,
    backgroundColor: colors.lightBlack,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  card: { alignItems: 'center', padding: 24, borderRadius: 20, backgroundColor: colors.white },
  cheer: { color: colors.plain_green },
  words: { maxWidth: '100%', textAlign: 'center', color: colors.mediumBlack },
  badge: {
    marginTop: -80,
    marginBottom: 16,
    padding: 20,
    borderRadius: 56,
    backgroundColor: colors.white,
    boxShadow: `0 4px 12px ${colors.lighterBlack}`,
  },
  sign: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
});

/*
 * Maps each toast type to the component that draws it. `ToastHost` looks up the type and passes
 * only the text; where the toast stands and how long it stays are settled there. Two types share
 * `Bar` in different colours, and the third has a card with a picture.
 */
import type { ComponentType } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { successPictureURL } from '@/platform/settings';
import type { ToastType } from '@/platform/toast/types';
import { colors } from '@/theme/colors';

import { CheckCircleIcon } from '../icons/CheckCircleIcon';
import { FadeIn } from '../motion/FadeIn';
import { Typography } from '../text/Typography';

type LayoutProps = { text1: string };

/**
 * The bar has a least height rather than a fixed one, so longer text makes it grow.
 */
function Bar({ text1, color }: LayoutProps & { color: string }) {
  return (
    <View style={[styles.bar, { backgroundColor: color }]}>
      <Typography variant="body_text_4" style={styles.barText}>
        {text1}
      </Typography>
    </View>
  );
}

/**
 * Shows the configured picture if there is one, and otherwise the check icon, brought in by
 * `FadeIn`. Both stand in the same box, so the text begins at the same place either way.
 */
function SuccessCard({ text1 }: LayoutProps) {
  return (
    <View style={styles.card}>
      <View style={styles.pictureBox}>
        {successPictureURL ? (
          <Image source={{ uri: successPictureURL }} resizeMode="contain" style={styles.picture} />
        ) : (
          <FadeIn growFrom={0.2} duration={600}>
            <CheckCircleIcon size={56} />
          </FadeIn>
        )}
      </View>
      <Typography variant="body_text_4" style={styles.cardText}>
        {text1}
      </Typography>
    </View>
  );
}

/**
 * The `Record` over `ToastType` makes the compiler ask for a layout whenever a type is added.
 */
export const ToastConfig: Record<ToastType, ComponentType<LayoutProps>> = {
  info: ({ text1 }) => <Bar text1={text1} color={colors.black} />,
  success: ({ text1 }) => <Bar text1={text1} color={colors.plain_green} />,
  success2: SuccessCard,
};

/**
 * The picture is 140 wide and high in a box of 76, so it reaches 32 beyond each side. The card's
 * hidden overflow cuts off what passes its edges.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 50,
    paddingHorizontal: 24,
    paddingVertical: 5,
    borderRadius: 6,
    justifyContent: 'center',
  },
  barText: { color: colors.white },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 76,
    paddingLeft: 8,
    paddingRight: 24,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.white,
    boxShadow: `0 2px 8px ${colors.extraLightBlack}`,
  },
  pictureBox: { width: 76, height: 76, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 140, height: 140 },
  cardText: { flex: 1, paddingVertical: 8, color: colors.mediumBlack },
});

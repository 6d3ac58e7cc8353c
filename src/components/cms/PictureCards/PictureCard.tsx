/*
 * Lays out a banner with a title above a row that holds a subtitle and a button, all drawn over a
 * picture that fills the card. Callers supply the entity, the outer margins and the button's
 * colour, action and content; the card keeps no state.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { CmsEntity } from '@/api/records/entity';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { readPictureAddress } from '@/components/ui/pictures/pictures';
import { AppText } from '@/components/ui/text/AppText';
import { colors } from '@/theme/colors';
import { byHeight, byWidth } from '@/theme/screenUnits';

/**
 * Only the button answers a press, not the picture or the words around it. The margins are applied
 * after the card's own style, so they win where both set a value.
 */
type Props = PropsWithChildren<{
  entity: CmsEntity;
  margins: ViewStyle;
  buttonColor: string;
  onPress: () => void;
}>;

/** Two lines and a button over the entity's picture. The children are the button's content. */
export function PictureCard({ entity, margins, buttonColor, onPress, children }: Props) {
  // The picture comes first because later siblings are painted over it; moved down, it would cover
  // the words.
  return (
    <View style={[styles.card, margins]}>
      <CachedImage
        source={{ uri: readPictureAddress(entity.image_link) }}
        style={StyleSheet.absoluteFill}
      />
      <AppText bold style={styles.title}>
        {entity.pl_title}
      </AppText>
      <View style={styles.row}>
        <AppText style={styles.subtitle}>{entity.pl_subtitle}</AppText>
        <Touchable onPress={onPress} style={[styles.button, { backgroundColor: buttonColor }]}>
          {children}
        </Touchable>
      </View>
    </View>
  );
}

/**
 * Without "as const" the two values would widen to plain strings and no longer fit the style
 * types.
 */
const inARow = { flexDirection: 'row', alignItems: 'center' } as const;

/**
 * Hidden overflow clips the picture to the rounded corners. Before scaling, the subtitle gets 345
 * - 2 × 20 - 135 - 10 = 160 units and wraps inside them, while the button keeps its width.
 */
const styles = StyleSheet.create({
  card: {
    width: byWidth(345),
    minHeight: byHeight(100),
    alignSelf: 'center',
    justifyContent: 'center',
    gap: byHeight(5),
    paddingHorizontal: byWidth(20),
    paddingVertical: byHeight(10),
    overflow: 'hidden',
    borderRadius: byWidth(6),
    backgroundColor: colors.placeholderBg,
  },
  title: { fontSize: byWidth(16), color: colors.mediumBlack },
  row: { ...inARow, gap: byWidth(10) },
  subtitle: {
    flex: 1,
    minWidth: 0,
    fontSize: byWidth(14),
    lineHeight: byWidth(20),
    color: colors.mediumBlack,
  },
  button: {
    ...inARow,
    justifyContent: 'center',
    gap: 5,
    width: byWidth(135),
    height: byHeight(40),
    borderRadius: 6,
  },
});

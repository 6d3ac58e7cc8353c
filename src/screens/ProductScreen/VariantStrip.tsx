/*
 * Shows the variants of a product as a row of chips that behaves like a radio group. The parent
 * owns the choice: a press reports slug and index, and the mark moves when `chosenIndex` comes
 * back changed. Each chip records its measured place, which the scrolling uses to bring a chip
 * into view, once after mounting and again at each press.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { type LayoutRectangle, ScrollView, StyleSheet, View } from 'react-native';

import {
  isAvailable,
  isOutOfStock,
  type ProductRecord,
  type ProductVariant,
} from '@/api/records/product';
import { listOf } from '@/api/reply';
import { MARGIN, pageStyles } from '@/components/productPage/pageStyles';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors, designColors } from '@/theme/colors';
import { width } from '@/theme/windowMetrics';

/**
 * Gives the chips time to be laid out; a chip that hasn't been measured yet can't be scrolled to.
 */
const FIRST_SCROLL_MS = 500;

type Props = {
  variants: ProductRecord['children'];
  chosenIndex: number;
  onChoose: (slug: string, index: number) => void;
};

/**
 * The choice decides the border colour, but lack of stock decides the label: a chosen variant that
 * is out of stock has a dashed primary border and a grey label. `as const` keeps the border style
 * a literal, as the style type demands.
 */
function lookOf(variant: ProductVariant, isChosen: boolean) {
  const plainBorder = isAvailable(variant) ? colors.modalBackground : designColors.gray3;
  const ink = isChosen ? colors.primary : colors.mediumBlack;
  return {
    chip: {
      borderColor: isChosen ? colors.primary : plainBorder,
      borderStyle: isOutOfStock(variant) ? 'dashed' : 'solid',
    },
    label: { color: isOutOfStock(variant) ? designColors.gray3 : ink },
  } as const;
}

export function VariantStrip({ variants, chosenIndex, onChoose }: Props) {
  const t = useT();
  const strip = useRef<ScrollView>(null);
  // Kept in a ref, since a new measurement needs no redraw.
  const places = useRef(new Map<number, LayoutRectangle>());

  /** `position` runs from the strip's left end, 0, to its right end, 1. */
  function scrollTo(index: number, position: number) {
    const chip = places.current.get(index);
    // With a width of 400, a chip 80 wide at x 500 and position 0.5, the offset is 500 - 0.5 * 320
    // = 340, which centres the chip. One at x 50 would give -110, so it is held at 0.
    if (chip) strip.current?.scrollTo({ x: Math.max(0, chip.x - position * (width - chip.width)) });
  }

  const showChosen = useEffectEvent(() => scrollTo(chosenIndex, 0.4));
  // Runs once per mount, yet reads the index that is chosen when the timer fires. Clearing the
  // timer stops it from firing after unmounting.
  useEffect(() => {
    const timer = setTimeout(() => showChosen(), FIRST_SCROLL_MS);
    return () => clearTimeout(timer);
  }, []);

  // A variant that is null or has no grammage gets no chip but still uses up its index, so the
  // remaining chips keep their places in the list and the mark stays on the right one.
  function chip(variant: ProductVariant | null, index: number) {
    if (!variant?.grammage) return null;
    const look = lookOf(variant, index === chosenIndex);
    return (
      <Pressable
        key={`key-${variant.sku_id ?? index}`}
        role="radio"
        aria-checked={index === chosenIndex}
        onLayout={({ nativeEvent }) => places.current.set(index, nativeEvent.layout)}
        onPress={() => {
          scrollTo(index, 0.5);
          onChoose(variant.slug ?? '', index);
        }}
        style={[styles.chip, look.chip]}
      >
        <Typography variant="body_text_4" style={look.label}>
          {variant.grammage}
        </Typography>
      </Pressable>
    );
  }

  if (listOf(variants).length === 0) return null;
  const heading = t('screens/ProductScreen/select');
  return (
    <View role="radiogroup" aria-label={heading} style={styles.section}>
      <Typography variant="subtitle_16" style={[pageStyles.block, pageStyles.ink]}>
        {heading}
      </Typography>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
      >
        {listOf(variants).map(chip)}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingBottom: 16 },
  chips: { gap: 10, paddingHorizontal: MARGIN },
  chip: { paddingHorizontal: 18, paddingVertical: 9, borderWidth: 1, borderRadius: 8 },
});

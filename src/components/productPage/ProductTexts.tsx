/*
 * Draws the texts of a product page: its name, a short note beside a symbol, and longer sections
 * under a heading. `TextSection` cuts its text at each line mark and hands the pieces to `Line`,
 * which tells bullets from paragraphs. The note and the sections draw nothing when they lack
 * content, so no empty band is left on the page.
 */
import { StyleSheet, View } from 'react-native';

import type { ProductVariant } from '@/api/records/product';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { normalize } from '@/theme/windowMetrics';

import { pageStyles } from './pageStyles';

/** The two characters, not a line break. */
const LINE_MARK = '\\n';

export function ProductName({ product }: { product: ProductVariant }) {
  return (
    <Typography role="heading" variant="title_18" numberOfLines={3} style={pageStyles.ink}>
      {product.short_name_hi}
    </Typography>
  );
}

export function ProductNote({ product }: { product: ProductVariant }) {
  const { custom_symbol, custom_text } = product;
  // The symbol and the text go together; with one of them missing, neither is shown.
  if (!custom_symbol || !custom_text) return null;
  return (
    <View style={[pageStyles.block, pageStyles.banded, pageStyles.row]}>
      <CachedImage source={custom_symbol} resizeMode="contain" style={styles.symbol} />
      <Typography variant="body_text_2" numberOfLines={2} style={[styles.words, pageStyles.grey]}>
        {custom_text}
      </Typography>
    </View>
  );
}

/**
 * "* Fresh" becomes a bullet with "Fresh". The star has to be the very first character: " *Fresh"
 * stays a paragraph and keeps its star. An empty piece still takes the row's minimum height, so
 * two marks in a row leave a gap.
 */
function Line({ text }: { text: string }) {
  const isBullet = text.startsWith('*');
  return (
    <View style={styles.line}>
      {isBullet && (
        <Typography variant="body_text_2" style={pageStyles.ink}>
          •
        </Typography>
      )}
      <Typography variant="body_text_3" style={[styles.words, pageStyles.ink]}>
        {text.slice(isBullet ? 1 : 0).trim()}
      </Typography>
    </View>
  );
}

/** A description or a policy: paragraphs, and bullets where a line begins with "*". */
export function TextSection({ heading, text }: { heading: string; text?: string | null }) {
  // A single character counts as no text, just as null does.
  if (typeof text !== 'string' || text.length <= 1) return null;
  return (
    <View style={[pageStyles.block, pageStyles.banded]}>
      <Typography role="heading" variant="subtitle_16" style={pageStyles.ink}>
        {heading}
      </Typography>
      {text.split(LINE_MARK).map((line, index) => (
        <Line key={index} text={line} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  symbol: { width: normalize(20), height: normalize(20) },
  line: { flexDirection: 'row', gap: 8, minHeight: 20, marginTop: 6 },
  words: { flex: 1 },
});

/*
 * Shows a category's search keywords as chips under a heading, in one or two rows that scroll
 * sideways on their own. A press hands the keyword to onKeyword and changes nothing here. Colours
 * come from the category, with theme colours where it has none.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { SearchTagGroup } from '@/api/records/category';
import { listOf } from '@/api/reply';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

const MOST_IN_ONE_ROW = 5;

/**
 * Five keywords stay in one row. Seven give a half of 4, so the rows hold 4 and 3; with an odd
 * count the first row gets the extra one, and the order is kept.
 */
function rowsOf(keywords: string[]) {
  const half = Math.ceil(keywords.length / 2);
  return keywords.length > MOST_IN_ONE_ROW
    ? [keywords.slice(0, half), keywords.slice(half)]
    : [keywords];
}

type Props = { category: SearchTagGroup; onKeyword: (keyword: string) => void };

export function CategoryTagChips({ category, onKeyword }: Props) {
  const { title, icon, view_bg, text_bg } = category;
  // Tags that aren't text are dropped first, so a category left with none shows no heading either.
  const keywords = listOf(category.tags).filter((tag) => typeof tag === 'string');
  if (keywords.length === 0) return null;

  const chip = (keyword: string, index: number) => (
    <Touchable
      key={index}
      onPress={() => onKeyword(keyword)}
      style={[styles.chip, { backgroundColor: text_bg || colors.shadowLighter }]}
    >
      <Typography variant="body_text_3" numberOfLines={1} style={styles.text}>
        {keyword}
      </Typography>
    </Touchable>
  );

  // A block without an icon gets a line along its bottom edge. Taps are handled while the keyboard
  // is up, so a chip works at the first press instead of just closing the keyboard.
  return (
    <View
      style={[styles.block, !icon && styles.ruled, { backgroundColor: view_bg || colors.mercury }]}
    >
      <View style={styles.heading}>
        {!!icon && <CachedImage source={icon} resizeMode="contain" style={styles.icon} />}
        <Typography role="heading" variant="title_18" style={[styles.text, styles.title]}>
          {title}
        </Typography>
      </View>
      {rowsOf(keywords).map((row, index) => (
        <ScrollView
          key={index}
          horizontal
          testID="keyword-row"
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.row}
        >
          {row.map(chip)}
        </ScrollView>
      ))}
    </View>
  );
}

/**
 * The row's right padding of 7 and the last chip's margin of 8 add up to the 15 on the left. A
 * radius of 19 is half the chip's height of 38, which rounds its ends fully.
 */
const styles = StyleSheet.create({
  block: { gap: 8, paddingTop: 12, paddingBottom: 16 },
  ruled: { borderBottomWidth: 1, borderColor: colors.lighterBlack },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 15 },
  icon: { width: 30, height: 30 },
  title: { flex: 1, fontSize: 16 },
  row: { paddingLeft: 15, paddingRight: 7 },
  chip: {
    height: 38,
    justifyContent: 'center',
    marginRight: 8,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 19,
    borderColor: colors.lighterBlack,
  },
  text: { color: colors.mediumBlack },
});

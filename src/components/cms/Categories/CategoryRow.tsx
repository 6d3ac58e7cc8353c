/*
 * Draws one category as a heading over a sideways row of square tiles, one for each subcategory. A
 * press opens the category screen at that subcategory and reports the click. Tile size, gap and
 * inset are shared between the styles and the snapping, so that a scroll comes to rest with a tile
 * in line with the heading.
 */
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { CAT_NAV_EVENTS, CAT_NAV_SOURCES } from '@/analytics/eventGroups';
import type { BootCategory, BootSubCategory } from '@/api/records/boot';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';
import { accentFont } from '@/theme/typography';

import { CategoryIllustration } from './CategoryIllustration';

/**
 * A tile and its gap make a step of 116. The third tile starts at 15 + 2 * 116 = 247, and a scroll
 * of 232 brings it to 15, right under the title. A width changed only in the styles would break
 * this.
 */
const TILE = 110;
const GAP = 6;
/**
 * Used for the title's margin, the strip's padding and the browser's scroll padding, which have to
 * agree.
 */
const INSET = 15;

// Android snaps by the interval. The browser ignores that, and snaps to each tile's "page".
const SNAPPING = {
  snapToInterval: TILE + GAP,
  decelerationRate: 'fast',
  pagingEnabled: true,
  style: { scrollPaddingLeft: INSET } as ViewStyle,
} as const;

export function CategoryRow({ item }: { item: BootCategory }) {
  const { navigate } = useAppNavigation();

  // The screen gets the ids of both levels, while the event gets their names.
  function open(sub: BootSubCategory) {
    navigate('CategoryNavigationScreen', { selectedCat: item.c_id, selectedSubCat: sub.c_id });
    trackEvent(CAT_NAV_EVENTS.SUB_CAT_CLICKED, {
      source: CAT_NAV_SOURCES.CAT_EX,
      cat: item.name_hi,
      sub: sub.name_hi,
      ptype: null,
    });
  }

  // A category without `sub_categories` keeps its title over an empty strip. A tile's key falls
  // back to the name when there is no id, so such names must differ within a row. A subcategory
  // without `c_img` gets the illustration.
  return (
    <View style={styles.row}>
      <Typography role="heading" variant="title_20" style={styles.title}>
        {`${item.name_hi ?? ''} `}
      </Typography>
      <ScrollView
        horizontal
        {...SNAPPING}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {item.sub_categories?.map((sub) => (
          <Pressable
            key={sub.c_id ?? sub.name_hi}
            role="button"
            onPress={() => open(sub)}
            style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
          >
            <Typography numberOfLines={2} style={styles.caption}>
              {sub.name_hi}
            </Typography>
            {sub.c_img ? (
              <CachedImage source={sub.c_img} resizeMode="contain" style={styles.picture} />
            ) : (
              <CategoryIllustration />
            )}
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The heights are tight. Two caption lines of 14, padding of 3 above and below and a picture of 70
 * make 104, and the tile has 108 inside its border. A larger font or picture needs a larger
 * `TILE`.
 */
const styles = StyleSheet.create({
  row: { backgroundColor: colors.white },
  title: {
    marginLeft: INSET,
    marginTop: 20,
    marginBottom: 6,
    color: colors.black,
  },
  strip: { paddingHorizontal: INSET, gap: GAP },
  tile: {
    width: TILE,
    height: TILE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.lighterBlack,
    backgroundColor: colors.shadowLighter,
  },
  pressed: { backgroundColor: colors.lighterBlack },
  caption: {
    // Room for the vowel signs above and below a tight line.
    padding: 3,
    fontFamily: accentFont.muliSemiBold,
    fontSize: 12,
    lineHeight: 14,
    textAlign: 'center',
    color: colors.mediumBlack,
  },
  picture: { alignSelf: 'stretch', height: 70 },
});

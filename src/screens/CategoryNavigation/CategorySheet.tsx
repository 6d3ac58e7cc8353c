import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import type { SluggedCategory } from '@/store/categorySlugs';
import { colors } from '@/theme/colors';

type Props = {
  visible: boolean;
  categories: SluggedCategory[];
  shown?: SluggedCategory;
  onPick: (category: SluggedCategory) => void;
  onClose: () => void;
};

export function CategorySheet({ visible, categories, shown, onPick, onClose }: Props) {
  const t = useT();
  return (
    <BottomSheet
      visible={visible}
      title={t('screens/CategoryNavigation/index/buyByCategory')}
      onClose={onClose}
      style={styles.sheet}
      contentStyle={styles.content}
    >
      {categories.map((category, index) => (
        <Touchable
          key={index}
          role="radio"
          aria-checked={category === shown}
          onPress={() => onPick(category)}
          style={[styles.row, category === shown && styles.shown]}
        >
          <CachedImage source={category.c_img} resizeMode="contain" style={styles.picture} />
          <View style={styles.texts}>
            <Typography variant="subtitle_16" style={styles.name}>
              {category.name_hi}
            </Typography>
            <Typography variant="body_text_3" numberOfLines={2} style={styles.contents}>
              {category.cat_slug}
            </Typography>
          </View>
        </Touchable>
      ))}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { maxHeight: '80%' },
  content: { padding: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderColor: colors.lighterBlack,
  },
  shown: { backgroundColor: colors.shadowLighter },
  picture: { width: 70, height: 70 },
  texts: { flex: 1 },
  name: { color: colors.mediumBlack },
  contents: { color: colors.lightBlack },
});

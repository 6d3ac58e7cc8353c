import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/store/hooks';
import { selectFullCategoryList } from '@/store/slices/configReducer';
import { colors } from '@/theme/colors';

import { CategoryRow } from './CategoryRow';

/** The whole category tree of the boot parameters: its entity only says where it stands. */
export function Categories() {
  const categories = useAppSelector(selectFullCategoryList);
  return (
    <View style={styles.block}>
      {categories.map((category) => (
        <CategoryRow key={category.c_id} item={category} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 6, paddingBottom: 20, backgroundColor: colors.white },
});

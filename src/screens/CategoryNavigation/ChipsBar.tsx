import { StyleSheet } from 'react-native';

import type { BootSubCategory } from '@/api/records/boot';
import { CategoryIllustration } from '@/components/cms/Categories/CategoryIllustration';
import { ChipRow, PillChip } from '@/components/ui/buttons/ChipRow';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import type { Shelf } from './useShelf';

const PICTURE = { width: 36, height: 36 };

type ChipProps = { sub: BootSubCategory; isChosen: boolean; onPress: () => void };

function SubCategoryChip({ sub, isChosen, onPress }: ChipProps) {
  return (
    <Touchable
      goesOn
      role="tab"
      aria-selected={isChosen}
      onPress={onPress}
      style={[styles.chip, isChosen && styles.chosen]}
    >
      {sub.c_img ? (
        <CachedImage source={sub.c_img} resizeMode="contain" style={PICTURE} />
      ) : (
        <CategoryIllustration {...PICTURE} />
      )}
      <Typography variant="body_text_4" numberOfLines={2} style={styles.name}>
        {sub.name_hi}
      </Typography>
    </Touchable>
  );
}

type Props = {
  shelf: Shelf;
  /** Otherwise the row of product types stays at its start. */
  followsPage: boolean;
  onPicked: (page: number) => void;
};

export function ChipsBar({ shelf, followsPage, onPicked }: Props) {
  const { category, subCategory, pages, page } = shelf;
  const subCategories = category?.sub_categories ?? [];

  return (
    <>
      {subCategories.length > 0 && (
        <ChipRow
          key={category?.c_id}
          leading={subCategories.findIndex((sub) => sub === subCategory)}
        >
          {subCategories.map((sub, index) => (
            <SubCategoryChip
              key={index}
              sub={sub}
              isChosen={sub === subCategory}
              onPress={() => {
                shelf.pickSubCategory(sub);
                onPicked(0);
              }}
            />
          ))}
        </ChipRow>
      )}
      <ChipRow key={`${category?.c_id}/${subCategory?.c_id}`} leading={followsPage ? page - 1 : 0}>
        {pages.map(({ name }, index) => (
          <PillChip
            key={index}
            label={name}
            isChosen={index === page}
            onPress={() => {
              shelf.pickPage(index);
              onPicked(index);
            }}
          />
        ))}
      </ChipRow>
    </>
  );
}

const styles = StyleSheet.create({
  chip: {
    height: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 6,
    paddingRight: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.color_D9D9D9,
  },
  chosen: { borderColor: 'red' },
  name: { maxWidth: 96, fontSize: 13, color: colors.mediumBlack },
});

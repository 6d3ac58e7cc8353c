/*
 * Lays out the top row of the home header. The menu button is there in both forms and toggles the
 * drawer, while showOtherSections chooses what fills the rest. The search box takes no text here:
 * a press on it goes to the Search screen.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/ui/buttons/IconButton';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { FIRST_ROW_HEIGHT } from './headerSizes';
import { SearchBox } from './SearchBox';

/**
 * The rightIcon appears only beside the greeting; with showOtherSections on, it is not drawn.
 */
type Props = { showOtherSections?: boolean; rightIcon?: ReactNode };

/** The header's first row: the drawer's button, then the greeting or a search box. */
export function HomeSearch({ showOtherSections = false, rightIcon }: Props) {
  const t = useT();
  const { navigate, toggleDrawer } = useAppNavigation();

  return (
    <View style={styles.row}>
      <IconButton
        name="menu"
        color={colors.black}
        label={t('screens/Home/HomeSearch/menu')}
        testID={TestIds.hamburger_drawer}
        onPress={toggleDrawer}
      />
      {showOtherSections ? (
        <SearchBox
          placeholder={t('screens/Home/HomeSearch/searchProductsAndBrands')}
          style={styles.search}
          onPress={() => navigate('Search')}
        />
      ) : (
        <>
          <Typography role="heading" variant="title_20" numberOfLines={1} style={styles.greeting}>
            {t('screens/Home/HomeSearch/header')}
          </Typography>
          {rightIcon}
        </>
      )}
    </View>
  );
}

/**
 * The height is shared with HEADER_HEIGHT, which adds it up as 50 + 44 + 2 * 8 = 110, so change it
 * there and not here. The top padding of 6 and a search box of 44 fill the 50 exactly.
 */
const styles = StyleSheet.create({
  row: {
    height: FIRST_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingTop: 6,
    paddingLeft: 4,
    backgroundColor: colors.white,
  },
  search: { flex: 1, marginRight: 15 },
  greeting: { flex: 1, lineHeight: 28, color: colors.mediumBlack },
});

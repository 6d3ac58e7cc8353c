import { StyleSheet, View } from 'react-native';

import { CmsEntityLoader } from '@/components/cms/CmsEntityLoader';
import { BackButton } from '@/components/ui/buttons/BackButton';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectPageEntityId } from '@/store/slices/configReducer';
import { colors } from '@/theme/colors';

/** The full rules for leave, as the service lays them out. */
export function VacationTnC() {
  const { goBack } = useAppNavigation();
  const id = useAppSelector((state) => selectPageEntityId(state, 'VACATION_CMS_ENTITY'));
  return (
    <View style={styles.screen}>
      <View style={styles.bar}>
        <BackButton onPress={goBack} />
      </View>
      {!!id && <CmsEntityLoader id={id} type="PAGE" fillsScreen underHeader />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  bar: { height: 56, flexDirection: 'row', alignItems: 'center' },
});

/*
 * Shows the icons listed in `iconPaths` with their names, then a few filled or recoloured ones.
 * The first card follows the keys of that object, so a new icon appears without a change here.
 */
import { StyleSheet, View } from 'react-native';

import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Icon } from '@/components/ui/icons/Icon';
import { type IconName, iconPaths } from '@/components/ui/icons/iconPaths';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { Specimen } from '../Specimen';

/**
 * Object.keys is typed as string[], so the cast is needed before a name can be passed to Icon.
 */
export function Icons() {
  return (
    <>
      <Specimen name="Icon" row>
        {(Object.keys(iconPaths) as IconName[]).map((name) => (
          <View key={name} style={styles.cell}>
            <Icon name={name} />
            <Typography variant="caption_3">{name}</Typography>
          </View>
        ))}
      </Specimen>
      <Specimen name="Icon: filled. ChevronRightIcon" row>
        <Icon name="star" filled color={colors.orange} />
        <Icon name="heart" filled color={colors.primary} />
        <Icon name="play" filled />
        <ChevronRightIcon />
        <ChevronRightIcon strokeColor={colors.primary} width={24} height={24} />
      </Specimen>
    </>
  );
}

/**
 * A fixed width keeps the wrapped icons in columns, however long their names.
 */
const styles = StyleSheet.create({ cell: { width: 56, alignItems: 'center', gap: 2 } });

import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

const GAP = 2;
const MOST_WITH_REMOVE_BUTTONS = 4;

type Props = {
  screenWidth: number;
  imageList: { url?: string; uri?: string }[];
  /** False shows each picture's file on the phone, its `uri`. */
  is_remote?: boolean;
  deleteImage?: (index: number) => void;
};

/** Each row with the places of its pictures in the list. */
function rowsFor(count: number, width: number) {
  const pair = { places: [0, 1], height: width / 2 };
  if (count === 1) return [{ places: [0], height: width }];
  if (count === 2) return [pair];
  if (count === 3) {
    return [
      { places: [0], height: 0.6 * width },
      { places: [1, 2], height: 0.4 * width - GAP },
    ];
  }
  if (count === 4) return [pair, { places: [2, 3], height: width / 2 - GAP }];
  return [pair, { places: [2, 3, 4], height: width / 3 }];
}

/** Lies in the top right corner of what it removes. */
export function RemoveButton({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Touchable aria-label={label} hitSlop={8} onPress={onPress} style={styles.remove}>
      <Icon name="close" size={15} strokeWidth={2.6} color={colors.white} />
    </Touchable>
  );
}

/** The first five pictures. A press opens the viewer with all of them. */
export function PostImageGrid({ screenWidth, imageList, is_remote = true, deleteImage }: Props) {
  const t = useT();
  const { navigate } = useAppNavigation();
  if (imageList.length === 0) return null;

  const open = (imageIndex: number) =>
    navigate('ImageModal', { imageList, imageIndex, is_remote, deleteImageCallback: deleteImage });

  const cell = (place: number) => (
    <View key={place} style={styles.cell}>
      <Touchable
        aria-label={t('screens/Wall/labels/photo', { number: place + 1 })}
        onPress={() => open(place)}
        style={styles.cell}
      >
        <CachedImage
          source={imageList[place]?.[is_remote ? 'url' : 'uri']}
          resizeMode="contain"
          style={styles.cell}
        />
      </Touchable>
      {deleteImage && imageList.length <= MOST_WITH_REMOVE_BUTTONS && (
        <RemoveButton
          label={t('screens/Wall/labels/removePhoto', { number: place + 1 })}
          onPress={() => deleteImage(place)}
        />
      )}
    </View>
  );

  return (
    <View style={{ width: screenWidth, gap: GAP }}>
      {rowsFor(imageList.length, screenWidth).map(({ places, height }) => (
        <View key={places[0]} style={[styles.row, { height }]}>
          {places.map(cell)}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP },
  cell: { flex: 1, backgroundColor: colors.white },
  remove: {
    position: 'absolute',
    top: 7,
    right: 7,
    padding: 7,
    borderRadius: 15,
    backgroundColor: colors.modalBackground,
  },
});

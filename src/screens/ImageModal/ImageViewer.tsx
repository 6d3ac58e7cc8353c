import { useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/ui/buttons/IconButton';
import { Pager, type PagerHandle } from '@/components/ui/pagers/Pager';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Pressable } from '@/components/ui/press/Pressable';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

type Props = {
  pictures: string[];
  firstShown: number;
  onClose: () => void;
  onDelete?: (index: number) => void;
};

export function ImageViewer({ pictures, firstShown, onClose, onDelete }: Props) {
  const t = useT();
  const pager = useRef<PagerHandle>(null);
  const hasDeleted = useRef(false);
  const [showsControls, setShowsControls] = useState(true);
  const [current, setCurrent] = useState(firstShown);
  const count = pictures.length;

  function deleteCurrent() {
    // A second press while the screen slides away would delete the next picture too.
    if (hasDeleted.current) return;
    hasDeleted.current = true;
    onDelete?.(current);
    onClose();
  }

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <Pager ref={pager} initialPage={firstShown} onPageChange={setCurrent} style={styles.pager}>
        {pictures.map((uri, index) => (
          <View key={index} aria-hidden={index !== current} style={styles.page}>
            <Pressable
              role="button"
              aria-label={t('screens/ImageModal/picture', { number: index + 1, count })}
              onPress={() => setShowsControls(!showsControls)}
              style={StyleSheet.absoluteFill}
            >
              <CachedImage source={{ uri }} resizeMode="contain" style={styles.picture} />
            </Pressable>
            {showsControls && index > 0 && (
              <IconButton
                name="chevronLeft"
                label={t('screens/ImageModal/previous')}
                color={colors.white}
                onPress={() => pager.current?.goTo(index - 1, false)}
                style={[styles.step, styles.previous]}
              />
            )}
            {showsControls && index < count - 1 && (
              <IconButton
                name="chevronRight"
                label={t('screens/ImageModal/next')}
                color={colors.white}
                onPress={() => pager.current?.goTo(index + 1, false)}
                style={[styles.step, styles.next]}
              />
            )}
          </View>
        ))}
      </Pager>
      {showsControls && (
        <IconButton
          name="close"
          size={30}
          label={t('common/close')}
          color={colors.white}
          onPress={onClose}
          style={[styles.corner, styles.close]}
        />
      )}
      {showsControls && onDelete && (
        <IconButton
          name="trash"
          label={t('screens/ImageModal/delete')}
          color={colors.white}
          onPress={deleteCurrent}
          style={[styles.corner, styles.delete]}
        />
      )}
    </View>
  );
}

const disc = { position: 'absolute', borderRadius: 22 } as const;

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: colors.black },
  pager: { height: '90%' },
  page: { flex: 1, justifyContent: 'center' },
  picture: { flex: 1 },
  step: { ...disc, backgroundColor: '#00000040' },
  previous: { left: 10 },
  next: { right: 10 },
  corner: { ...disc, top: 13, backgroundColor: '#00000030' },
  close: { left: 13 },
  delete: { right: 13 },
});

import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useUnlessSending } from '@/components/ui/forms/Form';
import { photos } from '@/platform/photos';
import type { PhotoSize, PhotoSource } from '@/platform/photos/types';
import { showShortToast } from '@/platform/toast';

import { askPhotoSource } from './askPhotoSource';
import { PhotosTexts } from './hindi';
import { AddPhotoTile, PhotoTile } from './PhotoTiles';
import { type Upload, usePhotoUploads } from './usePhotoUploads';

const MOST_PHOTOS = 4;

/** What two tiles leave of the screen's width: their gap, and the margins of a form. */
const BESIDE_TILES = 66;

export type PhotoGridProps = {
  heading: ReactNode;
  /** The addresses of the photos that it opens with. */
  uploaded?: string[];
  /** Below four, the add tile stays and tells the limit. More than four are never held. */
  limit?: number | null;
  size: PhotoSize;
  /** The permission step before the question "camera or gallery?". It shows its own refusal. */
  mayAsk?: () => Promise<boolean>;
  /** The same after the question. */
  mayPick?: (source: PhotoSource) => Promise<boolean>;
  upload: Upload;
  /** The toast for a photo that couldn't be picked or uploaded. */
  failureText: string;
  /** Draws nothing, and keeps its photos. */
  isHidden?: boolean;
  /** The addresses of the finished photos, in order: after every upload and every removal. */
  onChange: (urls: string[]) => void;
  onUploadingChange?: (isUploading: boolean) => void;
};

const passes = async (step?: Promise<boolean>) => (await step?.catch(() => false)) ?? true;

/** A form's photos, each uploaded as soon as it is picked. */
export function PhotoGrid(props: PhotoGridProps) {
  const { heading, size, mayAsk, mayPick, upload, failureText, isHidden, onChange } = props;
  const limit = Math.min(props.limit ?? MOST_PHOTOS, MOST_PHOTOS);
  const side = (useWindowDimensions().width - BESIDE_TILES) / 2;
  const unlessSending = useUnlessSending();
  const onFailure = () => showShortToast(failureText, 'center');
  const { entries, isUploading, count, add, remove } = usePhotoUploads({
    uploaded: props.uploaded,
    upload,
    onChange,
    onFailure,
  });

  const tellUploading = useEffectEvent((is: boolean) => props.onUploadingChange?.(is));
  useEffect(() => {
    if (!isUploading) return;
    tellUploading(true);
    return () => tellUploading(false);
  }, [isUploading]);

  function hasRoom() {
    if (count() < limit) return true;
    showShortToast(`Can upload only upto ${limit} images`, 'center');
    return false;
  }

  async function pickFrom(source: PhotoSource) {
    if (!(await passes(mayPick?.(source)))) return;
    const result = await photos.pick({ source, ...size });
    if (result.kind === 'failed') onFailure();
    if (result.kind !== 'photo') return;
    // Scaling takes its time: another photo may have taken the last place.
    if (hasRoom()) await add(result.photo);
    else photos.discard(result.photo);
  }

  async function offerSources() {
    if ((await passes(mayAsk?.())) && hasRoom()) askPhotoSource((source) => void pickFrom(source));
  }

  if (isHidden) return null;
  return (
    <View style={styles.field}>
      {heading}
      <View style={styles.tiles}>
        {entries.map((entry) => (
          <PhotoTile
            key={entry.id}
            entry={entry}
            side={side}
            onRemove={unlessSending(() => remove(entry.id))}
          />
        ))}
        {entries.length < MOST_PHOTOS && (
          <AddPhotoTile
            label={PhotosTexts.addPhoto}
            side={side}
            onPress={unlessSending(offerSources)}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 12 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
});

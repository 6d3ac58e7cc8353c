/*
 * Shows the video components side by side: the player with controls, the modal, the bare surface
 * and the YouTube player. The clips of the first three come from the local origin. Only the modal
 * needs state, which the button raises and the modal's own setter changes.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/ui/buttons/Button';
import { VideoModal } from '@/components/video/VideoModal';
import { VideoPlayer } from '@/components/video/VideoPlayer';
import { VideoSurface } from '@/components/video/VideoSurface';
import { YoutubePlayer } from '@/components/video/YoutubePlayer';
import { localOrigin } from '@/platform/settings';

import { samplePicture } from '../samplePicture';
import { Specimen } from '../Specimen';
import { useSample } from '../useSample';

const LANDSCAPE = `${localOrigin}/media/videos/landscape.mp4`;
/**
 * Used twice, in the modal and on the bare surface.
 */
const PORTRAIT = `${localOrigin}/media/videos/portrait.mp4`;

export function Videos() {
  const sample = useSample();
  // The modal gets both the value and its setter, so closing it from within comes back to this
  // state and the button can open it again.
  const [show, setShow] = useState(false);
  // Goes to the player as its title and into the drawn sample picture as well.
  const title = sample('firstOrder');

  return (
    <>
      <Specimen name="VideoPlayer: tap it for the controls">
        <VideoPlayer videoLink={LANDSCAPE} />
      </Specimen>
      <Specimen name="VideoModal. VideoSurface: muted, repeating" row>
        <Button btnText="Open the video" onPress={() => setShow(true)} />
        <VideoModal show={show} setShow={setShow} video_link={PORTRAIT} />
        <VideoSurface videoLink={PORTRAIT} muted repeat resizeMode="cover" style={styles.bare} />
      </Specimen>
      <Specimen name="YoutubePlayer">
        <YoutubePlayer
          title_ref={title}
          video_link="https://youtu.be/pelorinDemo"
          image_link={samplePicture({ title, motif: 'lesson', colours: 'night' })}
        />
      </Specimen>
    </>
  );
}

/**
 * With "cover", a clip of another shape than this 3:4 box is cropped to fill it.
 */
const styles = StyleSheet.create({ bare: { width: 90, height: 120, borderRadius: 10 } });

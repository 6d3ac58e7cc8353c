/*
 * Shows a web address in a box, choosing between two page components by `isOwnPage`. An address
 * handed back through `onForeign` replaces the one held here, so the choice is made again. Nothing
 * is mounted until `PicturesWait` has once read false.
 */
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isOwnPage } from '@/api/hosts';
import { useFreshState } from '@/behaviour/useFreshState';

import { PicturesWait } from '../pictures/picturesWait';
import { ForeignPage } from './ForeignPage';
import { OwnPage } from './OwnPage';
import { isWebAddress, type WebFrameProps } from './WebFrame.types';

export function WebFrame({ style, testID, ...page }: WebFrameProps) {
  const [url, setUrl] = useFreshState(page.url, page.url);
  const waits = use(PicturesWait);
  // A page that has loaded stays when its row scrolls far away: loading it again would cost her data twice.
  const [hasComeNear, setComeNear] = useState(!waits);
  // Set during render, so React renders again at once; the `hasComeNear` check keeps that from
  // looping.
  if (!waits && !hasComeNear) setComeNear(true);

  return (
    <View style={[styles.box, style]} testID={testID}>
      {hasComeNear &&
        isWebAddress(url) &&
        (isOwnPage(url) ? (
          <OwnPage key={url} {...page} url={url} onForeign={setUrl} />
        ) : (
          <ForeignPage {...page} url={url} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ box: { flexGrow: 1, overflow: 'hidden' } });

import { use, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { isOwnPage, isServiceHost } from '@/api/hosts';

import { FILLING_ITS_BOX } from '../pictures/fillingItsBox';
import { PicturesWait } from '../pictures/picturesWait';
import { failsWhenAsked } from './failsWhenAsked';
import { orLinkTo } from './orLinkTo';
import { useFrameMessages } from './useFrameMessages';
import { frameRights, isWebAddress, type PageProps, type WebFrameProps } from './WebFrame.types';

async function hasFailed({ src, srcdoc, contentDocument, contentWindow }: HTMLIFrameElement) {
  // The link has taken the place of the foreign page.
  if (srcdoc) return contentWindow?.length === 0;
  if (!contentDocument) {
    if (src.startsWith(`${location.origin}/`)) return true;
    // A frame tells nothing of another origin's page, so our own hosts are asked once more.
    return isServiceHost(src) && failsWhenAsked(src);
  }
  const [visit] = contentWindow?.performance.getEntriesByType('navigation') ?? [];
  return visit !== undefined && (visit as PerformanceNavigationTiming).responseStatus >= 400;
}

function Frame({ url, title, runsScripts = true, onMessage, onLoad, onError }: PageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const waits = use(PicturesWait);
  useFrameMessages(frame, (text) => onMessage?.(text));

  const receive = useEffectEvent((text: unknown) => onMessage?.(String(text)));
  useEffect(() => {
    const element = frame.current;
    // Only a page on our own origin can be given the phone's bridge; others post to `parent`.
    const offerBridge = () => {
      if (!element?.contentDocument || !element.contentWindow) return;
      const postMessage = (text: unknown) => receive(text);
      Object.assign(element.contentWindow, { ReactNativeWebView: { postMessage } });
    };
    // The first page takes over the empty frame's window, so it has the bridge from its first line.
    offerBridge();
    element?.addEventListener('load', offerBridge);
    return () => element?.removeEventListener('load', offerBridge);
  }, []);

  async function tellOutcome(element: HTMLIFrameElement) {
    const report = (await hasFailed(element)) ? onError : onLoad;
    if (element.isConnected) report?.();
  }

  return (
    <iframe
      ref={frame}
      // Before the address, which starts the load.
      loading={waits ? 'lazy' : 'eager'}
      {...(isOwnPage(url) ? { src: url } : { srcDoc: orLinkTo(url) })}
      title={title}
      sandbox={frameRights(runsScripts)}
      style={FILLING_ITS_BOX}
      onLoad={({ currentTarget }) => void tellOutcome(currentTarget)}
    />
  );
}

export function WebFrame({ style, testID, ...page }: WebFrameProps) {
  return (
    <View style={[styles.box, style]} testID={testID}>
      {/* A frame that changed its address would add a step to the browser's history. */}
      {isWebAddress(page.url) && <Frame key={page.url} {...page} />}
    </View>
  );
}

const styles = StyleSheet.create({ box: { flexGrow: 1, overflow: 'hidden' } });

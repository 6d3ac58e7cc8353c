import type { StyleProp, ViewStyle } from 'react-native';

export type PageProps = {
  /** Only an http or https page is opened; any other address leaves the frame empty. */
  url: string;
  /** What a screen reader calls the frame. */
  title?: string;
  /** True unless given. */
  runsScripts?: boolean;
  /** Android draws the page without the graphics chip. */
  drawsInSoftware?: boolean;
  /** What this frame's page gave to `ReactNativeWebView.postMessage` or `parent.postMessage`. */
  onMessage?: (text: string) => void;
  onLoad?: () => void;
  /** No page, or an error status. */
  onError?: () => void;
  /** A foreign page forbids frames. In a browser this counts as an error, and a link stands there. */
  onUnframed?: (address: string) => void;
};

/** Foreign pages get neither the phone's camera nor its location. */
export type WebFrameProps = PageProps & {
  /** The frame fills its parent unless this says otherwise. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

// No page may lead the window around it away.
const RIGHTS = 'allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox';

export const frameRights = (runsScripts: boolean) =>
  runsScripts ? `${RIGHTS} allow-scripts` : RIGHTS;

export const inHtml = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('"', '&quot;');

export const isWebAddress = (url: string) => /^https?:\/\//i.test(url);

import type { StyleProp, ViewStyle } from 'react-native';

export type WebFrameProps = {
  /** Only an http or https page is opened; any other address leaves the frame empty. */
  url: string;
  /** What a screen reader calls the frame. */
  title?: string;
  /** True unless given. */
  runsScripts?: boolean;
  /** Android draws the page without the graphics chip. */
  drawsInSoftware?: boolean;
  /** The frame fills its parent unless this says otherwise. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** What this frame's page gave to `ReactNativeWebView.postMessage` or `parent.postMessage`. */
  onMessage?: (text: string) => void;
  onLoad?: () => void;
  /** No page, or an error status. A browser tells this only of pages on the service's hosts. */
  onError?: () => void;
};

export const isWebAddress = (url: string) => /^https?:\/\//i.test(url);

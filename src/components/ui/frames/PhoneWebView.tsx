import { StyleSheet } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';

import { openAddress } from '@/routes/openLink';

import type { PageProps } from './WebFrame.types';

type Props = Omit<WebViewProps, keyof PageProps> &
  Pick<PageProps, 'title' | 'runsScripts' | 'onMessage' | 'onLoad' | 'onError'>;

export function PhoneWebView({ title, runsScripts = true, onMessage, ...props }: Props) {
  return (
    <WebView<object>
      {...props}
      accessibilityLabel={title}
      style={styles.page}
      javaScriptEnabled={runsScripts}
      overScrollMode="never"
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      // A new window is the phone's browser.
      onOpenWindow={({ nativeEvent }) => openAddress(nativeEvent.targetUrl)}
    />
  );
}

// A fully opaque web view crashes some phones while its screen slides.
const styles = StyleSheet.create({ page: { opacity: 0.99 } });

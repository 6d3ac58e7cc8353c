import { StyleSheet } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';

import { openAddress } from '@/routes/openLink';

import { forwardMessagesOf, type Sender } from './framing';
import type { PageProps } from './WebFrame.types';

type Props = Pick<PageProps, 'title' | 'runsScripts' | 'onMessage' | 'onLoad'> &
  Pick<
    WebViewProps,
    | 'source'
    | 'androidLayerType'
    | 'onShouldStartLoadWithRequest'
    | 'onLoadStart'
    | 'onError'
    | 'onHttpError'
  > & {
    sender: Sender;
  };

export function PhoneWebView({ title, runsScripts = true, sender, onMessage, ...props }: Props) {
  return (
    <WebView<object>
      {...props}
      accessibilityLabel={title}
      style={styles.page}
      javaScriptEnabled={runsScripts}
      overScrollMode="never"
      injectedJavaScriptBeforeContentLoaded={onMessage && forwardMessagesOf(sender)}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      // A new window is the phone's browser.
      onOpenWindow={({ nativeEvent }) => openAddress(nativeEvent.targetUrl)}
    />
  );
}

// A fully opaque web view crashes some phones while its screen slides.
const styles = StyleSheet.create({ page: { opacity: 0.99 } });

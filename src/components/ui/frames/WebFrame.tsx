import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';

import { isWebAddress, type WebFrameProps } from './WebFrame.types';

// Here the page is its own parent, so what it posts to `parent` arrives at its own window.
const FORWARD_MESSAGES = `addEventListener('message', function (event) {
  if (event.source !== window) return;
  ReactNativeWebView.postMessage(typeof event.data === 'string' ? event.data : JSON.stringify(event.data));
}); true;`;

export function WebFrame(props: WebFrameProps) {
  const { url, runsScripts = true, drawsInSoftware, onMessage } = props;
  return (
    <View style={[styles.box, props.style]} testID={props.testID}>
      {isWebAddress(url) && (
        <WebView
          source={{ uri: url }}
          accessibilityLabel={props.title}
          style={styles.page}
          javaScriptEnabled={runsScripts}
          androidLayerType={drawsInSoftware ? 'software' : 'none'}
          overScrollMode="never"
          injectedJavaScriptBeforeContentLoaded={onMessage && FORWARD_MESSAGES}
          onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
          onLoad={props.onLoad}
          onError={props.onError}
          onHttpError={props.onError}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1, overflow: 'hidden' },
  // A fully opaque web view crashes some phones while its screen slides.
  page: { opacity: 0.99 },
});

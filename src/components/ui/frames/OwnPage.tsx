import { useRef } from 'react';

import { isOwnPage } from '@/api/hosts';
import { openAddress } from '@/routes/openLink';

import { forwardMessagesOf } from './framing';
import { PhoneWebView } from './PhoneWebView';
import { isWebAddress, type PageProps } from './WebFrame.types';

type Props = PageProps & {
  /** A foreign page is to take this one's place: it was led there, or slipped in. */
  onForeign: (address: string) => void;
};

const isForeign = (address: string) => isWebAddress(address) && !isOwnPage(address);

/** The page itself, with the rights that the app has. No foreign page may take them over. */
export function OwnPage({ url, drawsInSoftware, onError, onForeign, ...props }: Props) {
  const hasOpened = useRef(false);

  function mayOpen(address: string) {
    if (!isForeign(address)) return true;
    if (hasOpened.current) openAddress(address);
    else onForeign(address);
    return false;
  }

  function noteOpened(address: string) {
    // Android doesn't ask `mayOpen` about a form, nor waits for its word longer than 250 ms.
    if (isForeign(address)) onForeign(address);
    else hasOpened.current ||= isOwnPage(address);
  }

  return (
    <PhoneWebView
      {...props}
      source={{ uri: url }}
      // Here the page is its own parent, so what it posts to `parent` arrives at its own window.
      injectedJavaScriptBeforeContentLoaded={props.onMessage && forwardMessagesOf('window')}
      androidLayerType={drawsInSoftware ? 'software' : 'none'}
      onShouldStartLoadWithRequest={(request) => mayOpen(request.url)}
      onLoadStart={({ nativeEvent }) => noteOpened(nativeEvent.url)}
      onError={onError}
      onHttpError={onError}
    />
  );
}

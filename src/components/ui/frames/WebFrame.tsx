import { StyleSheet, View } from 'react-native';

import { isOwnPage } from '@/api/hosts';
import { useFreshState } from '@/behaviour/useFreshState';

import { ForeignPage } from './ForeignPage';
import { OwnPage } from './OwnPage';
import { isWebAddress, type WebFrameProps } from './WebFrame.types';

export function WebFrame({ style, testID, ...page }: WebFrameProps) {
  const [url, setUrl] = useFreshState(page.url, page.url);
  return (
    <View style={[styles.box, style]} testID={testID}>
      {isWebAddress(url) &&
        (isOwnPage(url) ? (
          <OwnPage key={url} {...page} url={url} onForeign={setUrl} />
        ) : (
          <ForeignPage {...page} url={url} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ box: { flexGrow: 1, overflow: 'hidden' } });

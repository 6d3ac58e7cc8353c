import { StyleSheet, View } from 'react-native';

import { Spinner } from './Spinner';

/** A spinner in the middle of the free room; `compact` for a part of a page. */
export function LoadingView({ compact }: { compact?: boolean }) {
  return (
    <View style={[styles.view, !compact && styles.filling]}>
      <Spinner size={compact ? 'small' : 'large'} />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', justifyContent: 'center', padding: 24 },
  filling: { flexGrow: 1 },
});

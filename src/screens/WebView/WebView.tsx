/*
 * Turns the route's parameters into a screen with an optional header above a WebPage. The title
 * and the address are decoded here, so WebPage gets them ready for use, while useToken is passed
 * on as it came.
 */
import { StyleSheet, View } from 'react-native';

import { BackButton } from '@/components/ui/buttons/BackButton';
import { TestIds } from '@/components/ui/TestIds';
import { AppText } from '@/components/ui/text/AppText';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { WebPage } from './WebPage';

/** What can't be decoded is taken as written. */
function decodeOnce(text: unknown) {
  // A missing parameter becomes an empty text, so replaceAll has a string to work on.
  if (typeof text !== 'string') return '';
  try {
    // Throws on a stray percent sign, as in "50%".
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

export function WebView() {
  const { url, title, showHeader, useToken } = useRouteParams<'WebView'>();
  const { goBack } = useAppNavigation();
  // Only the title loses its plus signs: in an address they can belong to the query, as in
  // "?q=a+b".
  const heading = decodeOnce(title).replaceAll('+', ' ');

  return (
    <View style={styles.screen}>
      {showHeader === 'true' && (
        <View style={styles.header} testID={TestIds.webview_container}>
          <BackButton onPress={goBack} />
          <AppText bold role="heading" numberOfLines={1} style={styles.title}>
            {heading}
          </AppText>
        </View>
      )}
      <WebPage url={decodeOnce(url)} useToken={useToken} title={heading} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  header: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.lighterBlack,
  },
  title: { flex: 1, marginHorizontal: 15, fontSize: 16 },
});

import { StyleSheet } from 'react-native';

import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { colors } from '@/theme/colors';

import { Header } from './components/Header';
import { MessageBox } from './components/MessageBox';

/** A new leader's questionnaire, drawn as a chat. */
export function PLFlow() {
  return (
    <AboveKeyboard style={styles.screen}>
      <Header />
      <MessageBox />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.searchBg } });

import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';

import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { SignInLogo } from '@/components/ui/pictures/SignInLogo';
import { colors } from '@/theme/colors';

type Props = PropsWithChildren<{
  /** Stands at the bottom edge, where the keyboard may cover it. */
  ground?: ReactNode;
  testID?: string;
}>;

/** The frame of the sign-in screens. The form stands at the top, and so above the keyboard. */
export function SignInPage({ children, ground, testID }: Props) {
  return (
    <AboveKeyboard style={styles.page} testID={testID}>
      <StatusBar barStyle="dark-content" backgroundColor={colors.white} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.form}>
          <View style={styles.logo}>
            <SignInLogo />
          </View>
          {children}
        </View>
        {ground}
      </ScrollView>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, width: '100%', maxWidth: 480, alignSelf: 'center' },
  form: { flexGrow: 1, paddingHorizontal: 20, paddingTop: 30, paddingBottom: 16 },
  logo: { alignItems: 'flex-start', marginBottom: 24 },
});

/*
 * Tells the user, with a spinner, that the contacts are being synced. InviteFriends shows it for
 * as long as the list load runs, whether the contacts come from the phone book or from storage.
 */
import { StyleSheet, View } from 'react-native';

import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { colors } from '@/theme/colors';

export function SyncView() {
  return (
    <View style={styles.screen}>
      <ScreenHeader headertitle="Sync Contacts" alwaysEnable />
      <EmptyView
        icon="users"
        title="Kripya thoda dherya rakhein"
        message="Aapki contact list sync ho rhi hai."
      >
        <Spinner size="small" />
      </EmptyView>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });

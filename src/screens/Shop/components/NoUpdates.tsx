/*
 * Fills the tab while the feed has no rows. Fetching is checked first, so a running load shows a
 * spinner and not the claim that there are no updates.
 */
import { StyleSheet } from 'react-native';

import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

export function NoUpdates({ isFetching }: { isFetching: boolean }) {
  const t = useT();
  if (isFetching) return <Spinner color={colors.plain_amber} style={StyleSheet.absoluteFill} />;
  return (
    <EmptyView
      icon="shop"
      title={t('screens/Shop/components/NoUpdates/noUpdates')}
      message={t('screens/Shop/components/NoUpdates/msg')}
    />
  );
}

import { StyleSheet, View } from 'react-native';

import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { PagedList } from '@/components/ui/lists/PagedList';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { DeliveredDialog } from './DeliveredDialog';
import { DeliveryListCard } from './DeliveryListCard';
import { ReasonsSheet } from './ReasonsSheet';
import { useDeliveriesList } from './useDeliveriesList';
import { useMarks } from './useMarks';

/** The orders that wait for their customers, each to be marked as delivered or not. */
export function DeliveryPage() {
  const t = useT();
  const { paging, reasons, drop } = useDeliveriesList();
  const { step, isBusy, begin, close, deliver, report } = useMarks(drop);

  return (
    <View style={styles.screen}>
      <ScreenHeader headertitle={t('screens/DeliveryPage/markDelivery').trim()} />
      <PagedList
        paging={paging}
        keyExtractor={({ order }) => String(order.order_id)}
        empty={<EmptyView icon="truck" title={t('screens/DeliveryPage/noDeliveries')} />}
        renderItem={({ item: { order, title } }) => (
          <>
            {!!title && (
              <Typography role="heading" variant="body_text_2" style={styles.day}>
                {title}
              </Typography>
            )}
            <DeliveryListCard
              order={order}
              reasons={reasons}
              onDelivered={() => begin({ kind: 'confirm', order })}
              onNotDelivered={() => begin({ kind: 'reason', order })}
            />
          </>
        )}
      />
      {step && step.kind !== 'reason' && (
        <DeliveredDialog
          name={step.order.user_name}
          isDone={step.kind === 'success'}
          isBusy={isBusy}
          onYes={deliver}
          onClose={close}
        />
      )}
      <ReasonsSheet
        visible={step?.kind === 'reason'}
        reasons={reasons}
        isBusy={isBusy}
        onSubmit={report}
        onClose={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  day: {
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderColor: colors.mercury,
    color: colors.mediumBlack,
  },
});

import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useLoad } from '@/behaviour/useLoad';
import { Loaded } from '@/components/ui/feedback/Loaded';
import { Modal } from '@/components/ui/modals/Modal';
import { paymentPageHost } from '@/platform/paymentGateway/host';
import type { PaymentPageRequest } from '@/platform/paymentGateway/types';
import { colors } from '@/theme/colors';

const loadPage = async () => ({ data: await import('./PaymentPage') });

/** Draws the page of the gateway's stand-in, above every screen: it outlives the one that pays. */
export function PaymentPageHost() {
  const [request, setRequest] = useState<PaymentPageRequest | null>(null);
  const page = useLoad(loadPage, [], { enabled: request !== null });
  useEffect(() => paymentPageHost.attach(setRequest), []);
  if (!request) return null;

  return (
    <Modal onRequestClose={() => request.choose('back')}>
      <SafeAreaView style={styles.window}>
        <Loaded load={page}>{({ PaymentPage }) => <PaymentPage {...request} />}</Loaded>
      </SafeAreaView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: colors.primaryBg },
});

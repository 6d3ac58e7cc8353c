/*
 * Shows a picture card whose button opens the customer screen and then records the press. The
 * card's words and picture come from the widget's own props, and only the button's colour, label
 * and action are set here.
 */
import { StyleSheet } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { WidgetContactShop } from '@/analytics/eventGroups';
import { AppText } from '@/components/ui/text/AppText';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';
import { byHeight, byWidth } from '@/theme/screenUnits';

import { CmsTexts } from '../hindi';
import type { WidgetProps } from '../types';
import { PictureCard } from './PictureCard';

/**
 * The whole props object is handed on as the entity, so a field that PictureCard reads has to stay
 * part of WidgetProps.
 */
export function ContactSyncCard(entity: WidgetProps) {
  const { navigate } = useAppNavigation();

  function addCustomers() {
    navigate('Customer', { fromCustomer: true });
    trackEvent(WidgetContactShop.WIDGET_CONTACT_ADD_CTA);
  }

  return (
    <PictureCard
      entity={entity}
      margins={styles.margins}
      buttonColor={colors.primary}
      onPress={addCustomers}
    >
      <AppText bold style={styles.label}>
        {CmsTexts.addCustomers}
      </AppText>
    </PictureCard>
  );
}

const styles = StyleSheet.create({
  margins: { marginTop: byHeight(20) },
  label: { fontSize: byWidth(16), color: colors.white },
});

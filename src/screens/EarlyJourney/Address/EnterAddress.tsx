import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { EARLY_JOURNEY } from '@/analytics/eventGroups';
import { ArrowButton } from '@/components/ui/buttons/ArrowButton';
import { RetryLink } from '@/components/ui/feedback/RetryLink';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { YouAreHere } from '@/components/ui/map/YouAreHere';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { SIGNUP_FLOW } from '../signupFlow';
import { OutlinedField } from './OutlinedField';
import { useAddressForm } from './useAddressForm';

/** The shop's address: the second of the early journey's two steps. */
export function EnterAddress() {
  const { replace } = useAppNavigation();
  const { place, retry, field, isFilled, submit } = useAddressForm();

  useEffect(() => void trackEvent(EARLY_JOURNEY.ADDRESS_FORM_LANDING, SIGNUP_FLOW), []);

  function changeLocation() {
    trackEvent(EARLY_JOURNEY.ADDRESS_CHANGE_CTA_CLICKED, SIGNUP_FLOW);
    replace('LocationViaAddress', { fromEnterAddress: true });
  }

  return (
    <AboveKeyboard style={styles.screen}>
      <View style={styles.header}>
        <Typography role="heading" variant="title_18">
          Apna address dalein
        </Typography>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <View style={styles.location}>
          <View style={styles.locationTitle}>
            <Typography variant="body_text_4" style={styles.aside}>
              Aapki Location
            </Typography>
            <Pressable role="button" hitSlop={8} onPress={changeLocation} style={styles.pill}>
              <Typography variant="body_text_4" style={styles.change}>
                Change
              </Typography>
            </Pressable>
          </View>
          <View style={styles.place}>
            <YouAreHere size={24} />
            {retry ? (
              <RetryLink onRetry={retry} />
            ) : (
              <View style={styles.placeNames}>
                <Typography variant="title_18">{place?.heading}</Typography>
                <Typography variant="body_text_3" style={styles.aside}>
                  {place?.formatted_address}
                </Typography>
              </View>
            )}
          </View>
        </View>
        <OutlinedField label="House / Flat / Floor No.*" {...field('address1')} />
        <OutlinedField label="Apartment / Road / Area*" {...field('address2')} />
      </ScrollView>
      <ArrowButton
        btnText="Dukaan ka address add karen"
        disabled={!isFilled}
        onPress={submit}
        containerStyle={styles.footer}
      />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  header: {
    height: 56,
    zIndex: 1,
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: colors.white,
    boxShadow: `0 1px 4px ${colors.lighterBlack}`,
  },
  form: { gap: 26, padding: 16 },
  location: { gap: 8, paddingBottom: 16, borderBottomWidth: 1, borderColor: colors.mercury },
  locationTitle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  pill: {
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 17,
    borderColor: colors.primary,
  },
  change: { color: colors.primary },
  aside: { color: colors.lightBlack },
  // Has its height before the place is found, so that the fields don't move under a finger.
  place: { flexDirection: 'row', gap: 10, minHeight: 68 },
  placeNames: { flex: 1 },
  footer: { padding: 16 },
});

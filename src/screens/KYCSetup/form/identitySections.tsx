/*
 * Builds the sections for the leader's photo, the Aadhar and the PAN. Each asks standingOf for its
 * place in the service's record, hands that to Section for the comment and tick, and passes the
 * lock on to its fields. The fields read and change the shared form directly, so nothing is kept
 * here.
 */
import { StyleSheet, View } from 'react-native';

import { TestIds } from '@/components/ui/TestIds';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { standingOf } from '../papers';
import type { KycForm } from '../useKycForm';
import { KycPhotoTile } from './KycPhotoTile';
import { NumberField } from './NumberField';
import { Section } from './Section';

/**
 * These are prefixes of translation keys; the part after the slash is added at each use.
 */
const PHOTO = 'screens/KYCSetup/UserPhotoSection';
const AADHAR = 'screens/KYCSetup/AadharSection';
const PAN = 'screens/KYCSetup/PanSection';

export function UserPhotoSection({ form }: { form: KycForm }) {
  const t = useT();
  // This section has a single item, so its rejection alone opens it and its verification alone
  // ticks it.
  const standing = standingOf(form.record, 'photo');
  const { isLocked } = standing;
  return (
    <Section
      standing={standing}
      heading={t(`${PHOTO}/${isLocked ? 'photo' : 'uploadPhoto'}`)}
      verifiedText={t(`${PHOTO}/photoVerified`)}
    >
      <KycPhotoTile
        form={form}
        isLocked={isLocked}
        name="user_photo"
        variant="short"
        ctaText={t(`${PHOTO}/uploadPhoto`)}
      />
    </Section>
  );
}

export function AadharSection({ form }: { form: KycForm }) {
  const t = useT();
  // One standing covers the number and both sides: a rejected back photo opens all three again.
  const standing = standingOf(form.record, 'aadhar');
  const field = { form, isLocked: standing.isLocked };
  return (
    <Section
      standing={standing}
      heading={t(`${AADHAR}/${standing.isLocked ? 'aadhar' : 'aadharNumber'}`)}
      verifiedText={t(`${AADHAR}/verified`)}
    >
      <NumberField
        {...field}
        name="aadhar_number"
        testID={TestIds.enter_aadhar}
        aria-label={t(`${AADHAR}/aadharNumber`)}
        placeholder="1234566789012"
        maxLength={12}
        keyboardType="numeric"
        errorText={t(`${AADHAR}/checkYourAadhar`)}
        errorColor="red"
      />
      <View style={styles.sides}>
        <View style={styles.side}>
          <KycPhotoTile {...field} name="aadhar_front" ctaText={t(`${AADHAR}/frontPhoto`)} />
        </View>
        <View style={styles.side}>
          <KycPhotoTile {...field} name="aadhar_back" ctaText={t(`${AADHAR}/backPhoto`)} />
        </View>
      </View>
    </Section>
  );
}

/**
 * The pattern takes capitals only, so "abcde1234f" is marked as wrong; autoCapitalize merely asks
 * the keyboard for capitals.
 */
export function PanSection({ form }: { form: KycForm }) {
  const t = useT();
  const standing = standingOf(form.record, 'pan');
  const field = { form, isLocked: standing.isLocked };
  return (
    <Section standing={standing} heading="PAN" verifiedText={t(`${PAN}/PANVerified`)}>
      <NumberField
        {...field}
        name="pan_number"
        testID={TestIds.enter_PAN}
        aria-label="PAN"
        placeholder="ABCDE1234F"
        maxLength={10}
        autoCapitalize="characters"
        errorText={t(`${PAN}/checkPAN`)}
        errorColor={colors.primary}
      />
      <KycPhotoTile {...field} name="pan_image" ctaText={t(`${PAN}/uploadPhoto`)} />
    </Section>
  );
}

/**
 * Equal flex gives each side half of the row, and a stored photo's percentage widths are measured
 * against that half.
 */
const styles = StyleSheet.create({ sides: { flexDirection: 'row', gap: 8 }, side: { flex: 1 } });

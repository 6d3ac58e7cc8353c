/*
 * Draws the address part of the KYC form: a yes/no choice, the delivery address or a row that
 * leads to its entry, and a photo tile for the proof. The standing worked out from the service's
 * record decides whether the part can be edited, while the answer is read from form.values. A tap
 * sends the answer through form.enter, and the changed values then show or hide the proof.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { useUnlessSending } from '@/components/ui/forms/Form';
import { RadioMark } from '@/components/ui/forms/RadioMark';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors, designColors } from '@/theme/colors';

import { KYCSetupTexts } from '../hindi';
import { SAME_ADDRESS, standingOf } from '../papers';
import type { KycForm } from '../useKycForm';
import { KycPhotoTile } from './KycPhotoTile';
import { Section } from './Section';

const TEXTS = 'screens/KYCSetup/AddressSection';

/**
 * One of the two is marked while the section is open: valuesOf fills in "yes" when neither an
 * answer nor a proof has been entered, and "no" when a proof is there.
 */
function SameAddressChoice({ form }: { form: KycForm }) {
  const t = useT();
  const unlessSending = useUnlessSending();
  return (
    <View role="radiogroup" style={styles.choice}>
      {(['yes', 'no'] as const).map((answer) => {
        const isChosen = form.values[SAME_ADDRESS] === answer;
        return (
          <Touchable
            key={answer}
            role="radio"
            aria-checked={isChosen}
            onPress={unlessSending(() => form.enter(SAME_ADDRESS, answer))}
            style={[styles.pill, isChosen && styles.chosen]}
          >
            <RadioMark checked={isChosen} />
            <Typography variant="body_text_4">{t(`${TEXTS}/${answer}`)}</Typography>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * Takes the place of the address box while the address is an empty string. The pincode and city
 * already known travel along as route parameters.
 */
function EnterAddressRow() {
  const t = useT();
  const { navigate } = useAppNavigation();
  const leader = useAppSelector(selectUser);
  // A missing pincode or city becomes an empty string, so both parameters are strings.
  const place = { pincode: leader.pincode ?? '', city: leader.city ?? '' };
  return (
    <Touchable
      onPress={() => navigate('TLAddress', { fromBottomBar: true, ...place, source: 'kyc_flow' })}
      style={[styles.box, styles.enter]}
    >
      <Typography variant="body_text_4">{t(`${TEXTS}/enterYourDeliveryAdd`)}</Typography>
      <ChevronRightIcon strokeColor={colors.primary} />
    </Touchable>
  );
}

/**
 * A locked section drops the request for a proof but keeps the tile, so that a photo the service
 * holds can still be seen.
 */
function AddressProofBlock({ form, isLocked }: { form: KycForm; isLocked: boolean }) {
  const t = useT();
  return (
    <>
      {!isLocked && (
        <View style={styles.request}>
          <Typography variant="body_text_4">{t(`${TEXTS}/deliveryAddProof`)}</Typography>
          <Typography variant="caption_2" style={styles.grey}>
            {t(`${TEXTS}/addExample`)}
          </Typography>
        </View>
      )}
      <KycPhotoTile
        form={form}
        isLocked={isLocked}
        name="address_document"
        ctaText={t(`${TEXTS}/enterAddProof`)}
      />
    </>
  );
}

/**
 * The proof needs both an address and a "no": with userAddress empty, a "no" shows only the row
 * for entering the address.
 */
export function AddressSection({ form, userAddress }: { form: KycForm; userAddress: string }) {
  const t = useT();
  // In a partly verified record one rejected item opens the section. Otherwise it is locked, and
  // its tick depends on the proof after a "no", or on the choice itself after another answer.
  const standing = standingOf(form.record, 'address');
  const { isLocked } = standing;
  const heading = isLocked
    ? KYCSetupTexts.deliveryAddress
    : t(`${TEXTS}/yourDeliveryAddAndAadharAddSame`);

  return (
    <Section standing={standing} heading={heading} verifiedText={KYCSetupTexts.isVerified}>
      {!isLocked && <SameAddressChoice form={form} />}
      {userAddress ? (
        <View style={styles.box}>
          <Typography variant="caption_2" style={styles.grey}>
            {t(`${TEXTS}/deliveryAdd`)}
          </Typography>
          <Typography variant="body_text_4">{userAddress}</Typography>
        </View>
      ) : (
        <EnterAddressRow />
      )}
      {!!userAddress && form.values[SAME_ADDRESS] === 'no' && (
        <AddressProofBlock form={form} isLocked={isLocked} />
      )}
    </Section>
  );
}

/**
 * Without "as const" the values would widen to string, which the style types do not accept.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;

const styles = StyleSheet.create({
  choice: { ...row, gap: 12 },
  pill: {
    ...row,
    gap: 8,
    minWidth: 96,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: designColors.gray4,
    borderRadius: 22,
  },
  chosen: { borderColor: colors.primary },
  box: { gap: 2, padding: 12, borderRadius: 6, backgroundColor: colors.shadowLighter },
  enter: { ...row, justifyContent: 'space-between', minHeight: 52 },
  request: { gap: 2, marginTop: 6 },
  grey: { lineHeight: 18, color: colors.lightBlack },
});

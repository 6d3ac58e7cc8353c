/*
 * Shows one customer's request with its address, ways to reach the customer, notes and the buttons
 * to answer. Rejecting goes straight to the caller's handler, while connecting first asks the
 * stored warning time whether the duties must be shown. The card keeps only whether that warning
 * is open; the answer itself is handled by the callbacks it gets. The section decides the band and
 * the buttons, and the meta's variant decides how the reach is drawn.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PzoCxListMeta, PzoCxRequest, PzoCxSection } from '@/api/records/customerRequest';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { NEW_BAND } from '../Ground';
import { PzoCxTexts } from '../hindi';
import type { Answering } from '../useAnswering';
import { DeliveryPromiseStrip, PartnersLooking, SiteUserNote } from './Notes';
import { PzoCxWarningModal } from './PzoCxWarningModal';
import { ReachInIcons, ReachInWords } from './Reach';
import { isWarningDue, noteWarning } from './warning';

type Props = Answering['card'] & {
  item: PzoCxRequest;
  metaData: PzoCxListMeta | null | undefined;
  section?: PzoCxSection;
  /** In Home's stack: flush, flat, and without the delivery promise. */
  home?: boolean;
};

/**
 * Without a section, as a card may be given, the request counts neither as new nor as rejected: it
 * has no band and keeps both buttons.
 */
export function PzoCxRequestCard({ item, metaData, section, home, onAccept, onReject }: Props) {
  const [isWarning, setWarning] = useState(false);
  const userId = item.user_id ?? '';
  // A rejected request can still be connected, but loses the button to reject it and has its name
  // in grey.
  const isRejected = section?.key === 'rejectedRequests';

  // A press that brings up the warning does not accept: closing the modal only hides it, and the
  // customer must be accepted by another press. The time is noted as the warning opens, so that
  // next press finds it not due. Shown at 10:00 and pressed again at 10:01, zero full days have
  // passed and `onAccept` runs.
  async function connect() {
    if (!(await isWarningDue())) return onAccept(userId);
    setWarning(true);
    void noteWarning();
  }

  // Variant 'B' puts the reach beside the name and 'A' puts it under the address; with another
  // variant, or before the meta is there, neither is drawn.
  return (
    <View style={section?.key === 'newRequests' && styles.new}>
      <View style={[styles.card, home ? styles.inStack : styles.inList]}>
        <View style={styles.nameRow}>
          <Typography
            variant="title_18"
            numberOfLines={1}
            style={[styles.name, isRejected && styles.rejected]}
          >
            {item.username}
          </Typography>
          {metaData?.variant === 'B' && <ReachInIcons item={item} />}
        </View>
        <Typography variant="body_text_3" numberOfLines={2} style={styles.address}>
          {item.user_address}
        </Typography>
        {metaData?.variant === 'A' && <ReachInWords item={item} />}
        {!home && (
          <DeliveryPromiseStrip
            isFar={!!item.delivery_location_is_far}
            text1={item.delivery_promise_text_1}
            text2={item.delivery_promise_text_2}
          />
        )}
        <View style={styles.buttons}>
          {!isRejected && (
            <Touchable style={[styles.button, styles.reject]} onPress={() => onReject(userId)}>
              <Icon name="close" size={16} />
              <Typography variant="body_text_2">{PzoCxTexts.dontConnect}</Typography>
            </Touchable>
          )}
          <Touchable style={[styles.button, styles.connect]} onPress={connect}>
            <Icon name="check" size={18} strokeWidth={2.4} color={colors.white} />
            <Typography variant="body_text_2" style={styles.white}>
              {PzoCxTexts.connect}
            </Typography>
          </Touchable>
        </View>
        <SiteUserNote item={item} />
        <PartnersLooking item={item} centred={home} />
      </View>
      {isWarning && (
        <PzoCxWarningModal texts={metaData?.warning_modal} onClose={() => setWarning(false)} />
      )}
    </View>
  );
}

/**
 * In the stack the minimum height and the spread content keep short cards from shrinking; in the
 * list the margins and shadow set the cards apart.
 */
const styles = StyleSheet.create({
  new: { backgroundColor: NEW_BAND },
  card: { padding: 14, borderRadius: 12, backgroundColor: colors.white },
  // A card with all its notes needs more.
  inStack: { minHeight: 210, justifyContent: 'space-between' },
  inList: { marginHorizontal: 16, marginVertical: 8, boxShadow: '0 1px 3px rgba(0, 0, 0, 0.2)' },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1, color: colors.mediumBlack },
  rejected: { color: '#707070' },
  address: { color: colors.lightBlack },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10, marginTop: 8 },
  button: {
    minWidth: 112,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 10,
  },
  reject: { borderWidth: 1, borderColor: colors.extraLightBlack },
  connect: { backgroundColor: colors.plain_green },
  white: { color: colors.white },
});

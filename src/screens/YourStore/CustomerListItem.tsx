/*
 * Draws one customer as a row to press, with name, phone number and trend, corner tags, and a line
 * that sends the app link over WhatsApp. CustomerListItem takes everything as props and passes the
 * same props on to ShareApp when there is a link to send. Suspension acts twice: it disables both
 * touchables and lays a half-transparent veil over the row.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { CUSTOMER_PAGE } from '@/analytics/eventGroups';
import type { Sparse } from '@/api/records/order';
import type { Id } from '@/api/reply';
import { useFirstPress } from '@/behaviour/useFirstPress';
import { hasWhatsAppOrAlert } from '@/components/sharing/hasWhatsApp';
import { shareTextonWhatsApp } from '@/components/sharing/shares';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

/**
 * Path and colour are kept together, so one spread into Icon sets both and an arrow cannot get the
 * colour of the other.
 */
const RISING = { path: 'M3 17l6-6 4 4 8-8M15 7h6v6', color: colors.plain_green };
const FALLING = { path: 'M3 7l6 6 4-4 8 8M15 17h6v-6', color: colors.plain_red };

/**
 * The handler is required, while the customer's fields may be absent. That is why the code below
 * puts empty text in place of a missing name, leader or link, and tests the flags by truthiness.
 */
type Props = { onPress: () => void; isPlSuspended?: boolean } & Sparse<{
  name: string;
  mobile: string;
  isNew: boolean;
  connectedByPz: boolean;
  cx_trend: string;
  /** The link for a customer without the app. */
  appShare: string;
  user_id: Id;
  leader: string;
}>;

/**
 * Rendered for a customer with a non-empty appShare, so the fallback for the link satisfies the
 * type more than it serves a real case.
 */
function ShareApp({ name, mobile, appShare, user_id, leader, isPlSuspended }: Props) {
  const t = useT();

  // The check for WhatsApp comes first: when it answers false, nothing is shared and no event is
  // sent. The share itself is not awaited, so the event tells that sharing was begun, not that a
  // message went out.
  async function share() {
    if (!(await hasWhatsAppOrAlert())) return;
    const words = { leader: leader ?? '', link: appShare ?? '' };
    void shareTextonWhatsApp(t('screens/YourStore/CustomerListItem/CXAppLinkMsg', words), mobile);
    trackEvent(CUSTOMER_PAGE.CX_PAGE_APP_SHARE, { cx_id: user_id });
  }
  // The wrapper drops the promise, so useFirstPress cannot tell from its callback when the share
  // has ended.
  const press = useFirstPress(() => void share());

  return (
    <View style={styles.shareLine}>
      <Typography variant="caption_2" style={styles.hint}>
        {t('screens/YourStore/CustomerListItem/dontHaveApp', { name: name ?? '' })}
      </Typography>
      <Touchable disabled={isPlSuspended} style={styles.share} onPress={press}>
        <Typography variant="caption_1" style={styles.shareText}>
          {t('screens/YourStore/CustomerListItem/shareApp')}
        </Typography>
        <Icon name="chevronRight" size={18} color={colors.primary} />
      </Touchable>
    </View>
  );
}

/**
 * ShareApp stands beside the touchable that opens the customer, not inside it, so a press on its
 * button does not open the profile as well. The double negation turns empty text, 0 or undefined
 * into false; React Native does not accept bare text or numbers inside a View. The veil comes last
 * because later siblings are painted on top.
 */
export function CustomerListItem(props: Props) {
  const { name, mobile, cx_trend, isPlSuspended, onPress } = props;
  const t = useT();

  return (
    <View testID="customer-row" style={styles.row}>
      <Touchable disabled={isPlSuspended} style={styles.person} onPress={onPress}>
        <View style={styles.line}>
          <Typography variant="subtitle_16" numberOfLines={1} style={styles.name}>
            {name}
          </Typography>
          <Icon name="chevronRight" size={25} color={colors.primary} />
        </View>
        <View style={styles.line}>
          <Typography variant="body_text_4" style={styles.grey}>
            {mobile}
          </Typography>
          {cx_trend !== 'NONE' && (
            <Icon size={18} strokeWidth={2.2} {...(cx_trend === 'UP' ? RISING : FALLING)} />
          )}
        </View>
      </Touchable>
      {!!props.appShare && <ShareApp {...props} />}
      {!!props.isNew && (
        <Typography variant="caption_1" style={[styles.tag, styles.new]}>
          NEW
        </Typography>
      )}
      {!!props.connectedByPz && (
        <Typography variant="caption_2" style={[styles.tag, styles.fromCompany]}>
          {t('screens/YourStore/CustomerListItem/addedByPZ')}
        </Typography>
      )}
      {isPlSuspended && <View style={styles.veil} />}
    </View>
  );
}

/**
 * The tags and the veil are placed absolutely against the row. The share line's top margin of -14
 * cancels the bottom padding of 14 above it, so the two lines sit close together when there is a
 * link. The tags let touches through, which keeps the corners of the row pressable.
 */
const styles = StyleSheet.create({
  row: {
    borderBottomWidth: 1,
    borderBottomColor: colors.lighterBlack,
    backgroundColor: colors.white,
  },
  person: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 14 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: normalize(16), color: colors.mediumBlack },
  grey: { color: colors.lightBlack },
  shareLine: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: -14,
    paddingHorizontal: 16,
  },
  hint: { flexShrink: 1, maxWidth: '75%', color: colors.lightBlack },
  share: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  shareText: { color: colors.primary },
  tag: {
    position: 'absolute',
    top: 0,
    textAlign: 'center',
    borderBottomRightRadius: 8,
    pointerEvents: 'none',
  },
  new: {
    left: 0,
    width: 33,
    fontSize: 9,
    lineHeight: 16,
    color: colors.white,
    backgroundColor: colors.lima1,
  },
  fromCompany: {
    right: 0,
    minWidth: normalize(115),
    paddingHorizontal: 6,
    lineHeight: 18,
    borderTopLeftRadius: 8,
    color: colors.lightBlack,
    backgroundColor: colors.lighterBlack,
  },
  veil: { ...StyleSheet.absoluteFill, opacity: 0.6, backgroundColor: colors.mercury },
});

/*
 * Lists the people a leader has referred, each with a link to a WhatsApp chat when a phone number
 * is known. The list comes from `useLoad`, passes through `recordsIn` and becomes one `Person` per
 * record. A press on a number goes to `openChat`, which leaves the app.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { getReferedCustomers, type ReferredPerson } from '@/api/referrals';
import { recordsIn } from '@/api/reply';
import { useLoad } from '@/behaviour/useLoad';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { WhatsappIcon } from '@/components/ui/icons/WhatsappIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { links } from '@/platform/links';
import { colors } from '@/theme/colors';

/** Without WhatsApp on the phone, nothing happens. */
const openChat = (phone: string) =>
  links.openURL(`whatsapp://send?phone=91${encodeURIComponent(phone)}`).catch(() => {});

/**
 * A missing or empty number leaves only the name, so `openChat` is not reached without one. The
 * number is shown as it was sent, while `openChat` puts 91 before it and encodes the rest: 12345
 * becomes phone=9112345.
 */
function Person({ user_name, user_phone }: ReferredPerson) {
  return (
    <View style={styles.person}>
      <Typography variant="title_18">{user_name}</Typography>
      {!!user_phone && (
        <Touchable
          aria-label={`WhatsApp ${user_phone}`}
          onPress={() => openChat(user_phone)}
          style={styles.chat}
        >
          <WhatsappIcon />
          <Typography variant="body_text_1" style={styles.phone}>
            {user_phone}
          </Typography>
          <ChevronRightIcon width={16} height={16} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * A failed load puts the retry block above the rows, not in their place, so whatever `data` still
 * yields stays listed. The rows are keyed by position, which is enough because `Person` keeps no
 * state.
 */
export function ReferralList() {
  const t = useT();
  const { data, hasFailed, reload } = useLoad(getReferedCustomers);

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
      <ScreenHeader
        headertitle={t('screens/ReferralList/yourReferral')}
        headerColor={colors.darkBackground}
        headerStyle={styles.title}
        hideShadow
      />
      {hasFailed && <FailedLoad onRetry={reload} />}
      {recordsIn(data).map((person, index) => (
        <Person key={index} {...person} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.white },
  page: { flexGrow: 1 },
  // As much room on its right as the back button takes on its left.
  title: { marginRight: 48, textAlign: 'center' },
  person: {
    paddingHorizontal: 16,
    paddingTop: 12,
    paddingBottom: 4,
    borderBottomWidth: 1,
    borderBottomColor: colors.lighterBlack,
  },
  chat: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  phone: { flex: 1, color: colors.mediumBlack },
});

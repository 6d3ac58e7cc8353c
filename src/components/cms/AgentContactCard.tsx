/*
 * Shows a manager's name with a round phone button, and calls the number when it is pressed. Both
 * values come from the widget's extra_data, and without either of them nothing is drawn.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { AGENT_CONTACT } from '@/analytics/eventGroups';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { AppText } from '@/components/ui/text/AppText';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { dial } from '@/platform/dialler';
import { colors } from '@/theme/colors';

import { CmsTexts } from './hindi';
import type { WidgetProps } from './types';

/** The leader's community manager, one tap from a call. */
export function AgentContactCard({ extra_data }: WidgetProps) {
  const t = useT();
  // The initial value of useState counts at mount alone, so a mounted card keeps its first name
  // and number even if extra_data changes later. The empty object lets the destructuring work when
  // there is no extra_data.
  const [{ full_name, phone_number }] = useState(extra_data ?? {});
  // An empty string hides the card just as a missing value does. The check has to stay below the
  // hooks, which must run in the same order on each render.
  if (!full_name || !phone_number) return null;

  // The event goes out before the dialler is asked, so it counts presses, not calls that went
  // through.
  function call() {
    trackEvent(AGENT_CONTACT.CALL);
    dial(phone_number);
  }

  return (
    <View style={styles.card}>
      <View style={styles.words}>
        <AppText bold style={styles.title}>
          {CmsTexts.callAboutAnyProblem}
        </AppText>
        <Typography variant="body_text_3" numberOfLines={1} style={styles.role}>
          {CmsTexts.communityManager}
          <Typography style={styles.separator}>{'    |    '}</Typography>
          <AppText bold style={styles.name}>
            {full_name}
          </AppText>
        </Typography>
      </View>
      <IconButton
        name="phone"
        size={20}
        filled
        color={colors.white}
        label={t('components/Cards/callManager')}
        onPress={call}
        style={styles.call}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 15,
    marginVertical: 10,
    paddingHorizontal: 12,
    paddingVertical: 16,
    borderWidth: 1,
    borderColor: colors.lighterBlack,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  words: { flex: 1, gap: 8 },
  title: { fontSize: 16, lineHeight: 24, color: colors.mediumBlack },
  role: { color: colors.lightBlack },
  separator: { color: colors.silver },
  name: { color: colors.mediumBlack },
  call: { width: 45, height: 45, borderRadius: 23, backgroundColor: colors.plain_green },
});

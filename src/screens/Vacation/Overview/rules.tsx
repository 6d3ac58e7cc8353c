import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { VACATION_EVENTS } from '@/analytics/eventGroups';
import type { LeaveRules } from '@/api/records/vacation';
import { CmsEntityLoader } from '@/components/cms/CmsEntityLoader';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Gradient } from '@/components/ui/pictures/Gradient';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

const FADE = [0, 0.9, 1].map((opacity) => ({ color: colors.primaryBg, opacity }));

type Props = { rules?: LeaveRules | null };

export function SeeRulesButton({ rules }: Props) {
  const t = useT();
  const { navigate } = useAppNavigation();
  const label = rules?.detailed?.label;

  function open() {
    trackEvent(VACATION_EVENTS.LEAVE_RULES);
    navigate('VacationTnC');
  }

  return (
    <Touchable
      aria-label={label || t('screens/Vacation/index/TnCForLeaves')}
      style={styles.pill}
      onPress={open}
    >
      <Typography variant="body_text_4" style={styles.label}>
        {label}
      </Typography>
      <Icon name="forward" size={18} color={colors.primary} />
    </Touchable>
  );
}

/** The top of the rules, for a leader who has never taken leave. */
export function RulesPreviewCard({ rules }: Props) {
  return (
    <View style={styles.card}>
      {!!rules?.cms_id && (
        <View style={styles.page}>
          <CmsEntityLoader id={rules.cms_id} type="PAGE" />
        </View>
      )}
      <View style={styles.band}>
        <Gradient stops={FADE} />
        <SeeRulesButton rules={rules} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 40,
    maxWidth: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    paddingHorizontal: 18,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.color_D9D9D9,
    backgroundColor: colors.mercury,
  },
  label: { flexShrink: 1 },
  card: {
    height: normalize(320),
    justifyContent: 'flex-end',
    marginHorizontal: 16,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  // As high as its content, so that it has nothing to scroll.
  page: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  band: { height: 110, justifyContent: 'center' },
});

import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PRIVILEGE_SCREEN } from '@/analytics/eventGroups';
import { getMyLeader } from '@/api/account';
import { useLoad } from '@/behaviour/useLoad';
import { ArrowButton } from '@/components/ui/buttons/ArrowButton';
import { LoadingView } from '@/components/ui/feedback/LoadingView';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { customerAppLink } from '@/platform/settings';
import { openOutside } from '@/routes/openLink';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/windowMetrics';

import { AuthTexts } from '../hindi';
import { SignInPage } from '../SignInPage';
import { PrivilegeIllustration } from './PrivilegeIllustration';

function WhoseCustomer({ leaderName }: { leaderName: string }) {
  const { already_a_cx, already_a_cx_wo_order } = useAppSelector(selectUser);
  const ending = leaderName + AuthTexts.areCustomerOf;

  if (already_a_cx_wo_order) {
    return (
      <Typography variant="title_18" style={styles.sentence}>
        {AuthTexts.youWithoutOrder + ending}
      </Typography>
    );
  }
  if (already_a_cx === true && already_a_cx_wo_order === false) {
    return (
      <Typography variant="title_20" style={styles.sentence}>
        {AuthTexts.you + ending}
      </Typography>
    );
  }
  return null;
}

/** For someone who is a leader's customer already: the way on is that leader's shop. */
export function PrivilegeScreen() {
  const t = useT();
  const { data: leader, isLoading } = useLoad(getMyLeader);

  useEffect(() => {
    trackEvent(PRIVILEGE_SCREEN.ALREADY_CX);
  }, []);

  const openShop = () =>
    openOutside(leader?.app_share_link || customerAppLink).catch(() =>
      showAlert('', t('screens/Auth/Privilege/appShareMessage'), [
        { text: t('screens/Auth/Privilege/OK') },
      ]),
    );

  if (isLoading) return <LoadingView />;
  return (
    <SignInPage>
      <View style={styles.block}>
        <PrivilegeIllustration width={normalize(161)} height={normalize(134)} />
        <WhoseCustomer leaderName={leader?.leader_name ?? ''} />
      </View>
      <ArrowButton btnText={AuthTexts.order} onPress={openShop} />
    </SignInPage>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 28, marginTop: 56, marginBottom: 36 },
  sentence: { textAlign: 'center', color: colors.mediumBlack },
});

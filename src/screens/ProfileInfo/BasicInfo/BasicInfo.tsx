/*
 * Shows the signed-in leader's profile as one scrolling column: the photo ring, name, phone
 * number, address, questionnaire answers, then the action rows whose hook allows them. Name and
 * number are read from the store's user and are not edited in place; `edit` sends the leader to
 * `EditProfile` instead. The one piece of local state is `showModal`, which the delete row turns
 * on and the deactivation sheet turns off through the setter it is handed.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PROFILE_EVENT_SOURCES, PROFILE_EVENTS, VACATION_EVENTS } from '@/analytics/eventGroups';
import { useLeaderGate } from '@/behaviour/useLeaderGate';
import { useMayTakeLeave } from '@/components/profile/useMayTakeLeave';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { Icon } from '@/components/ui/icons/Icon';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

import { FieldFrame, framed } from '../FieldFrame';
import { PencilButton } from '../PencilButton';
import { AddressSection } from './AddressSection';
import { OtherDetailsList } from './OtherDetailsList';
import { ProfileHeader } from './ProfileHeader';
import { SelfDeactivationModal } from './SelfDeactivationModal';

type BoxProps = { label: string; value?: string | null; onEdit?: () => void };

/**
 * `onEdit` settles the look as well as the behaviour: given, the box ends in a pencil; left out,
 * as for the phone number, there is no pencil and the value takes the `fixed` colour. The frame
 * and its label are drawn even when `value` is null.
 */
function ProfileFieldBox({ label, value, onEdit }: BoxProps) {
  return (
    <FieldFrame label={label}>
      <Typography variant="subtitle_16" style={[styles.value, !onEdit && styles.fixed]}>
        {value}
      </Typography>
      {onEdit && <PencilButton what={label} onPress={onEdit} />}
    </FieldFrame>
  );
}

function ProfileActionRow({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} style={styles.action}>
      <Typography variant="body_text_4" style={styles.actionTitle}>
        {title}
      </Typography>
      <Icon name="chevronRight" size={18} color={colors.lightBlack} />
    </Touchable>
  );
}

export function BasicInfo() {
  const t = useT();
  const { navigate } = useAppNavigation();
  const { name, phone_number } = useAppSelector(selectUser);
  const mayTakeLeave = useMayTakeLeave();
  // Decides only whether the delete row is drawn. The sheet below stays mounted either way and
  // waits for `showModal`.
  const mayClose = useLeaderGate().canUseFeature();
  const [showModal, setShowModal] = useState(false);

  // `EditProfile` compares `edit_type` with 'Name' and lays out the photo form for any other
  // value, so that literal must be spelt the same in both places.
  function edit(edit_type: 'Name' | 'Profile Picture') {
    navigate('EditProfile', { edit_type });
    trackEvent(PROFILE_EVENTS.PROFILE_EDIT, { section: PROFILE_EVENT_SOURCES.PRIMARY });
  }

  function planLeave() {
    trackEvent(VACATION_EVENTS.MARK_LEAVE, { source: 'Profile' });
    navigate('Vacation');
  }

  return (
    <View testID={TestIds.BasicInfoProfile} style={styles.screen}>
      <ScreenHeader headertitle={t('screens/ProfileInfo/BasicInfo/index/profile')} hideShadow />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
        <ProfileHeader onEdit={() => edit('Profile Picture')} />
        <ProfileFieldBox
          label={t('components/Profile/BasicInfo/name')}
          value={name}
          onEdit={() => edit('Name')}
        />
        <ProfileFieldBox label={t('components/Profile/BasicInfo/phoneNo')} value={phone_number} />
        <AddressSection />
        <OtherDetailsList />
        {mayTakeLeave && (
          <ProfileActionRow
            title={t('components/Profile/BasicInfo/markLeave')}
            onPress={planLeave}
          />
        )}
        {mayClose && (
          <ProfileActionRow
            title={t('components/Profile/BasicInfo/deleteAccount')}
            onPress={() => setShowModal(true)}
          />
        )}
      </ScrollView>
      <SelfDeactivationModal showModal={showModal} setShowModal={setShowModal} />
    </View>
  );
}

/**
 * `capitalize` changes only how a value is drawn: a stored 'asha rani' reads 'Asha Rani' here,
 * while the edit screen starts from the stored spelling.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  body: { gap: 20, paddingHorizontal: 16, paddingBottom: 24 },
  value: { flex: 1, paddingVertical: 8, fontFamily: fontFamily.bold, textTransform: 'capitalize' },
  fixed: { color: colors.lightMediumBlack },
  action: {
    ...framed,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    paddingLeft: 16,
    paddingRight: 12,
  },
  actionTitle: { flex: 1, color: colors.mediumBlack },
});

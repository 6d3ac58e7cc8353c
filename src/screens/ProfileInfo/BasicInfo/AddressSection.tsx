/*
 * Shows the leader's address in a framed box with a pencil button for changing it. The address
 * line is built from the signed-in user's record. A press on the pencil reports the edit and then
 * starts the location step, which the wrapping component supplies as a prop.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PROFILE_EVENT_SOURCES, PROFILE_EVENTS } from '@/analytics/eventGroups';
import { useFirstPress } from '@/behaviour/useFirstPress';
import {
  type GetLocationProps,
  withGetLocationAndNavigate,
} from '@/components/location/withGetLocationAndNavigate';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { framed } from '../FieldFrame';
import { PencilButton } from '../PencilButton';
import { addressLine } from './facts';

function Address({ getLocationAndNavigate }: GetLocationProps) {
  const t = useT();
  // Blank parts are left out of the line: address 'A', a landmark of one space and city 'C' read
  // as 'A, C'. If the line is empty, only the heading and the pencil are drawn.
  const line = addressLine(useAppSelector(selectUser));
  const heading = t('components/Profile/AddressSection/yourAddress');
  const edit = useFirstPress(() => {
    trackEvent(PROFILE_EVENTS.PROFILE_EDIT, { section: PROFILE_EVENT_SOURCES.ADDRESS });
    void getLocationAndNavigate();
  });

  return (
    <View style={styles.box}>
      <View style={styles.head}>
        <Icon name="location" size={20} />
        <Typography variant="body_text_2" style={styles.heading}>
          {heading}
        </Typography>
        <PencilButton what={heading} onPress={edit} />
      </View>
      {!!line && (
        <Typography variant="caption_2" numberOfLines={2} style={styles.line}>
          {line}
        </Typography>
      )}
    </View>
  );
}

/**
 * The flags tell the location step that it was started from the profile.
 */
export const AddressSection = withGetLocationAndNavigate(Address, {
  fromSignUp: false,
  fromDrawer: false,
  fromProfile: true,
});

/**
 * `framed` is spread first so that the paddings given here win over any of its own. The left
 * margin of 26 is the icon's 20 plus the gap of 6, which sets the address right under the heading.
 */
const styles = StyleSheet.create({
  box: { ...framed, paddingLeft: 14, paddingVertical: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  heading: { flex: 1 },
  line: {
    maxWidth: normalize(260),
    marginTop: -6,
    marginBottom: 8,
    marginLeft: 26,
    lineHeight: 18,
    textTransform: 'capitalize',
    color: colors.lightBlack,
  },
});

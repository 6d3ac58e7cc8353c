/*
 * Draws the coloured band at the top of the profile, with the way back, the picture, the name and
 * a menu whose one entry starts the deletion. That entry only sets a flag; the flag mounts
 * DeleteCXModal, whose onClose clears it again. Menu and dialog both need a user_id, so a profile
 * without one offers no deletion.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ProfileDetails } from '@/api/records/customer';
import { Avatar } from '@/components/profile/Avatar';
import { BackButton } from '@/components/ui/buttons/BackButton';
import { Icon } from '@/components/ui/icons/Icon';
import { type MenuEntry, PopupMenu } from '@/components/ui/modals/PopupMenu';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { DeleteCXModal } from './DeleteCXModal';

/** How far the card beneath lies over the band. */
export const CARD_OVERLAP = 48;

export function TopSection({ user }: { user: ProfileDetails }) {
  const t = useT();
  const { goBack } = useAppNavigation();
  // The dialog is mounted only while this is true, so each opening starts with no reason chosen.
  const [isDeleting, setDeleting] = useState(false);
  const deletion: MenuEntry = {
    icon: 'trash',
    text: t('screens/CustomerProfile/TopSection/deleteCustomer'),
    onPress: () => setDeleting(true),
  };

  // The corner keeps its width even without a menu, so the bar looks the same for a customer with
  // no id. A missing name leaves out its heading altogether.
  return (
    <LinearGradient
      colors={[colors.profileGrad1, colors.profileGrad2]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.band}
    >
      <View style={styles.bar}>
        <BackButton tintColor={colors.white} onPress={goBack} />
        <View style={styles.corner}>
          {!!user.user_id && (
            <PopupMenu label={t('screens/CustomerProfile/TopSection/menu')} entries={[deletion]}>
              <Icon name="more" color={colors.white} strokeWidth={2.6} />
            </PopupMenu>
          )}
        </View>
      </View>
      <View style={styles.person}>
        <View style={styles.picture}>
          <Avatar address={user.user_image} size={104} />
        </View>
        {!!user.user_name && (
          <Typography role="heading" variant="title_20" numberOfLines={1} style={styles.name}>
            {user.user_name}
          </Typography>
        )}
      </View>
      {isDeleting && !!user.user_id && (
        <DeleteCXModal userId={user.user_id} onClose={() => setDeleting(false)} />
      )}
    </LinearGradient>
  );
}

/**
 * The ring around the picture is round because its radius is half its width: 104 for the avatar
 * and twice 3 for the border make 110, and half of that is 55. A new avatar size needs a new
 * radius. The padding at the bottom of the band equals the overlap, so the card covers empty band
 * and not the name.
 */
const styles = StyleSheet.create({
  band: { flexGrow: 1, paddingTop: 10, paddingBottom: CARD_OVERLAP },
  bar: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
  corner: { width: 44, marginRight: 4 },
  person: { flexGrow: 1, justifyContent: 'center', paddingBottom: 24 },
  picture: { alignSelf: 'center', borderWidth: 3, borderRadius: 55, borderColor: colors.white },
  name: { marginTop: 10, marginHorizontal: 24, textAlign: 'center', color: colors.white },
});

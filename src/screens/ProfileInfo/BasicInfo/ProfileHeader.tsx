/*
 * Draws the leader's photo inside the progress ring, with a pencil to edit it and a pill that
 * gives the percentage in figures. One number from `completionOf` drives the ring, the pill's
 * border and the choice of icon.
 */
import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/profile/Avatar';
import { GreenTickIcon } from '@/components/ui/icons/GreenTickIcon';
import { Icon } from '@/components/ui/icons/Icon';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';

import { PHOTO_SIZE, PhotoPencil } from '../PencilButton';
import { completionOf } from './facts';
import { colorAt, ProgressRing } from './ProgressRing';

/** The photo, in a ring that tells how much of the questionnaire is answered. */
export function ProfileHeader({ onEdit }: { onEdit: () => void }) {
  const leader = useAppSelector(selectUser);
  const percentage = completionOf(leader);
  // The arc takes its stroke from the same function, so pill and ring agree in colour. The
  // percentage is rounded down: 7 of 8 answers give 87, and the tick waits for exactly 100.
  const color = colorAt(percentage);

  return (
    <ProgressRing percentage={percentage}>
      <View testID={TestIds.profile_picture}>
        <Avatar address={leader.user_image} size={PHOTO_SIZE} />
        <PhotoPencil testID={TestIds.edit_profile_btn} onPress={onEdit} />
      </View>
      <View style={[styles.pill, { borderColor: color }]}>
        {percentage === 100 ? (
          <GreenTickIcon width={18} height={18} />
        ) : (
          <Icon name="warning" size={16} strokeWidth={2.2} color={color} />
        )}
        <Typography variant="body_text_2">{`${percentage} %`}</Typography>
      </View>
    </ProgressRing>
  );
}

/**
 * Hangs 4 points below the ring's box. With no left or right set, the centring of the ring's inner
 * container places it in the middle.
 */
const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    bottom: -4,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 28,
    paddingHorizontal: 8,
    borderWidth: 1.5,
    borderRadius: 14,
    backgroundColor: colors.white,
  },
});

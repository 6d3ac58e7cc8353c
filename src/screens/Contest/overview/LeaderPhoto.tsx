/*
 * Draws the photo of the user in the auth state, centred in a round coloured frame.
 */
import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/profile/Avatar';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';

type Props = { size: number; frameSize: number; frameColor: string };

export function LeaderPhoto({ size, frameSize, frameColor }: Props) {
  const address = useAppSelector((state) => selectUser(state).user_image);
  // Half the side as radius makes the square a circle. The visible ring is half the difference in
  // size: a photo of 40 in a frame of 48 leaves 4 all round.
  const frame = { width: frameSize, height: frameSize, borderRadius: frameSize / 2 };
  return (
    <View style={[styles.frame, frame, { backgroundColor: frameColor }]}>
      <Avatar address={address} size={size} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: `0 1px 5px ${colors.extraLightBlack}`,
  },
});

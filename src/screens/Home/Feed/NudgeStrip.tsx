import { StyleSheet, View } from 'react-native';

import type { Nudge } from '@/api/records/boot';
import { Button } from '@/components/ui/buttons/Button';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { permissions } from '@/platform/permissions';
import { isRouteName } from '@/routes/tree';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';

type Props = { nudge: Nudge; onClose: () => void };

export function NudgeStrip({ nudge: { text, ctaText, navigateTo }, onClose }: Props) {
  const t = useT();
  const { navigate } = useAppNavigation();
  const { pincode, city } = useAppSelector(selectUser);

  async function follow() {
    if (navigateTo === 'Location') {
      if ((await permissions.request('location')) === 'granted') navigate('Location');
    } else if (navigateTo === 'TLAddress') {
      const place = { pincode: String(pincode ?? ''), city: city ?? '' };
      navigate('TLAddress', { fromCiAddressModal: true, ...place });
    } else if (isRouteName(navigateTo)) {
      navigate(navigateTo);
    }
  }

  return (
    <>
      <View style={styles.strip}>
        <Typography variant="body_text_4" style={styles.text}>
          {text}
        </Typography>
        <Button
          btnText={ctaText}
          buttonWidth="auto"
          height={40}
          borderRadius={10}
          fontSize={14}
          buttonStyle={styles.button}
          onPress={follow}
        />
      </View>
      <IconButton
        name="close"
        size={20}
        color={colors.white}
        label={t('common/close')}
        style={styles.close}
        onPress={onClose}
      />
    </>
  );
}

const dark = { position: 'absolute', left: 0, backgroundColor: colors.mediumBlack } as const;

const styles = StyleSheet.create({
  strip: {
    ...dark,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  text: { flex: 1, color: colors.white },
  button: { paddingHorizontal: 16 },
  close: { ...dark, bottom: 165, zIndex: 101, borderRadius: 22 },
});

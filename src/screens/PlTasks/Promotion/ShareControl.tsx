import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { WhatsappIcon } from '@/components/ui/icons/WhatsappIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { taskStyles } from '../taskStyles';

type Props = {
  label: string;
  /** From 0 to 1, while a video is on its way. */
  download: number | undefined;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

export function ShareControl({ label, download, onPress, style }: Props) {
  const t = useT();
  return (
    <Touchable
      aria-busy={!!download}
      onPress={onPress}
      style={[taskStyles.row, styles.control, style]}
    >
      {download ? (
        <View style={[styles.bar, { width: `${download * 100}%` }]} />
      ) : (
        <WhatsappIcon width={20} height={20} />
      )}
      <Typography variant="body_text_4" numberOfLines={1}>
        {download ? t('components/PlSubTask/downloading') : label}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  control: { height: 38, justifyContent: 'center', overflow: 'hidden' },
  bar: { position: 'absolute', top: 0, bottom: 0, left: 0, backgroundColor: colors.plain_green },
});

import { StyleSheet, View } from 'react-native';

import type { PzoCxSummary } from '@/api/records/customerRequest';
import { LoaderButton } from '@/components/ui/buttons/LoaderButton';
import { GreenTickIcon } from '@/components/ui/icons/GreenTickIcon';
import { Icon } from '@/components/ui/icons/Icon';
import { Celebration } from '@/components/ui/motion/Celebration';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { requestsDonePictureURL } from '@/platform/settings';
import { colors } from '@/theme/colors';

import { PzoCxTexts } from './hindi';
import { pzoCxCount, summaryTexts } from './summary';

type Props = {
  summary: PzoCxSummary;
  layout: 'default' | 'stack';
  /** On the strong green, the words are white. */
  isOnGreen?: boolean;
  /** In place of the service's. */
  buttonText?: string;
  onPress: () => void;
};

function AllDone() {
  return requestsDonePictureURL ? (
    <CachedImage
      source={{ uri: requestsDonePictureURL }}
      resizeMode="contain"
      style={styles.done}
    />
  ) : (
    <Celebration autoPlay size={84}>
      <GreenTickIcon width={40} height={40} />
    </Celebration>
  );
}

/** The count in its white box, and beside it what the service says about it. */
export function SummaryRow({ summary, layout, isOnGreen, buttonText, onPress }: Props) {
  const { requestsTxt, successTxt, title, btnTxt } = summaryTexts(summary, layout);
  const highlight = layout === 'default' && summary.status;

  return (
    <View style={styles.row}>
      <View style={styles.box}>
        {summary.status === 'MAPPED_ALL_REQUESTS' ? (
          <AllDone />
        ) : (
          <Typography
            variant="title_44"
            style={[styles.count, highlight === 'NEW_REQUESTS' && styles.green]}
          >
            {pzoCxCount(summary)}
          </Typography>
        )}
        {highlight === 'PENDING_AND_NEW_REQUESTS' && (
          <Typography variant="caption_1" style={styles.pill}>
            {`${PzoCxTexts.new}${summary.newRequests ?? 0}`}
          </Typography>
        )}
        {!!requestsTxt && (
          <Typography variant="caption_2" style={styles.caption}>
            {requestsTxt}
          </Typography>
        )}
      </View>
      <View style={styles.words}>
        {!!successTxt && (
          <Typography variant="title_20" style={isOnGreen ? styles.white : styles.green}>
            {successTxt}
          </Typography>
        )}
        <Typography variant="title_18" style={[styles.title, isOnGreen && styles.white]}>
          {title}
        </Typography>
        <LoaderButton
          text={buttonText || btnTxt || PzoCxTexts.knowAll}
          icon={<Icon name="forward" size={18} color={colors.white} />}
          buttonColor={isOnGreen ? colors.extraLightBlack : colors.plain_green}
          buttonStyle={styles.button}
          textStyle={styles.buttonText}
          onPress={onPress}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  box: {
    width: 100,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 8,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  done: { width: 84, height: 84 },
  count: { fontSize: 40, color: colors.black },
  pill: {
    paddingHorizontal: 10,
    borderRadius: 11,
    color: colors.white,
    backgroundColor: colors.plain_green,
  },
  caption: { textAlign: 'center', color: colors.lightBlack },
  words: { flex: 1, justifyContent: 'center' },
  title: { fontSize: 16, lineHeight: 24, color: colors.mediumBlack },
  green: { color: colors.plain_green },
  white: { color: colors.white },
  button: { minWidth: 0, marginTop: 10, paddingHorizontal: 12, paddingVertical: 10 },
  buttonText: { fontSize: 14, lineHeight: 24 },
});

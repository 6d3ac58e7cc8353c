import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { brownLogisticsEvents } from '@/analytics/eventGroups';
import type { InfoItem, LogisticsModalInfo } from '@/api/records/brownLogistics';
import { recordsIn } from '@/api/reply';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { partnerFigurePictureURL } from '@/platform/settings';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { BrownOrderTitle } from './BrownOrderTitle';
import { BROWN, BrownLogisticsTabs, reportNoticeClosed, type TabName } from './programme';
import { AcceptedParcel, PartnerFigure, ProgrammeLogo } from './programmeDrawings';

type TopProps = { title?: string | null };

function Title({ title }: TopProps) {
  return (
    <Typography variant="body_text_1" numberOfLines={3} style={styles.title}>
      {title}
    </Typography>
  );
}

function ProgrammeTop({ title }: TopProps) {
  return (
    <View>
      <ProgrammeLogo />
      <LinearGradient
        colors={['#F6F0EA', '#F1DFD1']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.banner}
      >
        <Title title={title} />
      </LinearGradient>
      <View style={styles.figure}>
        {partnerFigurePictureURL ? (
          <CachedImage
            source={{ uri: partnerFigurePictureURL }}
            resizeMode="contain"
            style={StyleSheet.absoluteFill}
          />
        ) : (
          <PartnerFigure />
        )}
      </View>
    </View>
  );
}

function AcceptedTop({ title }: TopProps) {
  return (
    <View style={styles.acceptedTop}>
      <AcceptedParcel />
      <Title title={title} />
    </View>
  );
}

function InfoListItem({ type, value }: InfoItem) {
  if (type === 'image') {
    return <CachedImage source={{ uri: value }} resizeMode="contain" style={styles.picture} />;
  }
  if (type && type !== 'li') return null;
  return (
    <View style={styles.item}>
      <View style={styles.bullet} />
      <BrownOrderTitle title={value} />
    </View>
  );
}

type Props = {
  visible: boolean;
  setVisible: (visible: boolean) => void;
  currentTabName: TabName;
  modalInfo?: LogisticsModalInfo | null;
};

/** How the programme works; over the second tab, what to do with an accepted order. */
export function LogisticsInfoModal({ visible, setVisible, currentTabName, modalInfo }: Props) {
  const t = useT();
  const isAboutOffers = currentTabName === BrownLogisticsTabs.ALL_REQUEST;
  const { tab1_title, tab1, tab2_title, tab2 } = modalInfo ?? {};

  function closeAndReport() {
    setVisible(false);
    reportNoticeClosed(brownLogisticsEvents.info_page_btn_close);
  }

  return (
    <BottomSheet
      visible={visible}
      onClose={closeAndReport}
      style={styles.sheet}
      contentStyle={styles.content}
    >
      {isAboutOffers ? <ProgrammeTop title={tab1_title} /> : <AcceptedTop title={tab2_title} />}
      <IconButton
        name="close"
        label={t('common/close')}
        style={styles.cross}
        onPress={isAboutOffers ? closeAndReport : () => setVisible(false)}
      />
      <View style={styles.items}>
        {recordsIn(isAboutOffers ? tab1 : tab2).map(({ type, value }, index) => (
          <InfoListItem key={index} type={type} value={value} />
        ))}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { minHeight: normalize(454), borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  content: { padding: 16, paddingBottom: 24 },
  cross: { position: 'absolute', top: 12, right: 8 },
  banner: {
    minHeight: normalize(120),
    justifyContent: 'center',
    marginTop: 16,
    padding: 16,
    borderRadius: 8,
  },
  figure: {
    position: 'absolute',
    right: 12,
    bottom: 0,
    width: normalize(164),
    height: normalize(162),
  },
  title: { flexShrink: 1, maxWidth: normalize(183), color: '#793E01' },
  acceptedTop: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderColor: colors.lighterBlack,
  },
  items: { marginTop: 12 },
  item: { flexDirection: 'row', gap: 12, marginTop: 12 },
  bullet: { width: 8, height: 8, marginTop: 6, borderRadius: 4, backgroundColor: BROWN },
  picture: { width: '100%', height: 400, marginVertical: 20 },
});

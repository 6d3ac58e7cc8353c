import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { LOCATION_EVENTS } from '@/analytics/eventGroups';
import { useLatestQuestion } from '@/behaviour/useLatestQuestion';
import { ProceedButton } from '@/components/ui/buttons/ProceedButton';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Icon } from '@/components/ui/icons/Icon';
import { MapButton } from '@/components/ui/map/MapButton';
import { PinMap } from '@/components/ui/map/PinMap';
import { YouAreHere } from '@/components/ui/map/YouAreHere';
import { Pressable } from '@/components/ui/press/Pressable';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { AddressComponent } from './AddressComponent';
import { PlacePredictionRow } from './PlacePredictionRow';
import { SearchModal } from './SearchModal';
import { useChosenPlace } from './useChosenPlace';
import { useConfirmPoint } from './useConfirmPoint';
import { useDebouncer } from './useDebouncer';
import { useWayBack } from './useWayBack';

const LOCATE_AFTER_MS = 300;
const PANEL_HEIGHT = 110 + normalize(50);

/** The map on which a leader sets the point of the shop. */
export function LocationViaAddress() {
  const t = useT();
  const place = useChosenPlace();
  const { point, region, address } = place.pin;
  const confirm = useConfirmPoint();
  const leave = useWayBack();
  const later = useDebouncer(LOCATE_AFTER_MS);
  const ask = useLatestQuestion();
  const canConfirm = point !== undefined && address !== '';
  useEffect(() => trackEvent(LOCATION_EVENTS.LANDING), []);

  function openSearch() {
    trackEvent(LOCATION_EVENTS.SEARCHED, {});
    place.setShowSearch(true);
  }

  function locateSoon() {
    const isOpen = ask();
    later(() => isOpen() && place.locate());
  }

  return (
    <View testID={TestIds.Map_View} style={styles.screen}>
      {point && region ? (
        <PinMap
          testID={TestIds.Map}
          region={region}
          onSettle={place.settle}
          circle={{ center: point, radius: place.radius }}
          devicePosition={place.devicePosition}
          coveredEdge={PANEL_HEIGHT}
        />
      ) : (
        <View style={styles.noMap}>
          {place.isLocating ? (
            <Spinner />
          ) : (
            <EmptyView
              picture={<YouAreHere size={56} />}
              message={t('screens/Location/index/chooseAPlace')}
            />
          )}
        </View>
      )}
      <View style={styles.top}>
        <MapButton name="back" label={t('common/back')} onPress={leave} />
        <Pressable role="button" onPress={openSearch} style={styles.searchBar}>
          <Icon name="search" size={20} color={colors.lightBlack} />
          <Typography variant="body_text_3" style={styles.placeholder}>
            {t('screens/Location/index/searchLocation')}
          </Typography>
        </Pressable>
      </View>
      <View style={styles.bottom}>
        <MapButton
          name="locate"
          color={colors.primary}
          label={t('screens/Location/SearchModal/useCurrentLocation')}
          onPress={locateSoon}
          style={styles.locate}
        />
        <View style={styles.panel}>
          <AddressComponent title={t('screens/Location/index/deliveryLocation')} value={address} />
          <ProceedButton
            testID={TestIds.Set_Map_Location}
            text={t('screens/Location/index/useThisLocation')}
            disabled={!canConfirm}
            onPress={() => point && confirm(point)}
          />
        </View>
      </View>
      <SearchModal
        showSearch={place.showSearch}
        onClose={() => place.setShowSearch(false)}
        onCurrentClick={place.locate}
        renderItem={({ item }) => <PlacePredictionRow item={item} onPress={place.pick} />}
      />
    </View>
  );
}

const floating = {
  backgroundColor: colors.white,
  boxShadow: `0 1px 6px ${colors.extraLightBlack}`,
};

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'space-between', backgroundColor: colors.searchBg },
  noMap: { ...StyleSheet.absoluteFill, bottom: 100, justifyContent: 'center' },
  top: { flexDirection: 'row', alignItems: 'center', gap: 10, margin: 16 },
  searchBar: {
    ...floating,
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 48,
    paddingHorizontal: 14,
    borderRadius: 10,
  },
  placeholder: { color: colors.lightBlack },
  bottom: { pointerEvents: 'box-none' },
  locate: { alignSelf: 'flex-end', margin: 16 },
  panel: {
    ...floating,
    padding: 16,
    paddingTop: 0,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
});

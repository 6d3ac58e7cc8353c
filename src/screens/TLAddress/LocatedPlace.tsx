import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAddressAt } from '@/components/address/useAddressAt';
import { TextButton } from '@/components/ui/buttons/TextButton';
import { RetryLink } from '@/components/ui/feedback/RetryLink';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { MapButton } from '@/components/ui/map/MapButton';
import { PinMap } from '@/components/ui/map/PinMap';
import { type MapType, regionAround } from '@/components/ui/map/types';
import { YouAreHere } from '@/components/ui/map/YouAreHere';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import type { Coordinates } from '@/platform/location/types';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

const LAYERS = 'M12 4l9 5-9 5-9-5zM3 14.5l9 5 9-5';

/** The small map over the form, and the address of its pin. */
export function LocatedPlace({ point }: { point: Coordinates | undefined }) {
  const t = useT();
  const { goBack, replace } = useAppNavigation();
  const [mapType, setMapType] = useState<MapType>('terrain');
  const { place, retry } = useAddressAt(point);

  return (
    <>
      <View style={styles.map}>
        {point ? (
          <PinMap region={regionAround(point)} mapType={mapType} />
        ) : (
          <Spinner size="small" />
        )}
        <MapButton name="back" label={t('common/back')} onPress={goBack} style={styles.back} />
        <MapButton
          path={LAYERS}
          label={t('location/mapType')}
          onPress={() => setMapType(mapType === 'terrain' ? 'satellite' : 'terrain')}
          style={styles.mapType}
        />
      </View>
      <View style={styles.row}>
        <YouAreHere size={30} />
        <View style={styles.address}>
          {retry ? (
            <RetryLink onRetry={retry} />
          ) : (
            <Typography variant="body_text_3" numberOfLines={1} style={styles.words}>
              {place?.formatted_address}
            </Typography>
          )}
        </View>
        <TextButton
          label={t('screens/Auth/TLAddress/changeLocation')}
          onPress={() => replace('LocationViaAddress', { fromNotServiceable: true })}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  map: { height: 160, justifyContent: 'center', backgroundColor: colors.searchBg },
  back: { position: 'absolute', top: 12, left: 12 },
  mapType: { position: 'absolute', top: 12, right: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 6,
    paddingLeft: 12,
    paddingRight: 4,
    borderBottomWidth: 1,
    borderColor: colors.mercury,
  },
  address: { flex: 1, alignItems: 'flex-start', marginLeft: 6 },
  words: { color: colors.mediumBlack },
});

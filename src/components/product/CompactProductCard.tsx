import { StyleSheet, View } from 'react-native';

import { CMS_ENTITY_TYPE } from '@/analytics/eventGroups';
import { Typography } from '@/components/ui/text/Typography';
import { width } from '@/theme/windowMetrics';

import { CardBody } from './CardBody';
import { NotifyMe } from './NotifyMe';
import { OutOfStockText } from './OutOfStockText';
import { ProductPicture } from './ProductPicture';
import { tileStyles } from './tileStyles';
import { type TileProps, useCardActions } from './useCardActions';

/** The tile of a product that is out of stock. */
export function CompactProductCard(props: TileProps) {
  const { data, disabled, horizontal, skuListData = {} } = props;
  const { openDetails } = useCardActions(props, data);

  const open = () =>
    openDetails({
      params: { cmsData: skuListData },
      event: CMS_ENTITY_TYPE.PRODUCT,
      eventFields: skuListData,
    });

  return (
    <CardBody
      disabled={disabled}
      onOpen={open}
      style={[tileStyles.tile, styles.tile, horizontal && styles.inRow]}
    >
      <View style={tileStyles.picture}>
        <ProductPicture address={data.product_image} faded />
      </View>
      <Typography variant="body_text_3" numberOfLines={1} style={tileStyles.name}>
        {data.short_name_hi}
      </Typography>
      <OutOfStockText />
      <NotifyMe atOnce buttonWidth="100%" skuId={data.sku_id} style={tileStyles.foot} />
    </CardBody>
  );
}

const styles = StyleSheet.create({
  tile: { marginBottom: 18 },
  inRow: { width: width * 0.6, marginTop: 15, marginBottom: 4, marginRight: 10 },
});

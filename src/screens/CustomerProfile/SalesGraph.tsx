/*
 * Draws a customer's sales as a line chart coloured by comparing the first value with the last, or
 * nothing if there are no values.
 */
import { View } from 'react-native';

import type { SalesSeries } from '@/api/records/customer';
import { listOf } from '@/api/reply';
import { LineChart } from '@/components/ui/charts/LineChart';
import { useT } from '@/i18n';

import { Heading } from './Tiles';

const FALLING = '#FF0000';
/**
 * Also the colour when both ends are equal, as with a single value.
 */
const RISING = '#00B01C';

export function SalesGraph({ series }: { series: SalesSeries | undefined }) {
  const t = useT();
  const values = listOf(series?.total_sale).map(Number);
  if (values.length === 0) return null;

  return (
    <View>
      <Heading text={t('screens/CustomerProfile/index/salesGraph')} />
      <LineChart
        labels={[...listOf(series?.type)]}
        values={values}
        color={Number(values[0]) > Number(values.at(-1)) ? FALLING : RISING}
      />
    </View>
  );
}

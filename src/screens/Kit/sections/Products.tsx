/*
 * Shows the product controls: buying, sharing, commission, notification, prices and the card with
 * its skeleton. One count links the buy button and the stepper, which take each other's place as
 * it reaches or leaves zero; the rest gets fixed values.
 */
import { useState } from 'react';

import { BuyButton } from '@/components/product/BuyButton';
import { CommissionChip } from '@/components/product/CommissionChip';
import { NotifiedNote, NotifyMeButton } from '@/components/product/NotifyMeButton';
import { PriceLine } from '@/components/product/PriceLine';
import { ProductCard } from '@/components/product/ProductCard';
import { ProductCardSkeleton } from '@/components/product/ProductCardSkeleton';
import { ProductShareButton } from '@/components/product/ProductShareButton';
import { QuantityStepper } from '@/components/product/QuantityStepper';

import { Specimen } from '../Specimen';

/**
 * The figures agree with each other: 1299 less a flat 249.5 is 1049.50. Prices and discount are
 * strings, while the commission is a number.
 */
const WITHOUT_PICTURE = {
  product_name_hi: 'बेबी डायपर पैंट, मीडियम (7 से 12 किलो), रात भर सूखा, 76 पीस',
  product_status: 'Active',
  price_tl_single_buy: '1049.50',
  mrp: '1299',
  grammage: '76 पीस',
  discount: '249.5',
  discount_type: 'flat_off',
  price_tl_commission: 52.5,
};

export function Products() {
  // Two presses on minus bring it to 0, where the buy button replaces the stepper, so minus cannot
  // take it lower.
  const [count, setCount] = useState(2);
  // Shared by plus and both buy buttons: from 0 it gives 1 and brings the stepper back.
  const more = () => setCount(count + 1);

  // The second PriceLine has '250' and '250.00', equal as numbers but not as text.
  return (
    <>
      <Specimen name="BuyButton, QuantityStepper" row>
        {count === 0 ? (
          <BuyButton width={120} onPress={more} />
        ) : (
          <QuantityStepper
            width={120}
            count={count}
            onPressPlus={more}
            onPressMinus={() => setCount(count - 1)}
          />
        )}
        <QuantityStepper isCartValueLoading />
        <BuyButton onPress={more} />
      </Specimen>
      <Specimen name="Share, commission, notify" row>
        <ProductShareButton paddingBottom={0} />
        <ProductShareButton paddingBottom={0} width={40} showCTA={false} />
        <CommissionChip commission={12.5} />
        <NotifyMeButton width={120} />
        <NotifiedNote />
      </Specimen>
      <Specimen name="PriceLine">
        <PriceLine price="199.50" mrp="250" perUnit="₹399/किलो" />
        <PriceLine price="250" mrp="250.00" />
      </Specimen>
      <ProductCard disabled data={WITHOUT_PICTURE} />
      <Specimen name="ProductCardSkeleton">
        <ProductCardSkeleton />
      </Specimen>
    </>
  );
}

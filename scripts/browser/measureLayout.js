// A covered screen is `display: none` in the browser, where everything measures nought. Believing
// that, a long list draws all its rows and pages to its end. These measures keep the last real size.

import * as measures from '@shopify/flash-list/src/recyclerview/utils/measureLayout';

export const { areDimensionsEqual, areDimensionsNotEqual, roundOffPixel } = measures;

const isCovered = (element) => element.getClientRects().length === 0;

function remembering(measure) {
  const sizes = new WeakMap();
  return (element, ...rest) => {
    if (!sizes.has(element) || !isCovered(element)) sizes.set(element, measure(element, ...rest));
    return sizes.get(element);
  };
}

export const measureParentSize = remembering(measures.measureParentSize);
export const measureFirstChildLayout = remembering(measures.measureFirstChildLayout);

export const measureItemLayout = (row, held) =>
  held && isCovered(row)
    ? { x: 0, y: 0, width: held.width, height: held.height }
    : measures.measureItemLayout(row, held);

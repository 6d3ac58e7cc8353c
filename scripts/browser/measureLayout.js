// A covered screen is `display: none` in the browser, where everything measures nought. Believing
// that, a long list draws all its rows and pages to its end. These measures keep the last real size.

import * as measures from '@shopify/flash-list/src/recyclerview/utils/measureLayout';

export const { areDimensionsEqual, areDimensionsNotEqual, roundOffPixel } = measures;

// Read off the size itself: a list measures all its rows after each change.
const isCovered = ({ width, height }) => width === 0 && height === 0;

function remembering(measure) {
  const sizes = new WeakMap();
  return (element, ...rest) => {
    const size = measure(element, ...rest);
    if (!sizes.has(element) || !isCovered(size)) sizes.set(element, size);
    return sizes.get(element);
  };
}

export const measureParentSize = remembering(measures.measureParentSize);
export const measureFirstChildLayout = remembering(measures.measureFirstChildLayout);

export function measureItemLayout(row, held) {
  const size = measures.measureItemLayout(row, held);
  return held && isCovered(size) ? { ...size, width: held.width, height: held.height } : size;
}

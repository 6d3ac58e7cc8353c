/*
 * Checks `filterProducts` with a table: each row has a condition set and the indexes of the
 * products it keeps.
 */
import type { ConditionSet } from '@/api/records/search';

import { filterProducts } from './filterRules';

/**
 * As numbers, 'free' and the missing price are both NaN, so no ordering holds for them.
 */
const products = [{ mrp: '5' }, { mrp: '100' }, { mrp: 'free' }, {}];
const mrp = (operator: string, value: unknown) => ({ key: 'mrp', operator, value });

// Two texts are compared by their characters: '100' comes before '20' but '5' doesn't, so
// `lessThan` '20' keeps only index 1.
test.each<[object | undefined, number[]]>([
  [{ and: [] }, [0, 1, 2, 3]],
  [{ or: [] }, []],
  [{}, []],
  [undefined, []],
  [{ and: [mrp('equals', '5')], or: [mrp('equals', '100')] }, [0]],
  [{ and: null, or: [mrp('equals', '5'), mrp('equals', '100')] }, [0, 1]],
  [{ and: [mrp('equals', 5)] }, []],
  [{ and: [mrp('greaterThan', 5)] }, [1]],
  [{ and: [mrp('greaterThanEquals', 5), mrp('lessThan', 100)] }, [0]],
  [{ and: [mrp('lessThanEquals', 100)] }, [0, 1]],
  [{ and: [mrp('lessThan', '20')] }, [1]],
  [{ and: [mrp('contains', '5')] }, []],
  [{ and: [null] }, []],
])('%j keeps %j', (conditions, kept) => {
  const passed = filterProducts(products, conditions as ConditionSet);
  expect(passed).toEqual(kept.map((at) => products[at]));
});

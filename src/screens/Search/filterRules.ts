/*
 * Decides which products belong under a filter. `filterProducts` tests each product against the
 * conditions through `compare`, and the received order is kept.
 */
import type { ProductRecord } from '@/api/records/product';
import type { ConditionSet, FilterCondition } from '@/api/records/search';
import type { OpenRecord } from '@/api/reply';

function compare(product: OpenRecord, condition: FilterCondition | null) {
  const { key = '', operator, value } = condition ?? {};
  const field = product[key];
  const areTexts = typeof field === 'string' && typeof value === 'string';
  // Unless both sides are texts they are compared as numbers: '100' against 5 becomes 100 > 5.
  // What can't be read as a number becomes NaN, and all four orderings are false.
  const [left, right] = areTexts ? [field, value] : [Number(field), Number(value)];

  switch (operator) {
    case 'equals':
      // Compares the raw values, so '5' doesn't equal 5.
      return field === value;
    case 'greaterThan':
      return left > right;
    case 'greaterThanEquals':
      return left >= right;
    case 'lessThan':
      return left < right;
    case 'lessThanEquals':
      return left <= right;
    default:
      return false;
  }
}

/** With both lists `and` decides; with neither, no product passes. */
export const filterProducts = (products: ProductRecord[], conditions?: ConditionSet | null) =>
  products.filter((product) => {
    const holds = (condition: FilterCondition) => compare(product, condition);
    // An empty `and` lets everything pass, while an empty `or` lets nothing pass.
    if (Array.isArray(conditions?.and)) return conditions.and.every(holds);
    return Array.isArray(conditions?.or) && conditions.or.some(holds);
  });

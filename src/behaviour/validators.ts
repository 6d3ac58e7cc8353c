type Value = string | number | null;

/** An empty value never fits, whatever the bounds. */
export function lengthValidator(value: Value = '', min = 1, max = Infinity) {
  const { length } = String(value ?? '');
  return length > 0 && length >= min && length <= max;
}

/** Digits alone, and between `min` and `max` of them. */
export const numberValidator = (value: Value = '', min = 1, max = Infinity) =>
  /^\d+$/.test(String(value)) && lengthValidator(value, min, max);

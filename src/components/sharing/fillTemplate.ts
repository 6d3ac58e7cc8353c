import { fillPlaceholders } from '@/i18n/lookup';

/** Fills "$$key" placeholders, key after key, so a value may hold the placeholder of a later one. */
export function fillTemplate(template: unknown, values: object = {}, prefix = '$'): string {
  if (typeof template !== 'string') return '';
  const texts = Object.entries(values).map(([key, value = '']) => [key, String(value)]);
  return fillPlaceholders(template, Object.fromEntries(texts), prefix);
}

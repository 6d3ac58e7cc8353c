import { rupees } from '../../src/api/records/money';
import type { Say } from '../neighbourhood/language';

type Unit = { hi: string; en: string; /** The larger unit, a thousand of this. */ larger?: string };

const UNITS: Record<string, Unit> = {
  g: { hi: 'ग्राम', en: 'g', larger: 'kg' },
  kg: { hi: 'किलो', en: 'kg' },
  ml: { hi: 'मिली', en: 'ml', larger: 'l' },
  l: { hi: 'लीटर', en: 'L' },
  pc: { hi: 'पीस', en: 'pc' },
};

export type Size = { amount: number; unit: Unit; hi: string; en: string };

/** "500g", "2l", "12pc". */
export function readSize(text: string): Size {
  const [, amount, name = ''] = /^(\d+)([a-z]+)$/.exec(text) ?? [];
  const unit = UNITS[name];
  if (!unit) throw new Error(`"${text}" is no size.`);
  return { amount: Number(amount), unit, hi: `${amount} ${unit.hi}`, en: `${amount} ${unit.en}` };
}

/** The price of a kilo, a litre or a piece; nothing for a pack of just that. */
export function pricePerUnit({ amount, unit }: Size, price: number, say: Say) {
  const larger = UNITS[unit.larger ?? ''];
  const units = larger ? amount / 1000 : amount;
  const { hi, en } = larger ?? unit;
  const each = price / units;
  const shown = each < 10 ? Math.round(each * 10) / 10 : Math.round(each);
  return units === 1 ? '' : `${rupees(shown)}/${say(hi, en)}`;
}

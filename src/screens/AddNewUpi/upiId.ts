const SHORTEST_PART = 3;

/** Enough to ask the service, which decides. */
export function looksLikeUpiId(text: string) {
  const [name = '', bank = ''] = text.split('@');
  return name.length >= SHORTEST_PART && bank.length >= SHORTEST_PART;
}

/** "SUNITA  DEVI" reads "Sunita Devi". */
export const registeredNameOf = (name?: string | null) =>
  String(name ?? '')
    .replace(/\s{2,}/g, ' ')
    .toLowerCase()
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

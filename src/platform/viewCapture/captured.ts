const addresses = new Set<string>();

export function noteCaptured(address: string) {
  addresses.add(address);
  return address;
}

/** Whether the app itself captured a view to this address: a link can name any other. */
export const isCapturedView = (address: string) => addresses.has(address);

function uploadedAddress(record: string): unknown {
  try {
    return JSON.parse(record).file.response.url;
  } catch {
    return undefined;
  }
}

/**
 * An `image_link` is an address or, when it begins with "{", the record of an uploaded file.
 * Whatever holds no address gives the empty text: no picture.
 */
export function readPictureAddress(link: unknown): string {
  const address = typeof link === 'string' && link.startsWith('{') ? uploadedAddress(link) : link;
  return typeof address === 'string' ? address : '';
}

/** Width over height, as numbers or texts; `otherwise` unless both are above 0. */
export function safeRatio(width: unknown, height: unknown, otherwise = 1): number {
  const ratio = Number(width) / Number(height);
  return Number(width) > 0 && ratio > 0 && Number.isFinite(ratio) ? ratio : otherwise;
}

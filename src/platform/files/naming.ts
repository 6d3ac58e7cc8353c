// 255 bytes is the limit, and a Devanagari letter takes three.
const LONGEST_STEM = 80;

/** Whatever a title holds, the result names one visible file inside its folder. */
export function plainFileName(name: string): string {
  const [, stem = '', ending = ''] = /^(.*?)(\.\w{1,5})?$/s.exec(name) ?? [];
  const plain = stem.replace(/[/\\:*?"<>|%#\x00-\x1f]/g, '_').replace(/^[.\s]+/, '');
  return ([...plain].slice(0, LONGEST_STEM).join('') || 'Pelorin') + ending;
}

export function describeFile(name: string, statedType: string | null | undefined, assumed: string) {
  const stated = statedType?.split(';')[0]?.trim().toLowerCase();
  const type = !stated || stated.endsWith('/octet-stream') ? assumed : stated;
  const ending = type === 'image/jpeg' ? 'jpg' : /\/(\w*)/.exec(type)?.[1];
  return { type, name: plainFileName(`${name}.${ending}`) };
}

/** Bare base64 passes as it is, without a type. */
export function readDataAddress(address: string) {
  const [head = '', type] = /^data:([^;,]*)[^,]*,/.exec(address) ?? [];
  return { type, base64: address.slice(head.length) };
}

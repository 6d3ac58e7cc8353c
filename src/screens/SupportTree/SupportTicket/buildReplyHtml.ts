const REFERENCES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

const escaped = (text: string, signs: RegExp) =>
  text.replace(signs, (sign) => REFERENCES[sign] ?? sign);

const picture = (address: string) =>
  `<div><img style="margin: 5px 0; height: 200px;" src="${escaped(address, /[&<>"']/g)}" /></div>`;

/** A photo that still uploads has no address: it is left out, but gives the reply its longer form. */
export function buildReplyHtml(text: string, addresses: (string | undefined)[]) {
  const words = escaped(text.trim(), /[&<>]/g);
  if (addresses.length === 0) return `<div>${words} </div>`;
  const pictures = addresses.map((address) => (address ? picture(address) : ''));
  return `<div> <div> ${words} </div> ${pictures.join('')}</div>`;
}

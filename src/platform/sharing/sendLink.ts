const encode = (text: string) =>
  encodeURIComponent(text).replace(
    /[!'()*]/g,
    (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`,
  );

/** `phone` stands in the link as it is dialled: "+91…". */
export function whatsAppSendLink(text: string, phone?: string): string {
  const recipient = phone ? `&phone=${encode(phone).replace(/^%2B/, '+')}` : '';
  return `whatsapp://send?text=${encode(text)}${recipient}`;
}

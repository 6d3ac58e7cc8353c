export const escapeMarkup = (text: string) =>
  text
    // XML can't carry control characters, not even escaped.
    .replace(/\p{Cc}/gu, ' ')
    .replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

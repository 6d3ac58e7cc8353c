/** The same in both languages. */
export const ReturnOrdersTexts = {
  return: 'रिटर्न',
  submit: 'सबमिट करें',
};

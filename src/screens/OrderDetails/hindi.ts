/** The same in both languages. */
export const OrderDetailsTexts = {
  return: 'रिटर्न',
  cancelReturn: 'कैंसिल रिटर्न',
  help: 'हेल्प',
};

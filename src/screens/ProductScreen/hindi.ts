/** The same in both languages. */
export const ProductScreenTexts = {
  wantToBuy: 'यह आइटम खरीदना चाहते हैं ?',
};

/** The same in both languages. */
export const ShopPerformanceTexts = {
  new: 'नया',
};

/** The same in both languages. */
export const MyDeliveriesTexts = {
  new: 'नया',
};

/** The same in both languages. */
export const OtherOrdersListTexts = {
  otherOrders: 'अन्य ऑर्डर्स',
};

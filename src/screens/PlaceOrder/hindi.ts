/** The same in both languages. */
export const PlaceOrderTexts = {
  choosePayment: 'पेमेंट मेथड चुने',
  pleaseChoosePayment: 'कृपया पेमेंट मेथड चुने',
};

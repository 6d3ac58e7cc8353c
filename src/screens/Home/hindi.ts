/** The same in both languages. */
export const HomeTexts = {
  tellAddress: 'कृपया अपना पता बताएं, जहाँ आप सामान की डिलीवरी चाहते हैं!',
  fillAddress: 'अपना पता भरें',
};

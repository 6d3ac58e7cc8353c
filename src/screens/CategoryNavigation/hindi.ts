/** The same in both languages. */
export const CategoryNavigationTexts = {
  all: 'सभी',
};

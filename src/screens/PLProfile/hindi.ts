/** The same in both languages. */
export const PLProfileTexts = {
  noSecondPhone: 'दूसरा फ़ोन नं. नहीं है',
};

/** The same in both languages. */
export const PollTexts = {
  writeHere: 'यहाँ कुछ लिखें...',
  submit: 'सबमिट करें',
};

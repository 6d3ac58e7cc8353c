/** The same in both languages. */
export const StoryTexts = {
  writeHere: 'यहाँ कुछ लिखें...',
};

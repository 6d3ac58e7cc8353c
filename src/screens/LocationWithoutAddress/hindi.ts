/** The same in both languages. */
export const LocationWithoutAddressTexts = {
  allowLocation: 'लोकेशन की परमिशन दें',
};

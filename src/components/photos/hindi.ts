/** The same in both languages. */
export const PhotosTexts = {
  addPhoto: 'फोटो डालें',
  whereFrom: 'आप कहाँ से फ़ोटो चुनना चाहते हैं?',
  fromCamera: 'कैमरे से',
  fromGallery: 'गैलरी से',
};

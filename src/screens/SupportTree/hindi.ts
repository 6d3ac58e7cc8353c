/** The same in both languages. */
export const SupportTreeTexts = {
  writeHere: 'यहाँ लिखें...',
  today: 'आज ',
  writeMessage: 'यहाँ मैसेज लिखें... ',
  camera: 'कैमरा',
  gallery: 'गैलरी',
  rateUs: 'हमें रेट करें ',
  ratingArrived: 'आपकी दी हुई रेटिंग सफलतापूर्वक सब्मिट कर ली गयी है  |',
  ticketCancelled: 'आपकी टिकट सफलतापूर्वक कैंसिल हो गयी है |',
};

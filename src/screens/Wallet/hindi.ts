/** The same in both languages. */
export const WalletTexts = {
  passbookStatuses: {
    pending: 'पेंडिंग',
    processing: 'प्रोसेसिंग',
    processed: 'सक्सेसफुल',
    errored: 'फेल्ड',
    cancelled: 'कैंसिल',
  },
  seeAll: 'सभी देखें',
};

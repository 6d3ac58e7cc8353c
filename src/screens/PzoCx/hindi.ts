/** The same in both languages. */
export const PzoCxTexts = {
  connect: 'जोड़ें',
  dontConnect: 'नहीं जोड़ें',
  whyDoNotWantToAdd: 'कस्टमर को ना जोड़ने का क्या कारण है?',
  submit: 'सबमिट करें',
  noNewRequest: 'अभी कोई रिक्वेस्ट नहीं है!',
  weWillSendList: 'आपको जल्दी ही नए कस्टमर्स को जोड़ने के लिए लिस्ट भेजी जाएगी',
  newCustomersList: 'नए कस्टमर की लिस्ट ',
  rejectedCustomersList: ' कस्टमर्स रिक्वेस्ट रिजेक्टेड',
  newRequests: 'नए कस्टमर्स रिक्वेस्ट',
  new: 'नई : ',
  knowAll: 'पूरी जानकारी जानें',
  addSoon: 'जल्दी जोड़ें!',
  toAddCustomers: 'कस्टमर जोड़ने के लिये',
  timeLeft: 'समय बचा है|',
};

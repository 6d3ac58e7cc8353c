/** The same in both languages. */
export const KYCSetupTexts = {
  pleaseWait: 'कृपया प्रतीक्षा करें',
  thankYou: 'धन्यवाद् !',
  papersHandedIn: 'आपके डाक्यूमेंट्स वेरिफिकेशन के लिए सबमिट हो गए है',
  deliveryAddress: 'डिलीवरी एड्रेस',
  isVerified: 'वेरीफाई हो चुका है',
  inProcess: 'वेरिफिकेशन प्रोसेस में है',
  inProcessMore: 'आपका वेरिफिकेशन अभी प्रोसेस में है I',
  rejected: 'वेरिफिकेशन फेल्ड',
  rejectedMore: 'आपका वेरिफिकेशन फेल हो गया है I कृपया अपने डाक्यूमेंट्स फिर से डालें',
  verifiedMore: 'आपका KYC वेरिफाइड हो चुका है',
  partlyVerified: 'केवल कुछ डाक्यूमेंट्स वेरिफाइड हुए',
  partlyVerifiedMore: 'जिन डाक्यूमेंट्स का वेरिफिकेशन फेल हो गया है, उनको फिर से अपलोड करें I',
};

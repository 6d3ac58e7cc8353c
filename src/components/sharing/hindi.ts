/** The same in both languages. */
export const SharingTexts = {
  installWhatsApp: 'शेयर करने के लिए व्हाट्सप्प इनस्टॉल करें',
  whichApp: 'आप किस ऍप पर शेयर करना चाहते हैं',
  needsStorage: 'Pelorin को whatsapp शेयर करने के लिये आपके storage की परमिशन चाहिए |',
};

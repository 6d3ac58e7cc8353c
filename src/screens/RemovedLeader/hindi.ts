/** The same in both languages. */
export const RemovedLeaderTexts = {
  sorry: 'माफ़ कीजिये !',
  youAreRemoved: 'आपको पेलोरिन से निष्काषित कर दिया गया है । ',
  raiseTicket: 'टिकट रेज करें',
  writeHere: 'यहाँ लिखें...',
  consent: 'हाँ, मैं पेलोरिन के साथ फिर से काम करना चाहता हूँ I',
  weWillContactYou: 'हमारे कस्टमर सपोर्ट अधिकारी बहुत जल्दी आप से संपर्क करेंगे I',
};

import type { Say } from './language';

/** The quiz on the welcome video. `right` is the place of the right option. */
export const quiz = (say: Say) => [
  {
    key: 'how_you_earn',
    text: say('पेलोरिन पार्टनर की कमाई कैसे होती है?', 'How does a Pelorin partner earn?'),
    options: [
      say('हर डिलीवर हुए ऑर्डर पर कमीशन से', 'A commission on every delivered order'),
      say('हर महीने की तय तनख़्वाह से', 'A fixed monthly salary'),
    ],
    right: 0,
    explanation: say(
      'हर डिलीवर हुए ऑर्डर पर आपको कमीशन मिलता है। जितने ज़्यादा ऑर्डर, उतनी ज़्यादा कमाई!',
      'You get a commission on every delivered order. More orders, more earnings!',
    ),
  },
  {
    key: 'stock_needed',
    text: say('क्या आपको पहले से सामान ख़रीदकर रखना होगा?', 'Do you have to buy stock in advance?'),
    options: [
      say('हाँ, हर हफ़्ते', 'Yes, every week'),
      say('नहीं, सामान ऑर्डर के बाद आता है', 'No, goods come after an order'),
    ],
    right: 1,
    explanation: say(
      'स्टॉक में पैसा नहीं लगाना है। ग्राहक के ऑर्डर के बाद पेलोरिन सामान आपके पते पर भेजता है।',
      'You put no money into stock. Pelorin sends the goods to your address once a customer orders.',
    ),
  },
  {
    key: 'who_delivers',
    text: say('ग्राहक तक सामान कौन पहुँचाता है?', 'Who brings the goods to the customer?'),
    options: [
      say('कूरियर कंपनी', 'A courier company'),
      say('ग्राहक गोदाम से ख़ुद लाता है', 'The customer fetches them from the warehouse'),
      say('मैं, अपने मोहल्ले में', 'I do, in my neighbourhood'),
    ],
    right: 2,
    explanation: say(
      'सामान आपके पास आता है, और आप उसी दिन उसे अपने पड़ोस के ग्राहकों तक पहुँचाते हैं।',
      'The goods come to you, and you take them to your neighbours on the same day.',
    ),
  },
];

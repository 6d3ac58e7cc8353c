/** The same in both languages. */
export const ProductTexts = {
  buy: 'खरीदें',
  share: 'शेयर करें',
  select: 'सेलेक्ट करें',
  commission: 'कमीशन',
  off: ' ऑफ',
  outOfStock: 'यह प्रोडक्ट स्टॉक में नहीं है',
  notifyMe: 'सूचित करें',
  willNotify: 'आपको सूचित किया जायेगा',
  orderAt: 'आर्डर करे: ',
};

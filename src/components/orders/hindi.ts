/** The same in both languages. */
export const OrdersTexts = {
  noOrders: 'आपने अभी तक कोई आर्डर नहीं किया है | अपने कस्टमर के लिए अभी आर्डर करें |',
  order: 'आर्डर करें',
  share: 'शेयर करें',
  shareBill: 'बिल शेयर करें',
  choosePickupDay: 'पिकअप दिन चुनें',
  submitPickupDay: 'सबमिट करें ',
};

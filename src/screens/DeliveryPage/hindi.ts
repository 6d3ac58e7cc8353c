/** The same in both languages. */
export const DeliveryPageTexts = {
  orderNumber: 'आर्डर नंबर - ',
  items: ' आइटम्स • ',
  quantity: ' मात्रा ',
  notDelivered: 'डिलीवर नहीं हुआ',
  delivered: 'डिलीवर्ड',
};

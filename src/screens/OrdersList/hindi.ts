/** The same in both languages. */
export const OrdersListTexts = {
  orders: 'ऑर्डर्स',
  returns: 'रिटर्न',
  orderNumber: 'आर्डर नंबर - ',
  oneItem: '1 आइटम्स • ',
  quantity: ' मात्रा',
  orderDate: 'आर्डर की तारीख',
};

/** The same in both languages. */
export const CustomerTexts = {
  addCustomer: 'ऐड कस्टमर',
  add: 'ऐड करें',
  order: 'आर्डर करें',
};

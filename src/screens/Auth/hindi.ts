/** The same in both languages. */
export const AuthTexts = {
  youWithoutOrder: 'आप  " ',
  you: ' आप “',
  areCustomerOf: ' जी के पेलोरिन स्टोर” के कस्टमर है I ',
  order: 'आर्डर करें',
};

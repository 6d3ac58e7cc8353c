/** The same in both languages. */
export const TLAddressTexts = {
  pincodeOutsideCity: 'आपका पिनकोड सिटी से मैच नहीं हो रहा है',
  ok: 'ठीक है',
  saveAndGoOn: 'सेव करें और आगे जाएं ',
};

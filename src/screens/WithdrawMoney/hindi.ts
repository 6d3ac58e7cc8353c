/** The same in both languages. */
export const WithdrawMoneyTexts = {
  no: 'नहीं',
  yes: 'हाँ',
};

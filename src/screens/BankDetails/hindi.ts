/** The same in both languages. */
export const BankDetailsTexts = {
  addAccountForPayments: 'आसानी से पेमेंट करने के लिए अकाउंट ऐड करें!',
  addAccount: 'अकाउंट ऐड करें',
};

/** The same in both languages. */
export const BehaviourTexts = {
  yes: 'हाँ',
  no: 'नहीं',
};

/** The same in both languages. */
export const ShopTexts = {
  connectedByPelorin: 'पेलोरिन ने जोड़ा',
  new: 'नया',
  cashbackEndedToday: ' जी का कैशबैक आज खत्म हो चुका है|',
};

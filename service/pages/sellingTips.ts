/*
 * Builds the page of selling tips from a plain table. Each row of TIPS becomes one poster, and its
 * position gives both the number on its badge and its colour, so no number is stored.
 */
import type { Entry } from './entry';
import { type Poster, posterPage } from './fields';

/**
 * Banners in pictureBanners.ts and shopWindow.ts link here by this id.
 */
export const SELLING_TIPS_PAGE = 100;

/**
 * The order of rows is the numbering: the first gets "Tip 1" and the last, at index 27, "Tip 28".
 * A row put in the middle renumbers all that follow. The count of 28 is also written out in the
 * titles of a banner in pictureBanners.ts and a lesson in shopWindow.ts, which must be kept in
 * step. At ten rows a request, the tips come as 10, 10 and 8.
 */
const TIPS: [hindi: string, english: string, motif: Poster['motif']][] = [
  ['रोज़ सुबह एक ऑफ़र भेजें', 'Send one offer every morning', 'offer'],
  ['पड़ोसियों का ग्रुप बनाएं', 'Start a group for your street', 'people'],
  ['पहला ऑर्डर खुद करके देखें', 'Try the first order yourself', 'basket'],
  ['ग्राहक को नाम से बुलाएं', 'Greet customers by name', 'chat'],
  ['बाज़ार का दाम भी बताएं', 'Tell the market price too', 'rupee'],
  ['पहली तारीख को राशन पूछें', 'Ask about groceries on payday', 'wallet'],
  ['सामान उसी दिन पहुँचाएं', 'Deliver on the same day', 'truck'],
  ['स्टेटस पर दुकान लगाएं', 'Put your shop on your status', 'shop'],
  ['त्योहार से पहले याद दिलाएं', 'Remind them before festivals', 'lamp'],
  ['मौसम की सब्ज़ी सुझाएं', 'Suggest what is in season', 'vegetables'],
  ['हर हफ़्ते दो नए ग्राहक जोड़ें', 'Add two customers a week', 'growth'],
  ['सवाल का जवाब जल्दी दें', 'Answer questions quickly', 'chat'],
  ['देने से पहले पैकेट जाँचें', 'Check each parcel first', 'basket'],
  ['खुले पैसे साथ रखें', 'Carry small change', 'rupee'],
  ['जन्मदिन पर बधाई भेजें', 'Send birthday wishes', 'gift'],
  ['पुराने ग्राहकों को फ़ोन करें', 'Call customers who went quiet', 'people'],
  ['बड़े पैक की बचत समझाएं', 'Show what big packs save', 'offer'],
  ['डिलीवरी का समय पहले बताएं', 'Say when you will deliver', 'truck'],
  ['वापसी में आनाकानी न करें', 'Take returns with a smile', 'shop'],
  ['हर हफ़्ते एक वीडियो देखें', 'Watch one lesson a week', 'lesson'],
  ['ऑर्डर से पहले कार्ट भेजें', 'Share the cart before ordering', 'basket'],
  ['खुश ग्राहक से नाम पूछें', 'Ask happy customers for names', 'people'],
  ['रोज़ के टास्क पूरे करें', 'Finish your daily tasks', 'trophy'],
  ['बुज़ुर्गों का ऑर्डर खुद भरें', 'Order on behalf of elders', 'chat'],
  ['छुट्टी पहले से बताएं', 'Announce your leave early', 'lamp'],
  ['कमाई का हिसाब रखें', 'Keep track of your earnings', 'wallet'],
  ['महीने का लक्ष्य बनाएं', 'Set a goal for the month', 'growth'],
  ['हर ऑर्डर पर धन्यवाद कहें', 'Say thanks for every order', 'gift'],
];

/**
 * The colours repeat every four tips: index 4 gives 4 % 4 = 0, cream again, and index 27 gives 3,
 * ice. as const keeps the names as literal types; without it they would widen to plain strings.
 */
const COLOURS = ['cream', 'mint', 'blush', 'ice'] as const;

/** A page long enough to come in three parts. */
export const sellingTipEntries: Entry[] = posterPage({
  id: SELLING_TIPS_PAGE,
  title: ['ज़्यादा बेचने के तरीके', 'Ways to sell more'],
  posters: TIPS.map(([hindi, english, motif], index) => ({
    badge: [`तरीका ${index + 1}`, `Tip ${index + 1}`],
    title: [hindi, english],
    motif,
    colours: COLOURS[index % COLOURS.length],
    height: 280,
  })),
});

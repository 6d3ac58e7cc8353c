import type { Ledger } from '../ledger';
import { daysAgo } from '../neighbourhood/days';
import type { Words } from '../neighbourhood/language';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { orders } from '../trade/books';
import { orderIds } from '../trade/firstDay/orders';
import { aboutOrder, type Ticket } from './ticket';

export const ticketIds = {
  ratedLow: 52_101,
  cancelled: 52_102,
  rated: 52_103,
  solvedAgain: 52_104,
  waiting: 52_105,
  solved: 52_106,
  answered: 52_107,
};

const fromSupport = (days: number, body: Words) => ({
  created_at: daysAgo(days),
  body,
  incoming: false,
});
const fromLeader = (days: number, body: Words) => ({ ...fromSupport(days, body), incoming: true });

type Story = Omit<Ticket, 'leaderPhone' | 'conversations'> & Partial<Ticket> & { orderId?: number };

const stories = (): Story[] => [
  {
    ticket_id: ticketIds.ratedLow,
    cf_issue_level_1: 'APP_RELATED_HELP',
    subject: ['ऐप में कुछ ग़लत दिख रहा है', 'The app shows something wrong'],
    description_new: ['खोजने पर चाय नहीं मिलती।', 'The search finds no tea.'],
    conversations: [fromSupport(27, ['कृपया ऐप अपडेट करें।', 'Please update the app.'])],
    created_at: daysAgo(32),
    resolved_at: daysAgo(27),
    rating: 2,
    rating_date: daysAgo(26),
    reasons: ['TOO_SLOW'],
  },
  {
    ticket_id: ticketIds.cancelled,
    cf_issue_level_1: 'OTHER_HELP',
    subject: ['कोई और समस्या', 'Another problem'],
    description_new: ['दुकान का नाम बदलना है।', 'I want to rename my shop.'],
    created_at: daysAgo(21),
    cancelled_at: daysAgo(20.9),
  },
  {
    ticket_id: ticketIds.rated,
    cf_issue_level_1: 'PERSONAL_DETAILS_RELATED',
    subject: ['बैंक खाता बदलना है', 'Change my bank account'],
    description_new: ['नया खाता जुड़ नहीं रहा।', 'I cannot add my new account.'],
    conversations: [fromSupport(14, ['आपका खाता जोड़ दिया गया है।', 'Your account has been added.'])],
    created_at: daysAgo(15),
    resolved_at: daysAgo(14),
    rating: 5,
    rating_date: daysAgo(13.9),
  },
  {
    ticket_id: ticketIds.solvedAgain,
    cf_issue_level_1: 'COMMISSION_RELATED_HELP',
    subject: ['कमीशन नहीं मिला', 'My commission is missing'],
    description_new: ['इस ऑर्डर का कमीशन नहीं दिख रहा।', 'I cannot see this order’s commission.'],
    conversations: [fromSupport(1, ['कमीशन अब पासबुक में दिख रहा है।', 'The passbook shows it now.'])],
    orderId: orderIds.closedWindow,
    created_at: daysAgo(4),
    resolved_at: daysAgo(1),
    rating: 3,
    rating_date: daysAgo(3),
    edit_ticket: false,
  },
  {
    ticket_id: ticketIds.waiting,
    cf_issue_level_1: 'OTHER_HELP',
    subject: ['कोई और समस्या', 'Another problem'],
    description_new: ['क्या दुकान के लिए बोर्ड मिल सकता है?', 'Can I have a sign for my shop?'],
    created_at: daysAgo(3),
  },
  {
    ticket_id: ticketIds.solved,
    cf_issue_level_1: 'ORDER_RELATED_HELP',
    subject: ['सामान ख़राब या कम निकला', 'Goods were damaged or missing'],
    description_new: ['एक पैकेट फटा हुआ था।', 'One packet was torn.'],
    conversations: [
      fromSupport(0.8, [
        'माफ़ कीजिए। ऑर्डर के पेज से उसे लौटा सकते हैं।',
        'We are sorry. You can return it from the order’s page.',
      ]),
    ],
    orderId: orderIds.awaitingPickup,
    created_at: daysAgo(2),
    resolved_at: daysAgo(0.8),
  },
  {
    ticket_id: ticketIds.answered,
    cf_issue_level_1: 'ORDER_RELATED_HELP',
    subject: ['डिलीवरी में देरी हो रही है', 'A delivery is late'],
    description_new: ['ग्राहक सामान का इंतज़ार कर रहे हैं।', 'The customer is waiting for the goods.'],
    conversations: [
      fromSupport(0.02, [
        'हब से बात हो गई है। <b>आज शाम तक</b> जवाब देंगे।',
        'We have asked the hub, and will tell you <b>by this evening</b>.',
      ]),
      fromLeader(0.1, ['कोई ख़बर मिली?', 'Is there any news?']),
      fromSupport(0.9, ['हम पता कर रहे हैं।', 'We are looking into it.']),
    ],
    orderId: orderIds.late,
    created_at: daysAgo(1),
  },
];

/** The approved leader has tickets in every state. */
export const firstTickets = (ledger: Ledger): Ticket[] =>
  stories().map(({ orderId, ...ticket }) => ({
    leaderPhone: leaderPhones.approved,
    conversations: [],
    ...ticket,
    ...aboutOrder(ledger.open(orders).find(({ id }) => id === orderId)),
  }));

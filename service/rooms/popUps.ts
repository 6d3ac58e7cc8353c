/*
 * Builds the banners that pop up in a leader's app: one opens the list of best deals, the other
 * shares the leader's shop on WhatsApp. Both are drawn as posters in the reader's language, with
 * picture addresses based on the origin of the request. A suspended leader, or one without
 * customers, gets an empty list.
 */
import type { getAllBanners } from '../../src/api/pages';
import type { PopUpBanner } from '../../src/api/records/popUp';
import { pictureAddress } from '../media/addresses';
import type { Picture } from '../media/picture';
import { customersOf } from '../neighbourhood/customers';
import { isSuspended } from '../neighbourhood/leaders';
import { type Reader, readerOf } from '../neighbourhood/reader';
import { type ApiRoute, get } from '../operation';
import { BEST_DEALS_LIST } from '../pages/catalogue';

function popUpsFor({ leader, ledger, say, origin }: Reader): PopUpBanner[] {
  // They are offers to pass on: of no use to a leader who has nobody to sell to.
  if (isSuspended(leader.record) || customersOf(ledger, leader.phone).length === 0) return [];

  // The size is spread last, so it holds for every poster whatever the picture says. At 540 by 720
  // the posters stand upright in the proportion 3 to 4.
  const poster = (picture: Picture) =>
    pictureAddress(origin, { ...picture, width: 540, height: 720 });
  // Ends in a space because the link follows directly. Only this text is URL-encoded; the marker
  // after it is added as it stands, since encoding would turn its dollar signs into %24 and the
  // marker would no longer read the same.
  const invitation = say('मेरी दुकान देखें: ', 'Visit my shop: ');

  // The type decides the shape of the parameters: an internal banner names a screen and its
  // payload, an external one carries a link template. Each banner needs its own id and its own
  // number of showings in a day.
  return [
    {
      id: 1,
      num_of_times_in_day: 2,
      banner_url: poster({
        title: say('आज की सबसे बड़ी बचत आ गई', "Today's best deals are in"),
        subtitle: say('घर का सामान, बाज़ार से सस्ता', 'Household goods below market prices'),
        badge: say('अभी देखें', 'See them now'),
        motif: 'basket',
      }),
      clickable: true,
      options: {
        type: 'internal',
        params: { screen: 'DynamicCMSListing', payload: { entityId: BEST_DEALS_LIST } },
      },
    },
    {
      id: 2,
      num_of_times_in_day: 1,
      banner_url: poster({
        title: say('पड़ोस को दुकान दिखाएं', 'Show the neighbours your shop'),
        subtitle: say('हर ऑर्डर पर कमीशन पाएं', 'Earn commission on every order'),
        badge: say('व्हाट्सएप पर भेजें', 'Send on WhatsApp'),
        motif: 'chat',
        colours: 'leaf',
      }),
      clickable: true,
      options: {
        type: 'external',
        params: {
          isDynamic: true,
          linking_template: `whatsapp://send?text=${encodeURIComponent(invitation)}$$app_share_app_link`,
        },
      },
    },
  ];
}

/**
 * The list is wrapped in a data field, which is there even when the list is empty.
 */
export const popUpRoutes: ApiRoute[] = [
  get<typeof getAllBanners>('/leader/banners').answer((call) => ({
    data: popUpsFor(readerOf(call)),
  })),
];

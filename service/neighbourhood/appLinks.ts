import { readSettings } from '../../src/platform/settings/readSettings';

export const APPLINK_PREFIX = readSettings({}).APPLINK_PREFIX;

/** Where customers find a leader's shop. */
export const shopLinkOf = (leaderId: number) => `https://shop.pelorin.example/${leaderId}`;

const campaign = (utm_source: string, utm_medium: string, utm_campaign: string) => ({
  utm: { utm_source, utm_medium, utm_campaign, utm_content: '' },
  vendor: 'pelorin',
});

/** The short links that were sent out. A hash has twelve characters. */
export const appLinks = [
  {
    hash: 'myOrders0001',
    nav_screen: 'OrdersList',
    nav_params: {},
    ...campaign('sms', 'transactional', 'order_updates'),
  },
  {
    hash: 'language0001',
    nav_screen: 'LanguageSelection',
    nav_params: {},
    ...campaign('whatsapp', 'broadcast', 'app_in_english'),
  },
  {
    hash: 'address00001',
    nav_screen: 'TLAddress',
    nav_params: { source: 'applink' },
    ...campaign('sms', 'reminder', 'complete_address'),
  },
  {
    hash: 'community001',
    nav_screen: 'Timeline',
    nav_params: {},
    ...campaign('whatsapp', 'share', 'wall_post'),
  },
  {
    hash: 'joinSunita01',
    nav_screen: null,
    nav_params: {},
    data: { teamLeaderId: 1 },
    ...campaign('whatsapp', 'referral', 'leader_referral'),
  },
];

/** The short link with which a leader invites others to open a shop. */
export const invitationOf = (teamLeaderId: number) => ({
  hash: `join${String(teamLeaderId).padStart(8, '0')}`,
  nav_screen: null,
  nav_params: {},
  data: { teamLeaderId },
  ...campaign('whatsapp', 'referral', 'leader_referral'),
});

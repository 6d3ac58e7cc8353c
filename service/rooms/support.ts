import type { LeaderUser } from '../../src/api/records/leader';
import { sayTo } from '../neighbourhood/language';
import { isSuspended } from '../neighbourhood/leaders';
import { signedInLeader } from '../neighbourhood/sessions';
import { get, refuse, type Route } from '../router';

const ROOT_LIST = 'PL_MAIN_LIST_V3';

const row = (dataValue: string, nextAction: string, title: string) => ({
  title,
  render: 'LIST_ITEM',
  nextAction,
  nextId: '',
  dataKey: 'ISSUE_TYPE',
  dataValue,
  createTicket: nextAction === 'EXIT',
});

function rootList(record: LeaderUser) {
  const say = sayTo(record);
  const account = [
    row('CHANGE_ADDRESS', 'CHANGE_ADDRESS', say('पता बदलना है', 'Change my address')),
    row('BANK_DETAILS', 'UPDATE_BANK_DETAILS', say('बैंक खाता बदलना है', 'Change my bank account')),
    row('KYC', 'CHANGE_KYC', say('KYC करनी है', 'Complete my KYC')),
  ];
  if (isSuspended(record)) {
    const title = say('मेरा अकाउंट सस्पेंड है', 'My account is suspended');
    account.unshift(row('ACCOUNT_SUSPENDED', 'EXIT', title));
  }
  const other = [row('APP_RELATED_HELP', 'EXIT', say('ऐप में दिक़्क़त है', 'Trouble with the app'))];
  return {
    title: say('सहायता', 'Help'),
    render: 'LIST',
    children: [
      { title: say('मेरा अकाउंट', 'My account'), render: 'SECTION', data: account },
      { title: say('कुछ और', 'Something else'), render: 'SECTION', data: other },
    ],
  };
}

export const supportRoutes: Route[] = [
  get('/support/v2/pl/config', (call) => {
    const { record } = signedInLeader(call);
    if (call.query.id !== ROOT_LIST) refuse(501, "The local service doesn't know this help page.");
    return { config: rootList(record), tickets: [] };
  }),
];

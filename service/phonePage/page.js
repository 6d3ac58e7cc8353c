/*
 * Wires up the phone page: it binds the forms to the local service, loads the app into its frame
 * and starts the followers. These poll on without end, so they are started and not awaited.
 */
import { showGroups } from './groups.js';
import { followCalls, followLeaders } from './leaders.js';
import { followOrders } from './orders.js';
import { followPapers } from './papers.js';
import { followPhoneBook } from './phoneBook.js';
import { followPosts } from './posts.js';
import { local, onSubmit, restartApp } from './shared.js';
import { followTickets } from './tickets.js';
import { followTraffic } from './traffic.js';

// `answer` comes from the button that submitted the form, and the number from the field that
// `followCalls` fills.
onSubmit('call', ({ answer }) =>
  local('POST', `calls/${document.getElementById('callee').value}`, {
    accept: answer === 'accept',
  }),
);
onSubmit('link', ({ url }) => local('POST', 'inbox', { kind: 'link', url }));
onSubmit('push', ({ data }) => local('POST', 'push', { data: JSON.parse(data) }));
// Fields that aren't valid JSON throw before anything is sent, and the message shows on the page.
onSubmit('record', async ({ phone, fields }) => {
  await local('PUT', `leaders/${encodeURIComponent(phone)}`, JSON.parse(fields));
  restartApp();
});
// The service is reset first, so a failure leaves the browser's storage untouched. The frame
// shares this page's origin and so its storage; the reload then restarts the app and the followers
// together.
onSubmit('reset', async () => {
  await local('POST', 'reset');
  localStorage.clear();
  location.reload();
});

document.getElementById('phone').src = `/app/${location.search}`;
// Hindi names that are drawn while their font still loads can stay empty boxes.
void document.fonts.load('1em Hindi');
showGroups();
followLeaders();
followOrders();
followPapers();
followPosts();
followTickets();
followCalls();
followPhoneBook();
followTraffic();

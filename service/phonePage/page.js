import { element, local } from './shared.js';
import { followTraffic } from './traffic.js';

const phone = document.getElementById('phone');
const problem = document.getElementById('problem');

const restartApp = () => (phone.src = '/app/');

async function listLeaders() {
  const leaders = await local('GET', 'leaders');
  const row = ({ phone, story, name }) =>
    element('tr', ...[phone, story, name].map((text) => element('td', text ?? '')));
  document.getElementById('leaders').replaceChildren(...leaders.map(row));
}

function onSubmit(id, act) {
  document.getElementById(id).addEventListener('submit', async (event) => {
    event.preventDefault();
    problem.value = '';
    try {
      await act(Object.fromEntries(new FormData(event.target)));
    } catch (error) {
      problem.value = error.message;
    }
  });
}

onSubmit('link', ({ url }) => local('POST', 'inbox', { kind: 'link', url }));
onSubmit('push', ({ data }) => local('POST', 'push', { data: JSON.parse(data) }));
onSubmit('record', async ({ phone, fields }) => {
  await local('PUT', `leaders/${encodeURIComponent(phone)}`, JSON.parse(fields));
  await listLeaders();
  restartApp();
});
onSubmit('reset', async () => {
  await local('POST', 'reset');
  localStorage.clear();
  location.reload();
});

phone.src = `/app/${location.search}`;
listLeaders();
followTraffic();

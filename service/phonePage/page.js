import { followCalls, followLeaders } from './leaders.js';
import { local } from './shared.js';
import { followTraffic } from './traffic.js';

const phone = document.getElementById('phone');
const problem = document.getElementById('problem');

const restartApp = () => (phone.src = '/app/');

async function attempt(act) {
  problem.value = '';
  try {
    await act();
  } catch (error) {
    problem.value = error.message;
  }
}

function onSubmit(id, act) {
  document.getElementById(id).addEventListener('submit', (event) => {
    event.preventDefault();
    attempt(() => act(Object.fromEntries(new FormData(event.target, event.submitter))));
  });
}

async function approve(number) {
  await local('POST', `leaders/${number}/approval`);
  restartApp();
}

onSubmit('call', ({ answer }) =>
  local('POST', `calls/${document.getElementById('callee').value}`, {
    accept: answer === 'accept',
  }),
);
onSubmit('link', ({ url }) => local('POST', 'inbox', { kind: 'link', url }));
onSubmit('push', ({ data }) => local('POST', 'push', { data: JSON.parse(data) }));
onSubmit('record', async ({ phone, fields }) => {
  await local('PUT', `leaders/${encodeURIComponent(phone)}`, JSON.parse(fields));
  restartApp();
});
onSubmit('reset', async () => {
  await local('POST', 'reset');
  localStorage.clear();
  location.reload();
});

phone.src = `/app/${location.search}`;
followLeaders((number) => attempt(() => approve(number)));
followCalls();
followTraffic();

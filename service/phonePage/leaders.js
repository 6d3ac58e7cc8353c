import { element, local, POLL_MS } from './shared.js';

const call = document.getElementById('call');

/** Draws the answer anew whenever it changes, so that a selected number stays selected. */
async function follow(address, draw) {
  let drawn;
  for (;;) {
    const answer = await local('GET', address).catch(() => undefined);
    if (answer && JSON.stringify(answer) !== drawn) {
      drawn = JSON.stringify(answer);
      draw(answer);
    }
    await new Promise((resolve) => setTimeout(resolve, POLL_MS));
  }
}

export function followLeaders(onApprove) {
  const approveButton = (phone) =>
    Object.assign(element('button', 'Approve'), { onclick: () => onApprove(phone) });
  const row = ({ phone, name, story, awaitsApproval }) =>
    element(
      'tr',
      element('td', phone),
      element('td', name ?? ''),
      element('td', story, ...(awaitsApproval ? [approveButton(phone)] : [])),
    );
  follow('leaders', (leaders) =>
    document.getElementById('leaders').replaceChildren(...leaders.map(row)),
  );
}

export function followCalls() {
  follow('calls', (ringing) => {
    call.hidden = ringing.length === 0;
    document.getElementById('callee').value = ringing.at(-1)?.phone ?? '';
  });
}

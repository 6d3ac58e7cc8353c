/*
 * Keeps the table of leaders and the panel of the ringing call up to date by polling the local
 * service.
 */
import { actionButton, element, follow, local, restartApp } from './shared.js';

const call = document.getElementById('call');

const approveButton = (phone) =>
  actionButton('Approve', async () => {
    // Awaited, so that the app starts again only once the approval has gone through; a failure
    // skips the restart.
    await local('POST', `leaders/${phone}/approval`);
    restartApp();
  });

export function followLeaders() {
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
  // The last call in the list fills `callee`, which the call form in `page.js` reads for its
  // address. With no calls the panel hides and the field is emptied.
  follow('calls', (ringing) => {
    call.hidden = ringing.length === 0;
    document.getElementById('callee').value = ringing.at(-1)?.phone ?? '';
  });
}

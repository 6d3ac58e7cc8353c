/**
 * Common tools of the phone page: making elements, calling the local service, polling it, and
 * showing what went wrong. `POLL_MS` is the pause after each round, so a slow answer delays the
 * next request and the two never overlap.
 */
export const POLL_MS = 500;

export function element(tag, ...children) {
  const made = document.createElement(tag);
  made.append(...children);
  return made;
}

/**
 * Without a body, `JSON.stringify` gives undefined and fetch sends none, as a GET requires.
 */
export async function local(method, address, body) {
  const response = await fetch(`/_local/${address}`, { method, body: JSON.stringify(body) });
  const answer = await response.json();
  if (!response.ok) throw new Error(answer.message);
  return answer;
}

/** Draws the answer anew whenever it changes, so that a selected number stays selected. */
export async function follow(address, draw) {
  let drawn;
  for (;;) {
    // A failed poll counts as no answer: the last drawing stays and the next round tries again.
    const answer = await local('GET', address).catch(() => undefined);
    if (answer && JSON.stringify(answer) !== drawn) {
      drawn = JSON.stringify(answer);
      draw(answer);
    }
    await new Promise((resolve) => setTimeout(resolve, POLL_MS));
  }
}

export const restartApp = () => (document.getElementById('phone').src = '/app/');

async function attempt(act) {
  const problem = document.getElementById('problem');
  problem.value = '';
  try {
    await act();
  } catch (error) {
    problem.value = error.message;
  }
}

export const actionButton = (label, act) =>
  Object.assign(element('button', label), { onclick: () => attempt(act) });

/**
 * Passing the submitter adds the name and value of the pressed button to the fields.
 */
export function onSubmit(id, act) {
  document.getElementById(id).addEventListener('submit', (event) => {
    event.preventDefault();
    attempt(() => act(Object.fromEntries(new FormData(event.target, event.submitter))));
  });
}

import { element } from './shared.js';

const groups = [...document.querySelectorAll('[data-group]')];

/** One group of controls shows at a time, so that the page fits however many there are. */
export function showGroups() {
  const buttons = groups.map((group, index) =>
    Object.assign(element('button', group.dataset.group), { onclick: () => show(index) }),
  );
  function show(chosen) {
    groups.forEach((group, index) => {
      group.hidden = index !== chosen;
      buttons[index].ariaPressed = String(index === chosen);
    });
  }
  document.querySelector('#groups nav').replaceChildren(...buttons);
  show(0);
}

/*
 * Lists the posts that the service reports, with their attachments as links, and has a button to
 * approve each.
 */
import { actionButton, element, follow, local } from './shared.js';

const link = ({ type, url }) =>
  Object.assign(element('a', type), { href: url, target: '_blank', rel: 'noreferrer' });

const row = ({ uuid, author, text, attachments }) =>
  element(
    'tr',
    element('td', author),
    element('td', text, ...attachments.flatMap((one) => [' ', link(one)])),
    element(
      'td',
      actionButton('Approve', () => local('POST', `posts/${uuid}/approve`)),
    ),
  );

export function followPosts() {
  follow('posts', (posts) => document.getElementById('posts').replaceChildren(...posts.map(row)));
}

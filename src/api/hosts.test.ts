import { isOwnPage, isServiceHost } from './hosts';

jest.mock('@/platform/settings', () => ({
  baseURL: 'https://api.pelorin.example/v1',
  publicSiteBaseURL: 'https://www.pelorin.example',
  staticPageBaseURL: 'https://static.pelorin.example/app',
  servicePageHosts: ['Pages.pelorin.example', 'localhost:4100'],
}));

test.each([
  ['https://api.pelorin.example', true],
  ['HTTPS://PAGES.pelorin.example:443/about?x=1', true],
  ['http://localhost:4100/pages', true],
  ['http://localhost:4101/pages', false],
  ['http://api.pelorin.example/', false],
  ['https://api.pelorin.example:8443/', false],
  ['https://api.pelorin.example.evil.example/', false],
  ['https://evil-api.pelorin.example/', false],
  ['https://api.pelorin.example@evil.example/', false],
  ['https://api.pelorin.example:1@evil.example/', false],
  ['https://evil.example\\@api.pelorin.example/', false],
  ['https://evil.example/https://api.pelorin.example', false],
  ['//api.pelorin.example/', false],
  ['', false],
])('%s: %s', (address, isOurs) => {
  expect(isServiceHost(address)).toBe(isOurs);
});

test.each([
  ['https://api.pelorin.example/page', true],
  ['https://WWW.pelorin.example/about', true],
  ['https://static.pelorin.example', true],
  ['http://www.pelorin.example/about', false],
  ['https://www.pelorin.example.evil.example/', false],
  ['about:blank', false],
])('the page %s is our own: %s', (address, isOurs) => {
  expect(isOwnPage(address)).toBe(isOurs);
});

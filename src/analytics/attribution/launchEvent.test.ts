/**
 * Checks the single launch event for app links, other links, a link that can't be decoded, and
 * launches without a link.
 */
const PREFIX = 'https://link.pelorin.example/';
/**
 * Twelve characters after the prefix mark an app link; the address with eleven gets no utm_source.
 */
const LINK = `${PREFIX}twelve_chars`;

jest.mock('@/api/startUp', () => ({
  getApplinkData: async (hash: string) =>
    hash === 'twelve_chars' ? { data: { data: { utm: { utm_source: 'sms' } } } } : undefined,
}));

test.each([
  [`pl-app://${LINK}?a=x%2520y`, '', { a: 'x y', utm_source: 'sms', url: `${LINK}?a=x y` }],
  [`${LINK}?utm_source=own`, '', { utm_source: 'own', url: `${LINK}?utm_source=own` }],
  [`${PREFIX}unknown_hash`, '', { utm_source: 'applinks', url: `${PREFIX}unknown_hash` }],
  [`${PREFIX}eleven_char`, '', { url: `${PREFIX}eleven_char` }],
  ['pelorin-leader://pz?off=50%', '', { url: 'pelorin-leader://pz?off=50%' }],
  [null, 'hash=abc&a=x%20y', { hash: 'abc', a: 'x%20y', utm_source: 'applinks', url: null }],
  [null, '', { url: null }],
])('a launch by %p with the referrer "%s" is reported once', async (link, referrer, payload) => {
  // The tested module remembers that it has reported, so each case needs a fresh copy. The imports
  // must follow the reset, or the spies would sit on other instances than the tested code uses.
  jest.resetModules();
  const { links } = await import('@/platform/links');
  const { getInstallReferrerAsync } = await import('expo-application');
  const { outbox } = await import('../../../testing/outbox');
  const { logAppLaunchCustom } = await import('./launchEvent');
  jest.spyOn(links, 'getInitialURL').mockResolvedValue(link);
  jest.mocked(getInstallReferrerAsync).mockResolvedValue(referrer);

  await Promise.all([logAppLaunchCustom(), logAppLaunchCustom()]);

  expect(outbox('event')).toEqual([{ name: 'APP_LAUNCHED_CUSTOM', payload }]);
});

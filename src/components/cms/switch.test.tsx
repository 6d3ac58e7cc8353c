/*
 * Tests how an entity's type, fields and surroundings choose the widget that draws it. The
 * registry is given a table of probes that show their own name and keep their inputs, so a test
 * can read both the choice and what was passed on. `CmsPage` is real, which lets nesting and
 * paging run as they do in use. The first group draws entities in hand, and the second fetches one
 * by id through `CmsEntityLoader`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';

import { startCrashReports } from '@/analytics/crashReports';
import type { CmsEntity } from '@/api/records/entity';
import type { ScreenName } from '@/routes/tree';
import { setSelectedContact } from '@/store/slices/customer';

import { outbox } from '../../../testing/outbox';
import { reachListEnd, renderEntity } from '../../../testing/pages';
import { renderScreen } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { CmsEntityLoader } from './CmsEntityLoader';
import { CmsPage } from './CmsPage';
import { loadWidgets, provideWidgets } from './registry';
import type { WidgetName, WidgetProps, WidgetTable } from './types';

const remote = withLocalService();

/**
 * Widgets left out of this list have no entry in the table, which one case below relies on.
 */
const NAMES: WidgetName[] = [
  'Banner',
  'BannerListHorizontalItem',
  'HeaderBanner',
  'LeaderReferLink',
  'NxMBannerTile',
  'ProductList',
  'RRDInfoCard',
  'SkuListPage',
  'VideoBanner',
  'VideoListingItem',
  'WhatsappMsgBanner',
];

/** Each widget shows its name and keeps its inputs. */
const probe = (name: string) =>
  function Probe(inputs: WidgetProps) {
    // Spreading an object gets `inputs` past the type check, as `Text` has no such prop. The
    // queries can then read it from the drawn element.
    return (
      <Text testID="widget" {...{ inputs }}>
        {name}
      </Text>
    );
  };

function Broken(): never {
  throw new Error('Broken widget');
}

/**
 * The last entries are no probes: the real page draws its children through the registry, and
 * `WebEntity` throws to show what one failing child does to its neighbours.
 */
const table: WidgetTable = {
  ...Object.fromEntries(NAMES.map((name) => [name, probe(name)])),
  CmsPage,
  WebEntity: Broken,
};
// The source must be set before `loadWidgets` runs. The registry keeps the table once it has come,
// so one load serves all the tests.
provideWidgets(async () => table);
beforeAll(loadWidgets);

/**
 * Joins the names in drawing order with commas, so the empty text means that no probe was drawn.
 */
const drawn = () =>
  screen
    .queryAllByTestId('widget')
    .map(({ props }) => props.children)
    .join();
const inputs = () => screen.getByTestId('widget').props.inputs;

describe('an entity in hand', () => {
  const message = { sub_type: 'whatsapp_msg_banner' };

  // The rows fix the precedence. A grid tile beats all else here, and a message keeps its widget
  // within a row. `allow_fullscreen` makes a video even as null or 0, and even when nested in
  // `data`; such a banner goes to the row first, then to the training list, then to `VideoBanner`.
  // The sub-type decides after that, and `{}` ends at `Banner`.
  test.each<[WidgetProps, WidgetName]>([
    [{ fromNxM: true, fromBannerListHorizontal: true, allow_fullscreen: false }, 'NxMBannerTile'],
    [{ allow_fullscreen: null, sub_type: 'header_banner' }, 'VideoBanner'],
    [{ data: { allow_fullscreen: 0 } }, 'VideoBanner'],
    [
      { allow_fullscreen: false, fromBannerListHorizontal: true, fromTrainingVideoListing: true },
      'BannerListHorizontalItem',
    ],
    [{ ...message, fromBannerListHorizontal: true }, 'WhatsappMsgBanner'],
    [{ ...message, allow_fullscreen: false, fromTrainingVideoListing: true }, 'VideoListingItem'],
    [{ sub_type: 'header_banner' }, 'HeaderBanner'],
    [message, 'WhatsappMsgBanner'],
    [{}, 'Banner'],
  ])('a banner with %j is drawn by %s', async (fields, name) => {
    await renderEntity({ type: 'BANNER', ...fields });
    expect(drawn()).toBe(name);
  });

  // A product list is a page of its own on the listing route, but a block on a root route or
  // inside a page. "constructor" guards against a lookup that finds what plain objects inherit,
  // and "GROUP_BUY" has no widget in this table.
  test.each<[ScreenName, WidgetProps, string]>([
    ['Home', { type: 'SKU_LIST' }, 'ProductList'],
    ['Sav lo', { type: 'SKU_LIST' }, 'ProductList'],
    ['DynamicCMSListing', { type: 'SKU_LIST' }, 'SkuListPage'],
    ['DynamicCMSListing', { type: 'PAGE', list_items: [{ type: 'SKU_LIST' }] }, 'ProductList'],
    ['Home', { type: 'banner' }, ''],
    ['Home', { type: 'constructor' }, ''],
    ['Home', { type: 'GROUP_BUY' }, ''],
  ])('on %s, %j draws %p', async (route, entity, name) => {
    await remote.signIn();
    await renderEntity(entity, { route });
    await act(remote.quiet);
    expect(drawn()).toBe(name);
  });

  test('the item’s own fields beat its data', async () => {
    await renderEntity({
      type: 'BANNER',
      pl_title: 'own',
      data: { pl_title: 'nested', link: 'x' },
    });
    expect(inputs()).toMatchObject({ pl_title: 'own', link: 'x' });
  });

  // Four children in hand give the offset 4, though one is null and one fails. The next reply adds
  // two, null included, for the offset 6. Skipping null in the count would ask for the wrong
  // records.
  test('a page stands around null, repeated and failing children, and counts them all', async () => {
    // Silences the expected errors and also keeps them, so that the end of the test can look for
    // React's complaint about repeated keys.
    const warnings = jest.spyOn(console, 'error').mockImplementation(() => {});
    startCrashReports();
    const twice = { cms_item_id: 5, type: 'BANNER' };
    await remote.signIn();
    await remote.answer({ method: 'GET', path: '/cms/item', body: { list_items: [null, twice] } });
    // A reply without children ends the list: the page reaches its end three times below, but two
    // requests are expected.
    await remote.answer({ method: 'GET', path: '/cms/item', body: {} });
    await renderEntity({
      type: 'PAGE',
      cms_item_id: 7,
      list_items: [twice, null, { type: 'WEB_ENTITY' }, twice],
    });

    for (let times = 0; times < 3; times++) {
      await reachListEnd();
      await act(remote.quiet);
    }
    expect((await remote.requests('/cms/item')).map(({ query }) => query)).toMatchObject([
      { id: '7', offset: '4', limit: '15', isRoot: 'false' },
      { id: '7', offset: '6', limit: '15' },
    ]);
    await waitFor(() => expect(drawn()).toBe('Banner,Banner,Banner'));
    expect(JSON.stringify(outbox('crash'))).toContain('Broken widget');
    expect(JSON.stringify(warnings.mock.calls)).not.toContain('same key');
  });

  // The chosen customer appears when the listing route and a product list come together; either
  // alone isn't enough. Null stands first to show that the search for a product list passes over
  // it.
  test.each<[ScreenName, string, boolean]>([
    ['DynamicCMSListing', 'SKU_LIST', true],
    ['DynamicCMSListing', 'BANNER', false],
    ['Home', 'SKU_LIST', false],
  ])('on %s, a page with a %s shows the chosen customer: %p', async (route, type, isShown) => {
    await remote.signIn();
    const after = [setSelectedContact({ user_id: 1, user_name: 'Asha' })];
    await renderEntity({ type: 'PAGE', list_items: [null, { type }] }, { route, after });
    await act(remote.quiet);
    expect(!!screen.queryByText('Asha')).toBe(isShown);
  });

  // The body is given as text to make it broken JSON. Taking it for an empty page would end the
  // list silently, so another try must be offered.
  test('a next page that was cut short is not the end', async () => {
    await remote.signIn({ language: 'en' });
    await remote.answer({ method: 'GET', path: '/cms/item', body: '{"list_it' });
    await renderEntity({ type: 'PAGE', cms_item_id: 7, list_items: [{ type: 'BANNER' }] });
    await reachListEnd();
    await act(remote.quiet);
    expect(await screen.findByText(/try again/i)).toBeOnTheScreen();
  });

  test('a page that began without children asks for none', async () => {
    await renderEntity({ type: 'PAGE', cms_item_id: 7 });
    await reachListEnd();
    await act(remote.quiet);
    expect(await remote.requests('/cms/item')).toEqual([]);
  });
});

describe('an entity by its id', () => {
  // `given` is spread after the id, so a test may replace the 9.
  function openLoader(route: ScreenName, given: ComponentProps<typeof CmsEntityLoader>) {
    const Page = () => <CmsEntityLoader id={9} {...given} />;
    return renderScreen(route, { draw: Page });
  }

  // Waits for the service to fall quiet and returns the query of each request, whose values are
  // text.
  async function load(route: ScreenName, body: CmsEntity, given: WidgetProps = {}) {
    await remote.signIn();
    await remote.answer({ method: 'GET', path: '/cms/item', body });
    await openLoader(route, given);
    await act(remote.quiet);
    return (await remote.requests('/cms/item')).map(({ query }) => query);
  }

  // `isRoot` from the caller is overruled: the listing route sends "false" although true was
  // given, and the cart sends "true" unasked. The limit is the caller's `item_limit`, or else 10.
  test.each<[ScreenName, WidgetProps, object, WidgetName]>([
    ['ConfirmOrder', { item_limit: 4 }, { limit: '4', isRoot: 'true' }, 'ProductList'],
    ['DynamicCMSListing', { isRoot: true }, { limit: '10', isRoot: 'false' }, 'SkuListPage'],
  ])('on %s the route alone decides what is root', async (route, given, query, name) => {
    expect(await load(route, { type: 'SKU_LIST' }, given)).toMatchObject([{ id: '9', ...query }]);
    expect(drawn()).toBe(name);
  });

  // The fetched type picks the widget, so the caller's `allow_fullscreen` doesn't make it a video.
  // In the inputs the caller's fields win, hence the type PAGE on a widget chosen for BANNER.
  test('the entity chooses the widget, which sees the caller’s inputs', async () => {
    await load('Home', { type: 'BANNER', link: 'x' }, { type: 'PAGE', allow_fullscreen: false });
    expect(drawn()).toBe('Banner');
    expect(inputs()).toMatchObject({ type: 'PAGE', link: 'x', fromCart: false, routeName: 'Home' });
  });

  test('a product list shows three skeletons, until its load fails', async () => {
    await remote.signIn();
    await remote.answer({ method: 'GET', path: '/cms/item', status: 404 });
    await openLoader('Home', { type: 'SKU_LIST' });
    // The caller's type is all the loader knows before the reply, so it has to be given for the
    // skeletons to appear. They are counted before the service falls quiet.
    expect(screen.getAllByTestId('product-card-skeleton')).toHaveLength(3);
    await act(remote.quiet);
    expect(screen.queryByTestId('product-card-skeleton')).toBeNull();
    expect(screen.getByRole('button')).toBeOnTheScreen();
  });

  // Null is valid JSON but no entity, so it must be treated like the broken reply. The second
  // answer serves the retry.
  test.each([['{"type":"BAN'], [null]])(
    'a whole screen offers another try after %j',
    async (body) => {
      await remote.signIn();
      await remote.answer({ method: 'GET', path: '/cms/item', body });
      await remote.answer({ method: 'GET', path: '/cms/item', body: { type: 'BANNER' } });
      await openLoader('DynamicCMSListing', { fillsScreen: true });
      fireEvent.press(await screen.findByRole('button', { name: 'दुबारा कोशिश करें' }));
      await act(remote.quiet);
      expect(drawn()).toBe('Banner');
    },
  );

  // `RRDInfoCard` is among the probes, so its name would show if the loader drew it for this type.
  test('the day’s overview is not drawn this way', async () => {
    await load('Home', { type: 'RRD_OVERVIEW' });
    expect(drawn()).toBe('');
  });
});

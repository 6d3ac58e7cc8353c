import { act, screen } from '@testing-library/react-native';

import { Typography } from '@/components/ui/text/Typography';
import { setTeamLeaderDetails } from '@/store/slices/auth';

import { renderWithStore } from '../../testing/render';
import { startStore } from '../../testing/store';
import { t, useT } from '.';
import { en } from './en';
import { hi } from './hi';
import { fillPlaceholders, type TextParams } from './lookup';

const LEAVE = 'screens/Vacation/components/BottomSheet/sVacation';

async function speak(language: string | undefined) {
  const { store } = await startStore();
  store.dispatch(setTeamLeaderDetails({ language }));
}

test.each([
  ['en', 'common/ok', 'Ok'],
  ['hi', 'common/ok', 'ठीक है'],
  ['ta', 'common/ok', 'ठीक है'],
  [undefined, 'common/ok', 'ठीक है'],
  ['en', 'common/ok/more', 'Ok'],
  ['en', 'navConfig/requestedItems', ' Requested Items'],
  ['en', 'common', ''],
  ['en', 'common//ok', ''],
  ['en', '', ''],
  ['en', 'constructor/name', ''],
  ['en', 'screens/GroupBuyDetails/index/goHome', ''],
])('in language %s, "%s" reads "%s"', async (language, path: string, text) => {
  await speak(language);
  expect(t(path)).toBe(text);
});

test('a literal path has to exist, one built at run time passes the type check', async () => {
  await speak('en');
  const month: string = 'March';
  expect(t(`components/ShareLeaderStore/${month}`)).toBe('March');
  // @ts-expect-error -- no such text
  expect(t('components/ShareLeaderStore/march')).toBe('');
});

test.each<[string, TextParams, string]>([
  ['$$n of $$n', { n: 0 }, '0 of 0'],
  ['$$nameG', { name: 'Asha' }, 'AshaG'],
  ['Hi $$name', { name: '$& $$ $1' }, 'Hi $& $$ $1'],
  ['Hi $$name$$n', { name: undefined, n: null }, 'Hi '],
  ['Hi $$name', { other: 1 }, 'Hi $$name'],
  ['$$a $$b', { a: '$$b', b: 2 }, '2 2'],
  ['$$a $$b', { b: 2, a: '$$b' }, '$$b 2'],
])('"%s" with %j reads "%s"', (text, params, filled) => {
  expect(fillPlaceholders(text, params, '$')).toBe(filled);
});

test('an element stands in place of its marked word', async () => {
  await speak('hi');
  const date = <Typography>10 मई</Typography>;
  expect(t(LEAVE, { tagContainer: 'tags', tags: { date } })).toEqual([
    '',
    expect.objectContaining({ props: date.props }),
    ' की छुट्टी में बदलाव करें ',
  ]);
});

test('both languages of a text have the same placeholders', () => {
  const texts = (node: object | string): string[] =>
    typeof node === 'string'
      ? [node]
      : Object.entries(node)
          .sort(([a], [b]) => a.localeCompare(b))
          .flatMap(([, child]) => texts(child));
  // A capital at the end is a letter that follows the value, as in "$$nameG".
  const placeholders = (text: string) => String(text.match(/\$\$\w*[a-z]/g)?.sort());
  const hindi = texts(hi);

  const differing = texts(en).filter(
    (text, index) => text && hindi[index] && placeholders(text) !== placeholders(hindi[index]),
  );
  expect(differing).toEqual([]);
});

test('a mounted component follows a change of language', async () => {
  function Label() {
    const t = useT();
    return <Typography>{t(LEAVE, { date: '10' })}</Typography>;
  }
  const store = await renderWithStore(<Label />);
  expect(screen.getByText('10 की छुट्टी में बदलाव करें')).toBeTruthy();

  act(() => void store.dispatch(setTeamLeaderDetails({ language: 'en' })));
  expect(screen.getByText("10's vacation")).toBeTruthy();
});

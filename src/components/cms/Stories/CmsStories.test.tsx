import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { miscWatchers } from '@/effects/misc';
import { setData } from '@/platform/storage';
import { updateViewedStories } from '@/store/slices/misc';
import { colors } from '@/theme/colors';

import { outbox } from '../../../../testing/outbox';
import { renderEntity, withWidgets } from '../../../../testing/pages';
import { shownRoute } from '../../../../testing/screen';

withWidgets();

const lists = ['A', 'B', 'C', 'D'].map((name, index) => ({
  cms_item_id: String(index + 1),
  data: { pl_title: ` ${name} `, cx_title: `List ${name}` },
}));

const order = () =>
  screen
    .getAllByText(/^[A-D]$/)
    .map(({ props }) => props.children)
    .join('');

async function renderRow() {
  await setData('cmsViewedStories', [4, 2]);
  const list_items = [null, { cms_item_id: 9 }, ...lists];
  const store = await renderEntity(
    { type: 'CMS_STORIES', list_items },
    { effects: [miscWatchers] },
  );
  await waitFor(() => expect(order()).toBe('ACBD'));
  return store;
}

test('watched lists are grey and last, the one just watched first among them', async () => {
  const store = await renderRow();
  expect(screen.getAllByRole('button')).toHaveLength(4);
  expect(screen.getByText('A')).toHaveStyle({ color: colors.black });
  await act(async () => store.dispatch(updateViewedStories([1])));
  expect(order()).toBe('CABD');
  expect(screen.getByText('A')).toHaveStyle({ color: colors.lightMediumBlack });
});

test('a tap opens the viewer on that list, with the lists in their drawn order', async () => {
  await renderRow();
  await act(async () => fireEvent.press(screen.getByText('C')));
  expect(outbox('event')).toMatchObject([
    { name: 'Story Clicked', payload: { list_name: 'List C', list_position: 1 } },
  ]);
  expect(shownRoute()).toMatchObject({
    name: 'Story',
    params: { cmsIds: ['1', '3', '2', '4'].map((id) => ({ id })), list_position: 1 },
  });
});

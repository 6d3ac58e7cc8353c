import { act, fireEvent, screen } from '@testing-library/react-native';

import { selectSnackbar } from '@/store/slices/snackbar';

import { openRoutes } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { press, supportDesk } from '../../../testing/support';

const remote = withLocalService();
const open = supportDesk(remote);

const SUBMIT = '/leader/submit-poll-form-responses';
const question = (poll_id: number) => ({
  poll_id,
  type: 'SUBJECTIVE_QUESTION',
  question: `Q${poll_id}`,
});

test('every drawn question needs a touch; the trimmed answers go out once, and outlast a failure', async () => {
  const body = [
    { poll_id: 1, type: 'RATING_POLL', pl_title: '100%+sure' },
    question(2),
    question(3),
  ];
  await remote.answer({ path: '/leader/poll-form-items/1', body });
  const store = await open('PollForm');
  expect(screen.getByText('100% sure')).toBeVisible();

  fireEvent.changeText(screen.getByLabelText('Q2'), ' tea ');
  expect(screen.getByLabelText('Q2').props.value).toBe(' tea ');
  expect(screen.getByText('3 / 500')).toBeVisible();
  expect(screen.getByRole('button', { name: 'सबमिट करें' })).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Q3'), ' ');

  await remote.fail('POST', SUBMIT);
  for (const routes of [['Bottoms', 'PollForm'], ['Bottoms']]) {
    await press('सबमिट करें', 2);
    await act(remote.quiet);
    expect(openRoutes()).toEqual(routes);
  }
  const data = [
    { pollId: 2, answerId: '', subjectiveAnswer: 'tea' },
    { pollId: 3, answerId: '', subjectiveAnswer: '' },
  ];
  expect(await remote.bodies(SUBMIT)).toEqual([{ data }, { data }]);
  expect(selectSnackbar(store.getState()).message).toBe('Success');
});

test.each([[''], [0], ['0']])('the id %j loads nothing', async (pollFormId) => {
  await open('PollForm', { pollFormId });
  expect(await remote.requests()).toEqual([]);
  expect(screen.getByRole('button', { name: 'सबमिट करें' })).toBeDisabled();
});

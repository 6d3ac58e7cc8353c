/*
 * Puts fields and send buttons inside one `Form` and checks when a change gets through to the
 * shared spy `note`. A field rests when its event is fired and `note` stays uncalled. A send is
 * held open by a promise whose resolver lies in `answer`, so each test decides for itself when
 * that send ends.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { renderWithStore } from '../../../../testing/render';
import { Button } from '../buttons/Button';
import { LoaderButton } from '../buttons/LoaderButton';
import { LoadingOverlay } from '../feedback/LoadingOverlay';
import { CheckRow } from './CheckRow';
import { Form } from './Form';
import { Input } from './Input';
import { RadioOptionList } from './RadioOptionList';
import { SearchBar } from './SearchBar';

const note = jest.fn();
let answer = () => {};
/**
 * Each call replaces `answer`, so a test can end the latest send alone. That is why the second
 * sender further down brings its own promise, which never resolves.
 */
const send = () => new Promise<void>((resolve) => (answer = resolve));

const draw = (...parts: ReactElement[]) => renderWithStore(<Form>{parts}</Form>);

beforeEach(() => note.mockClear());

const amount = <Input key="field" aria-label="Amount" onChangeText={note} />;
const all = <CheckRow key="field" checked={false} label="All" onToggle={note} />;
const ways = (
  <RadioOptionList
    key="field"
    radioOptions={[{ key: 'cash', text: 'Cash' }]}
    setSelectedOption={note}
  />
);
/**
 * `SearchBar` puts a form of its own around its input, so a send in the outer form doesn't reach
 * it. Hence it "goes on" in the table.
 */
const search = <SearchBar key="field" placeholder="Search" handleQueryChange={note} />;

const type = (label: string) => () => fireEvent.changeText(screen.getByLabelText(label), '500');
const tap = (text: string) => () => fireEvent.press(screen.getByText(text));

test.each<[string, ReactElement, () => void, string]>([
  ['a text', amount, type('Amount'), 'rests'],
  ['a tick', all, tap('All'), 'rests'],
  ['a choice', ways, tap('Cash'), 'rests'],
  ['a search', search, type('Search'), 'goes on'],
])('while its form is sent, %s %4$s', async (_, field, change, habit) => {
  await draw(field, <Button key="send" btnText="Send" onPress={send} />);
  // Gets through before the send, which proves that a later silence comes from the send and not
  // from a dead handler.
  change();
  expect(note).toHaveBeenCalledTimes(1);

  fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  change();
  // The count includes the change made before the send: 1 means the second was swallowed, 2 that
  // it passed.
  expect(note).toHaveBeenCalledTimes(habit === 'rests' ? 1 : 2);

  note.mockClear();
  await act(async () => answer());
  change();
  expect(note).toHaveBeenCalledTimes(1);
});

test('with two senders, a form rests until both have ended', async () => {
  const others = new Promise<void>(() => {});
  await draw(
    amount,
    <Button key="first" btnText="First" onPress={send} />,
    <Button key="second" btnText="Second" onPress={() => others} />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'First' }));
  fireEvent.press(screen.getByRole('button', { name: 'Second' }));
  // Ends the first send alone: the form's count falls from 2 to 1, and `sends > 0` still holds.
  await act(async () => answer());
  type('Amount')();
  expect(note).not.toHaveBeenCalled();
});

test.each<[string, ReactElement]>([
  ['a Button', <Button key="send" isSubmitting />],
  ['a LoaderButton', <LoaderButton key="send" loading />],
  ['a LoadingOverlay', <LoadingOverlay key="send" loading />],
])('%s that shows a send lets the fields rest, which stay enabled', async (_, sender) => {
  await draw(amount, sender);
  const field = screen.getByLabelText('Amount', { includeHiddenElements: true });
  fireEvent.changeText(field, '500');
  expect(note).not.toHaveBeenCalled();
  expect(field).toBeEnabled();
});

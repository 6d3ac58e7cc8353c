/*
 * Checks the option list, the search bar and the labelled field by the roles, names and styles
 * they show. Most cases sit on an edge: a key of 0, an option without `text`, an empty query, or a
 * limit of null as against none given.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { colors } from '@/theme/colors';

import { renderWithStore } from '../../../../testing/render';
import { LabelledTextInput } from './LabelledTextInput';
import { RadioOptionList } from './RadioOptionList';
import { SearchBar } from './SearchBar';

describe('RadioOptionList', () => {
  const options = [
    { key: 0, text: 'Later' },
    { key: 1, text: 'Cash' },
    { key: 2, label: 'Online' },
  ];
  // `queryByRole` throws on more than one match, so each use also checks that no two options are
  // chosen at once.
  const chosen = () => screen.queryByRole('radio', { checked: true });

  // Both rows start on "Cash", key 1. After the tap `active` lets the mark move to "Online", while
  // an unchanged `default` pulls it back.
  test.each([
    [{ active: 1 }, 'Online'],
    [{ default: 1 }, 'Cash'],
  ])('with %j a tap is reported, and %s shows as chosen', (props, shown) => {
    const report = jest.fn();
    render(<RadioOptionList radioOptions={options} setSelectedOption={report} {...props} />);
    expect(chosen()).toHaveTextContent('Cash');

    fireEvent.press(screen.getByText('Online'));
    // The repeated tap shows that choosing the same option again is reported again.
    fireEvent.press(screen.getByText('Online'));
    expect(report.mock.calls).toEqual([[2], [2]]);
    expect(chosen()).toHaveTextContent(shown);
  });

  test('follows the caller’s value, of which 0 chooses nothing', () => {
    // The list does have an option with the key 0, but a falsy `default` sets nothing.
    render(<RadioOptionList radioOptions={options} default={0} />);
    expect(chosen()).toBeNull();
    screen.rerender(<RadioOptionList radioOptions={options} default={2} />);
    expect(chosen()).toHaveTextContent('Online');
  });
});

// The names are the Hindi words for search and clear. An empty query drops the clear icon, and
// without `shouldShowIcon` there is no icon at all, in spite of `clearSearch`.
test.each([
  [{ shouldShowIcon: true, query: 'dal' }, ['खोजें', 'मिटाएं']],
  [{ shouldShowIcon: true, query: '' }, ['खोजें']],
  [{ query: 'dal' }, []],
])('a SearchBar with %j offers %j', async (props, labels) => {
  const onPress = jest.fn();
  await renderWithStore(<SearchBar clearSearch onPressRightIcon={onPress} {...props} />);
  labels.forEach((name) => fireEvent.press(screen.getByRole('button', { name })));
  expect(screen.queryAllByRole('button')).toHaveLength(labels.length);
  expect(onPress).toHaveBeenCalledTimes(labels.length);
});

describe('LabelledTextInput', () => {
  const field = () => screen.getByLabelText('IFSC');

  test('keeps room for its error, whose border yields to the focus', () => {
    render(<LabelledTextInput labelText="IFSC" errorMessage="Too short" />);
    // The line is there but transparent and `aria-hidden`, so the query has to take in hidden
    // elements to find it.
    expect(screen.getByText('Too short', { includeHiddenElements: true })).not.toBeVisible();

    screen.rerender(<LabelledTextInput labelText="IFSC" errorMessage="Too short" error />);
    expect(screen.getByText('Too short')).toBeVisible();
    fireEvent(field(), 'focus');
    expect(field()).toHaveStyle({ borderColor: colors.black });
    fireEvent(field(), 'blur');
    expect(field()).toHaveStyle({ borderColor: colors.errorRed });
  });

  // undefined takes the default of 50; null doesn't and ends as no limit.
  test.each([
    [undefined, 50],
    [null, undefined],
  ])('with maxLength %s the limit is %s', (maxLength, limit) => {
    render(<LabelledTextInput labelText="IFSC" maxLength={maxLength} />);
    expect(field().props.maxLength).toBe(limit);
  });
});

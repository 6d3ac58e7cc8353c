import { fireEvent, screen } from '@testing-library/react-native';

import { startCrashReports } from '@/analytics/crashReports';
import { lifecycle } from '@/platform/lifecycle';

import { outbox } from '../../testing/outbox';
import { renderWithStore } from '../../testing/render';
import { ErrorBoundary } from './ErrorBoundary';

function Broken({ message }: { message: string }): never {
  throw new Error(message);
}

test.each([
  ['no picture', '(v1.0.0) no picture'],
  ['', ''],
])(
  'a screen that throws "%s" is reported as "%s" and offers a restart',
  async (thrown, message) => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    const restart = jest.spyOn(lifecycle, 'restart').mockImplementation(() => {});
    startCrashReports();

    await renderWithStore(
      <ErrorBoundary>
        <Broken message={thrown} />
      </ErrorBoundary>,
    );
    fireEvent.press(screen.getByText('दुबारा कोशिश करें'));

    expect(screen.getByText(' - [1.0.0]')).toBeOnTheScreen();
    expect(outbox('crash')).toMatchObject([{ message, unhandled: true }]);
    expect(restart).toHaveBeenCalled();
  },
);

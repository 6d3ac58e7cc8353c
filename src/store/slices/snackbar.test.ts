/*
 * Checks what passes from one snackbar action to the next.
 */
import { stateAfter } from '../../../testing/state';
import { hideSnackbar, showSnackbar } from './snackbar';

const undoable = showSnackbar({
  message: 'Gone',
  bottom: 90,
  actionText: 'Undo',
  actionHandler() {},
});

test('a message takes nothing over from the one before it', () => {
  // toEqual ignores keys that hold undefined, so the options cleared by the second message need
  // not be listed.
  expect(stateAfter(undoable, showSnackbar({ message: 'Saved' })).snackbar).toEqual({
    shouldShow: true,
    message: 'Saved',
    autoHidingTime: 3000,
  });
});

test('hiding leaves the bar where it stood', () => {
  expect(stateAfter(undoable, hideSnackbar()).snackbar).toMatchObject({
    shouldShow: false,
    message: '',
    bottom: 90,
    actionText: 'Undo',
  });
});

/*
 * Checks which failures reach the notice store and in what words.
 */
import { AppError, statusError } from '#/core/api/appError';
import { clearPersonsData } from '#/core/session/personLeaves';
import { dismissNotice, showFailure, useNotice } from './noticeStore';

const told = (error: unknown) => {
  // Also lifts the silence about unauthorized errors that the end of a session brings, so `told`
  // shows a 401 that a bare `showFailure` would swallow.
  dismissNotice();
  showFailure(error);
  return useNotice.getState().notice;
};

test.each([
  ['You are not authorized to perform this action.', 'You are not authorized to perform this action.'],
  ["Field 'text': Too long, Field 'title': Too short", 'Too long, Too short'],
])('people read why something was refused: %s', (message, shown) => {
  expect(told(new AppError({ message, code: 'API_ERROR' }))).toEqual({ tone: 'error', message: shown });
});

test('the end of a session isn’t told, a sign-in that is refused after it is', async () => {
  // Leaving sets that silence, and nothing has been dismissed since.
  await clearPersonsData('anna');
  showFailure(statusError(401, null));
  expect(useNotice.getState().notice).toBeNull();
  expect(told(statusError(401, null))).not.toBeNull();
});

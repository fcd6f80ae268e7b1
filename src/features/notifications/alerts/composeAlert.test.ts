/*
 * Checks who heads an alert, and what remains of the message below.
 */
import { notice, type Told } from '../notification.fixture';
import { composeAlert } from './composeAlert';

// The name is matched in any case, but cut only before a space: “Mikkels sang er ude” stays whole.
// “a new song” had nothing cut, so it keeps its small letter.
test.each<[Told, string, string]>([
  [
    { message: 'MIKKEL started following you', data: { actorName: 'Mikkel' } },
    'Mikkel',
    'Started following you',
  ],
  [{ message: 'Mikkel', sender: { id: 'u', username: 'Mikkel' } }, 'Mikkel', 'Mikkel'],
  [{ message: 'Mikkels sang er ude', data: { actorName: 'Mikkel' } }, 'Mikkel', 'Mikkels sang er ude'],
  [{ message: 'a new song', sender: { id: 'u', fullName: 'Mikkel' } }, 'Mikkel', 'a new song'],
  [{ title: ' Draw ', message: 'The winner is chosen.' }, 'Draw', 'The winner is chosen.'],
  [{ title: 'TOLVENRIK', type: 'LIKE', message: 'Somebody likes you' }, 'New Like', 'Somebody likes you'],
  [{ type: 'system', message: 'Hello' }, 'Activity', 'Hello'],
])('%j', (fields, title, body) => {
  expect(composeAlert(notice(fields))).toEqual({ title, body });
});

import type { PitchDetail } from '../pitches/records';
import {
  emptyPitchForm,
  findProblem,
  isSameForm,
  newQuestion,
  type PitchForm,
  pitchFormOf,
  toPitchInput,
} from './pitchForm';

const filled: PitchForm = {
  title: ' Songs ',
  category: 'Music',
  honorarium: '1500.50',
  deadline: '2027-01-15T00:00:00.000Z',
  description: ' Quiet ones. ',
  questions: [
    { id: 'q1', text: ' When? ', required: true },
    { ...newQuestion(), text: 'Where?' },
    newQuestion(),
  ],
  cover: 'https://example.org/cover.jpg',
};

test.each<[string, Partial<PitchForm>, string | null]>([
  ['all that is needed', {}, null],
  ['no title', { title: '   ' }, 'requiredFieldsError'],
  ['a title of two letters', { title: '  ab' }, 'titleMinLengthError'],
  ['a title of 200 letters', { title: ` ${'a'.repeat(200)} ` }, null],
  ['a title of 201 letters', { title: 'a'.repeat(201) }, 'titleMaxLengthError'],
  ['no category', { category: null }, 'requiredFieldsError'],
  ['a point as honorarium', { honorarium: '.' }, 'requiredFieldsError'],
  ['nothing as honorarium', { honorarium: '0.0' }, 'requiredFieldsError'],
  ['no deadline', { deadline: null }, 'requiredFieldsError'],
  ['no cover', { cover: null }, 'requiredFieldsError'],
])('with %s', (_, changes, problem) => {
  expect(findProblem({ ...filled, ...changes })).toBe(problem);
});

test('a new question is sent without an id, an empty one not at all', () => {
  expect(toPitchInput(filled)).toEqual({
    title: 'Songs',
    category: 'Music',
    endAt: '2027-01-15T00:00:00.000Z',
    description: 'Quiet ones.',
    honorariumAmount: 1500.5,
    questions: [
      { id: 'q1', question: 'When?', required: true },
      { question: 'Where?', required: false },
    ],
  });
  expect(toPitchInput({ ...filled, questions: [newQuestion()] })).not.toHaveProperty('questions');
});

test.each([
  ['MUSIC', 'Music'],
  ['Fundraising', null],
  [null, null],
])('the category %s is changed only by the brand: the form opens with %s', (category, chosen) => {
  const pitch = { pitchTitle: 'Songs', endAt: '2027-01-15T00:00:00.000Z', category } as PitchDetail;
  expect(pitchFormOf(pitch, []).category).toBe(chosen);
});

test('only what would be lost counts as a change', () => {
  const empty = emptyPitchForm();
  expect(isSameForm({ ...empty, title: ' ', questions: [newQuestion(), newQuestion()] }, empty)).toBe(true);
  expect(isSameForm({ ...empty, honorarium: '5' }, empty)).toBe(false);
  expect(isSameForm({ ...filled, questions: filled.questions.slice(1) }, filled)).toBe(false);
});

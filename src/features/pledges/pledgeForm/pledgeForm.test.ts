import { parseFieldErrors, savedFields, startFields, toPledgeErrors, toPledgeInput } from './pledgeForm';

const complete = {
  ...startFields({ title: ' Waltz ', description: ' ten chars. ', amount: '1234.5' }),
  endDate: '2027-01-05T23:00:00.000Z',
};

test('what is left empty is left out', () => {
  expect(toPledgeInput(complete)).toEqual({
    title: 'Waltz',
    description: 'ten chars.',
    targetAmount: 1234.5,
    endDate: complete.endDate,
  });
  const more = { location: 'Nyhavn', artist: { id: 'a1', name: 'Juno' } };
  expect(toPledgeInput({ ...complete, ...more })).toMatchObject({
    location: 'Nyhavn',
    artistProfileId: 'a1',
  });
});

test.each([{ title: ' ' }, { description: ' nine char ' }, { amount: '.' }, { endDate: null }])(
  'with %j it is not complete',
  (change) => {
    expect(toPledgeInput({ ...complete, ...change })).toBeNull();
  },
);

test('a saved pledge goes back as it came', () => {
  const pledge = {
    id: 'p1',
    title: 'Waltz',
    description: 'With a moon.',
    targetAmount: 99.95,
    pledgedAmount: 0,
    currency: 'DKK',
    endDate: '2020-01-05T23:00:00.000Z',
    location: null,
    artistProfileId: 'a1',
    fanProfileId: 'f1',
    status: 'ended',
    artistPicture: null,
    fanUsername: 'brandon',
    fanPicture: null,
    coverImage: null,
    createdAt: '',
    updatedAt: '',
  };
  const { title, description, targetAmount, endDate, artistProfileId } = pledge;
  expect(toPledgeInput(savedFields(pledge))).toEqual({
    title,
    description,
    targetAmount,
    endDate,
    artistProfileId,
  });
});

test('refusals are taken apart by field', () => {
  expect(parseFieldErrors("Field 'input.title': Too long, Field 'endDate':  Too early ")).toEqual({
    title: 'Too long',
    endDate: 'Too early',
  });
  expect(toPledgeErrors("Field 'title': Too long, Field 'location': Unknown")).toMatchObject({
    title: 'Too long',
    general: 'Unknown',
  });
  expect(toPledgeErrors('No, sorry')).toMatchObject({ general: 'No, sorry' });
});

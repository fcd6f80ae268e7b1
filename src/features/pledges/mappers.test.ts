import { SHIPPED_PICTURES } from '#/core/images/shippedPictures';
import { mapPledgeListItemToUI, mapTopPledgeToUI } from './mappers';

const pledge = {
  id: 'p1',
  fanProfileId: 'f1',
  title: 'A concert',
  fanUsername: 'brandon',
  endDate: '2020-01-01T00:00:00Z',
  targetAmount: 1234.5,
  pledgedAmount: 2469,
  artistProfileId: null,
  artistPicture: null,
  fanPicture: null,
  coverImage: null,
};

test('amounts are written as in Denmark, and progress goes on above the goal', () => {
  expect(mapTopPledgeToUI(pledge)).toMatchObject({
    pledged: '2.469 dkk',
    goal: '1.234,5 dkk',
    progress: 200,
  });
  expect(mapTopPledgeToUI({ ...pledge, targetAmount: 0 }).progress).toBe(0);
});

test('without a cover there is the artist, the fan, or a picture of our own', () => {
  const people = { artistPicture: 'https://cdn.test/artist.jpg', fanPicture: 'https://cdn.test/fan.jpg' };
  const image = (pictures: object) => mapPledgeListItemToUI({ ...pledge, ...pictures }).image;
  expect(image({ ...people, coverImage: '' })).toEqual({ uri: people.artistPicture });
  expect(image({ fanPicture: people.fanPicture })).toEqual({ uri: people.fanPicture });
  expect(image({})).toBe(SHIPPED_PICTURES.event);
});

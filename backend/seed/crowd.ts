/*
 * Adds a crowd of fans, each with a user, a profile and a set of followed artists. Everything is
 * worked out from a fan's place in the list of names, so the same list gives the same crowd. The
 * artists are read once at the start and have to be seeded before.
 */
import type { User } from '../accounts/records';
import type { Database } from '../database';
import { artistsOf } from '../people/artists';
import { createProfile } from '../profiles/ownership';
import { profileId } from './accounts';
import { seedId } from './seedId';

/** Fans who follow, like and take part, so that the others aren't alone. */
const NAMES = [
  'Alma Krogh',
  'Anton Bech',
  'Astrid Falk',
  'August Winther',
  'Bilal Haddad',
  'Carla Mørk',
  'Clara Vinding',
  'Daniel Osei',
  'Elin Sandström',
  'Ella Thorup',
  'Emma Lyng',
  'Esther Bang',
  'Fatima Yilmaz',
  'Felix Ravn',
  'Filippa Ek',
  'Frida Damgaard',
  'Gustav Hede',
  'Hannah Riis',
  'Ida Bruun',
  'Ingrid Solvang',
  'Jonas Kragh',
  'Josefine Toft',
  'Kamal Nasser',
  'Karla Juul',
  'Lasse Birk',
  'Laura Enevold',
  'Liva Stage',
  'Louis Martin',
  'Magnus Vester',
  'Malthe Koch',
  'Mathilde Foged',
  'Merle Hansen',
  'Mille Brandt',
  'Nadia Petrov',
  'Noah Lindgreen',
  'Nora Bay',
  'Olivia Storm',
  'Otto Kjeldsen',
  'Pelle Strand',
  'Rosa Munk',
  'Sami Korhonen',
  'Selma Greve',
  'Signe Aagaard',
  'Silas Højer',
  'Sofie Dahl',
  'Theo Lorentzen',
  'Tilde Mark',
  'Vera Nørby',
  'Viggo Friis',
  'Villads Holst',
  'William Ask',
  'Yasmin Farah',
];

/** So many of them have a picture. */
const PORTRAITS = 20;

/**
 * Recognises the crowd by the email domain that seedCrowd hands out, so the two have to change
 * together.
 */
export function isInCrowd({ email }: Pick<User, 'email'>): boolean {
  return email.endsWith('@crowd.test');
}

export function seedCrowd(database: Database) {
  const artists = artistsOf(database);
  NAMES.forEach((fullName, index) => {
    const email = `fan${index + 1}@crowd.test`;
    const user = database.users.add({ id: seedId(`user ${email}`), email, role: 'fan' });
    const username = fullName.toLowerCase().replace(' ', '.');
    // Every other fan has a picture until the 20 are used up: index 0 gets fan1.jpg, index 2 gets
    // fan2.jpg and index 38 gets fan20.jpg. The number in the picture's name is therefore not the
    // one in the email.
    const { id } = createProfile(database, user, {
      id: profileId(username),
      username,
      fullName,
      picture:
        index % 2 === 0 && index / 2 < PORTRAITS ? `uploads/images/profiles/fan${index / 2 + 1}.jpg` : null,
      createdAt: '2026-05-01T12:00:00.000Z',
    });
    // The remainder runs from 0 to 10 and is compared with the artist's place. Place 0 is followed
    // by everyone, place 5 loses the remainders 0 to 4, and from place 11 on nobody would follow.
    artists.forEach((artist, place) => {
      // The first artists have the most followers.
      if ((index * 7 + place * 5) % 11 < place) return;
      const follow = { followerId: id, artistId: artist.id, since: '2026-06-01T12:00:00.000Z' };
      database.follows.add({ id: seedId(`follow ${username} ${artist.username}`), ...follow });
    });
  });
}

import type { Database } from '../database';
import { refusal } from '../graphql/refusals';
import type { Profile } from './records';

const MIN_LENGTH = 3;
const MAX_LENGTH = 30;

/** The username as it is stored, once it has the right form and nobody else's profile has it. */
export function checkUsername(database: Database, typed: string, own?: Profile): string {
  const username = typed.trim().replace(/^@/, '').toLowerCase();
  if (username.length < MIN_LENGTH || username.length > MAX_LENGTH) {
    throw refusal(`A username has ${MIN_LENGTH} to ${MAX_LENGTH} characters.`);
  }
  if (!/^[\p{L}\p{N}._-]+$/u.test(username)) {
    throw refusal('A username can only have letters, digits, dots, hyphens and underscores.');
  }
  if (isTaken(database, username, own)) throw refusal('This username is taken. Please choose another one.');
  return username;
}

/** A username for who isn't asked for one, made from the address. */
export function freeUsername(database: Database, email: string): string {
  const [name = ''] = email.split('@');
  const base = name
    .replace(/[^\p{L}\p{N}._-]/gu, '')
    .padEnd(MIN_LENGTH, '0')
    .slice(0, MAX_LENGTH - 4);
  let username = base;
  for (let count = 2; isTaken(database, username); count++) username = `${base}${count}`;
  return username;
}

function isTaken(database: Database, username: string, own?: Profile): boolean {
  return database.profiles.find((other) => other !== own && other.username === username) !== null;
}

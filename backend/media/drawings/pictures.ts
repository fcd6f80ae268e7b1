/*
 * Joins the separate lists of drawings into one.
 */
import type { Picture } from '../../../src/assets/sources/picture';
import { STILLS } from './clips';
import { PHOTOS } from './photos';
import { PORTRAITS } from './portraits';
import { POSTERS } from './posters';
import { SLEEVES } from './sleeves';

/**
 * The order is photos, sleeves, posters, stills, portraits. Entries are passed on as they are, and
 * nothing is sorted or filtered for duplicates.
 */
export const SEED_PICTURES: Picture[] = [...PHOTOS, ...SLEEVES, ...POSTERS, ...STILLS, ...PORTRAITS];

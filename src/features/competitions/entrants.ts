const MAX_SHOWN_AVATARS = 8;

/** The entrants whom a competition's card shows. */
export function getFeedCompetitionEntrants<Avatar>(avatars: readonly Avatar[], total = avatars.length) {
  return { avatars: avatars.slice(0, MAX_SHOWN_AVATARS), showOverflow: total > MAX_SHOWN_AVATARS };
}

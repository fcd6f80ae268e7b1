/*
 * Turns a line of chords into a finished stereo recording. `perform` walks through the chords, one
 * bar each, and makes a `Bar` with its time, root and steps; the song's style plays the
 * accompaniment from it and `sing` lays a tune on top, both adding to the same tape. Only when all
 * bars are on the tape do the room and the final loudness follow, as both work on the whole. The
 * random choices start from seeds that are computed from the song's name, the bar or the note, not
 * from the clock.
 */
import { seeded } from '../../../src/assets/sources/stage';
import {
  addRoom,
  brush,
  doubleBass,
  electricPiano,
  guitar,
  hat,
  type Instrument,
  kick,
  loudGuitar,
  newTape,
  piano,
  snare,
  strings,
  surf,
  synthBass,
  synthLead,
  type Tape,
  voice,
} from './instruments';

/**
 * Half tones above C.
 */
const STEPS: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };
const CHORDS: Record<string, number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  '7': [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  maj7: [0, 4, 7, 11],
  sus: [0, 5, 7],
};

interface Bar {
  /** Seconds. */
  start: number;
  /**
   * Seconds that one beat lasts, not a count.
   */
  beat: number;
  /**
   * Pitch of the chord's root, on the scale of `Note`.
   */
  root: number;
  /** The chord's steps above its root. */
  steps: number[];
  index: number;
  isLast: boolean;
}

/** Plays one bar of four beats. */
type Style = (tape: Tape, bar: Bar, random: () => number) => void;

/** The chord's tone of that number, counted on through the octaves. */
const tone = ({ root, steps }: Bar, index: number) =>
  root + (steps[index % steps.length] ?? 0) + 12 * Math.floor(index / steps.length);

/** A tune that comes back: the same rhythm and turns in each pair of bars, on the chord that sounds. */
function sing(tape: Tape, bar: Bar, instrument: Instrument, { seed = 1, up = 12, loud = 0.3 } = {}) {
  // Only whether the bar is even or odd goes into the seed, so bars 0, 2 and 4 draw the same
  // numbers, and so do 1, 3 and 5. The last bar leaves this pattern for one long note.
  const random = seeded(seed * 31 + (bar.index % 2) * 7 + 3);
  let place = 2 + Math.floor(random() * 2);
  for (let beat = 0; beat < 4; ) {
    const long = bar.isLast ? 4 : ([1, 1.5, 0.5, 2][Math.floor(random() * 4)] ?? 1);
    // A note that would reach into the next bar is cut at the bar line: 2 beats drawn at beat 3
    // become 1.
    const last = Math.min(long, 4 - beat);
    // Moves by one chord tone at most and stays within 1 to 6. On a C triad with root 48 that is
    // 52 to 72, before `up` is added.
    place = Math.max(1, Math.min(6, place + Math.floor(random() * 3) - 1));
    // About one note in seven is a rest, but never the first of a bar. The number is drawn in
    // either case, which keeps the later draws in step.
    if (random() > 0.14 || beat === 0) {
      const at = bar.start + beat * bar.beat;
      instrument(tape, { at, long: last * bar.beat * 0.92, pitch: tone(bar, place) + up, loud, side: 0.12 });
    }
    beat += last;
  }
}

const FOLK: Style = (tape, bar) => {
  // Numbers for `tone`, one for each half beat. On G, with root 55, they give 55, 62, 67, 71, 59,
  // 71, 67, 62; on a chord of four tones, 3 is the seventh instead of the octave.
  const order = [0, 2, 3, 4, 1, 4, 3, 2];
  order.forEach((place, index) => {
    const at = bar.start + index * bar.beat * 0.5;
    guitar(tape, { at, long: bar.beat * 1.6, pitch: tone(bar, place), loud: 0.34, side: -0.35 });
  });
  doubleBass(tape, { at: bar.start, long: bar.beat * 3, pitch: bar.root - 12, loud: 0.5 });
  for (const beat of [1, 3])
    brush(tape, { at: bar.start + beat * bar.beat, long: 0.2, pitch: 0, loud: 0.1, side: 0.3 });
};

const DANCE: Style = (tape, bar) => {
  for (let beat = 0; beat < 4; beat++) {
    const at = bar.start + beat * bar.beat;
    kick(tape, { at, long: 0.3, pitch: 0, loud: 0.75 });
    hat(tape, { at: at + bar.beat / 2, long: 0.1, pitch: 0, loud: 0.22, side: 0.3 });
    // The bass leaves out the beat itself, where the kick sounds.
    for (const off of [0.25, 0.5, 0.75]) {
      synthBass(tape, { at: at + off * bar.beat, long: bar.beat * 0.2, pitch: bar.root - 12, loud: 0.4 });
    }
    if (beat % 2 === 1) snare(tape, { at, long: 0.2, pitch: 0, loud: 0.24 });
  }
  for (let step = 0; step < 16; step++) {
    // Eight places, played twice in a bar, an octave above the chord.
    const pitch = tone(bar, [0, 3, 1, 4, 2, 5, 3, 1][step % 8] ?? 0) + 12;
    synthLead(tape, {
      at: bar.start + step * bar.beat * 0.25,
      long: 0.1,
      pitch,
      loud: 0.15,
      side: step % 2 ? 0.55 : -0.55,
    });
  }
  for (const step of bar.steps) {
    // Spreads the chord from left to right by height: step 0 lies at -0.33, step 7 at 0.25.
    strings(tape, {
      at: bar.start,
      long: bar.beat * 3.6,
      pitch: bar.root + step,
      loud: 0.24,
      side: (step - 4) / 12,
    });
  }
};

const SOUL: Style = (tape, bar) => {
  // Beats and lengths in beats. The .67 places here and below fall on the last third of a beat,
  // which gives the swing.
  for (const [beat, long] of [
    [0, 1.4],
    [1.67, 0.3],
    [2.5, 1.2],
  ] as const) {
    for (const step of bar.steps) {
      const at = bar.start + beat * bar.beat;
      electricPiano(tape, { at, long: long * bar.beat, pitch: bar.root + step, loud: 0.2, side: -0.25 });
    }
  }
  for (const [beat, up] of [
    [0, 0],
    [0.67, 0],
    [1.67, 7],
    [2.5, 0],
    [3.67, -2],
  ] as const) {
    synthBass(tape, {
      at: bar.start + beat * bar.beat,
      long: bar.beat * 0.45,
      pitch: bar.root - 12 + up,
      loud: 0.5,
    });
  }
  for (const beat of [0, 2.5])
    kick(tape, { at: bar.start + beat * bar.beat, long: 0.3, pitch: 0, loud: 0.6 });
  for (const beat of [1, 3])
    snare(tape, { at: bar.start + beat * bar.beat, long: 0.2, pitch: 0, loud: 0.32 });
  for (let beat = 0; beat < 4; beat++) {
    for (const off of [0, 0.67])
      hat(tape, { at: bar.start + (beat + off) * bar.beat, long: 0.1, pitch: 0, loud: 0.13, side: 0.4 });
  }
};

const METAL: Style = (tape, bar) => {
  const strokes = bar.isLast ? [0] : [0, 0.5, 0.75, 1, 1.5, 2, 2.25, 2.5, 3, 3.5];
  strokes.forEach((beat, index) => {
    // Each stroke lasts for 80 percent of the way to the next one, or to the bar's end: 0.4 beats
    // between 0 and 0.5, and 3.2 for the single stroke of the last bar.
    const long = ((strokes[index + 1] ?? 4) - beat) * bar.beat * 0.8;
    // In odd bars the strokes from beat 3 on lie three half tones higher. The bass below follows,
    // an octave under the guitars.
    const pitch = bar.root - 12 + (bar.index % 2 && beat >= 3 ? 3 : 0);
    for (const side of [-0.8, 0.8])
      loudGuitar(tape, { at: bar.start + beat * bar.beat, long, pitch, loud: 0.26, side });
    synthBass(tape, { at: bar.start + beat * bar.beat, long, pitch: pitch - 12, loud: 0.34 });
  });
  for (let beat = 0; beat < 4; beat += 0.25)
    kick(tape, { at: bar.start + beat * bar.beat, long: 0.2, pitch: 0, loud: 0.34 });
  for (const beat of [1, 3]) snare(tape, { at: bar.start + beat * bar.beat, long: 0.3, pitch: 0, loud: 0.6 });
  for (let beat = 0; beat < 4; beat++)
    hat(tape, { at: bar.start + beat * bar.beat, long: 0.1, pitch: 0, loud: 0.34, side: 0.4 });
};

const JAZZ: Style = (tape, bar) => {
  // A walking bass: root, the chord's second tone, fifth, and then a fourth or a sixth by turns.
  // Taking the second tone from the chord keeps minor chords minor.
  for (const [beat, up] of [
    [0, 0],
    [1, bar.steps[1] ?? 4],
    [2, 7],
    [3, bar.index % 2 ? 5 : 9],
  ] as const) {
    doubleBass(tape, {
      at: bar.start + beat * bar.beat,
      long: bar.beat * 0.9,
      pitch: bar.root - 12 + up,
      loud: 0.75,
    });
    brush(tape, {
      at: bar.start + beat * bar.beat,
      long: 0.2,
      pitch: 0,
      loud: beat % 2 ? 0.17 : 0.1,
      side: 0.35,
    });
  }
  for (const beat of [1.67, 3.67])
    brush(tape, { at: bar.start + beat * bar.beat, long: 0.2, pitch: 0, loud: 0.1, side: 0.35 });
  for (const beat of bar.index % 2 ? [0, 1.67] : [0.67, 2.67]) {
    // The root is left to the bass.
    for (const step of bar.steps.slice(1)) {
      piano(tape, {
        at: bar.start + beat * bar.beat,
        long: bar.beat,
        pitch: bar.root + step,
        loud: 0.24,
        side: -0.35,
      });
    }
  }
};

const CHOIR: Style = (tape, bar) => {
  // The bass doubles the root an octave lower, so a triad has four voices. They enter 0.02 seconds
  // apart and stand from -0.6 to 0.6.
  const parts = [bar.root - 12, ...bar.steps.map((step) => bar.root + step)];
  parts.forEach((pitch, index) => {
    voice(tape, {
      at: bar.start + index * 0.02,
      long: bar.beat * 3.8,
      pitch,
      loud: 0.24,
      side: index * 0.4 - 0.6,
    });
  });
};

const SHORE: Style = (tape, bar, random) => {
  // One wave for two bars. `surf` sounds for six seconds whatever `long` says; at tempo 66 two
  // bars take about 7.3, so a wave ends before the next begins. Of the styles, only this one draws
  // from `random`.
  if (bar.index % 2 === 0) surf(tape, { at: bar.start, long: 6, pitch: 0, loud: 0.14, side: random() - 0.5 });
  for (const step of bar.steps) {
    strings(tape, {
      at: bar.start,
      long: bar.beat * 3.7,
      pitch: bar.root + step,
      loud: 0.2,
      side: (step - 5) / 8,
    });
  }
  piano(tape, { at: bar.start, long: bar.beat * 3, pitch: bar.root - 12, loud: 0.34 });
};

interface Song {
  /** A chord for each bar. */
  chords: string;
  /** Beats a minute. */
  tempo: number;
  style: Style;
  tune: Instrument;
  /** How far the tune lies above the chords, in half tones. */
  up?: number;
  /**
   * Loudness of the tune alone; `sing` takes 0.3 without it.
   */
  loud?: number;
  /**
   * Share of echo that `addRoom` mixes in; `perform` takes 0.35 without it.
   */
  room?: number;
}

export const SONGS: Record<string, Song> = {
  'koldt-vand': { chords: 'Am Am F G Am Am F G Am', tempo: 122, style: DANCE, tune: synthLead, loud: 0.24 },
  'halvvejs-til-nyborg': { chords: 'G C G D Em C D G', tempo: 126, style: FOLK, tune: guitar, loud: 0.5 },
  'dixieme-etage': { chords: 'Dm7 G7 Cmaj7 Am7 Dm7 G7 Cmaj7', tempo: 92, style: SOUL, tune: voice, up: 0 },
  fyrtaarn: { chords: 'Em C G D Em C', tempo: 88, style: FOLK, tune: voice, up: 0 },
  'takkernes-tid': { chords: 'E E G A E E G F E', tempo: 150, style: METAL, tune: loudGuitar, loud: 0.12 },
  'slow-harbour': { chords: 'Dm7 Gm7 C7 Fmaj7 Dm7 A7 Dm7', tempo: 104, style: JAZZ, tune: voice, up: 0 },
  ebb: { chords: 'Fmaj7 Cmaj7 Am7 Fmaj7', tempo: 66, style: SHORE, tune: piano },
  havblik: { chords: 'C F Am G F C', tempo: 84, style: CHOIR, tune: voice, up: 0, loud: 0.3, room: 0.9 },
  'sidste-faerge-hjem': { chords: 'C Am F C G F C', tempo: 96, style: FOLK, tune: voice, up: 0, loud: 0.34 },
  'sinus-sauna': {
    chords: 'Dm Dm Dm Bb Dm Dm Gm A Dm',
    tempo: 130,
    style: DANCE,
    tune: synthLead,
    loud: 0.2,
  },
  'gold-on-the-stairs': {
    chords: 'Gm7 C7 Fmaj7 Dm7 Gm7 C7 Fmaj7',
    tempo: 98,
    style: SOUL,
    tune: electricPiano,
    loud: 0.4,
  },
  'min-fars-jakke': { chords: 'D A Bm G D A D', tempo: 104, style: FOLK, tune: piano, loud: 0.3 },
  'jern-og-regn': { chords: 'D D F G D D Bb C D', tempo: 138, style: METAL, tune: loudGuitar, loud: 0.12 },
  'two-rooms': {
    chords: 'Cmaj7 A7 Dm7 G7 Em7 A7 Dm7 Cmaj7',
    tempo: 126,
    style: JAZZ,
    tune: piano,
    loud: 0.4,
  },
  'laundry-day': {
    chords: 'Fmaj7 Em7 Dm7 C7 Fmaj7 Em7 Fmaj7',
    tempo: 106,
    style: SOUL,
    tune: synthLead,
    loud: 0.14,
  },
  'madame-roux': { chords: 'Am7 Dm7 Fmaj7 Em7 Am7', tempo: 76, style: SOUL, tune: voice, up: 0 },
  'kajplads-9': { chords: 'Am F C G Am F G Am', tempo: 112, style: FOLK, tune: voice, up: 0, loud: 0.34 },
  'bildaek-b': { chords: 'F C Dm Bb F C F', tempo: 100, style: FOLK, tune: strings, loud: 0.6 },
  sandorm: { chords: 'Gm7 Am7 Dm7 Dm7 Gm7 Am7 Dm7', tempo: 116, style: JAZZ, tune: piano, loud: 0.42 },
  boelle: { chords: 'C7 F7 C7 G7 F7 C7 G7 C7', tempo: 152, style: JAZZ, tune: piano, loud: 0.42 },
  mose: { chords: 'C C Eb F C', tempo: 84, style: METAL, tune: loudGuitar, loud: 0.12 },
  towel: { chords: 'F G Am Em F G Am', tempo: 112, style: DANCE, tune: electricPiano, loud: 0.4 },
  midvinter: { chords: 'Dm Bb F C Gm Dm', tempo: 80, style: CHOIR, tune: voice, up: 0, loud: 0.3, room: 0.9 },
  'fridge-in-f': { chords: 'Fmaj7 Dm7 Gm7 C7 Fmaj7', tempo: 88, style: JAZZ, tune: voice, up: 0 },
};

export function perform(name: string, { chords, tempo, style, tune, up, loud, room = 0.35 }: Song): Tape {
  const bars = chords.split(' ');
  const beat = 60 / tempo;
  // Four beats a bar, and 1.2 seconds for the last notes and the echo to ring out. Four chords at
  // tempo 66 make about 15.7 seconds.
  const tape = newTape(bars.length * 4 * beat + 1.2);
  // Another name gives another tune, even with the same chords, unless the letters add up to the
  // same sum.
  const seed = [...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0);
  const random = seeded(seed);
  bars.forEach((chord, index) => {
    // "Bb" is read as B and flat, "Bm" as B and the kind "m". What doesn't match at all, such as
    // the empty piece between two spaces, becomes a C major bar.
    const [, letter = 'C', flat, kind = ''] = /^([A-G])(b?)(.*)$/.exec(chord) ?? [];
    const step = (STEPS[letter] ?? 0) - Number(flat === 'b');
    // Roots above G go down an octave to stay close to the others: G is 55, but A is 45 and "Bb",
    // with step 10, is 46. An unknown kind sounds as a major triad.
    const bar: Bar = {
      start: index * 4 * beat + 0.05,
      beat,
      root: step + (step > 7 ? 36 : 48),
      steps: CHORDS[kind] ?? [0, 4, 7],
      index,
      isLast: index === bars.length - 1,
    };
    style(tape, bar, random);
    sing(tape, bar, tune, { seed, up, loud });
  });
  // The echo changes the peaks, so it has to be on the tape before `finish` measures them.
  addRoom(tape, room);
  return finish(tape);
}

/** As loud as the others, with a soft end. */
function finish(tape: Tape): Tape {
  const channels = [tape.left, tape.right];
  // One peak for both channels, so that the balance between left and right stays. It is measured
  // before the loop below overwrites the samples.
  const loudest = Math.max(
    ...channels.map((channel) => channel.reduce((top, value) => Math.max(top, Math.abs(value)), 0)),
  );
  // The last one and a half seconds, in samples.
  const fade = 44_100 * 1.5;
  for (const channel of channels) {
    // `tanh` lifts quiet parts more than loud ones and rounds off the peaks: the loudest sample
    // ends at about 0.83, one of half its height at about 0.6. The last factor stays at 1 until
    // the fade begins and then falls evenly.
    channel.forEach((value, index) => {
      channel[index] =
        Math.tanh((value / loudest) * 1.6) * 0.9 * Math.min(1, (channel.length - index) / fade);
    });
  }
  return tape;
}

/*
 * Computes the sound of single notes, sample by sample, and adds it to a stereo tape. An
 * instrument sets up what it needs for one note and hands `play` a function of time, which `play`
 * calls once for each sample, in order; filters and plucked strings keep state between these
 * calls, so each note makes its own. As notes are added and not written over, they may overlap and
 * come in any order. `addRoom` reads whole channels and belongs after the last note.
 */
import { seeded } from '../../../src/assets/sources/stage';

/**
 * Samples a second. `finish` in songs.ts counts its fade with the same number written out, so the
 * two must change together.
 */
export const RATE = 44_100;

/** One ear each. Instruments add to it. */
export interface Tape {
  left: Float32Array;
  right: Float32Array;
}

export const newTape = (seconds: number): Tape => {
  const length = Math.ceil(seconds * RATE);
  return { left: new Float32Array(length), right: new Float32Array(length) };
};

export interface Note {
  /** Seconds. */
  at: number;
  /**
   * Seconds for which the note is held. The pitched instruments ring on after it; `kick` and those
   * made by `noise` have a fixed length and ignore it.
   */
  long: number;
  /** 60 is the middle C. */
  pitch: number;
  loud: number;
  /** -1 is left, 1 right. */
  side?: number;
}

export type Instrument = (tape: Tape, note: Note) => void;

/**
 * Twelve half tones double it: 69 gives 440 Hz, 60 gives about 261.6 Hz.
 */
export const frequency = (pitch: number) => 440 * 2 ** ((pitch - 69) / 12);

/** Plays what `wave` gives for each sample, until `seconds` are over or the tape ends. */
function play(tape: Tape, { at, side = 0, loud }: Note, seconds: number, wave: (time: number) => number) {
  const start = Math.round(at * RATE);
  // Negative for a note that starts after the tape's end, and then the loop doesn't run.
  const length = Math.min(Math.round(seconds * RATE), tape.left.length - start);
  // The squares of both shares add up to `loud` squared, so a note keeps its power wherever it
  // stands: side 0 gives 0.71 to each ear, -1 gives 1 and 0. Beyond -1 and 1 a root would be NaN.
  const [left, right] = [loud * Math.sqrt((1 - side) / 2), loud * Math.sqrt((1 + side) / 2)];
  for (let index = 0; index < length; index++) {
    const value = wave(index / RATE);
    tape.left[start + index] = (tape.left[start + index] ?? 0) + value * left;
    tape.right[start + index] = (tape.right[start + index] ?? 0) + value * right;
  }
}

/**
 * Climbs from -1 to 1 once a turn: 0.25 gives 0.5, and 0.5 has already jumped back to -1.
 */
const saw = (turns: number) => 2 * (turns - Math.floor(turns + 0.5));
const sine = (turns: number) => Math.sin(turns * 2 * Math.PI);

/** Rises, stays, and falls after the note's end. */
const swell = (time: number, long: number, rise: number, fall: number) =>
  Math.min(1, time / rise) * Math.min(1, Math.max(0, 1 + (long - time) / fall));

/** Lets low tones pass. `cutoff` may change while it sounds. */
function lowPass(): (value: number, cutoff: number) => number {
  let [first, second] = [0, 0];
  return (value, cutoff) => {
    // How far the output moves towards the input in one sample: about 0.12 at 900 Hz, 0.52 at 5200
    // Hz. Two such steps in a row cut the high tones more steeply than one.
    const share = 1 - Math.exp((-2 * Math.PI * cutoff) / RATE);
    first += share * (value - first);
    second += share * (first - second);
    return second;
  };
}

/** A string that is plucked: noise that goes round and round, and loses its high tones on the way. */
const string =
  (damping: number, bright: number): Instrument =>
  (tape, note) => {
    const random = seeded(Math.round(note.pitch * 977 + note.at * 1000) + 1);
    const soften = lowPass();
    // One round of the loop is one period. Averaging two neighbours below delays it by half a
    // sample, which is taken off here: pitch 69 needs 100.23 samples and gets a loop of 100.
    const pluck = Float32Array.from({ length: Math.round(RATE / frequency(note.pitch) - 0.5) }, () =>
      soften(random() * 2 - 1, bright),
    );
    // Averaging would never smooth away a constant offset, so it is removed before the string
    // sounds.
    const middle = pluck.reduce((sum, value) => sum + value, 0) / pluck.length;
    const loop = pluck.map((value) => value - middle);
    let place = 0;
    play(tape, { ...note, loud: note.loud * 2.2 }, note.long + 0.5, (time) => {
      const next = (place + 1) % loop.length;
      const value = loop[place] ?? 0;
      // What was just played is replaced by its softened self for the next round. `damping` has to
      // stay below 1 for the string to die away, and high notes fade sooner because they go round
      // more often.
      loop[place] = damping * 0.5 * (value + (loop[next] ?? 0));
      place = next;
      // The last eighth of a second falls to zero, so that the note doesn't end in a click.
      return value * Math.min(1, Math.max(0, (note.long + 0.5 - time) * 8));
    });
  };

export const guitar = string(0.9965, 5200);
export const doubleBass = string(0.993, 900);

export const piano: Instrument = (tape, note) => {
  const tone = frequency(note.pitch);
  // The extra seconds equal the fall given to `swell`, so the note reaches silence just as `play`
  // stops. The instruments below that use `swell` keep the same pair.
  play(tape, note, note.long + 1.4, (time) => {
    let value = 0;
    for (let partial = 1; partial <= 6; partial++) {
      // Higher partials lie slightly too high, as on stiff strings: the sixth is at 6.09 times the
      // tone. They also fade faster.
      const stretched = partial * (1 + 0.0004 * partial * partial);
      value += (sine(tone * stretched * time) / partial ** 1.5) * Math.exp(-time * (0.9 + partial * 0.9));
    }
    return value * 0.6 * Math.min(1, time * 300) * swell(time, note.long, 0.001, 1.4);
  });
};

/** Little bells, with the warmth of an old electric piano. */
export const electricPiano: Instrument = (tape, note) => {
  const tone = frequency(note.pitch);
  play(tape, note, note.long + 0.4, (time) => {
    const bell = sine(tone * 14 * time) * 0.35 * Math.exp(-time * 14);
    const body = Math.sin(
      2 * Math.PI * tone * time + bell * 2 + sine(tone * time) * 0.7 * Math.exp(-time * 3),
    );
    return (
      body * 0.5 * Math.exp(-time * 1.4) * (1 + 0.18 * sine(5 * time)) * swell(time, note.long, 0.004, 0.4)
    );
  });
};

export const strings: Instrument = (tape, note) => {
  const tone = frequency(note.pitch);
  const soften = lowPass();
  play(tape, note, note.long + 0.9, (time) => {
    const shake = 1 + 0.0018 * sine(4.6 * time);
    // Two of the three are half a percent off, which makes them beat slowly against the first.
    const three = saw(tone * time * shake) + saw(tone * 1.005 * time) + saw(tone * 0.995 * time + 0.3);
    return soften(three * 0.16, 500 + tone * 2.2) * swell(time, note.long, 0.45, 0.9);
  });
};

/** Somebody who sings "ah": a rough tone, loud where a mouth makes it so. */
export const voice: Instrument = (tape, note) => {
  const tone = frequency(note.pitch);
  // Each peak moves to the nearest multiple of the tone, so that a partial hits it: at 220 Hz, 700
  // becomes 660.
  const mouth = [
    { formant: 700, strength: 1 },
    { formant: 1150, strength: 0.6 },
    { formant: 2700, strength: 0.22 },
  ].map(({ formant, strength }) => ({ formant: Math.round(formant / tone) * tone, strength }));
  const partials: number[] = [];
  for (let partial = 1; partial <= 16 && partial * tone < 4000; partial++) {
    const heard = mouth.map(
      ({ formant, strength }) => Math.exp(-(((partial * tone - formant) / 260) ** 2)) * strength,
    );
    partials.push(heard.reduce((sum, value) => sum + value, 0.14 / partial));
  }
  play(tape, note, note.long + 0.5, (time) => {
    // Counted in turns and multiplied by the partial's number below, so all partials sway
    // together. It grows in over two thirds of a second.
    const shake = 0.0002 * tone * sine(5.2 * time) * Math.min(1, time * 1.5);
    let value = 0;
    partials.forEach((strength, index) => {
      value += sine((index + 1) * (tone * time + shake)) * strength;
    });
    return value * 0.3 * swell(time, note.long, 0.12, 0.5);
  });
};

export const synthBass: Instrument = (tape, note) => {
  const tone = frequency(note.pitch);
  const soften = lowPass();
  play(tape, note, note.long + 0.05, (time) => {
    const open = 160 + 1500 * Math.exp(-time * 9);
    return (
      soften(saw(tone * time) * 0.5 + sine(tone * time) * 0.5, open) *
      0.9 *
      swell(time, note.long, 0.004, 0.05)
    );
  });
};

export const synthLead: Instrument = (tape, note) => {
  const tone = frequency(note.pitch);
  const soften = lowPass();
  play(tape, note, note.long + 0.25, (time) => {
    const open = 700 + 3600 * Math.exp(-time * 6);
    return (
      soften((saw(tone * time) + saw(tone * 1.007 * time)) * 0.34, open) * swell(time, note.long, 0.003, 0.25)
    );
  });
};

/** A fifth through an amplifier that is too small for it. */
export const loudGuitar: Instrument = (tape, note) => {
  const tone = frequency(note.pitch);
  const soften = lowPass();
  play(tape, note, note.long + 0.04, (time) => {
    const both = saw(tone * time) + saw(tone * 1.4983 * time) * 0.8 + saw(tone * 2.004 * time) * 0.4;
    // `tanh` flattens the peaks, and the filter after it dulls the sharp overtones this creates.
    return (
      soften(Math.tanh(both * 4), 2600) * 0.42 * Math.exp(-time * 0.7) * swell(time, note.long, 0.003, 0.04)
    );
  });
};

/**
 * The pitch drops from about 214 Hz to 48 Hz, as the second term adds 5.2 turns, nearly all of
 * them at the start.
 */
export const kick: Instrument = (tape, note) =>
  play(tape, note, 0.4, (time) => sine(48 * time + 5.2 * (1 - Math.exp(-time * 32))) * Math.exp(-time * 9));

const noise =
  (seconds: number, fading: number, low: number, high: number, body = 0): Instrument =>
  (tape, note) => {
    const random = seeded(Math.round(note.at * 1000) + 7);
    const [upper, lower] = [lowPass(), lowPass()];
    play(tape, note, seconds, (time) => {
      // Noise below `high`, from which the part below `low` is then taken away, leaves the band
      // between them.
      const value = upper(random() * 2 - 1, high);
      return (
        ((value - lower(value, low)) * 1.6 + sine(185 * time) * body * Math.exp(-time * 20)) *
        Math.exp(-time * fading)
      );
    });
  };

export const snare = noise(0.3, 15, 700, 9000, 0.7);
export const hat = noise(0.09, 55, 6000, 16000);
export const brush = noise(0.24, 13, 2200, 8000);
export const surf = noise(6, 0.5, 200, 1400);

/** The room it is played in. */
export function addRoom({ left, right }: Tape, share: number) {
  for (const [channel, spread] of [
    [left, 0],
    [right, 23],
  ] as const) {
    // Kept apart from the channel until all six echoes are done, so that none of them echoes
    // another.
    const wet = new Float32Array(channel.length);
    for (const delay of [1557, 1617, 1491, 1422, 1277, 1188]) {
      const line = new Float32Array(delay + spread);
      let [place, soft] = [0, 0];
      for (let index = 0; index < channel.length; index++) {
        const value = line[place] ?? 0;
        soft = value * 0.75 + soft * 0.25;
        // Each round returns 0.82 of the softened echo; from 1 upwards it would not die away.
        line[place] = (channel[index] ?? 0) + soft * 0.82;
        place = (place + 1) % line.length;
        wet[index] = (wet[index] ?? 0) + value / 6;
      }
    }
    for (let index = 0; index < channel.length; index++) {
      channel[index] = (channel[index] ?? 0) * (1 - share * 0.4) + (wet[index] ?? 0) * share;
    }
  }
}

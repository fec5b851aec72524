import { air, brief, caller, family, inRoom, note, often, slide, together } from './sketch';

/** A small mouth, and a voice higher than that of any person. */
const MOUTH = 0.72;
const call = caller(0.03);

/** One beat of the purr: a soft flutter with a little tone in it. */
const flutter = (pitch: number) =>
  together(
    [0, air({ from: pitch * 2.2, to: pitch * 1.6, seconds: 0.042, attack: 0.012, width: 0.9 })],
    [0, slide({ from: pitch, to: pitch * 0.86, seconds: 0.045, attack: 0.012 }), -3],
  );

const BELLS = ['A6', 'E6', 'A6', 'D6', 'A6', 'E6'];

/** The lucky cat: its voice, the bell on its collar, and its quiet purr. */
export const cat = {
  ...family('event', {
    meow: () =>
      call(
        'cat',
        MOUTH,
        [0.07, 560, 'm', 0.4],
        [0.1, 690, 'i', 0.9],
        [0.19, 840, 'a', 1],
        [0.13, 740, 'o', 0.8],
        [0.12, 560, 'u', 0.4],
      ),
    chirp: () => call('cat', MOUTH, [0.05, 620, 'm', 0.5], [0.07, 760, 'u', 0.8], [0.1, 1050, 'i', 0.9]),
    jingle: () => {
      const ring = (turn: number) => brief(note('glockenspiel', BELLS[turn]!, 0.2, 0.6 - 0.05 * turn), 0.12);
      return inRoom(often(BELLS.length, 0.055, ring, 0.012), 'hall', 0.18);
    },
  }),
  ...family('handling', {
    purr: () =>
      together(
        [0, often(17, 0.04, (turn) => flutter(230 + 2 * turn))],
        [0.74, often(19, 0.04, (turn) => flutter(268 - 2 * turn)), -2],
      ),
  }),
};

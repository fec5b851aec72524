/**
 * A fortune teller dreams among five cards that nobody has turned over. Each key turns one, and the last one wakes her.
 */
import { FILM_CUES } from '../../../src/features/collect/seals/filmCues';
import { after, doll, film, moon, prop } from '../language';
import { card } from '../things/cards';
import { FIVE_TONES } from '../things/seals';
import { fiveKeys } from './fiveKeys';

const cues = FILM_CUES.taluopai;
const her = doll(cues.figures[0], 'lilac', { at: [0, 0.35, 0] });
const boat = prop('moon', moon('gold'), { at: [0, 1.15, -0.45], size: 1.25 });
const cards = FIVE_TONES.map((tone, index) => {
  const side = index - 2;
  return prop(`card${index}`, card(index + 1, tone), { at: [side * 0.245, 0.36 + 0.05 * side * side, 0.62 - 0.05 * side * side], turn: side * 9, size: 0.72 });
});
/** The place where everybody can see what is on a card. */
const BESIDE_HER = [0.31, 0.98, 0.5] as const;
/** Turned cards stand in an arch above her. */
const inArch = (index: number) => {
  const angle = ((index - 2) / 5) * 2.9;
  return [Math.sin(angle) * 0.61, 1.12 + Math.cos(angle) * 0.92, -0.3] as const;
};

export default film(cues, undefined, 1560, fiveKeys({
  seal: boat,
  scene: [her.does('dream', 'asleep'), her.magic('sparkle')],
  breaks: (number) => {
    const own = cards[number - 1]!;
    return {
      subject: her,
      near: [own.leaps(BESIDE_HER, 24), own.turns(-8, 24), own.grows(1.2, 24), own.spins(1.5, 34), own.magic('stardust'),
        after(26, own.magic('quietBurst', 'gold'), own.magic('shimmer'))],
      far: [own.glides(inArch(number - 1), 24), own.grows(0.74, 24), own.turns(0, 24), own.magic('stardust'), her.magic('sparkle'),
        ...(number === 5
          ? [her.does('welcome', 'joy'), her.glides([0, 0.2, 0.35], 24), her.magic('fireworks', 'lilac')]
          : [her.looks(number > 2 ? 'glad' : 'asleep'), her.magic('hearts')])],
    };
  },
}));

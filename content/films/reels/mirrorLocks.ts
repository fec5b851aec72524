/** The four films in which a key opens one lock of the blue mirror. With the last one the glass is free. */
import { FILM_CUES } from '../../../src/features/collect/seals/filmCues';
import { figureOf } from '../../models/wardrobe/characters';
import { after, film, prop, shot } from '../language';
import { glass, key, likeness, lockOpens as springs } from '../things/magicMirror';
import { blueLocks, blueMirror } from '../things/seals';

const WHO = 16;

export function lockOpens(number: 1 | 2 | 3 | 4) {
  const mirror = blueMirror();
  const her = prop('her', likeness(figureOf(WHO), 'sky'));
  const pane = prop('glass', glass('sky'));
  const left = blueLocks().slice(number - 1);
  const { chain, lock } = left[0]!;
  const [x, y, z] = lock.start.at;
  const golden = prop('key', key('rose'), { at: [0.4, 0.62, 1], size: 1.4 });
  const isLast = number === 4;

  return film(FILM_CUES[`jw_kaisuo0${number}`], undefined, 120, [
    shot(0, 'panel', mirror, her.stands(), pane.stands(), golden.stands(), mirror.magic('sparkle'),
      ...left.flatMap((one) => [one.chain.stands(), one.lock.stands()])),
    shot(11, 'push', [lock, chain], golden.glides([x, y + 0.24, z + 0.16], 16), golden.magic('stardust'), after(16, golden.spins(1, 12)),
      after(20, lock.plays(springs), lock.magic('shimmer', 'gold')), after(30, golden.vanishes())),
    shot(58, 'panel', mirror, lock.magic('burst', 'gold'), after(4, lock.vanishes(), chain.vanishes(), chain.magic('petals')),
      ...(isLast ? [after(10, pane.vanishes(), mirror.magic('fireworks', 'sky'))] : [after(10, mirror.magic('hearts'))])),
  ]);
}

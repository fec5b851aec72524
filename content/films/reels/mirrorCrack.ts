/** One star flies against the mirror, and there is one more crack. The staff inside begins to shine. */
import { FILM_CUES } from '../../../src/features/collect/staves/filmCues';
import type { MirrorStage } from '../../../src/features/collect/staves/staffFilms';
import type { ToneName } from '../../kit/theme/color';
import { after, film, gem, prop, shot } from '../language';
import type { CameraMove } from '../language/cameraMoves';
import { crack } from '../things/mirrorCracks';
import { moonMirror } from '../things/moonMirror';
import { earned } from '../things/staves';

/** Every crack is seen from somewhere else, in another light. */
const LOOKS: Readonly<Record<MirrorStage, readonly [tone: ToneName, move: CameraMove]>> = {
  1: ['pink', 'push'],
  2: ['sky', 'circle'],
  3: ['gold', 'push'],
  4: ['mint', 'rise'],
  5: ['lilac', 'circle'],
  6: ['rose', 'push'],
  7: ['sky', 'rise'],
  8: ['gold', 'hero'],
};

export function mirrorCrack(stage: MirrorStage) {
  const [tone, move] = LOOKS[stage];
  const mirror = prop('mirror', moonMirror());
  const kept = prop('staff', earned('lyre'), { at: [0, 1.02, 0.05], size: 1.3 });
  const older = Array.from({ length: stage - 1 }, (_, index) => prop(`crack${index + 1}`, crack(index), { at: [0, 1.145, 0.13] }));
  const newest = prop('newest', crack(stage - 1), { at: [0, 1.145, 0.13] });
  const star = prop('star', gem('star', tone));

  return film(FILM_CUES[`shouchi012_0${stage}`], 'snow', 160, [
    shot(0, 'still', mirror, kept.magic('shimmer'), older.map((one) => one.stands()), star.invites()),
    shot(61, 'push', mirror, star.leaps([0, 1.2, 0.2], 20), star.spins(2, 20), star.magic('stardust'),
      after(20, star.vanishes(), star.magic('burst'), newest.appears(), kept.spins(1, 40))),
    shot(108, move, mirror, kept.magic('shimmer'), mirror.magic('sparkle', tone),
      ...(stage === 8 ? [mirror.magic('glory', 'gold'), mirror.magic('fireworks', 'rose')] : [])),
  ]);
}

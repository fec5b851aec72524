/** She sends a star against the mirror, and there is one more crack. The staff inside shines, and she is glad. */
import { FILM_CUES } from '../../../src/features/collect/staves/filmCues';
import type { MirrorStage } from '../../../src/features/collect/staves/staffFilms';
import type { ToneName } from '../../kit/theme/color';
import { after, doll, film, gem, prop, shot } from '../language';
import type { CameraMove } from '../language/cameraMoves';
import type { PoseName } from '../language/poses';
import { crack } from '../things/mirrorCracks';
import { moonMirror } from '../things/moonMirror';
import { earned } from '../things/staves';

/** Every crack is seen from somewhere else, in another light, and she is glad in another way. */
const LOOKS: Readonly<Record<MirrorStage, readonly [tone: ToneName, move: CameraMove, cheer: PoseName]>> = {
  1: ['pink', 'push', 'cheer'],
  2: ['sky', 'portrait', 'blush'],
  3: ['gold', 'push', 'dance'],
  4: ['mint', 'wide', 'idol'],
  5: ['lilac', 'portrait', 'twirl'],
  6: ['rose', 'push', 'skip'],
  7: ['sky', 'wide', 'cheer'],
  8: ['gold', 'hero', 'dance'],
};
const AT = [0.42, 0.05, -0.45] as const;
const [X, Y, Z] = AT;

export function mirrorCrack(stage: MirrorStage) {
  const cues = FILM_CUES[`shouchi012_0${stage}`];
  const [tone, move, cheer] = LOOKS[stage];
  const her = doll(cues.figures[0], tone, { at: [-0.62, 0, 0.3], turn: 22 });
  const mirror = prop('mirror', moonMirror(), { at: AT });
  const kept = prop('staff', earned('lyre'), { at: [X, Y + 1.02, Z + 0.05], size: 1.3 });
  const onGlass = { at: [X, Y + 1.145, Z + 0.13] } as const;
  const older = Array.from({ length: stage - 1 }, (_, index) => prop(`crack${index + 1}`, crack(index), onGlass));
  const newest = prop('newest', crack(stage - 1), onGlass);
  const star = prop('star', gem('star', tone));

  return film(cues, 'snow', 160, [
    shot(0, 'still', [her, mirror], her.does('reach', 'smile'), kept.magic('shimmer'), older.map((one) => one.stands()), star.invites()),
    shot(61, 'push', [her, mirror], her.does('point', 'laugh'), star.leaps([X, Y + 1.2, Z + 0.25], 20), star.spins(2, 20), star.magic('stardust'),
      after(20, star.vanishes(), star.magic('burst'), newest.appears(), kept.spins(1, 40), kept.magic('hearts')), after(24, her.does('gasp', 'joy'))),
    shot(112, move, [her, mirror], her.does(cheer, 'joy'), her.magic('sparkle', tone), kept.magic('shimmer'),
      ...(stage === 8 ? [mirror.magic('glory', 'gold'), her.magic('fireworks', 'rose')] : [her.magic('hearts')])),
  ]);
}

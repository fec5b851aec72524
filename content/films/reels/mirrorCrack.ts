/**
 * A girl throws a stone of light at the mirror, which gets one more crack. The staff inside shines, and she is happy.
 */
import { FILM_CUES } from '../../../src/features/collect/staves/filmCues';
import type { MirrorStage } from '../../../src/features/collect/staves/staffFilms';
import type { ToneName } from '../../kit/theme/color';
import type { Cut } from '../../rooms/props/stones';
import type { BackdropName } from '../backdrops/backdrops';
import { after, doll, film, gem, prop, shot } from '../language';
import type { CameraMove } from '../language/cameraMoves';
import type { MagicName } from '../language/magic';
import type { PoseName } from '../language/poses';
import { crack, GLASS } from '../things/mirrorCracks';
import { moonMirror } from '../things/moonMirror';
import { earned } from '../things/staves';

interface Look {
  /** The mirror is in a different place each time. */
  readonly place: BackdropName;
  readonly tone: ToneName;
  /** What she throws at the glass, and what falls out of the new crack. */
  readonly stone: Cut;
  readonly rain: MagicName;
  readonly move: CameraMove;
  readonly cheer: PoseName;
}
const LOOKS: Readonly<Record<MirrorStage, Look>> = {
  1: { place: 'snow', tone: 'pink', stone: 'star', rain: 'flurry', move: 'push', cheer: 'cheer' },
  2: { place: 'garden', tone: 'sky', stone: 'drop', rain: 'petals', move: 'push', cheer: 'blush' },
  3: { place: 'sunrise', tone: 'gold', stone: 'brilliant', rain: 'sparkle', move: 'push', cheer: 'dance' },
  4: { place: 'sea', tone: 'mint', stone: 'drop', rain: 'bubbles', move: 'wide', cheer: 'idol' },
  5: { place: 'stars', tone: 'lilac', stone: 'crystal', rain: 'stardust', move: 'push', cheer: 'twirl' },
  6: { place: 'roses', tone: 'rose', stone: 'heart', rain: 'petals', move: 'push', cheer: 'skip' },
  7: { place: 'stage', tone: 'sky', stone: 'star', rain: 'notes', move: 'wide', cheer: 'curtsy' },
  8: { place: 'lanterns', tone: 'gold', stone: 'heart', rain: 'hearts', move: 'hero', cheer: 'dance' },
};
const AT = [0.42, 0.05, -0.45] as const;
const [X, Y, Z] = AT;

export function mirrorCrack(stage: MirrorStage) {
  const cues = FILM_CUES[`shouchi012_0${stage}`];
  const { place, tone, stone, rain, move, cheer } = LOOKS[stage];
  const her = doll(cues.figures[0], tone, { at: [-0.62, 0, 0.3], turn: 22 });
  const mirror = prop('mirror', moonMirror(), { at: AT });
  const kept = prop('staff', earned('lyre'), { at: [X, Y + 1.02, Z + 0.05], size: 1.3 });
  const onGlass = { at: [X, Y + GLASS.y, Z + GLASS.z] } as const;
  const older = Array.from({ length: stage - 1 }, (_, index) => prop(`crack${index + 1}`, crack(index), onGlass));
  const newest = prop('newest', crack(stage - 1), onGlass);
  const star = prop('star', gem(stone, tone));

  return film(cues, place, 160, [
    shot(0, 'still', [her, mirror], her.does('reach', 'smile'), kept.magic('shimmer'), older.map((one) => one.stands()), star.invites()),
    shot(61, 'push', [her, mirror], her.does('point', 'laugh'), star.leaps([X, Y + 1.2, Z + 0.25], 20), star.spins(2, 20), star.magic('stardust'),
      after(20, star.vanishes(), star.magic('quietBurst'), newest.appears(), kept.spins(1, 40), kept.magic(rain)), after(24, her.does('gasp', 'joy'))),
    shot(112, move, [her, mirror], her.does(cheer, 'joy'), her.sounds('toy_giggle'), her.magic('sparkle', tone), kept.magic('shimmer'),
      stage === 8 ? [mirror.magic('glory', 'gold'), her.magic('fireworks', 'rose')] : [her.magic('hearts')]),
  ]);
}

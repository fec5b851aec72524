/** She catches a snowflake, and winter comes: a warm coat for her, and a snowman who wants to dance. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, gem, prop, shot } from '../language';
import { trinket, trinketRing } from '../things/small';
import { snowman, snowmanActs } from '../things/snowman';

const cues = FILM_CUES.wpxqiyue;
const her = doll(cues.figures[0], 'sky', { at: [-0.2, 0, 0] });
const flake = prop('flake', trinket('flake', 'sky'), { at: [0.35, 2.2, 0.4] });
const man = prop('snowman', snowman('rose'), { at: [0.55, 0, -0.2] });
const heart = prop('heart', gem('heart', 'rose'), { at: [0.3, 2.4, 0.3] });
const flakes = prop('flakes', trinketRing('flake', 'sky'), { at: [0, 0.3, 0] });

export default film(cues, 'snow', 690, [
  shot(0, 'still', her, her.does('wish', 'smile'), flake.invites()),
  shot(31, 'push', her, flake.magic('burst'), flake.vanishes(), her.does('twirl', 'amazed'), her.magic('flurry'), after(28, her.magic('dazzle')),
    her.spins(1, 60)),
  shot(100, 'circle', her, her.does('proud', 'joy'), her.magic('sparkle'), her.glides([-0.5, 0, 0.1])),
  shot(160, 'wide', [her, man], man.appears(), man.plays(snowmanActs.grows), man.sounds('kp_ice'), after(75, man.sounds('toy_pillow')), after(133, man.sounds('toy_pillow')), her.does('conjure', 'smile'), her.turns(35)),
  shot(345, 'push', [her, man], man.repeats(snowmanActs.waits), her.does('reach', 'laugh'), her.magic('stardust')),
  shot(400, 'portrait', her, her.does('wish', 'amazed'), her.turns(0)),
  shot(440, 'push', [her, man], her.does('welcome', 'smile'), after(10, heart.appears(), heart.invites())),
  shot(558, 'push', man, heart.glides([0.55, 0.85, 0.1], 16), after(16, heart.magic('burst'), heart.vanishes(), man.plays(snowmanActs.wakes))),
  shot(600, 'circle', [her, man], man.repeats(snowmanActs.dances), man.sounds('toy_musicbox'), her.does('dance', 'joy'), her.magic('flurry'), flakes.appears(), flakes.spins(1), flakes.glides([0, 2, -0.6], 60)),
  shot(648, 'hero', [her, man], her.does('cheer', 'laugh'), her.magic('hearts'), man.magic('sparkle')),
]);

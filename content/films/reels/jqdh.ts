/**
 * Two friends find a bear asleep in the ice. A warm light melts it; the bear wakes and plays with them. The end, from
 * frame 430 on, is also its farewell: the little snowman that it has made stays when it goes.
 */
import { FILM_CUES } from '../../../src/features/collect/pets/scenes/filmCues';
import bear, { onStage } from '../../models/creatures/cast/bear';
import { after, animal, doll, film, gem, prop, shot } from '../language';
import { iceBlock } from '../things/iceBlock';
import { snowman, snowmanActs } from '../things/snowman';

const cues = FILM_CUES.jqdh;
const her = doll(cues.figures[0], 'pink', { at: [-2.4, 0, 0.3], turn: 10 });
const friend = doll(cues.figures[1], 'lilac', { at: [2.4, 0, 0.3], turn: -10 });
const pet = prop('wymx', animal(bear, 'sky'), { at: [0, 0, -0.5], size: 2 });
const ice = prop('bing_jqdh', iceBlock('sky'), { at: [0, 0, -0.5] });
const keepsake = prop('keepsake', snowman('sky'), { at: [0.27, 0, 0.25], size: 0.25 });
const ball = prop('snowball', gem('heart', 'rose'), { at: [-0.35, 1.15, 0.3] });

export default film(cues, 'snow', 650, [
  shot(0, 'descend', pet, ice.stands(), pet.repeats(onStage.sleeps), pet.magic('sparkle')),
  shot(110, 'wide', [her, friend], her.glides([-0.64, 0, 0.1], 1), friend.glides([0.64, 0, 0.1], 1),
    her.does('gasp', 'amazed'), friend.does('lookUp', 'amazed')),
  shot(185, 'push', [her, pet], friend.glides([2.4, 0, 0.3], 1), her.does('conjure', 'smile'), ball.appears(), ball.magic('stardust')),
  shot(260, 'wide', pet, her.glides([-2.4, 0, 0.3], 1), friend.glides([2.4, 0, 0.3], 1), ball.glides([0, 1.25, -0.4], 50), after(52, ball.magic('burst'), ball.vanishes(), pet.magic('bubbles')), after(60, ice.vanishes(), pet.magic('flurry', 'sky'))),
  shot(345, 'push', pet, pet.plays(onStage.wakes), pet.magic('sparkle')),
  shot(430, 'push', [pet, keepsake], pet.plays(onStage.bows), keepsake.appears(), keepsake.magic('sparkle'), after(26, pet.magic('dazzle'))),
  shot(475, 'wide', [her, friend], her.glides([-0.45, 0, -1.05], 1), friend.glides([0.45, 0, -1.05], 1), her.does('dance', 'joy'), friend.does('dance', 'joy'), pet.plays(onStage.cheers), pet.magic('sparkle'), keepsake.repeats(snowmanActs.dances)),
  shot(578, 'hero', [her, friend], pet.plays(onStage.cheers), pet.magic('hearts'), pet.magic('fireworks', 'sky'), her.does('cheer', 'joy'), friend.does('cheer', 'joy')),
]);

/** She sings to a sprout. It becomes a tree, and with a tap it is full of blossoms. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, gem, prop, shot } from '../language';
import { trinketRing } from '../things/small';
import { sprout, tree } from '../things/tree';

const cues = FILM_CUES.tongmouzhili;
const her = doll(cues.figures[0], 'mint', { at: [-0.35, 0, 0.2] });
const plant = prop('sprout', sprout('mint'), { at: [0.4, 0, 0.2], size: 0.5 });
const green = prop('green', tree('pink', false), { at: [0.45, 0, -0.35], size: 0.25 });
const pink = prop('blossoming', tree('pink'), { at: [0.45, 0, -0.35], size: 0.95 });
const drop = prop('drop', gem('drop', 'sky'), { at: [0.5, 2.2, 0.4], size: 0.8 });
const butterflies = prop('butterflies', trinketRing('butterfly', 'mint'), { at: [0, 0.4, 0] });

export default film(cues, 'lanterns', 490, [
  shot(0, 'push', [her, plant], plant.grows(1.2, 60), her.does('wish', 'smile'), plant.magic('sparkle')),
  shot(70, 'portrait', her, her.does('listen', 'glad'), her.magic('notes'), her.sounds('film_song')),
  shot(124, 'wide', [her, green], plant.vanishes(), green.appears(), green.magic('fountain'), green.sounds('fx_magic'), green.grows(0.95, 70), her.does('gasp', 'amazed')),
  shot(205, 'push', her, her.does('reach', 'laugh'), after(4, drop.appears(), drop.invites())),
  shot(326, 'wide', [her, pink], drop.glides([0.45, 2.1, 0.1], 16), after(16, drop.magic('burst', 'pink'), drop.vanishes(), green.vanishes(), pink.appears(), pink.magic('petals')),
    her.does('lookUp', 'joy')),
  shot(356, 'portrait', her, her.does('gasp', 'laugh'), her.magic('petals'), her.magic('hearts')),
  shot(385, 'overhead', her, her.does('dance', 'joy'), her.spins(2), her.magic('ribbon'), butterflies.appears(), butterflies.spins(1), butterflies.glides([0, 1.8, -0.4])),
  shot(440, 'hero', [her, pink], her.does('idol', 'laugh'), her.magic('petals'), her.magic('sparkle')),
]);

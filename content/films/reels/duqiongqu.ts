/** A gloomy girl has a rosebud that will not open. Another brings her light; it opens, and so does her heart. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, gem, prop, shot } from '../language';
import { bud, budActs } from '../things/bud';
import { trinketRing } from '../things/small';

const cues = FILM_CUES.duqiongqu;
const her = doll(cues.figures[0], 'pink', { at: [0.55, 0, -1.8] });
const gloomy = doll(cues.figures[1], 'lilac', { at: [-0.5, 0, 0.4], turn: 20 });
const rose = prop('rose', bud('rose'), { at: [0.42, 0, 0], size: 0.42 });
const drop = prop('drop', gem('drop', 'sky'), { at: [0.5, 2.4, 0.3] });
const heart = prop('heart', gem('heart', 'rose'), { at: [0.1, 1.4, 0.4] });
const roses = prop('roses', trinketRing('rose', 'rose'), { at: [0, 0.4, 0] });

export default film(cues, 'roses', 680, [
  shot(0, 'push', [gloomy, rose], rose.repeats(budActs.sleeps), gloomy.does('sad', 'sad'), rose.magic('sparkle'), drop.appears(), drop.invites()),
  shot(166, 'push', [gloomy, rose], drop.glides([0.42, 1, 0], 20), after(20, drop.magic('burst'), drop.vanishes()), after(24, rose.grows(0.75, 40)),
    gloomy.does('gasp', 'amazed')),
  shot(232, 'push', [gloomy, rose], rose.plays(budActs.opens), rose.magic('fountain', 'pink'), after(34, her.appears(), her.magic('dazzle'))),
  shot(300, 'rise', [gloomy, her], rose.repeats(budActs.open), her.glides([0.42, 0.12, 0], 1), her.does('twirl', 'joy'), her.spins(1, 60), her.magic('sparkle')),
  shot(372, 'push', [gloomy, her], her.does('offer', 'laugh'), her.turns(-20), gloomy.does('shy', 'smile')),
  shot(430, 'portrait', [gloomy, her], heart.appears(), heart.magic('shimmer'), gloomy.does('wish', 'glad'), her.does('reach', 'smile')),
  shot(484, 'still', [gloomy, her], heart.invites()),
  shot(563, 'circle', [gloomy, her], heart.magic('burst'), heart.glides([0, 2.2, 0]), gloomy.does('hug', 'joy'), her.does('hug', 'joy'), gloomy.turns(60), her.turns(-60),
    gloomy.glides([-0.16, 0.1, 0.3]), her.glides([0.4, 0.1, 0.3]), roses.appears(), roses.spins(1), roses.glides([0, 2, -0.8])),
  shot(625, 'hero', [gloomy, her], gloomy.turns(0), her.turns(0), gloomy.does('cheer', 'joy'), her.does('idol', 'laugh'), her.magic('petals'), gloomy.magic('hearts')),
]);

/** The life story: a choice is caught, the girl is happy, and her card is open. */
import { tones } from '../kit/theme/color';
import { glitterRound } from './glitter';
import { burst, type Effects, flash, onScreen } from './kit';

const { gold, pink } = tones;
/** The code makes it a tenth shorter. */
const CARD = { width: 404, height: 560 };

export default {
  eff_ui_star_xiaosan: onScreen(
    flash('ring', { size: 190, colors: [gold.light, gold.main] }),
    burst('stars', {
      count: [14, 18],
      size: [22, 44],
      speed: [140, 330],
      drag: 1.6,
      life: [0.6, 1],
      spin: [-120, 120],
    }),
    burst('sparkle', { count: [10, 14], size: [14, 30], speed: [60, 260], drag: 1.2, life: [0.6, 1.1] }),
  ),
  eff_ui_wawa_sj: onScreen(
    flash('glow', { size: 380, colors: ['#ffffff', pink.light] }),
    burst('hearts', { count: [7, 9], size: [24, 42], speed: [90, 220], gravity: -120, life: [0.8, 1.2], radius: 60 }),
    burst('sparkle', { count: [10, 14], size: [14, 30], speed: [40, 190], life: [0.7, 1.2], radius: 90 }),
  ),
  eff_ui_guaka_bk: onScreen(...glitterRound(CARD.width, CARD.height)),
} satisfies Effects;

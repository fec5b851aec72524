/** The tailor's workshop: spray, scraps of cloth, and the light on what is chosen. */
import { tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, GLITTER, inRoom, onScreen, stream, TWINKLE } from './kit';

const { pink, gold, sky } = tones;

/** Light and sparkles where something was chosen. */
const choice = (size: number, light: string) =>
  onScreen(
    flash('glow', { size: size * 2.2, life: 0.6, colors: ['#ffffff', light], fade: [0, 0.7, 1, 0] }),
    flash('ring', { size: size * 1.7, life: 0.6, colors: ['#ffffff', light] }),
    burst('sparkle', {
      count: [16, 20],
      size: [size * 0.06, size * 0.2],
      speed: [size * 0.7, size * 2.4],
      drag: 2.4,
      life: [0.6, 1.2],
      colors: ['#ffffff', light],
    }),
    burst('stars', {
      count: [7, 9],
      size: [size * 0.08, size * 0.15],
      speed: [size * 0.8, size * 2],
      drag: 2,
      gravity: size,
      life: [0.8, 1.3],
      turn: ALL_ROUND,
      spin: [-120, 120],
    }),
  );

export default {
  /** Coloured mist from the nozzle of the spray can. White, because the game gives it the colour of the paint. */
  e_penwu: inRoom(
    stream('glow', {
      rate: 46,
      size: [4, 11],
      life: [0.22, 0.4],
      radius: 1.2,
      speed: [14, 34],
      grow: [0, 0.35, 1, 1.2],
      fade: [0, 0.75, 0.6, 0.5, 1, 0],
    }),
    stream('glow', { rate: 30, size: [0.6, 1.7], life: [0.25, 0.5], radius: 2.5, speed: [20, 50], gravity: 60 }),
  ),
  /** Scraps fly from the scissors. */
  '83_ui_loop_clothparticle_01': inRoom(
    stream('confetti', {
      rate: 26,
      size: [1.4, 3.4],
      radius: 2,
      speed: [22, 60],
      gravity: 150,
      turn: ALL_ROUND,
      spin: [-360, 360],
    }),
    stream('sparkle', { rate: 14, size: [1.5, 4], life: [0.3, 0.5], radius: 2.5, speed: [5, 25], grow: TWINKLE }),
  ),

  /** The button that continues glitters. */
  eff_ui_sure_icon: onScreen(
    stream('sparkle', {
      rate: 5,
      size: [16, 34],
      life: [0.7, 1.1],
      area: [170, 56, 0],
      grow: TWINKLE,
      colors: GLITTER,
    }),
  ),
  eff_ui_choose: choice(170, pink.light),
  eff_ui_choose_sj: choice(300, gold.light),
  /** The whole garment takes its colour at once. */
  eff_ui_choose_sj_2: choice(250, sky.light),
} satisfies Effects;

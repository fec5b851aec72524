/** Magic of the pets' own pages: the bear wakes, and chips of the bird and the fox appear. */
import { type Tone, tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, GLITTER, inRoom, onScreen, shine, stream } from './kit';

const { sky, lilac, gold, pink, peach } = tones;

/** Light bursts over the bear, which is three metres tall. The stronger it is, the sooner the bear wakes. */
const waking = (strength: number) =>
  inRoom(
    flash('glow', { size: 380 + 90 * strength, life: 1, at: [0, 100, 200], colors: ['#ffffff', sky.light] }),
    flash('ring', { size: 420 + 120 * strength, life: 1.2, at: [0, 100, 210], colors: [sky.light, lilac.light] }),
    burst('stars', {
      count: 16 * strength,
      size: [12, 26],
      life: [0.9, 1.8],
      speed: [120, 380],
      drag: 1.6,
      radius: 40,
      at: [0, 100, 200],
      turn: ALL_ROUND,
    }),
    stream('sparkle', {
      rate: 24 * strength,
      seconds: 1.6,
      size: [8, 26],
      life: [0.6, 1.3],
      area: [280, 240, 60],
      at: [0, 80, 200],
      speed: [20, 70],
      colors: ['#ffffff', sky.light],
    }),
  );

/** A chip appears in a burst of light. Each of the four has a little more light. */
const chip = (tone: Tone, more: Tone, number: number) =>
  onScreen(
    flash('glow', { size: 260 + 30 * number, life: 0.8, colors: ['#ffffff', tone.light] }),
    flash('ring', { size: 300 + 40 * number, life: 0.9, colors: [tone.main, more.main] }),
    burst('stars', {
      count: 10 + 4 * number,
      size: [18, 38],
      life: [0.8, 1.5],
      speed: [120, 340],
      drag: 1.6,
      radius: 20,
      turn: ALL_ROUND,
    }),
    burst('sparkle', {
      count: 14 + 4 * number,
      size: [14, 40],
      life: [0.6, 1.4],
      speed: [60, 300],
      drag: 1.8,
      radius: 30,
      colors: ['#ffffff', tone.main],
    }),
  );

export default {
  /** The circle of the deer's gems is complete. */
  '250': onScreen(
    flash('glow', { size: 620, life: 1.2, colors: [gold.light, lilac.light] }),
    flash('ring', { size: 460, life: 1, colors: GLITTER }),
    stream('sparkle', {
      rate: 26,
      seconds: 4,
      size: [14, 36],
      life: [0.7, 1.4],
      speed: [10, 60],
      radius: 180,
      edge: true,
      colors: GLITTER,
    }),
  ),
  /** Snow that whirls around a ball of magic. */
  '83_ui_loop_snowball': onScreen(
    shine('glow', { size: 150, life: 1.6, colors: ['#ffffff', sky.light] }),
    stream('sparkle', {
      rate: 9,
      size: [10, 26],
      life: [0.8, 1.5],
      speed: [8, 34],
      radius: 46,
      edge: true,
      colors: ['#ffffff', sky.light],
    }),
  ),
  '117_ui_once_flash_01': onScreen(
    flash('glow', { size: 1500, life: 0.9 }),
    burst('stars', {
      count: 30,
      size: [20, 46],
      life: [0.8, 1.5],
      speed: [200, 620],
      drag: 1.4,
      turn: ALL_ROUND,
    }),
  ),
  '83_ui_once_open01': waking(1),
  '83_ui_once_open02': waking(2),
  '83_ui_once_open03': waking(3),
  '83_ui_once_pyqsp_01': chip(gold, peach, 1),
  '83_ui_once_pyqsp_02': chip(gold, peach, 2),
  '83_ui_once_pyqsp_03': chip(gold, peach, 3),
  '83_ui_once_pyqsp_04': chip(gold, peach, 4),
  '83_ui_once_hlfragmentflash_01': chip(lilac, pink, 1),
  '83_ui_once_hlfragmentflash_02': chip(lilac, pink, 2),
  '83_ui_once_hlfragmentflash_03': chip(lilac, pink, 3),
  '83_ui_once_hlfragmentflash_04': chip(lilac, pink, 4),
  '83_ui_loop_hlfragmentring_01': onScreen(
    stream('sparkle', {
      rate: 16,
      size: [12, 30],
      life: [0.9, 1.6],
      speed: [4, 20],
      radius: 150,
      edge: true,
      colors: ['#ffffff', lilac.main],
    }),
  ),
} satisfies Effects;

/** What shines on the tracks of the running games. Effects on the runner are at her feet. */
import { tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, inRoom, onScreen, shine, stream, TWINKLE, trail } from './kit';

const { pink, rose, gold, sky, mint, lilac } = tones;

/** The middle of her body. */
const WAIST = [0, 80, 0] as const;

/** There are many of these at once, so each is a single layer. */
const halo = (size: number, color: string) =>
  shine('glow', { size, life: 1.4, at: [0, 0, -8], colors: color, opacity: 0.75 });

/** Around something on the track that helps the runner. */
const help = (color: string) =>
  inRoom(halo(130, color), stream('sparkle', { rate: 9, size: [8, 20], radius: 42, edge: true, grow: TWINKLE }));

/** What bursts out of an obstacle starts low, because the game raises it. */
const LOW = [0, 20, 0] as const;
/** Between her back and the camera that follows her. */
const BACK = [0, 85, -45] as const;
const gathered = { life: [0.4, 0.7], drag: 2.2, at: BACK } as const;

export default {
  /** Around a coin or a gem. */
  '83_e_loop_glow_01': inRoom(halo(92, gold.light)),
  /** Around a speed-up and a shield that lie on the track. */
  '83_e_loop_rushprop_01': help(sky.light),
  '83_e_loop_shieldprop_01': help(mint.light),

  /** Behind each foot. */
  '83_e_loop_trail_01': inRoom(trail({ width: 9, seconds: 0.55, colors: ['#ffffff', sky.light, lilac.light] })),
  /** Wind and stars around her while a speed-up lasts. */
  '83_e_loop_rush_01': inRoom(
    trail({ width: 12, seconds: 0.5, colors: ['#ffffff', sky.main, lilac.main], at: [-34, 70, 0] }),
    trail({ width: 12, seconds: 0.5, colors: ['#ffffff', pink.main, lilac.main], at: [34, 70, 0] }),
    trail({ width: 7, seconds: 0.4, colors: ['#ffffff', gold.main, gold.light], at: [-20, 118, 0] }),
    trail({ width: 7, seconds: 0.4, colors: ['#ffffff', gold.main, gold.light], at: [20, 118, 0] }),
    stream('stars', {
      rate: 22,
      size: [7, 15],
      life: [0.4, 0.7],
      area: [90, 110, 10],
      at: [0, 70, 0],
      turn: ALL_ROUND,
      spin: [-200, 200],
      left: true,
    }),
  ),
  /** A bubble that saves her from one fall. */
  '83_e_loop_shield_01': inRoom(
    shine('bubble', { size: 205, life: 1.2, at: WAIST, colors: mint.light, opacity: 0.85 }),
    stream('sparkle', { rate: 8, size: [8, 22], radius: 88, edge: true, at: WAIST, grow: TWINKLE }),
  ),
  /** Rings that run inwards while she attracts things. */
  '83_e_loop_wave_01': inRoom(
    stream('ring', {
      rate: 2.4,
      size: 260,
      life: 0.8,
      at: WAIST,
      grow: [0, 1.1, 1, 0.25],
      fade: [0, 0, 0.3, 0.85, 1, 0],
      colors: [rose.main, lilac.main],
    }),
    stream('hearts', { rate: 8, size: [8, 14], life: 0.6, radius: 100, edge: true, speed: [-150, -110], at: WAIST }),
  ),
  /** Streamers over the finish. They stay until the game removes them. */
  '83_e_loop_ribbon_01': inRoom(
    burst('confetti', {
      count: 60,
      size: [12, 24],
      life: [1.6, 2.8],
      speed: [160, 420],
      drag: 1.5,
      gravity: 150,
      turn: ALL_ROUND,
      spin: [-260, 260],
      at: [0, 150, 0],
    }),
    stream('confetti', {
      rate: 30,
      size: [12, 22],
      life: [2, 3],
      area: [430, 10, 160],
      at: [0, 380, 0],
      speed: [-130, -70],
      turn: ALL_ROUND,
      spin: [-220, 220],
    }),
    stream('sparkle', {
      rate: 14,
      size: [8, 24],
      life: [0.6, 1],
      area: [400, 260, 100],
      at: [0, 160, 0],
      grow: TWINKLE,
    }),
  ),

  /** The runner has picked something up: a flash, and stars that fly out of it. */
  '83_e_once_flash_04': inRoom(
    flash('glow', { size: 170, life: 0.35, at: BACK, colors: gold.light }),
    flash('ring', { size: 150, at: BACK }),
  ),
  '83_e_once_flash_05': inRoom(
    burst('sparkle', { ...gathered, count: [7, 9], size: [12, 30], speed: [80, 280] }),
    burst('stars', {
      ...gathered,
      count: [4, 5],
      size: [8, 15],
      speed: [120, 240],
      turn: ALL_ROUND,
      spin: [-200, 200],
    }),
  ),
  /** The runner bumps into something: snow and stars burst out of it. */
  '83_e_once_flash_06': inRoom(
    flash('glow', { size: 190, life: 0.3, at: LOW }),
    burst('stars', {
      count: [8, 10],
      size: [12, 24],
      speed: [160, 380],
      drag: 2.4,
      gravity: 300,
      turn: ALL_ROUND,
      spin: [-300, 300],
      at: LOW,
    }),
    burst('glow', { count: [10, 12], size: [22, 48], life: [0.4, 0.7], speed: [60, 220], drag: 2.6, at: LOW }),
  ),
  /** Something fragile breaks into pieces. */
  '83_e_once_flash_07': inRoom(
    flash('rays', { size: 260, life: 0.35, at: LOW, colors: sky.light }),
    burst('glow', {
      count: [16, 18],
      size: [26, 60],
      speed: [90, 330],
      drag: 2.4,
      gravity: 200,
      at: LOW,
    }),
    burst('stars', {
      count: [9, 11],
      size: [13, 26],
      life: [0.7, 1.2],
      speed: [120, 360],
      drag: 1.8,
      gravity: 240,
      turn: ALL_ROUND,
      spin: [-200, 200],
      at: LOW,
    }),
  ),
  /** The runner has fallen: stars circle around her head. */
  '83_e_once_ring_01': inRoom(
    flash('ring', { size: 190, life: 0.5, at: [0, 30, 0], colors: pink.light }),
    burst('stars', {
      count: 6,
      size: [11, 16],
      life: [0.8, 1],
      radius: 30,
      edge: true,
      speed: [10, 30],
      at: [0, 135, 0],
      turn: ALL_ROUND,
      spin: [-260, 260],
    }),
  ),

  /** In the interface: the fan's energy flies into its bar. */
  '83_ui_loop_trailparticle_07': onScreen(
    trail({ width: 34, seconds: 0.4, colors: ['#ffffff', pink.main, lilac.main] }),
    stream('sparkle', {
      rate: 34,
      size: [12, 30],
      speed: [10, 60],
      radius: 12,
      left: true,
      colors: ['#ffffff', pink.main],
    }),
    shine('glow', { size: 70, life: 0.6, colors: pink.light }),
  ),
  '83_ui_once_ringflash_01': onScreen(
    flash('glow', { size: 190, colors: pink.light }),
    flash('ring', { size: 170, life: 0.45 }),
    burst('sparkle', { count: [8, 10], size: [14, 34], speed: [90, 300], drag: 3, life: [0.4, 0.8] }),
  ),
  '83_ui_once_ringflash_02': onScreen(
    flash('rays', { size: 420, life: 0.7, colors: gold.light }),
    flash('ring', { size: 330, life: 0.55, colors: pink.main }),
    burst('stars', { count: [10, 12], size: [22, 40], speed: [220, 460], drag: 2.6, life: [0.6, 1], turn: ALL_ROUND }),
    burst('sparkle', { count: [12, 14], size: [18, 44], speed: [160, 480], drag: 2.8, life: [0.5, 1] }),
  ),
} satisfies Effects;

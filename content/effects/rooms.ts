/** Effects among the 3D models: how the doll comes and goes, what shines around her, and the characters' gems. */
import { type Tone, tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, GLITTER, inRoom, SOFTLY, STEADY, shine, stream, TWINKLE } from './kit';

const { pink, gold, lilac, sky, rose } = tones;

/** A gate of light in the sky, far behind. It opens, stays for five seconds and closes. */
const gate = (tone: Tone) => {
  const open = { life: 5.4, colors: tone.light, grow: [0, 0, 0.06, 1, 0.94, 1, 1, 0] };
  const flight = { life: [0.5, 0.8], radius: 115, edge: true, speed: [-130, -80] } as const;
  return inRoom(
    flash('glow', { ...open, size: 230, fade: STEADY }),
    flash('rays', { ...open, size: 290, spin: 30, fade: STEADY, opacity: 0.7 }),
    stream('ring', { rate: 2, size: 220, life: 0.9, grow: [0, 1, 1, 0.2], fade: [0, 0, 0.4, 0.8, 1, 0] }),
    stream('sparkle', { ...flight, rate: 34, size: [10, 26], colors: GLITTER }),
    stream('stars', { ...flight, rate: 13, size: [8, 16], turn: ALL_ROUND, spin: [-160, 160] }),
  );
};

/** Fairy dust around the doll's hips, as tall as she is. */
const dust = (tone: Tone) =>
  inRoom(
    shine('glow', { size: 150, life: 1.6, colors: tone.light, opacity: 0.5 }),
    stream('sparkle', {
      rate: 26,
      size: [3, 9],
      life: [0.7, 1.2],
      area: [70, 130, 40],
      speed: [6, 22],
      grow: TWINKLE,
      colors: GLITTER,
    }),
    stream('star', {
      rate: 10,
      size: [2, 5],
      life: [0.8, 1.2],
      area: [60, 120, 40],
      speed: [10, 26],
      grow: TWINKLE,
      colors: [tone.main, tone.light],
      turn: ALL_ROUND,
    }),
  );

/** A living gem: its picture, its glow, and the particles that rise from it. */
const gem = (picture: string, { light, main }: Tone, rising: string) =>
  inRoom(
    shine('glow', { size: 62, colors: light }),
    shine(picture, { size: 30, grow: [0, 0.97, 0.5, 1.03, 1, 0.97] }),
    stream(rising, {
      rate: 12,
      size: [3, 7],
      life: [0.7, 1.1],
      area: [20, 8, 8],
      speed: [12, 28],
      colors: [main, light],
    }),
    stream('sparkle', { rate: 5, size: [4, 10], radius: 16, grow: TWINKLE }),
  );

export default {
  // The doll comes in through the sky, and goes to sleep there.
  '119': gate(pink),
  '120': gate(lilac),
  '121': dust(pink),
  '122': dust(lilac),
  /** The trail that the doll leaves behind. */
  '123': inRoom(
    stream('glow', {
      rate: 30,
      size: [12, 20],
      life: [0.5, 0.7],
      radius: 8,
      left: true,
      grow: [0, 1, 1, 0.2],
      fade: [0, 0.35, 1, 0],
      colors: [pink.light, lilac.light],
    }),
    stream('sparkle', {
      rate: 40,
      size: [3, 9],
      life: [0.8, 1.4],
      radius: 24,
      left: true,
      speed: [2, 10],
      gravity: 14,
      grow: TWINKLE,
      colors: GLITTER,
    }),
  ),
  /** A person comes out of a book. The effect is moved to where the doll stands. */
  '279': inRoom(
    shine('glow', {
      size: 190,
      life: 1.6,
      at: [6, 95, -112],
      colors: gold.light,
      opacity: 0.6,
    }),
    stream('sparkle', {
      rate: 34,
      size: [4, 10],
      life: [0.9, 1.5],
      area: [80, 20, 40],
      at: [6, 20, -112],
      speed: [60, 120],
      grow: TWINKLE,
      colors: GLITTER,
    }),
    stream('petals', {
      rate: 9,
      size: [4, 7],
      life: [1.2, 1.8],
      area: [90, 20, 40],
      at: [6, 20, -112],
      speed: [50, 90],
      turn: ALL_ROUND,
      spin: [-120, 120],
    }),
  ),
  // The book waits (282) and opens (283).
  '282': inRoom(
    shine('glow', { size: 54, colors: lilac.light, opacity: 0.7 }),
    stream('sparkle', {
      rate: 9,
      size: [3, 8],
      life: [0.7, 1.2],
      area: [34, 10, 20],
      speed: [8, 20],
      grow: TWINKLE,
      colors: GLITTER,
    }),
    stream('star', {
      rate: 3,
      size: [2, 4],
      life: [1, 1.4],
      area: [28, 6, 18],
      speed: [12, 24],
      grow: TWINKLE,
      colors: [pink.main, gold.main],
      turn: ALL_ROUND,
    }),
  ),
  '283': inRoom(
    flash('rays', { size: 150, life: 1.6, colors: gold.light, spin: 30 }),
    flash('ring', { size: 130, life: 0.7 }),
    burst('stars', {
      count: [12, 14],
      size: [4, 9],
      speed: [40, 110],
      drag: 1.4,
      gravity: 30,
      life: [1, 1.6],
      turn: ALL_ROUND,
      spin: [-200, 200],
    }),
    stream('sparkle', {
      rate: 40,
      seconds: 3,
      size: [4, 11],
      life: [0.8, 1.4],
      area: [30, 8, 20],
      speed: [50, 130],
      drag: 0.8,
      colors: GLITTER,
    }),
  ),

  /** The doll turns into another character before the photo. */
  '124': inRoom(
    flash('glow', { size: 260, life: 1.1, colors: pink.light, fade: [0, 0, 0.25, 1, 0.6, 0.9, 1, 0] }),
    stream('sparkle', {
      rate: 60,
      seconds: 1.4,
      size: [6, 16],
      life: [0.7, 1.2],
      area: [90, 170, 40],
      speed: [20, 60],
      grow: TWINKLE,
      colors: GLITTER,
    }),
    stream('stars', {
      rate: 24,
      seconds: 1.2,
      size: [5, 11],
      life: [0.8, 1.2],
      radius: 30,
      speed: [50, 120],
      drag: 1,
      turn: ALL_ROUND,
      spin: [-200, 200],
    }),
    stream('hearts', {
      rate: 12,
      seconds: 1.2,
      size: [5, 10],
      life: [0.8, 1.2],
      radius: 30,
      speed: [40, 100],
      drag: 1,
      turn: [-30, 30],
    }),
  ),

  /** The doll wears her lucky part of the day. The middle of the effect is at her feet. */
  '83_e_loop_lucky_01': inRoom(
    stream('star', {
      rate: 5,
      size: [3, 6],
      life: [1.4, 2.2],
      area: [110, 10, 50],
      at: [0, 20],
      speed: [34, 60],
      grow: TWINKLE,
      colors: [gold.main, gold.light],
      turn: ALL_ROUND,
      spin: [-90, 90],
    }),
    stream('sparkle', {
      rate: 7,
      size: [4, 11],
      life: [0.7, 1.2],
      area: [110, 150, 50],
      at: [0, 85],
      grow: TWINKLE,
      colors: GLITTER,
    }),
  ),
  eff_ui_vip: inRoom(
    stream('ring', {
      rate: 0.7,
      size: 120,
      life: 1.8,
      at: [0, 90],
      grow: [0, 0.4, 1, 1],
      fade: [0, 0, 0.3, 0.5, 1, 0],
      colors: gold.light,
    }),
    stream('sparkle', {
      rate: 10,
      size: [4, 12],
      life: [0.7, 1.2],
      area: [100, 160, 50],
      at: [0, 85],
      grow: TWINKLE,
      colors: [gold.main, '#ffffff'],
    }),
    stream('hearts', {
      rate: 2,
      size: [4, 7],
      life: [1.6, 2.2],
      area: [90, 20, 40],
      at: [0, 40],
      speed: [34, 54],
      grow: TWINKLE,
      turn: [-20, 20],
    }),
  ),

  /** The air above the stage on which the doll shows an outfit: dust that rises in its light, and petals that fall. */
  showcase: inRoom(
    stream('sparkle', {
      rate: 9,
      size: [3, 9],
      life: [1.6, 2.6],
      area: [190, 30, 120],
      at: [0, 10, -20],
      speed: [24, 50],
      grow: TWINKLE,
      colors: GLITTER,
    }),
    stream('petals', {
      rate: 1.6,
      size: [4, 7],
      life: [5, 7],
      area: [220, 20, 90],
      at: [0, 250, -50],
      speed: [-46, -32],
      fade: SOFTLY,
      grow: STEADY,
      turn: ALL_ROUND,
      spin: [-80, 80],
    }),
  ),

  '210': gem('gem_fire', { ...rose, main: gold.main }, 'flame'),
  '217': gem('gem_water', sky, 'drop'),
} satisfies Effects;

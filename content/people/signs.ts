/** Signs that float beside a head, and things in the hand. They are mirrored when the person turns. */
import { HEART, STAR5, star4 } from '../art/motifs';
import { at, oval } from '../art/svg';
import { type Tone, tones } from '../kit/theme/color';
import { GOLD, WHITE } from './colors';
import { drop } from './face';
import { bead, line, piece } from './pen';

/** With a white border, so that it is visible on every background. */
const lettering = (shape: string, tone: Tone, width: number) =>
  line(shape, '#fff', width + 4) + line(shape, tone.deep, width);
const candy = (shape: string, tone: Tone) =>
  line(shape, '#fff', 20) + piece(shape, tone) + line(shape, tone.deep, 5) + oval(-16, -14, 10, 7, { fill: '#fff' });

export const SIGNS = {
  hearts: () => at(0, 0, 0.27, 14, candy(HEART, tones.rose)) + at(15, -22, 0.15, 24, candy(HEART, tones.pink)),
  sparkles: () => at(0, 0, 0.24, 12, candy(STAR5, GOLD)) + star4(17, -19, 18, GOLD.main) + star4(17, 16, 11, GOLD.main),
  notes: () => lettering('M-4,8 V-12 L12,-15 V4 M-5,9 a3,2 0 1 0 0,0.1 M11,5 a3,2 0 1 0 0,0.1', tones.lilac, 3.6),
  anger: () =>
    lettering('M-11,-4 Q-4,-4 -4,-11 M4,-11 Q4,-4 11,-4 M11,4 Q4,4 4,11 M-4,11 Q-4,4 -11,4', tones.rose, 3.6),
  sweat: () => drop(-6, 14, 1.3, -12),
  alarm: () => lettering('M-4,-16 L-6,2 M-7,11 v0.1 M12,-12 L6,4 M3.5,12 v0.1', GOLD, 5),
  thought: () =>
    bead(-15, 17, 2.6, WHITE) +
    piece('M-11,-13 H11 A11,11 0 0 1 11,9 H-11 A11,11 0 0 1 -11,-13Z', WHITE) +
    line('M-10,-2 v0.1 M0,-2 v0.1 M10,-2 v0.1', tones.lilac.deep, 5),
  snore: () => lettering('M-10,4 h9 l-9,10 h9 M5,-18 h13 l-13,14 h13', tones.sky, 3.2),
} as const;
export type Sign = keyof typeof SIGNS;

/** The fist closes around 0, 0; the thing points away from the elbow, which is downwards. */
export const HELD = {
  microphone: () =>
    piece('M-2.4,-8 H2.4 L3.6,14 H-3.6Z', tones.pink) +
    bead(0, 20, 9, tones.lilac) +
    line('M-6,17 H6 M-6,22 H6', tones.lilac.line, 0.6) +
    line('M-5,13 H5', GOLD.deep, 2.6),
  wand: () =>
    line('M0,-9 V40', GOLD.line, 4) + line('M0,-9 V40', GOLD.light, 2) + at(0, 46, 0.26, 180, candy(STAR5, GOLD)),
} as const;
export type Held = keyof typeof HELD;

/** White signs for buttons, around 0, 0, about 34 wide. Each is drawn twice: as its own dark outline, then in white. */
import { box, disc, line, path } from './svg';

const stroke = (d: string, color: string, width: number) => line(d, color, color === '#fff' ? width : width + 5);

export const glyphs = {
  close: (c: string) => stroke('M-9,-9 L9,9 M9,-9 L-9,9', c, 7.5),
  back: (c: string) => stroke('M4,-12 L-9,0 L4,12', c, 7.5),
  left: (c: string) => stroke('M4,-11 L-7,0 L4,11', c, 7.5),
  right: (c: string) => stroke('M-4,-11 L7,0 L-4,11', c, 7.5),
  plus: (c: string) => stroke('M0,-11 V11 M-11,0 H11', c, 8),
  minus: (c: string) => stroke('M-11,0 H11', c, 8),
  bin: (c: string) =>
    stroke('M-12,-8 H12 M-4,-13 H4', c, 5.5) + path('M-10,-4 H10 L8,14 H-8Z', { fill: c, 'stroke-linejoin': 'round' }),
  mirror: (c: string) => path('M-5,-12 V12 L-17,12Z M5,-12 V12 L17,12Z', { fill: c, 'stroke-linejoin': 'round' }),
  info: (c: string) => stroke('M0,-1 V11', c, 7) + disc(0, -12, 4.4, { fill: c }),
  sound: (c: string) => path('M-14,-5 H-7 L2,-12 V12 L-7,5 H-14Z', { fill: c }) + stroke('M8,-6 Q12,0 8,6', c, 4),
  video: (c: string) =>
    path('M-12,-10 H4 Q8,-10 8,-6 V6 Q8,10 4,10 H-12 Q-16,10 -16,6 V-6 Q-16,-10 -12,-10Z M-8,-5 L-8,5 L1,0Z', {
      fill: c,
      'fill-rule': 'evenodd',
    }) + path('M11,-3 L17,-7 V7 L11,3Z', { fill: c }),
  play: (c: string) => path('M-8,-13 L14,0 L-8,13Z', { fill: c, 'stroke-linejoin': 'round' }),
  share: (c: string) =>
    stroke('M-9,2 Q-6,-8 7,-7', c, 5) + path('M5,-15 L17,-6 L6,3Z', { fill: c }) + stroke('M-13,4 V12 H11 V8', c, 4),
  again: (c: string) =>
    stroke('M7,-9 A11.5,11.5 0 1 0 11.5,3', c, 5.5) + path('M14,-16 V-2 H0Z', { fill: c, 'stroke-linejoin': 'round' }),
  lock: (c: string) => stroke('M-6,-2 V-7 A6,6 0 0 1 6,-7 V-2', c, 4.5) + box(-11, -3, 22, 16, 5, { fill: c }),
} satisfies Record<string, (color: string) => string>;
export type GlyphName = keyof typeof glyphs;

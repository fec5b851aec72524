/** Vamps: the parts that close around the foot. Each has a far side behind the foot, and a near side in front of it. */
import type { Drawing } from '../art/items/sticker';
import { edged, star4 } from '../art/motifs';
import { at, disc, line, times } from '../art/svg';
import type { Tone } from '../kit/theme/color';
import { glass } from './outline';

/** The near edge of the footbed from the opening at the toes to the heel. */
const FOOT = 'M-130,136 C-118,137 -104,137 -92,137 C-40,137 2,124 38,96 C68,72 102,59 142,55 C166,53 186,45 193,26';
const COUNTER = 'C200,4 196,-26 188,-48';
const TOES = 'C-64,36 -104,48 -130,60 C-152,80 -150,116 -130,136Z';

interface Cut {
  readonly near: string;
  readonly far: string;
  /** The rim where the foot goes in. */
  readonly rim: string;
  /** A band around the ankle: its near half. */
  readonly band?: string;
}

const SIDE = 'C176,-34 158,-6 128,4 C92,16 44,18 14,8 C-2,2 -14,0 -26,8';
const PETALS =
  'C190,-66 164,-62 164,-34 C156,-50 124,-44 128,-12 C112,-30 80,-20 86,6 C66,-12 36,-8 44,14 C30,-8 -2,-22 -26,8';
const FAR = 'M188,-48 C170,-46 146,-34 118,-24 C74,-10 14,-18 -26,8 L10,44 H150 L190,16Z';

const pump: Cut = { near: `${FOOT} ${COUNTER} ${SIDE} ${TOES}`, far: FAR, rim: `M188,-48 ${SIDE}` };

const cuts = {
  pump,
  strap: {
    ...pump,
    band: 'M80,-92 C100,-72 136,-70 160,-90 L164,-70 C138,-48 98,-50 74,-72Z',
  },
  /** The rim is a row of petals. */
  petals: {
    near: `${FOOT} ${COUNTER} ${PETALS} ${TOES}`,
    far: FAR,
    rim: `M188,-48 ${PETALS}`,
  },
  /** An open vamp does not cover the arch of the foot. */
  open: {
    near: `M-130,136 C-118,137 -104,137 -92,137 C-52,137 -18,130 12,114 C18,78 2,34 -26,8 ${TOES} M92,62 C108,58 126,56 142,55 C166,53 186,45 193,26 ${COUNTER} C172,-38 122,-4 92,62Z`,
    far: 'M188,-48 C170,-46 150,-34 136,-10 L150,30 L190,16Z M-26,8 C-10,0 10,12 20,34 L10,60Z',
    rim: 'M12,114 C18,78 2,34 -26,8 M188,-48 C172,-38 122,-4 92,62',
  },
} satisfies Record<string, Cut>;
export type CutName = keyof typeof cuts;

export const farSide = (cut: CutName, tone: Tone): string => {
  const { far, band }: Cut = cuts[cut];
  const inside: Tone = { light: tone.main, main: tone.deep, deep: tone.deep, line: tone.line };
  return (
    glass(far, inside) +
    (band ? glass('M80,-92 C104,-108 136,-108 160,-90 L162,-74 C136,-92 104,-92 78,-76Z', inside) : '')
  );
};

/** Small copies of the princess's motif are printed on it. */
export function nearSide(cut: CutName, tone: Tone, accent: Tone, motif: Drawing): string {
  const { near, rim, band }: Cut = cuts[cut];
  const print = times(9, (index) => {
    const x = -96 + (index % 5) * 62 + (index > 4 ? 30 : 0);
    const y = index > 4 ? 42 - (x - 10) * 0.12 : 102 - (x + 96) * 0.24;
    return at(x, y, 0.24, index * 27 - 30, motif());
  });
  const shine = line('M-112,66 C-80,56 -56,44 -36,26', '#fff', 8, { opacity: 0.75 }) + star4(150, 14, 24);
  return (
    glass(near, tone, print, shine) +
    line(rim, accent.line, 11) +
    line(rim, accent.main, 6.5) +
    line(rim, '#fff', 2, { opacity: 0.7 }) +
    (band
      ? glass(band, accent) +
        disc(118, -62, 9, { fill: '#fff', ...edged(accent, 3) }) +
        glass('M158,-88 L168,-92 C178,-78 186,-62 190,-46 L178,-40 C174,-56 168,-70 158,-80Z', accent)
      : '')
  );
}

/**
 * The five qualities, in bottles in front of the fate test's ball. Their places in this list are the ids of their
 * colours.
 */
import { HEART, STAR5 } from '../art/motifs';
import { type ToneName, tones } from '../kit/theme/color';
import type { Cut } from '../rooms/props/stones';

export interface Quality {
  readonly name: string;
  readonly tone: ToneName;
  /** The sign on the bottle: a path around 0, 0 in a box of 100. */
  readonly sign: string;
  /** The same sign as a gem, which circles in the ball. */
  readonly gem: Cut;
}

export const qualities = [
  { name: '温柔', tone: 'pink', sign: HEART, gem: 'heart' },
  { name: '勇敢', tone: 'gold', sign: STAR5, gem: 'star' },
  {
    name: '聪慧',
    tone: 'sky',
    sign: 'M0,-48 C18,-18 34,0 34,18 A34,31 0 0 1 -34,18 C-34,0 -18,-18 0,-48Z',
    gem: 'drop',
  },
  { name: '活泼', tone: 'mint', sign: 'M0,-48 L34,-24 V24 L0,48 L-34,24 V-24Z', gem: 'crystal' },
  { name: '浪漫', tone: 'lilac', sign: 'M-26,-38 H26 L47,-12 L0,44 L-47,-12Z', gem: 'brilliant' },
] as const satisfies readonly Quality[];

export const toneOf = (color: number) => tones[qualities[color]!.tone];
export const bottlePicture = (color: number) => `res/ui/pnl_role_test/bottle${color}.png`;

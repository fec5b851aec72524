/** Heads of the player's character and of the clients, each in a round frame: "res/icon_head/ROLE.png". */
import { type ToneName, tones } from '../../kit/theme/color';
import { neighbours } from '../../levels/neighbours';
import { headFile } from '../girls';
import { own } from '../items/own';
import { type Drawing, stuck } from '../items/sticker';
import { softShadow } from '../motifs';
import type { Picture } from '../picture';
import { disc, moved, round } from '../svg';

const SIZE = 110;
const MIDDLE = SIZE / 2;

/** Girls have photos; animals and others are drawn. */
const frames: readonly (readonly [role: string, ground: ToneName, head?: Drawing])[] = [
  ['main', 'pink'],
  ['r1', 'gold'],
  ['r2', 'mint', own('rabbit', 'pearl', 'pink')],
  ['r3', 'sky'],
  ['r4', 'sky'],
  ['r5', 'lilac'],
  ['r6', 'sky', own('penguin', 'sky', 'rose')],
  ['r7', 'peach'],
  ['r8', 'mint'],
  ['r9', 'mint', own('cat', 'gold', 'rose')],
  ['r10', 'lilac'],
  ['r11', 'mint', own('granny', 'pearl', 'rose')],
  ['r12', 'rose'],
  ['r13', 'sky'],
  ['r14', 'pink', own('bear', 'peach', 'pink')],
  ['r15', 'gold'],
  ['r16', 'sky', own('snowman', 'rose', 'gold')],
  ['r17', 'gold', own('fox', 'peach', 'gold')],
  ['r18', 'pink'],
  ['r19', 'peach', own('dragon', 'mint', 'rose')],
  ['r20', 'gold'],
  ...Object.entries(neighbours).map(([role, { ground, head }]) => [role, ground, head && own(...head)] as const),
];

/** The round frame of a head icon. */
export function roundFrame(ground: ToneName): string {
  const { light, main, deep } = tones[ground];
  return (
    disc(MIDDLE, MIDDLE + 5, 47, softShadow(0.35, 2.5)) +
    disc(MIDDLE, MIDDLE + 1, 48, { fill: '#fff', stroke: deep, 'stroke-width': 2.5 }) +
    disc(MIDDLE, MIDDLE + 1, 42, { fill: round(['#fff', light, main], 0.5, 0.35, 0.85) })
  );
}

/** The colours behind portraits, in turn. */
const GROUNDS: readonly ToneName[] = ['pink', 'sky', 'gold', 'mint', 'lilac', 'peach'];
export const groundAt = (index: number) => GROUNDS[index % GROUNDS.length]!;

const headIcon = (path: string, ground: ToneName, head: Drawing): Picture => ({
  path,
  width: SIZE,
  height: SIZE,
  draw: () => roundFrame(ground) + head(),
});

/** The head icon of a 2D figure, whose head fills the frame. */
export const drawnPortrait = (path: string, ground: ToneName, head: Drawing) =>
  headIcon(path, ground, () => moved(MIDDLE, MIDDLE + 1, head()));

export function portrait(role: string, ground: ToneName, head?: Drawing): Picture {
  const path = `res/icon_head/${role}.png`;
  if (head) return headIcon(path, ground, () => stuck(head, MIDDLE, MIDDLE + 1, 68));
  return { ...headIcon(path, ground, () => ''), paste: [{ file: headFile(role), x: 1, y: -1, width: 108 }] };
}

export default frames.map((frame) => portrait(...frame));

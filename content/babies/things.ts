/** What babies eat, and what they wear on their heads. */
import type { Drawing } from '../art/items/sticker';
import { at } from '../art/svg';
import { accessories } from '../people/accessories';
import { clothTones, skinTones } from '../people/colors';

interface Thing {
  readonly id: string;
  /** Whether an ad unlocks it. */
  readonly bAdv?: boolean;
}
interface Food extends Thing {
  /** Its name in the icon set. */
  readonly emoji: string;
}

/** The menu shows the first ten. They are soft, and safe for a baby in its first year. */
export const foods: readonly Food[] = [
  { id: '1', emoji: 'baby-bottle' },
  { id: '2', emoji: 'banana' },
  { id: '3', emoji: 'cookie' },
  { id: '4', emoji: 'strawberry' },
  { id: '5', emoji: 'pear', bAdv: true },
  { id: '6', emoji: 'custard' },
  { id: '7', emoji: 'roasted-sweet-potato' },
  { id: '8', emoji: 'pancakes' },
  { id: '9', emoji: 'mango', bAdv: true },
  { id: '10', emoji: 'shortcake', bAdv: true },
];

interface Ornament extends Thing {
  readonly name: string;
  readonly accessory: keyof typeof accessories;
  readonly main: keyof typeof clothTones;
  readonly accent: keyof typeof clothTones;
  /** The height of its middle when it is worn, and how much smaller or larger its icon is. */
  readonly icon: readonly [middle: number, scale: number];
}
// biome-ignore format: one ornament a line
export const ornaments: readonly Ornament[] = [
  { id: '1', name: '蝴蝶结发箍', accessory: 'bow', main: 'pink', accent: 'rose', icon: [-70, 0.7] },
  { id: '2', name: '小熊耳朵', accessory: 'bearEars', main: 'cocoa', accent: 'gold', icon: [-77, 0.62] },
  { id: '3', name: '花花头环', accessory: 'wreath', main: 'mint', accent: 'pink', icon: [-55, 0.68] },
  { id: '4', name: '小猫耳朵', accessory: 'catEars', main: 'pink', accent: 'lilac', icon: [-70, 0.72] },
  { id: '5', name: '小公主皇冠', accessory: 'crown', main: 'gold', accent: 'gold', icon: [-92, 1.5], bAdv: true },
  { id: '6', name: '画家贝雷帽', accessory: 'beret', main: 'rose', accent: 'cream', icon: [-78, 0.74] },
  { id: '7', name: '兔兔耳朵', accessory: 'bunnyEars', main: 'pink', accent: 'sky', icon: [-92, 0.66] },
  { id: '8', name: '小厨师帽', accessory: 'chefHat', main: 'cream', accent: 'mint', icon: [-97, 0.85] },
  { id: '9', name: '小狐狸耳朵', accessory: 'foxEars', main: 'gold', accent: 'red', icon: [-87, 0.66], bAdv: true },
  { id: '10', name: '海盗头巾', accessory: 'bandana', main: 'sky', accent: 'sky', icon: [-52, 0.6] },
  { id: '11', name: '小鹿花角', accessory: 'antlers', main: 'gold', accent: 'peach', icon: [-88, 0.52], bAdv: true },
  { id: '12', name: '魔法师尖帽', accessory: 'witchHat', main: 'plum', accent: 'gold', icon: [-102, 0.56], bAdv: true },
];

/** The box of an ornament's picture, with the middle of the baby's head at `x`, `y`. */
export const ORNAMENT = { width: 208, height: 184, x: 104, y: 160 } as const;

export const drawOrnament = ({ accessory, main, accent }: Ornament) =>
  accessories[accessory].draw({ main: clothTones[main], accent: clothTones[accent], skin: skinTones.fair });
/** The same thing for a sticker: small, and around its own middle. */
export const ornamentIcon =
  (ornament: Ornament): Drawing =>
  () =>
    at(0, -ornament.icon[0] * ornament.icon[1], ornament.icon[1], 0, drawOrnament(ornament));

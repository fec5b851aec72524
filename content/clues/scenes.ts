/**
 * The places in which clues are hidden. In each, twelve things can be removed, and a clue replaces them. `fixed` things
 * belong to the backdrop.
 */
import { PICTURE } from '../hidden/hidden';
import { type Placed, type Spot, thing } from '../hidden/placed';
import { beach, roseGarden } from '../houses/places';
import type { PlaythingName } from '../houses/playthings/all';
import { room } from '../houses/rooms';
import type { ThemeName } from '../houses/themes';

/**
 * The theme comes before the size, so a thing with its own size must name a theme as well. Without
 * a size it counts as 1.
 */
type Thing = readonly [name: PlaythingName, foot: Spot, theme?: ThemeName, size?: number];

interface ClueScene {
  /**
   * A function, so that listing the scenes draws nothing; the backdrop is made when it is called.
   */
  readonly backdrop: () => string;
  readonly fixed: readonly Placed[];
  /**
   * The type does not enforce the twelve, so a scene with more or fewer still compiles.
   */
  readonly things: readonly Thing[];
  /** The colour of the clues, which are shadows. */
  readonly shadow: string;
}

const { width, height } = PICTURE;

/**
 * The position of a scene is the number in its picture's path, so inserting or moving one renames
 * the pictures of those after it.
 */
export const clueScenes: readonly ClueScene[] = [
  {
    backdrop: () => room('sea', 'stars')(width, height, 640),
    fixed: [
      thing('fairyLights', [30, -330], { size: 1.5, theme: 'moon' }),
      thing('bayWindow', [10, -90], { size: 1.3 }),
      thing('shelf', [-196, -216], { size: 1.12, theme: 'moon' }),
      thing('shelf', [196, -216], { size: 1.12, theme: 'moon' }),
      thing('cupboard', [-198, 50], { size: 1.1 }),
      thing('table', [184, 50]),
      thing('rug', [30, 268], { size: 2 }),
      thing('bed', [-100, 180], { size: 1.35, theme: 'sea' }),
    ],
    things: [
      ['teddy', [-236, -254], 'berry'],
      ['clock', [-148, -254], 'candy', 0.9],
      ['robot', [154, -254], 'candy', 0.9],
      ['musicBox', [230, -254], 'berry', 0.66],
      ['owl', [10, -106], 'candy', 0.8],
      ['phone', [-198, -176], 'sun', 1.1],
      ['lamp', [138, -38], 'sun', 0.66],
      ['cake', [222, -38], 'candy', 0.9],
      ['kitten', [-110, 106], 'candy', 0.9],
      ['ball', [110, 150], 'sea', 1.5],
      ['rockingHorse', [212, 218], 'candy', 0.8],
      ['drum', [40, 262], 'sea'],
    ],
    shadow: '#5b4a9a',
  },
  {
    backdrop: () => roseGarden(width, height, 600),
    fixed: [
      thing('tree', [-226, 20], { size: 1.5, theme: 'meadow' }),
      thing('flowerArch', [166, 10], { size: 1.2, theme: 'berry' }),
      thing('fountain', [-10, 90], { size: 1.15, theme: 'sea' }),
      thing('table', [170, 190], { size: 1.1, theme: 'sun' }),
    ],
    things: [
      ['kite', [-80, -300], 'candy', 1.2],
      ['hotAirBalloon', [76, -256], 'candy', 0.62],
      ['owl', [-220, -140], 'candy', 0.8],
      ['butterfly', [-10, -160], 'candy', 1.4],
      ['birdcage', [166, -60], 'sun', 0.66],
      ['bunny', [-230, 90], 'candy', 0.8],
      ['teapot', [124, 98], 'candy', 1.05],
      ['cake', [216, 98], 'berry', 0.86],
      ['wateringCan', [-120, 170], 'sea', 1.05],
      ['mushroom', [-230, 240], 'berry', 0.95],
      ['hedgehog', [-20, 262], 'candy', 0.85],
      ['pinwheel', [90, 282], 'candy', 0.56],
    ],
    shadow: '#3d6a72',
  },
  {
    backdrop: () => beach(width, height, 560),
    fixed: [
      thing('palmTree', [-220, 40], { size: 1.5, theme: 'meadow' }),
      thing('parasol', [174, 110], { size: 1.35 }),
      thing('lounger', [186, 140], { size: 1.05, theme: 'sea' }),
      thing('sandHeap', [-30, 200], { size: 1.25 }),
    ],
    things: [
      ['balloon', [-40, -270], 'candy', 0.85],
      ['kite', [90, -280], 'sun', 1.2],
      ['rainCloud', [220, -270], 'sea', 0.85],
      ['sailBoat', [-60, -60], 'candy', 0.58],
      ['whale', [60, -60], 'sea', 0.8],
      ['beachBall', [70, 60]],
      ['penguin', [190, 100], 'sea', 0.85],
      ['crab', [-216, 130], 'berry', 0.85],
      ['bucket', [-40, 120], 'candy', 1.25],
      ['tortoise', [-200, 250], 'meadow', 0.9],
      ['watermelon', [90, 250], 'berry', 0.85],
      ['conch', [220, 256], 'peach', 0.85],
    ],
    shadow: '#3f5f94',
  },
];

/**
 * Leaves out the size, so the height of the result is that of the unscaled thing; middleOf relies
 * on this and applies the size itself. Without a theme, `theme && { theme }` is undefined and
 * `thing` gets no options.
 */
export const placedThing = ([name, foot, theme]: Thing) => thing(name, foot, theme && { theme });
/** Where the middle of a thing is. */
export function middleOf(each: Thing) {
  // The spot is the thing's foot and y grows downwards, so the middle lies half the scaled height
  // above it. With a size of 0.9 and a foot at -254, a thing 100 high would have its middle at
  // -254 - 45 = -299.
  const [, [x, y], , size = 1] = each;
  return { x, y: Math.round(y - (placedThing(each).height * size) / 2) };
}
/**
 * Finds the scene by identity and counts from 0, so the first is clues_0.jpg. A copy of a scene is
 * not found and would give clues_-1.jpg.
 */
export const scenePath = (scene: ClueScene) => `res/ui/bg/clues_${clueScenes.indexOf(scene)}.jpg`;
/**
 * Place and size are not part of the name, so things with the same name and theme share one
 * picture: the owls of the first two scenes are both candy_owl.png. The beach ball names no theme
 * and becomes candy_beachBall.png.
 */
export const objectPath = ([name, , theme = 'candy']: Thing) => `res/ui/clue_things/${theme}_${name}.png`;

/** Animals that dream of a thing. When they have it they are happy, and wear or hold it unless they ate it. */
import { at, disc, each, moved, oval } from '../../art/svg';
import type { Theme } from '../themes';
import * as critters from './critters';
import { drum } from './fun';
import * as goods from './goods';
import { lotusLeaf } from './meadows';
import type { Plaything } from './plaything';
import { ticketHeart, ticketMoon, ticketStar } from './shore';
import { glasses, tiara } from './wear';

/**
 * Every word except 'eats' needs an entry in AT, because the glad look reads its place from there.
 * A new word without an entry does not compile.
 */
type Keeps = 'eats' | 'wears' | 'sees' | 'holds';
/** Where the thing's foot is put, and how large it is there. */
const AT = { wears: [-88, 1], sees: [-50, 1], holds: [-2, 0.72] } as const;

/** A cloud that shows the wish. */
const BUBBLE_HEIGHT = 72;

/** A drawing scaled to fit around 0, 0. */
const fit = ({ width, height, looks }: Plaything, size: number, theme: Theme) => {
  // The longer side becomes size and the other keeps its proportion. A tiara of 76 by 46 at size
  // 46 gets a scale of about 0.61 and is about 28 high.
  const scale = size / Math.max(width, height);
  // A drawing stands on 0 and rises to minus its height, so moving it down by half its scaled
  // height centres it: the tiara then reaches from about -14 to 14.
  return at(0, (height * scale) / 2, scale, 0, looks[0]!(theme));
};

/**
 * The animal must have two looks, first wishing and then glad, and the wish at least one. The
 * exclamation marks only quiet the compiler, so a missing look fails when it is drawn.
 */
function wanting(animal: Plaything, wish: Plaything, keeps: Keeps = 'eats'): Plaything {
  const [wishing, glad] = animal.looks;
  // Upwards is negative, so this is the upper edge of the animal. The cloud hangs from it and
  // reaches from 10 to 70 above, within BUBBLE_HEIGHT.
  const top = -animal.height;
  return {
    width: 136,
    height: animal.height + BUBBLE_HEIGHT,
    looks: [
      (theme) =>
        wishing!(theme) +
        disc(20, top - 2, 4, { fill: '#fff' }) +
        oval(26, top - 10, 6, 5, { fill: '#fff' }) +
        moved(
          22,
          top - 40,
          each(
            [
              [-24, 4, 18, 18],
              [-8, -10, 24, 20],
              [16, -8, 22, 20],
              [24, 8, 18, 16],
              [0, 12, 28, 18],
            ],
            ([x, y, rx, ry]) => oval(x, y, rx, ry, { fill: '#fff' }),
          ),
          fit(wish, 46, theme),
        ),
      (theme) => {
        // Leaving early also narrows the type, so that AT can be read below.
        if (keeps === 'eats') return glad!(theme);
        const [foot, scale] = AT[keeps];
        // The thing is painted over the animal, in a place that is the same for all animals and
        // does not follow their height.
        return glad!(theme) + at(0, foot, scale, 0, wish.looks[0]!(theme));
      },
    ],
    isAlive: true,
  };
}

export const elephantWantsPeanuts = wanting(critters.elephant, goods.peanuts);
/**
 * The monkey serves for two wishes. That works because wanting builds a new plaything and leaves
 * the animal as it was.
 */
export const monkeyWantsDrum = wanting(critters.monkey, drum, 'holds');
export const lionWantsCrown = wanting(critters.lion, tiara, 'wears');
export const monkeyWantsBanana = wanting(critters.monkey, goods.banana);
export const owlWantsLantern = wanting(critters.owl, goods.paperLantern, 'holds');
export const unicornWantsStar = wanting(critters.unicorn, goods.glowingStar, 'holds');
export const lambWantsClover = wanting(critters.lamb, goods.clover);
export const kittenWantsWool = wanting(critters.kitten, goods.wool, 'holds');
export const penguinWantsScarf = wanting(critters.coldPenguin, goods.scarf, 'holds');
export const hedgehogWantsApple = wanting(critters.hedgehog, goods.apple);
export const puppyWantsBone = wanting(critters.puppy, goods.bone);
export const bunnyWantsCarrot = wanting(critters.bunny, goods.carrot);
export const mouseWantsCheese = wanting(critters.mouse, goods.cheese);
export const frogWantsLeaf = wanting(critters.frog, lotusLeaf, 'wears');
/**
 * Glasses sit at -50, which is 38 lower than things that are worn.
 */
export const owlWantsGlasses = wanting(critters.owl, glasses, 'sees');
export const penguinWantsFish = wanting(critters.penguin, goods.fish);
export const pandaWantsMoonCake = wanting(critters.panda, goods.moonCake);
export const squirrelWantsStrawberry = wanting(critters.squirrel, goods.strawberry);
export const foxWantsHat = wanting(critters.fox, goods.topHat, 'wears');

// The sign that each is looking for.
export const chickWantsStar = wanting(critters.chick, ticketStar);
/**
 * With no third argument the sign counts as eaten, so it is gone from the glad look.
 */
export const pigletWantsMoon = wanting(critters.piglet, ticketMoon);
export const mouseWantsHeart = wanting(critters.mouse, ticketHeart);

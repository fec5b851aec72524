/** The balloons of the dreams, two for each print. They are never sold: a dream gives them. */
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import type { PrintName } from '../../dreams/prints';
import { holdClips } from '../clips/holding';
import { type DesignName, madeFrom } from './designs';
import { idOf, type Style, type Wear } from './wear';

const FIRST = 201;

type Gifts = readonly [first: DesignName, second: DesignName, styles: readonly [Style, Style]];
const gifts: Readonly<Record<PrintName, Gifts>> = {
  butterfly: ['butterflyHeart', 'butterflyFlower', ['dreamy', 'sweet']],
  rabbit: ['rabbitMoon', 'rabbitCloud', ['dreamy', 'cute']],
  whale: ['whaleDrop', 'whaleShell', ['fresh', 'dreamy']],
  rainbow: ['rainbowCloud', 'rainbowHeart', ['lively', 'cute']],
  star: ['starStar', 'starCat', ['dreamy', 'lively']],
  blossom: ['blossomFlower', 'blossomBear', ['sweet', 'classical']],
  unicorn: ['unicornHeart', 'unicornStar', ['dreamy', 'elegant']],
  strawberry: ['berryBear', 'berryDrop', ['sweet', 'cute']],
  snow: ['snowStar', 'snowCat', ['fresh', 'elegant']],
};

const balloon = (design: DesignName, styles: readonly [Style, Style], index: number): Wear => ({
  id: idOf(PART_TYPE.heldInHand, FIRST + index),
  ...madeFrom(design, 'pink'),
  rating: [5, ...styles],
  more: { idleAnim: holdClips.floating },
});

/** The two balloons of each print. */
export const printedBalloons = Object.entries(gifts).map(
  ([print, [first, second, styles]], index) =>
    [print as PrintName, [balloon(first, styles, 2 * index), balloon(second, styles, 2 * index + 1)]] as const,
);
export const dreamBalloons: readonly Wear[] = printedBalloons.flatMap(([, balloons]) => balloons);

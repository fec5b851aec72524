/**
 * All parts of the nail shop. One list gives their pictures, their table rows and their places on the hand: a drawing
 * that is added to a list is in the game.
 */
import { CURRENCY } from '../../src/tables/items';
import {
  type BySlot,
  type ManicureContainerLayout,
  type ManicurePartLayout,
  MPartType,
} from '../../src/tables/manicure';
import type { ValueOf } from '../../src/tables/types';
import { emoji } from '../art/items/emoji';
import { sticker, stuck } from '../art/items/sticker';
import type { Picture } from '../art/picture';
import { at, box, clipped, moved, path, scaled } from '../art/svg';
import { motifs, patterns } from './decals';
import { nailPlaces, type Place, ringPlaces } from './hand';
import { nailJewels, rings } from './jewels';
import { bareNail, NAIL, type NailShape, nailGloss, nailSide } from './nails';
import { handPieces, pets, WRIST, wristPieces } from './ornaments';
import { bareHand, FRAME } from './skin';
import { CLOTH, swatch, tablecloths } from './tablecloths';
import { bottle, COAT, varnishes, wetTip } from './varnishes';

export type PartType = ValueOf<typeof MPartType>;

/**
 * How the player gets a part. Something special costs an ad, or diamonds if there is no ad. What customers bring along
 * is not for sale.
 */
export type Price = 'owned' | 'brought' | 'ad' | 'special' | readonly [amount: number, currency: 'coin' | 'diamond'];
const SPECIAL_PRICE = 20;

interface Part {
  readonly id: number;
  readonly type: PartType;
  readonly price: Price;
  /** Drawn in a box of 100. */
  readonly icon: () => string;
  readonly picture: Picture;
  readonly brush?: Picture;
}

/** A part's number follows from its type and its place in the list, counted from 1. */
export const idOf = (type: PartType, place: number) => type * 100 + place;

/** How the player gets the parts of a list, in its order: the last entry is for all the rest. */
const priceOf = (prices: readonly (readonly [count: number, price: Price])[], index: number): Price => {
  let left = index;
  for (const [count, price] of prices) {
    if (left < count) return price;
    left -= count;
  }
  return 'special';
};

interface Frame {
  readonly width: number;
  readonly height: number;
  readonly scale?: number;
  /** The height of the drawing's 0, 0, if it is not in the middle of the picture. */
  readonly middle?: number;
}
const framed = (
  path: string,
  { width, height, scale = 1, middle = height / 2 }: Frame,
  drawing: () => string,
): Picture => ({ path, width, height, draw: () => at(width / 2, middle, scale, 0, drawing()) });
const pictureOf = (id: number, ending = 'png') => `res/mpart/${id}.${ending}`;

interface Kind extends Frame {
  readonly prices: readonly (readonly [count: number, price: Price])[];
  readonly icon?: (drawing: () => string, index: number) => () => string;
  /** The picture covers the screen. */
  readonly isBackdrop?: boolean;
}
const kindOf = (
  type: PartType,
  drawings: readonly (() => string)[],
  { prices, icon, isBackdrop, ...frame }: Kind,
): Part[] =>
  drawings.map((drawing, index) => {
    const id = idOf(type, index + 1);
    return {
      id,
      type,
      price: priceOf(prices, index),
      icon: icon?.(drawing, index) ?? drawing,
      picture: isBackdrop
        ? { ...framed(pictureOf(id, 'jpg'), frame, drawing), isSoft: true }
        : framed(pictureOf(id), frame, drawing),
    };
  });

// Nails.

/** Code knows the number of a shape, so the round one must keep its place. */
const shapes: readonly NailShape[] = ['square', 'oval', 'almond', 'round', 'coffin'];
export const ROUND = 1004;
const MIDDLE = 2;
const nailIcon = (shape: NailShape) => () => {
  const place: Place = { x: 0, y: 0, turn: 0, scale: 1 };
  const half = nailSide(place) / 2;
  return at(0, -12, 0.86, 0, moved(-half, -half, bareNail(shape, place), nailGloss(shape, place)));
};

/** The two pictures of each nail: the bare nail, and the shine over its varnish. */
export const nailPictures = shapes.map((shape, index) => {
  const id = idOf(MPartType.SHAPE, index + 1);
  return {
    id,
    shape,
    fingers: nailPlaces.map((place, finger) => {
      const side = nailSide(place);
      const picture = (layer: string, draw: () => string): Picture => ({
        path: `res/mpart/${id}_${finger + 1}${layer}.png`,
        width: side,
        height: side,
        draw,
      });
      return [picture('', () => bareNail(shape, place)), picture('_shine', () => nailGloss(shape, place))] as const;
    }),
  };
});

const shapeParts: Part[] = nailPictures.map(({ id, shape, fingers }) => ({
  id,
  type: MPartType.SHAPE,
  price: 'owned',
  icon: nailIcon(shape),
  picture: fingers[MIDDLE]![0],
}));

const varnishParts: Part[] = varnishes.map((varnish, index) => {
  const id = idOf(MPartType.VARNISH, index + 1);
  return {
    id,
    type: MPartType.VARNISH,
    price: priceOf(
      [
        [14, 'owned'],
        [6, [120, 'coin']],
        [4, 'ad'],
        [2, [10, 'diamond']],
      ],
      index,
    ),
    icon: () => bottle(varnish, index),
    picture: framed(pictureOf(id), COAT, varnish.draw),
    brush: framed(`res/mpart/${id}_brush.png`, { width: 48, height: 48 }, () => wetTip(varnish)),
  };
});

/** A pattern is shown on a nail. */
const onNail = (drawing: () => string, index: number) => () =>
  clipped(
    path('M-34,-8 C-34,-40 34,-40 34,-8 V14 C34,54 -34,54 -34,14Z'),
    box(-50, -50, 100, 100, 0, { fill: ['#ff9dc6', '#b9a0f6', '#94c2ff'][index % 3] }),
    at(0, -6, 1.15, 0, drawing()),
  );

const others: Part[] = [
  ...kindOf(MPartType.DECAL_BOTTOM, patterns, {
    ...COAT,
    prices: [
      [5, 'owned'],
      [2, [150, 'coin']],
      [1, 'ad'],
    ],
    icon: onNail,
  }),
  ...kindOf(
    MPartType.DECAL_FRONT,
    motifs.map((motif) => () => stuck(motif, 0, 0, 100)),
    {
      width: 46,
      height: 46,
      scale: 0.34,
      prices: [
        [7, 'owned'],
        [3, [150, 'coin']],
        [2, 'ad'],
      ],
      icon: (_drawing, index) => motifs[index]!,
    },
  ),
  ...kindOf(MPartType.NAIL_DECORATION, nailJewels, {
    width: 48,
    height: 48,
    scale: 0.4,
    prices: [
      [8, 'owned'],
      [3, [200, 'coin']],
      [2, 'ad'],
      [1, [15, 'diamond']],
    ],
  }),
  ...kindOf(MPartType.RING, rings, {
    width: 92,
    height: 76,
    prices: [
      [5, 'owned'],
      [2, [240, 'coin']],
      [1, 'ad'],
    ],
  }),
  ...kindOf(MPartType.HAND_DECORATION, handPieces, {
    width: 200,
    height: 260,
    prices: [
      [3, 'owned'],
      [1, [300, 'coin']],
      [1, 'ad'],
    ],
    icon: (drawing) => () => scaled(0.5, drawing()),
  }),
  ...kindOf(MPartType.WRIST_DECORATION, wristPieces, {
    ...WRIST,
    prices: [
      [3, 'owned'],
      [3, [300, 'coin']],
    ],
    // The last three are sleeves.
    icon: (_drawing, index) => () => {
      const drawing = wristPieces[index]!(true);
      return index < 3 ? at(0, -8, 0.7, 0, drawing) : at(0, 22, 0.46, 0, drawing);
    },
  }),
  ...kindOf(MPartType.BACKGROUND, tablecloths, {
    ...CLOTH,
    isBackdrop: true,
    prices: [[tablecloths.length, 'brought']],
    icon: swatch,
  }),
  ...kindOf(MPartType.PET_DECORATION, pets, {
    width: 150,
    height: 170,
    middle: 160,
    scale: 1.25,
    prices: [[pets.length, 'brought']],
    icon: (drawing) => () => at(0, 44, 0.86, 0, drawing()),
  }),
];

/** How far the middle of a wrist's picture is above the wrist. */
export const wristRise = WRIST.middle - WRIST.height / 2;

const HAND_ID = 9901;
const hand: Part = {
  id: HAND_ID,
  type: MPartType.BODY,
  price: 'owned',
  icon: emoji('raised-back-of-hand'),
  picture: {
    path: pictureOf(HAND_ID),
    width: FRAME.width,
    height: FRAME.height,
    draw: () => moved(-FRAME.left, -FRAME.top, bareHand()),
  },
};

export const parts: readonly Part[] = [...shapeParts, ...varnishParts, ...others, hand];
export const partOf = (id: number) => parts.find((part) => part.id === id)!;
/** Draws a picture around 0, 0. */
export const drawCentred = ({ draw, width, height }: Picture) => moved(-width / 2, -height / 2, draw());

const iconOf = (id: number) => `res/icon_mpart/${id}.png`;
export const pictures: readonly Picture[] = [
  ...nailPictures.flatMap(({ fingers }) => fingers.flat()),
  ...parts.flatMap(({ id, type, icon, picture, brush }) => [
    sticker(iconOf(id), icon, 110),
    ...(type === MPartType.SHAPE ? [] : [picture]),
    ...(brush ? [brush] : []),
  ]),
];

// Tables.

const priceFields = (price: Price) => {
  if (price === 'owned') return { bDefaultOwend: true };
  if (price === 'brought') return {};
  if (price === 'ad') return { bAdGet: true };
  if (price === 'special') return { bAdGet: true, costCount: SPECIAL_PRICE, costItemId: CURRENCY.diamond };
  return { costCount: price[0], costItemId: CURRENCY[price[1]] };
};
export const partRows = parts.map(({ id, type, price, picture, brush }) => ({
  id,
  type,
  icon: iconOf(id),
  ...(brush && { brushIcon: brush.path }),
  resources: [[1, picture.path] as const],
  ...priceFields(price),
}));
export const shapeRows = Object.fromEntries(
  nailPictures.map(({ id, fingers }) => [
    id,
    fingers.map((layers) => ({ resources: layers.map(({ path }) => [1, path] as const) })),
  ]),
);

// Layout files: y points up, and slots count from 1.

const bySlot = <Layout>(layouts: readonly Layout[]): BySlot<Layout> =>
  Object.fromEntries(layouts.map((layout, index) => [index + 1, layout]));
const round2 = (value: number) => Math.round(value * 100) / 100;

export const containerLayouts: Readonly<Record<string, BySlot<ManicureContainerLayout>>> = Object.fromEntries(
  nailPictures.map(({ id }) => [
    id,
    bySlot(
      nailPlaces.map(({ x, y, turn, scale }) => ({
        x: round2(x),
        y: round2(-y),
        width: round2(NAIL.width * scale),
        height: round2(NAIL.height * scale),
        apx: 0.5,
        apy: 0.5,
        rotate: round2(turn),
        normalizeScale: round2(scale),
      })),
    ),
  ]),
);

const IN_MIDDLE = {
  apx: 0.5,
  apy: 0.5,
  parentApx: 0,
  parentApy: 0,
  rotate: 0,
  scaleX: 1,
  scaleY: 1,
  x: 0,
  y: 0,
  order: 0,
};
/** The pictures of nails are already turned, so the layout takes back the turn of the finger. */
const nailLayouts = bySlot<ManicurePartLayout>(
  nailPlaces.map(({ turn }) => ({ ...IN_MIDDLE, parentApx: 0.5, parentApy: 0.5, rotate: round2(-turn) })),
);
const ringLayouts = bySlot<ManicurePartLayout>(
  ringPlaces.map(({ x, y, turn, scale }) => ({
    ...IN_MIDDLE,
    x: round2(x),
    y: round2(-y),
    rotate: round2(turn),
    scaleX: round2(scale),
    scaleY: round2(scale),
  })),
);
/** The row with this id among the parts says where rings go. */
const RING_SCHEMATIC = 10000001;
export const partLayouts: Readonly<Record<string, BySlot<ManicurePartLayout>>> = {
  ...Object.fromEntries(
    parts.flatMap(({ id, type }) => {
      if (type === MPartType.SHAPE) return [[id, nailLayouts]];
      return type === MPartType.RING ? [[id, ringLayouts]] : [];
    }),
  ),
  [RING_SCHEMATIC]: ringLayouts,
};
export const handMiddle = { x: FRAME.left + FRAME.width / 2, y: -(FRAME.top + FRAME.height / 2) };

/**
 * The tools of skincare: three for each step that needs one. Their items, brushes and pictures are made from this list.
 */
import { OPT_TYPE, type OperationType } from '../../src/room/skincare/steps';
import { TOOL_PRICE } from '../../src/tables/items';
import type { Point } from '../../src/tables/types';
import type { ToolDrawing } from './drawings';

/** The side of a tool's picture, in pixels. */
export const TOOL_SIZE = 160;

type Named = readonly [drawing: ToolDrawing, name: string];
interface Shelf {
  readonly step: OperationType;
  /** Where the tip is in the three pictures, in pixels. */
  readonly tip: Point;
  /** The width of the strokes that each of them paints, in pixels of the paint mask. The other steps paint nothing. */
  readonly stamps?: readonly [number, number, number];
  /** The free tool, the one for diamonds, and the special one for an ad. */
  readonly tools: readonly [Named, Named, Named];
}

const shelves: readonly Shelf[] = [
  {
    step: OPT_TYPE.TU_FEI_ZAO,
    tip: [72, 72],
    tools: [
      ['milkSoap', '牛奶香皂'],
      ['strawberrySoap', '草莓爱心皂'],
      ['pearlSoap', '珍珠贝壳皂'],
    ],
  },
  {
    step: OPT_TYPE.SHUI_XI,
    tip: [58, 62],
    tools: [
      ['shower', '小花洒'],
      ['cloudShower', '云朵花洒'],
      ['crownShower', '皇冠花洒'],
    ],
  },
  {
    step: OPT_TYPE.CA_GAN,
    tip: [72, 72],
    tools: [
      ['towel', '软软毛巾'],
      ['bunnyTowel', '小兔毛巾'],
      ['velvetTowel', '女王丝绒巾'],
    ],
  },
  {
    step: OPT_TYPE.HEI_TOU_TIE,
    tip: [58, 52],
    stamps: [9, 12, 15],
    tools: [
      ['strip', '清爽鼻贴'],
      ['kittenStrip', '猫咪鼻贴'],
      ['butterflyStrip', '金蝶鼻贴'],
    ],
  },
  {
    step: OPT_TYPE.FU_MIAN_MO,
    tip: [48, 48],
    stamps: [60, 68, 76],
    tools: [
      ['cucumberMask', '黄瓜面膜'],
      ['blossomMask', '樱花面膜'],
      ['starMask', '星钻面膜'],
    ],
  },
  {
    step: OPT_TYPE.XIU_MEI_MAO,
    tip: [36, 36],
    tools: [
      ['tweezers', '小镊子'],
      ['bowTweezers', '蝴蝶结镊子'],
      ['wingedTweezers', '天使宝石镊'],
    ],
  },
  {
    step: OPT_TYPE.QU_DOU_YIN,
    tip: [40, 40],
    tools: [
      ['aloeCream', '芦荟软膏'],
      ['peachSerum', '蜜桃精华'],
      ['moonDew', '月光魔法露'],
    ],
  },
];

const FIRST_ID = 8100;
const PLAIN_STAMP = 32;

export const tools = shelves.flatMap(({ step, tip, stamps, tools: named }) =>
  Object.values(TOOL_PRICE).map((price) => {
    const [drawing, name] = named[price];
    const stampSize = stamps?.[price] ?? PLAIN_STAMP;
    return {
      /** The id of its item and of its brush. */
      id: FIRST_ID + 10 * step + price,
      name,
      step,
      price,
      tip,
      drawing,
      icon: `res/icon/skincare/${drawing}.png`,
      stampSize,
      stamp: `res/paint/paint_brush/skincare_${stampSize}.png`,
    };
  }),
);

/** Makeup: pictures on the layers of the doll's face. Each belongs to the set with the same number. */
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import { type BlushStyle, blush, type LipStyle, lips, pattern } from '../face/cheeksAndLips';
import { brow, type EyeShadowStyle, eyeShadow, iris, lashes, type Pupil } from '../face/eyes';
import { type LashForm, lashForms } from '../face/lashForms';
import type { FaceLayerName } from '../face/layers';
import type { Drawing } from '../file/pictures';
import { eyeColors } from './eyeColors';
import { NO_PICTURE } from './nothing';
import { sets } from './sets';
import { idOf, onFace, type PictureView, type Wear } from './wear';

/**
 * Narrows Wear to parts that are shown by pictures alone. The tuple type rules out an empty list,
 * so code can read the first view without a check.
 */
export interface Makeup extends Wear {
  /** The first one shows it. */
  readonly views: readonly [PictureView, ...PictureView[]];
  /**
   * The result of the kind's draw function, which runs once for each row while the module loads.
   */
  readonly drawing: Drawing;
  /** Which of the drawings of its kind it is. */
  readonly form: string;
}

/**
 * Works in two steps. The first call fixes what all makeup of a kind shares: the part type, the
 * face layer, the noun and the function that draws it. The function it returns takes a set number
 * and the look. Look is inferred from the parameters of draw, so the rows below are checked
 * against them, and its first element must be a string because it becomes the form.
 */
const kind =
  <Look extends readonly [form: string, ...unknown[]]>(
    type: number,
    layer: FaceLayerName,
    noun: string,
    draw: (...look: Look) => Drawing,
  ) =>
  (number: number, ...look: Look): Makeup => {
    // The id comes from the type and the set number alone, not from the look. A number may
    // therefore appear once within a kind, though it can recur in other kinds.
    const id = idOf(type, number);
    // Every number used below must exist in `sets`. For an unknown one find gives undefined, and
    // reading the name would throw while the module loads.
    const set = sets.find((one) => one.number === number)!;
    // Lenses clear the layer of sparkles, or those of earlier lenses would stay.
    const others = layer === 'iris' ? [onFace('sparkles', 'no_sparkles', NO_PICTURE)] : [];
    // The layer's own picture has to come first, as Makeup promises. `as const` keeps the array a
    // tuple with a certain first element; a plain array type would not fit `views`. Lenses get two
    // views, every other kind one.
    const views = [onFace(layer, `makeup_${id}`), ...others] as const;
    // The name is the set's name followed by the noun, so brows for set 1 are called 花仙眉. The form
    // is whatever was passed first after the number, here 'soft'.
    return { id, name: `${set.name}${noun}`, type, views, drawing: draw(...look), form: look[0], more: {} };
  };

/**
 * `brow` can be passed as it is, because its own first parameter is the form. The same goes for
 * `pattern` below. The kinds between them need a small function to bring their arguments into that
 * order.
 */
const brows = kind(PART_TYPE.eyebrows, 'brows', '眉', brow);
/**
 * The form is a key of lashForms, whose entry is spread into the options. The colour comes after
 * the spread, so the argument wins over a colour in the entry, even when it is left out and is
 * undefined.
 */
const lash = kind(PART_TYPE.lashes, 'lashes', '睫毛', (form: LashForm, color?: string) =>
  lashes({ ...lashForms[form], color }),
);
/**
 * Here glitter is a colour, while for lips further down it is a flag. Rows without it pass
 * undefined on to the drawing.
 */
const shadow = kind(
  PART_TYPE.eyeShadow,
  'eyeShadow',
  '眼影',
  (form: EyeShadowStyle['form'], colors: readonly string[], glitter?: string) => eyeShadow({ form, colors, glitter }),
);
/**
 * The pupil goes first although `iris` takes it second, because the first argument becomes the
 * form. Lenses with the same pupil thus share a form whatever their colour: 'round' in violet and
 * 'round' in green are one form.
 */
const eyes = kind(PART_TYPE.lenses, 'iris', '美瞳', (pupil: Pupil, color: keyof typeof eyeColors) =>
  iris(eyeColors[color], pupil),
);
const cheeks = kind(PART_TYPE.blush, 'blush', '腮红', (form: BlushStyle['form'], color: string) =>
  blush({ form, color }),
);
const mouth = kind(
  PART_TYPE.lips,
  'lips',
  '唇彩',
  (form: LipStyle['form'], color: string, deep: string, glitter?: boolean) => lips({ form, color, deep, glitter }),
);
const paint = kind(PART_TYPE.sticker, 'pattern', '面贴', pattern);

/**
 * A set need not have every kind: 1 appears in all seven, 2 only among lashes, lenses and blush.
 * Some rows are needed elsewhere: treasureParts in sets.ts builds the ids of shadow(50), eyes(51)
 * and eyes(53), so removing one of these would leave an id there without a part.
 */
export const makeupParts: readonly Makeup[] = [
  brows(1, 'soft', '#b06a72'),
  brows(24, 'short', '#b98a62'),
  brows(3, 'straight', '#c07a4a'),
  brows(8, 'thin', '#6c6cc4'),
  brows(9, 'round', '#d97a98'),
  brows(18, 'arched', '#4a4258'),
  brows(25, 'feather', '#8f96c4'),
  brows(35, 'arched', '#c98a4a'),
  brows(42, 'straight', '#3c3048'),
  brows(45, 'feather', '#a3423c'),
  brows(53, 'thin', '#3ca08c'),
  brows(67, 'arched', '#5a2c5c'),
  brows(68, 'feather', '#3c5cb4'),
  brows(15, 'thin', '#c07a92'),
  brows(17, 'soft', '#4a9cc0'),
  brows(34, 'straight', '#a83c48'),
  brows(43, 'round', '#4aa890'),
  brows(52, 'short', '#d8a468'),
  brows(58, 'arched', '#d8603c'),
  brows(82, 'feather', '#9a5c44'),

  lash(1, 'natural'),
  lash(2, 'wispy', '#4a3a2c'),
  lash(9, 'doll'),
  lash(20, 'petal', '#b83c74'),
  lash(21, 'drop', '#5a4cb0'),
  lash(34, 'cat', '#4a2c54'),
  lash(50, 'star', '#5c3ca0'),
  lash(53, 'fan', '#1c5c6c'),
  lash(58, 'fan'),
  lash(61, 'wispy', '#2c4c6c'),
  lash(67, 'cat', '#4c1c4c'),
  lash(68, 'feather', '#2c3c8c'),
  lash(17, 'drop', '#2c7ca8'),
  lash(44, 'petal', '#a82c34'),
  lash(52, 'doll', '#8c5cb0'),

  shadow(1, 'lid', ['#f7a3c2', '#c58be8']),
  shadow(11, 'lid', ['#c8e88c', '#7cc8a0']),
  shadow(3, 'cloud', ['#ffd98c', '#8cd0f4']),
  shadow(8, 'crease', ['#9ca8f8', '#8078d8'], '#fff8d0'),
  shadow(17, 'under', ['#8ce4e4', '#5c9cf0']),
  shadow(20, 'halo', ['#ffb45c', '#ff7ca8'], '#ffffff'),
  shadow(34, 'wing', ['#c4a8ec', '#8468c0']),
  shadow(39, 'halo', ['#7cf0c8', '#a07cf4'], '#f4fff0'),
  shadow(44, 'wing', ['#ffb49c', '#f08078']),
  shadow(50, 'halo', ['#a890ff', '#7cd4f4'], '#fff4ff'),
  shadow(52, 'cloud', ['#ffc0dc', '#b8b4ff'], '#ffffff'),
  shadow(55, 'under', ['#ffb4ac', '#e88c9c'], '#ffe8a0'),
  shadow(67, 'crease', ['#e4a0ec', '#a468c0']),
  shadow(68, 'wing', ['#9cd4ff', '#7080e4'], '#fffbc0'),
  shadow(43, 'lid', ['#a8f0dc', '#6cc4f0']),
  shadow(58, 'halo', ['#ff8c6c', '#ffd45c'], '#ffffff'),

  eyes(1, 'round', 'violet'),
  eyes(2, 'round', 'green'),
  eyes(8, 'star', 'night'),
  eyes(9, 'heart', 'rose'),
  eyes(11, 'flower', 'green'),
  eyes(17, 'round', 'aqua'),
  eyes(20, 'flower', 'honey'),
  eyes(22, 'round', 'cocoa'),
  eyes(25, 'crystal', 'ice'),
  eyes(37, 'star', 'ice'),
  eyes(42, 'cat', 'violet'),
  eyes(45, 'crystal', 'ruby'),
  eyes(50, 'heart', 'violet'),
  eyes(51, 'flower', 'rose'),
  eyes(53, 'crystal', 'green'),
  eyes(55, 'flower', 'ruby'),
  eyes(67, 'cat', 'rose'),
  eyes(68, 'star', 'honey'),
  eyes(83, 'cat', 'honey'),
  eyes(43, 'crystal', 'aqua'),
  eyes(58, 'star', 'ruby'),

  cheeks(1, 'strokes', '#ff8f9c'),
  cheeks(2, 'soft', '#ffa88c'),
  cheeks(9, 'heart', '#ff7ca4'),
  cheeks(13, 'swirl', '#ff8c8c'),
  cheeks(24, 'freckles', '#ffa07c'),
  cheeks(34, 'lifted', '#f47cc4'),
  cheeks(41, 'sun', '#ff9c84'),
  cheeks(44, 'lifted', '#ff6c74'),
  cheeks(51, 'heart', '#ffa0c8'),
  cheeks(52, 'swirl', '#d8a0f4'),
  cheeks(68, 'sun', '#e08cf4'),
  cheeks(15, 'strokes', '#f48cc0'),
  cheeks(17, 'soft', '#ff98c4'),
  cheeks(43, 'swirl', '#ffb48c'),
  cheeks(58, 'freckles', '#f47c54'),
  cheeks(82, 'heart', '#ff8c6c'),

  mouth(1, 'smile', '#f27f93', '#d4566f'),
  mouth(3, 'bitten', '#ff9c8c', '#d8685c'),
  mouth(5, 'full', '#e0506c', '#a82c4c'),
  mouth(9, 'cat', '#ff8cac', '#d85c84'),
  mouth(15, 'heart', '#f49cb0', '#d0647c'),
  mouth(20, 'smile', '#ff8c64', '#dc5c44', true),
  mouth(34, 'smile', '#c872b4', '#944a8c'),
  mouth(44, 'heart', '#ec5c64', '#b43444'),
  mouth(50, 'doll', '#d884d4', '#a054ac', true),
  mouth(53, 'bitten', '#f08cb8', '#c0588c', true),
  mouth(67, 'doll', '#dc648c', '#a83c68'),
  mouth(68, 'heart', '#7c7cd8', '#4c4ca8', true),
  mouth(83, 'cat', '#f4745c', '#b8443c'),
  mouth(17, 'bitten', '#ff7c8c', '#d04c6c'),
  mouth(43, 'smile', '#ffac9c', '#dc7c74'),

  paint(1, 'hearts', '#ff5f95', '#ffa3c4'),
  paint(3, 'stars', '#ffc83c', '#ff9c5c'),
  paint(11, 'flowers', '#fff0a0', '#a8e08c'),
  paint(17, 'gems', '#6cd8e8', '#b4f0ff'),
  paint(21, 'butterfly', '#a894ff', '#8ce4f0'),
  paint(37, 'moon', '#ffe08c', '#a8c0ff'),
  paint(46, 'flowers', '#ff8cb4', '#ffc4d8'),
  paint(50, 'butterfly', '#ff9cd4', '#c4a0ff'),
  paint(53, 'gems', '#ff9cc8', '#c8a8ff'),
  paint(56, 'stars', '#5c8cff', '#a0d0ff'),
  paint(68, 'moon', '#8cb4ff', '#fff08c'),
  paint(83, 'cat', '#7c5c6c', '#ff7c94'),
  paint(44, 'flowers', '#ff5c5c', '#ffd27c'),
  paint(52, 'hearts', '#b49cff', '#ffc8ec'),
  paint(58, 'gems', '#ff9c3c', '#ffe07c'),
];

/** Frames, titles, bars and lists: what panels are made of besides buttons. */
import { FINGER_TIP } from '../art/hand';
import { clamp } from '../models/shape/numbers';
import { adFlag, kit, middle, pressable, TICK } from './buttons';
import { middleRow, row } from './layout';
import {
  asBar,
  atEdge,
  box,
  type Children,
  type Extra,
  group,
  hidden,
  image,
  label,
  make,
  type Size,
  type Sized,
  sprite,
  textWidth,
  toEdges,
  turning,
  type ViewNode,
  withScript,
  writable,
} from './node';
import { type ToneName, tones } from './theme/color';
import { beyond, screen } from './theme/metrics';
import { type TextName, text } from './theme/text';

export type Frame =
  | 'dialog'
  | 'dialog_lilac'
  | 'card'
  | 'card_on'
  | 'card_pink'
  | 'card_gold'
  | 'card_sky'
  | 'card_mint'
  | 'row'
  | 'well'
  | 'input'
  | 'pill'
  | 'phone'
  | 'bubble'
  | 'veil';

/**
 * A frame with things in it. The picture follows the size that code gives to the panel. The node itself is an image
 * without a picture, because many classes bind their frames as images.
 */
export function panel(frame: Frame, props: Sized, children: Children = []): ViewNode {
  const picture = image(kit(frame));
  const { width: _width, height: _height, ...look } = picture.props;
  const fitted = picture.children ?? [{ ...picture, props: { ...look, ...toEdges } }];
  return make('Image', props, [...fitted, ...children]);
}

interface PlateOptions extends Extra {
  style?: TextName;
  /** The node name of the text, if code changes it. */
  textName?: string;
}
/** A frame with a text in its middle: one line, or several with `wordWrap`. */
export function plate(
  frame: Frame,
  words: string,
  width: number,
  height: number,
  { style = 'name', textName, fontSize = text[style].fontSize, wordWrap, ...extra }: PlateOptions,
): ViewNode {
  const margin = wordWrap ? 12 : 4;
  // The frames have their shade at the foot, so the text is a little above the middle.
  const place = { x: margin, height: height - 1 };
  const inside = label(words, style, width - 2 * margin, { name: textName, ...place, fontSize, wordWrap });
  return panel(frame, { ...extra, width, height }, [inside]);
}

interface RibbonOptions extends Extra {
  tone?: ToneName & ('pink' | 'lilac' | 'gold');
  /** The node name of the ribbon's text. */
  textName?: string;
}
/** The title of a panel, in the middle of its width. The ribbon grows with its words, up to `maxWidth`. */
export function ribbon(
  words: string,
  { tone = 'pink', textName, width, maxWidth = screen.width, ...extra }: RibbonOptions,
): ViewNode {
  const full = Math.min(maxWidth, width ?? Math.max(230, textWidth(words, text.title.fontSize) + 150));
  return box({ width: full, height: 78, centerX: 0, ...extra }, [
    image(kit(tone === 'pink' ? 'ribbon' : `ribbon_${tone}`), { width: full }),
    label(words, 'title', full - 120, { name: textName, x: 60, y: 5, height: 52, strokeColor: tones[tone].line }),
  ]);
}

/** How far the sheet overshoots when it slides in. */
const SPRING = 90;
/**
 * The lace-edged sheet at the bottom of the screen. It covers this much of the panel; its parent must end at the
 * panel's bottom edge.
 */
export const sheet = (height: number, extra: Extra = {}): ViewNode =>
  image(kit('sheet'), {
    centerX: 0,
    bottom: -beyond - SPRING,
    width: screen.maxWidth,
    height: height + beyond + SPRING,
    ...extra,
  });

/** The rabbit looks over the top left corner of a dialog that has text but no picture of its own. */
export const rabbit: ViewNode = image(kit('rabbit'), { x: 10, y: -74 });

interface ProgressOptions extends Extra {
  value?: number;
  /** The node name of the number on the bar, which code writes. */
  countName?: string;
}
/** A progress bar. The name is that of its bright part, which the mask component cuts. */
export function progress(
  width: number,
  tone: ToneName & ('pink' | 'gold' | 'mint' | 'sky'),
  { name, countName, height = 30, value = 0, ...extra }: ProgressOptions,
): ViewNode {
  const bright = image(kit(`bar_${tone}`), { name, x: 4, y: 4, width: width - 8, height: height - 8 });
  const fontSize = Math.round(clamp(height * 0.62, 18, 24));
  return box({ width, height, ...extra }, [
    image(kit('bar_back'), { width, height }),
    asBar(bright, 'horizon', value),
    countName && label('', 'onBar', width, { name: countName, height, fontSize }),
  ]);
}

/** A number in a picture font. See content/fonts for the characters that each font has. */
export const digits = (
  text: string,
  font: 'score' | 'rank' | 'laji' | 'over' | 'class' | 'math' | 'tips1' | 'tips2' | 'card',
  width: number,
  { fontSize, ...extra }: Extra & { fontSize: number },
): ViewNode =>
  label(text, 'count', width, {
    fontSize,
    height: Math.ceil(fontSize * 1.3),
    ...extra,
    font: `res/font/num_${font}.fnt`,
  });

/** The large numbers before the start of a run, this far from the middle of the screen. */
export const countDown = (centerY: number): ViewNode =>
  atEdge('nodeCountDown', { centerX: 0, centerY }, [
    digits('', 'laji', 240, { name: 'labelCountDown', x: -120, y: -84, fontSize: 130 }),
  ]);

/** The number of ads that a button still needs, on its corner. */
export const adCounter = (name: string, x: number): ViewNode =>
  panel('pill', { width: 76, height: 36, x, y: -18 }, [label('0/4', 'count', 68, { name, x: 4, y: 2 })]);

/** Light that turns slowly behind a reward. Code turns one that has a name. */
export const rays = (extra: Extra): ViewNode => {
  const light = image(kit('rays'), { ...middle, ...extra });
  return extra.name ? light : turning(light, 24);
};

/** Five lit stars in the middle of a line: the quality of an item. Code shows as many of them as it has. */
export function stars(name: string, size: number, extra: Extra & { gap?: number }): ViewNode {
  const star = image(kit('star_on'), { width: size, height: size });
  return middleRow({ name, gap: 0, ...extra }, [star, star, star, star, star]);
}

/** A place for one item; code loads the picture of the item into the named node. */
export const slot = (name: string, size: number, frame: Frame, extra: Extra = {}): ViewNode =>
  panel(frame, { width: size, height: size, ...extra }, [sprite(size - 16, size - 16, { name, x: 8, y: 6 })]);

interface ListOptions extends Extra {
  /** The room for one entry, usually `sizeOf(entry)` of its view. */
  cell: Size;
  /** How many cells are side by side, or in a row that scrolls sideways, one below the other. */
  columns?: number;
  vertical?: boolean;
  /** The cells reach the edges of the screen: a row reaches both sides, a column the bottom. */
  isSpread?: boolean;
}
/**
 * A recycling list; the panel's code makes and fills the cells. The length is what is visible in the direction in which
 * it scrolls; in the other one the list is as large as its cells.
 */
export function list(
  name: string,
  length: number,
  { cell, columns = 1, vertical = true, isSpread, ...extra }: ListOptions,
): ViewNode {
  const size = vertical
    ? { width: columns * cell.width, height: length }
    : { width: length, height: columns * cell.height };
  const viewport = box({ ...size, name, ...extra }, [box(size)]);
  return withScript(viewport, 'ReuseScrollList', {
    vertical,
    eachCount: columns,
    itemWidth: cell.width,
    itemHeight: cell.height,
    isSpread,
  });
}

/** A window through which its content scrolls. */
export const scroll = (
  name: string,
  width: number,
  height: number,
  content: ViewNode,
  { vertical = true, isSpread, ...extra }: Extra & { vertical?: boolean; isSpread?: boolean } = {},
): ViewNode =>
  withScript(box({ width, height, name, ...extra }, [content]), 'ScrollView', {
    vertical,
    horizontal: !vertical,
    isSpread,
  });

/** Where code adds the strip of other games, if the channel has one. */
export const otherGamesPlace = (extra: Extra): ViewNode => group({ name: 'spriteJumpOtherGameDrag', ...extra });
/** Where code adds the channel's grid of ads, if there is one. */
export const gridAdPlace = (extra: Extra = {}): ViewNode => group({ name: 'nodeGridAdNode', ...extra });

/** A text input in its frame. */
export const field = (name: string, prompt: string, width: number, extra: Extra = {}): ViewNode =>
  panel('input', { width, height: 60, ...extra }, [
    writable(label('', 'note', width - 32, { name, prompt, x: 16, y: 9, height: 40, fontSize: 21, align: 'left' })),
  ]);

/**
 * Darkens what is behind a dialog. The panel's base class stretches it over the canvas, fades it in and blocks touches
 * on what is behind it. What the player gets is shown in front of a `celebration`.
 */
export const mask = (strength: 'night' | 'dusk' = 'night'): ViewNode =>
  image(kit(strength), { width: screen.width, height: screen.height, name: 'mask' });

/** Says at the foot of a card that an ad opens it. Code shows it. */
export const adPill = (name: string, words: string, x: number, y: number, flagName?: string): ViewNode =>
  hidden(
    panel('pill', { name, width: 104, height: 36, x, y }, [
      row({ x: 8, y: 3, gap: 4 }, [
        adFlag(28, { name: flagName }),
        label(words, 'name', 52, { fontSize: 21, height: 30 }),
      ]),
    ]),
  );

interface AdStripOptions extends Extra {
  flagName?: string;
  /** The node name of the text, if code changes it. */
  textName?: string;
}
/** The golden strip at the foot of a card whose thing an ad lends or unlocks. Code shows it. It needs no words. */
export const adStrip = (words: string, width: number, { flagName, textName, ...extra }: AdStripOptions): ViewNode =>
  hidden(
    box({ width, height: 30, ...extra }, [
      image(kit('flag_gold'), { width, height: 30 }),
      adFlag(26, { name: flagName, x: words ? 8 : width / 2 - 13, y: 1 }),
      words &&
        label(words, 'buttonSmall', width - 38, {
          name: textName,
          x: 34,
          height: 28,
          fontSize: 19,
          strokeColor: tones.gold.line,
        }),
    ]),
  );

/**
 * The tick box that says whether the OK button plays an ad. It is centred at `x`; code shows it and writes its hint.
 */
export const rewardTick = (x: number, y: number): ViewNode =>
  hidden(
    box({ name: 'spriteRewardLayout', width: 240, height: 64, x: x - 120, y }, [
      pressable(
        box({ name: 'buttonRewardBox', width: 240, height: 64, x: 120, y: 32 }, [
          panel('pill', { width: 240, height: 56, y: 4 }),
          panel('input', { width: 40, height: 40, x: 10, y: 11 }),
          image(TICK, { name: 'spriteRewardConfirm', x: 13, y: 14 }),
        ]),
      ),
      label('', 'note', 172, { name: 'labelRewardHint', x: 60, y: 12, height: 40, fontSize: 20, align: 'left' }),
    ]),
  );

/** The hand that shows how a finger moves. Its tip is at its place. */
export const finger = (name: string): ViewNode =>
  image('res/ui/pnl_guide/finger.png', {
    name,
    anchorX: 0.5 + FINGER_TIP.x / 100,
    anchorY: 0.5 + FINGER_TIP.y / 100,
  });

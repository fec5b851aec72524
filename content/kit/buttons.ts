/** Everything that can be pressed. */
import type { XY } from '../../src/platform';
import { middleRow } from './layout';
import {
  asWideAsText,
  atEdge,
  box,
  called,
  change,
  type Extra,
  group,
  image,
  label,
  type Sized,
  textWidth,
  type ViewNode,
  withScript,
} from './node';
import { type ToneName, tones } from './theme/color';
import { touch } from './theme/metrics';
import { text } from './theme/text';

/** The path of one of the kit's pictures. */
export const kit = (name: string) => `res/ui/kit/${name}.png`;
/** The path of an icon: the sticker of a thing or a feature. */
export const icon = (name: string) => `res/ui/icon/${name}.png`;
/** The tick on what is chosen, done or the player's own. */
export const TICK = 'res/ui/pnl_common/gou.png';

/** Anchors a node at its middle. */
export const middle = { anchorX: 0.5, anchorY: 0.5 } as const;

/** Makes any node a button, which grows around its middle when it is pressed. */
export const pressable = (node: ViewNode, zoomScale = 1.08): ViewNode =>
  withScript({ ...node, props: { ...middle, ...node.props } }, 'UIButton', { zoomScale });
/** Makes any node a button that looks the same when it is pressed. */
export const tappable = (node: ViewNode): ViewNode => withScript(node, 'UIButton', { transition: 'NONE' });

export interface ButtonOptions extends Extra {
  /**
   * Pink leads forward, lilac leads back or takes something away, gold is a gift for watching an ad, and mint is a
   * purchase. A button with the sign of an ad is gold by itself, one that costs diamonds is mint, and all others are
   * pink.
   */
  tone?: ToneName & ('pink' | 'lilac' | 'gold' | 'mint');
  size?: 'large' | 'normal' | 'small';
  /** A white symbol before the text: "again" wipes what the player has made. Give it a `signName` if code hides it. */
  sign?: 'video' | 'share' | 'again';
  signName?: string;
  /** The icon of the currency that is paid, before the text. */
  cost?: string;
  costName?: string;
  /** The node name of the text, if code changes it. */
  textName?: string;
  /** The flag of an ad on its top right corner: the node name, or true if code never hides it. */
  flag?: string | true;
}

const sizes = {
  large: { height: 84, style: 'button', sign: 38, least: 160, margin: 64, flagSize: 44 },
  normal: { height: 70, style: 'button', sign: 38, least: 160, margin: 64, flagSize: 44 },
  small: { height: 52, style: 'buttonSmall', sign: 30, least: 110, margin: 44, flagSize: 34 },
} as const;

function usualTone({ sign, cost }: ButtonOptions) {
  if (sign === 'video') return 'gold';
  return cost === 'diamond' ? 'mint' : 'pink';
}

export const button = (words: string, options: ButtonOptions): ViewNode => pressable(buttonFace(words, options));

/** The look of a button without its script, for example for tabs. */
export function buttonFace(words: string, options: ButtonOptions): ViewNode {
  const {
    tone = usualTone(options),
    size = 'normal',
    sign,
    signName,
    cost,
    costName,
    textName,
    flag,
    width,
    ...extra
  } = options;
  const { height, style, sign: signSize, least, margin, flagSize } = sizes[size];
  const { fontSize } = text[style];
  const beforeWidth = sign || cost ? signSize + 4 : 0;
  const length = Math.ceil(textWidth(words, fontSize)) + 14;
  const full = width ?? Math.max(least, length + beforeWidth + margin);
  // The text of a narrow button would be too small between wide margins.
  const room = full - Math.min(36, Math.round(full * 0.3)) - beforeWidth;
  const writing = label(words, style, Math.min(room, length), {
    name: textName,
    strokeColor: tones[tone].line,
    height: height - 8,
  });
  // A text that code changes is as wide as its words, so that it stays in the middle with its symbol.
  const face = [textName ? change(asWideAsText(writing, room), { fontSize }) : writing];
  if (cost) face.unshift(image(icon(cost), { name: costName, width: signSize, height: signSize }));
  if (sign === 'video') face.unshift(adFlag(signSize, { name: signName }));
  else if (sign) face.unshift(image(kit(`sign_${sign}`), { name: signName, width: signSize, height: signSize }));

  // A small button is as easy to hit as the others.
  const reach = Math.max(height, touch);
  const over = (reach - height) / 2;
  const flagAt = { x: full - flagSize + 10, y: over - 12 };
  return box({ width: full, height: reach, ...middle, ...extra }, [
    image(kit(`btn_${tone}_${size}`), { y: over, width: full, height }),
    middleRow({ gap: textName ? 10 : 4, x: full / 2, y: over }, face),
    flag && adFlag(flagSize, { name: flag === true ? undefined : flag, ...flagAt }),
  ]);
}

/** The only button of a card, which starts at 0, 0 unless it says otherwise. A tap anywhere on the card presses it. */
export function ofCard({ x: left = 0, y: top = 0, ...size }: Sized & Partial<XY>, node: ViewNode): ViewNode {
  const { x = 0, y = 0, width = 0, height = 0 } = node.props;
  const reach = box({ ...size, x: left - x + width / 2, y: top - y + height / 2, mouseEnabled: true });
  return { ...node, children: [reach, ...(node.children ?? [])] };
}

/** The flag on something that the player gets for an ad. Its component sets the picture for the channel. */
export const adFlag = (size: number, extra: Extra = {}): ViewNode =>
  withScript(image('res/ui/btns/video.png', { width: size, height: size, ...extra }), 'AdvFlagStyle');

type Glyph = 'close' | 'back' | 'plus' | 'info' | 'left' | 'right' | 'sound';
export const roundButton = (glyph: Glyph, extra: Extra): ViewNode =>
  pressable(box({ width: touch, height: touch, ...extra }, [image(kit(`round_${glyph}`))]), 1.12);

interface BackButton {
  name?: string;
  x?: number;
  y?: number;
  /** The name of the node that code slides, if the button slides in. */
  slider?: string;
}
/** The button that leaves a screen, in its top left corner. */
export function backButton({ name = 'buttonClose', x = 48, y = 62, slider }: BackButton = {}): ViewNode {
  const corner = { left: 0, top: 0 };
  const button = roundButton('back', { name, x, y });
  return slider ? atEdge(slider, corner, [button]) : group(corner, [button]);
}

/** Code finds the red dot of a button by the name "tip". */
export const redDot = (x: number, y: number): ViewNode =>
  called('tip', image(kit('red_dot'), { ...middle, x, y, visible: false }));

/**
 * The button of a feature: its icon, its name below, and a red dot if it can have one. Code chooses the icon if
 * `picture` is ''.
 */
export function feature(
  picture: string,
  words: string,
  { size = 72, dot, iconName, ...extra }: Extra & { size?: number; dot?: boolean; iconName?: string },
): ViewNode {
  const width = Math.max(size, 84);
  return pressable(
    box({ width, height: size + 14, ...extra }, [
      image(picture && icon(picture), { name: iconName, width: size, height: size, x: (width - size) / 2 }),
      label(words, 'caption', width + 12, { x: -6, y: size - 14, height: 26 }),
      dot && redDot(width - 14, 12),
    ]),
    1.12,
  );
}

/** A toggle with two looks. Its component shows the child "on" or the child "off". */
export function toggle(
  on: ViewNode,
  off: ViewNode,
  { isChecked = true, ...extra }: Extra & { isChecked?: boolean },
): ViewNode {
  const { width = 0, height = 0 } = on.props;
  const looks = [called('on', on), called('off', off)];
  return withScript(box({ width, height, ...extra }, looks), 'UIToggle', { isChecked });
}

/** A switch for settings. */
export const onOff = (extra: Extra) => toggle(image(kit('switch_on')), image(kit('switch_off')), extra);

/** The look of a tab. It is placed by its top left corner. */
export const tabFace = (words: string, tone: 'pink' | 'lilac' | 'gold', width: number): ViewNode =>
  buttonFace(words, { tone, size: 'small', width, anchorX: 0, anchorY: 0 });
/** One of several tabs, for `tabs`. */
export const tab = (words: string, width: number, extra: Extra & { isChecked?: boolean }): ViewNode =>
  toggle(tabFace(words, 'pink', width), tabFace(words, 'lilac', width), { isChecked: false, ...extra });

/** Makes a line of tabs a group in which one is always chosen; exactly one of them must be checked. */
export const tabs = (line: ViewNode): ViewNode => withScript(line, 'UIToggleGroup');

/** The plain tree that becomes a view file, and the kinds of node it is made of. */
import type { ViewNode as FileNode, ViewValue } from '../../src/platform';
import { catalogue } from '../art/catalogue';
import { screen } from './theme/metrics';
import { text as styles, type TextName } from './theme/text';

/** Properties of the node, in design pixels; each class of the platform uses those that it knows. */
export interface Props {
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  /** The point of the node that x and y place: 0 is its left or top edge, 0.5 is its middle. */
  anchorX?: number;
  anchorY?: number;
  /** Distance to an edge or to the middle of the parent; these follow the size of the screen. */
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  centerX?: number;
  centerY?: number;
  scaleX?: number;
  scaleY?: number;
  rotation?: number;
  alpha?: number;
  visible?: boolean;
  /** With true the node catches every touch; with false it lets touches through to what is behind it. */
  mouseEnabled?: boolean;
  touchThrough?: boolean;
  skin?: string;
  sizeGrid?: string;
  text?: string;
  /** The text that an input shows while it is empty. */
  prompt?: string;
  font?: string;
  fontSize?: number;
  color?: string;
  stroke?: number;
  strokeColor?: string;
  align?: 'left' | 'center' | 'right';
  valign?: 'top' | 'middle' | 'bottom';
  wordWrap?: boolean;
  leading?: number;
  /** The largest width of a label without a fixed width; such a label is as wide as its text. */
  maxWidth?: number;
}

/** The script components that a view may name, and the properties that it may set. */
interface Scripts {
  UIButton: { transition?: 'SCALE' | 'NONE'; zoomScale?: number; clickDelta?: number; pressToKeepClick?: boolean };
  UIToggle: { isChecked?: boolean };
  UIToggleGroup: { allowSwitchOff?: boolean };
  UIHVLayout: {
    horizon?: boolean;
    align?: 'head' | 'middle' | 'tail';
    space?: number;
    itemSize?: number;
    ignoreInvisible?: boolean;
  };
  UIBarMask: { style?: 'horizon' | 'vertical' | 'radial'; reverse?: boolean; progress?: number };
  UIDrag: { movable?: boolean; inertia?: boolean; lerpRatio?: number };
  ScrollView: ScrollProps;
  ReuseScrollList: ScrollProps & {
    eachCount?: number;
    itemWidth?: number;
    itemHeight?: number;
    itemAnchorX?: number;
    itemAnchorY?: number;
    itemCreateDeltaFrame?: number;
    itemCreatePerCount?: number;
    sectionRes?: string;
    sectionSize?: number;
    sectionSpace?: number;
    sectionOffsetX?: number;
    sectionOffsetY?: number;
  };
  UITweener: {
    method?: 'Linear' | 'EaseIn' | 'EaseOut' | 'EaseInOut' | 'BounceIn' | 'BounceOut' | 'BounceOnce';
    style?: 'Once' | 'Loop' | 'PingPong';
    delay?: number;
    duration?: number;
    propName1?: keyof Props;
    propValue1?: number;
    propName2?: keyof Props;
    propValue2?: number;
  };
  AdvFlagStyle: Record<string, never>;
  UIRoot: Record<string, never>;
  Start: Record<string, never>;
}
interface ScrollProps {
  vertical?: boolean;
  horizontal?: boolean;
  inertia?: boolean;
  brake?: number;
  elastic?: boolean;
  bounceDuration?: number;
  isSpread?: boolean;
}

/** The names under which the game registers its scripts. */
const scriptPaths: Record<keyof Scripts, string> = {
  UIButton: 'script/extensions/component/UIButton',
  UIToggle: 'script/extensions/component/UIToggle',
  UIToggleGroup: 'script/extensions/component/UIToggleGroup',
  UIHVLayout: 'script/extensions/component/UIHVLayout',
  UIBarMask: 'script/extensions/component/UIBarMask',
  UIDrag: 'script/extensions/component/UIDrag',
  ScrollView: 'script/extensions/component/ScrollView',
  ReuseScrollList: 'script/extensions/component/ReuseScrollList',
  UITweener: 'script/extensions/tweener/UITweener',
  AdvFlagStyle: 'script/component/AdvFlagStyle',
  UIRoot: 'script/extensions/component/UIRoot',
  Start: 'Start',
};

export interface ViewNode extends FileNode {
  readonly type: 'Box' | 'Sprite' | 'Image' | 'Label' | 'TextInput' | 'Scene';
  readonly props: Readonly<Props> & Readonly<Record<string, ViewValue>>;
  readonly children?: readonly ViewNode[];
}

/** A node bound by code is named by its field: 'btnOk' gives the node "cc_btnOk". */
export interface Extra extends Props {
  name?: string;
  /** `scaleX` and `scaleY` in one. */
  scale?: number;
}
export interface Size {
  readonly width: number;
  readonly height: number;
}
export type Sized = Extra & Size;
/** The children of a node. Those that it does not always have are written `condition && child`. */
export type Children = readonly (ViewNode | false | '' | undefined)[];

export function make(type: ViewNode['type'], extra: Extra, children: Children = []): ViewNode {
  const { name, scale, ...props } = extra;
  const scaled: Props = { scaleX: scale, scaleY: scale, ...props };
  const given = Object.fromEntries(Object.entries(scaled).filter(([, value]) => value !== undefined));
  const present = children.filter((child) => !!child);
  return { type, ...(name && { name: `cc_${name}` }), props: given, ...(present.length && { children: present }) };
}

/** Ties a node to all four edges of its parent. */
export const toEdges = { left: 0, right: 0, top: 0, bottom: 0 };
/** As large as the screen, whatever its shape. */
export const wholeScreen = { width: screen.width, height: screen.height, ...toEdges };
/** As large as the largest screen, around the middle of the parent. */
export const largestScreen = { width: screen.maxWidth, height: screen.maxHeight, centerX: 0, centerY: 0 };

/** A box of a given size. Its children come last, so that the code has the same order as the picture. */
export const box = (props: Sized, children: Children = []) => make('Box', props, children);
/** A point around which its children are placed. It has no size, so it never stops a touch. */
export const group = (props: Extra, children: Children = []) =>
  make('Box', { ...props, width: 0, height: 0 }, children);
/** A group at 0, 0 of a holder that is tied to edges of the screen. Code moves it from there. */
export const atEdge = (name: string, edges: Extra, children?: Children) => group(edges, [group({ name }, children)]);
/** The root of a panel; the game gives it the size of the screen. */
export const root = (children: Children) => make('Box', { width: screen.width, height: screen.height }, children);
/** A node into which code loads a picture (an item, a head). The picture is shown at the node's size. */
export const sprite = (width: number, height: number, extra: Extra = {}) => make('Sprite', { width, height, ...extra });

/** The same, for a node with an anchor or one that is tied to its parent's edges; a plain sprite ignores both. */
export const pictureBox = (width: number, height: number, extra: Extra) => make('Image', { width, height, ...extra });

/** Gives a node a name that is not a field of its panel. */
export const called = (name: string, node: ViewNode): ViewNode => ({ ...node, name });
/** Changes properties of a finished node. */
export const change = (node: ViewNode, props: Props): ViewNode => ({ ...node, props: { ...node.props, ...props } });
/** Lets a label be as wide as its text, so that it stays beside or between its neighbours. */
export const asWideAsText = (node: ViewNode, maxWidth?: number): ViewNode =>
  change(node, { width: undefined, maxWidth });
/** Lets a label with `wordWrap` be as high as its lines. */
export const asHighAsText = (node: ViewNode): ViewNode => change(node, { height: undefined });
/** Turns a label into an input for text. */
export const writable = (node: ViewNode): ViewNode => ({ ...node, type: 'TextInput' });
/** Hides a node until code shows it. */
export const hidden = (node: ViewNode): ViewNode => change(node, { visible: false });
/** Adds children to a finished node, on top of its other children. */
export const holding = (node: ViewNode, more: readonly ViewNode[]): ViewNode => ({
  ...node,
  children: [...(node.children ?? []), ...more],
});
/** Puts a script component on a node. */
export const withScript = <Name extends keyof Scripts>(
  node: ViewNode,
  name: Name,
  props: Scripts[Name] = {},
): ViewNode => ({
  ...node,
  scripts: [...(node.scripts ?? []), { path: scriptPaths[name], props: props as Record<string, ViewValue> }],
});

/** Turns a node forever. One turn takes this many seconds. */
export const turning = (node: ViewNode, duration: number): ViewNode =>
  withScript(node, 'UITweener', { style: 'Loop', duration, propName1: 'rotation', propValue1: 360 });

/** Moves a node to and fro forever. One of its properties takes this many seconds to the value, and as long back. */
export const swinging = (
  node: ViewNode,
  duration: number,
  propName1: keyof Props,
  propValue1: number,
  method?: Scripts['UITweener']['method'],
): ViewNode => withScript(node, 'UITweener', { style: 'PingPong', method, duration, propName1, propValue1 });

/** Turns a picture into a bar, of which code shows more or less. It is empty at first. */
export const asBar = (picture: ViewNode, style: Scripts['UIBarMask']['style'] = 'horizon', progress = 0): ViewNode =>
  withScript(picture, 'UIBarMask', { style, progress });

/**
 * A picture. `width` and `height` are those of its visible body. If it has a shadow, it becomes a box of that size, and
 * the picture inside is a little larger: so bodies touch in rows and columns, not shadows. If code changes the picture
 * of a named node, use a picture without a shadow.
 */
export function image(skin: string, extra: Extra = {}): ViewNode {
  const { width, height, grid, bleed = 0 } = catalogue.get(skin) ?? { width: 96, height: 96 };
  const size = { width: width - 2 * bleed, height: height - 2 * bleed };
  const picture = { skin, sizeGrid: grid?.join() };
  if (!bleed) return make('Image', { ...size, ...extra, ...picture });
  const over = { left: -bleed, right: -bleed, top: -bleed, bottom: -bleed };
  return make('Box', { ...size, ...extra }, [make('Image', { ...over, ...picture })]);
}

/** A picture that fills the screen, whatever its shape: the middle of both is the same. */
export const backdrop = (skin: string, extra: Extra = {}): ViewNode =>
  image(skin, { ...extra, centerX: 0, centerY: 0 });

/** Estimates the width of one line in pixels: Chinese characters are square, others a little over half as wide. */
const lineWidth = (line: string, fontSize: number) =>
  [...line].reduce((sum, sign) => sum + (sign.charCodeAt(0) > 0x2e80 ? 1 : 0.58), 0) * fontSize;
/** Estimates the width of a text in pixels, which is that of its longest line. */
export const textWidth = (text: string, fontSize: number) =>
  Math.max(...text.split('\n').map((line) => lineWidth(line, fontSize)));

/** Nobody can read a smaller font. */
const SMALLEST_FONT = 12;
/** A label of one line, or of several with `wordWrap`. If a line is too long, it gets a smaller font. */
export function label(
  text: string,
  styleName: TextName,
  width: number,
  { height, wordWrap, ...rest }: Extra = {},
): ViewNode {
  const style = { ...styles[styleName], ...rest };
  const wanted = style.fontSize;
  const room = width - (style.stroke ?? 0);
  const fontSize = wordWrap
    ? wanted
    : Math.min(wanted, Math.floor((wanted * room) / Math.max(room, textWidth(text, wanted))));
  if (fontSize < SMALLEST_FONT) throw new Error(`"${text}" has no room in ${width} pixels`);
  return make('Label', {
    align: 'center',
    valign: 'middle',
    ...style,
    text,
    width,
    fontSize,
    height: height ?? Math.ceil(wanted * 1.4),
    ...(wordWrap && { wordWrap, leading: Math.round(fontSize * 0.35) }),
  });
}

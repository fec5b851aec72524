/** Buttons, lists, bars, texts and other parts of panels. */
import type { Label, Script, Sprite, XY } from '../../platform';
import type { Done } from '../shared';
import type { ViewBase } from './ui';

/** Sends `uibutton_click` on its node. */
export interface UIButton extends Script {
  readonly node: Sprite;
  /** False: no taps. */
  interactable: boolean;
  /** The look alone. */
  gray: boolean;
  transition: 'SCALE' | 'NONE';
  /** Seconds between two clicks. 0.5. */
  clickDelta: number;
}

/** In a group, one is on. */
export interface UIToggle extends Script {
  readonly node: Sprite;
  isChecked: boolean;
  /** Silently: sends nothing. */
  check(silent?: boolean): void;
}
export interface UIToggleGroup extends Script {
  /** All may be off. */
  allowSwitchOff: boolean;
}

/** The first child of its node moves. Shares run from 0, top or left, to 1; 0 seconds is at once. */
export interface ScrollView extends Script {
  readonly node: Sprite;
  width: number;
  height: number;
  vertical: boolean;
  horizontal: boolean;
  elastic: boolean;
  /** How soon a flick ends: 0 late, 1 at once. */
  brake: number;
  scrollToPercentVertical(share: number, seconds?: number, eased?: boolean): void;
  scrollToTop(seconds?: number, eased?: boolean): void;
  scrollToBottom(seconds?: number, eased?: boolean): void;
  scrollToLeft(seconds?: number, eased?: boolean): void;
  scrollToRight(seconds?: number, eased?: boolean): void;
  readonly isAutoScrolling: boolean;
  stopAutoScroll(): void;
  /** As if the finger were lifted. */
  stopScroll(): void;
  getContentPosition(out?: XY): XY;
  /** To override: it has moved. */
  _onScrolling(): void;
}

/** What a list shows. Views fit. */
export interface ListItem {
  setParent(parent: Sprite): void;
  setPosition(x: number, y: number): void;
  setSize?(width: number, height: number): void;
  enable?: boolean;
  /** Of items that load: false until they have. */
  readonly isLoaded?: boolean;
  dispose(): void;
}
/** Makes items for the visible rows and uses them again for others. */
export interface ReuseScrollList<Item extends ListItem = ViewBase> extends ScrollView {
  /** Set these two before the first `updateList`. An item must take its whole look from the index. */
  onItemCreate: () => Item;
  onItemChange: (item: Item, index: number) => void;
  /** Disposes the item where nothing is set. */
  onItemClear: (item: Item) => void;
  onItemScroll: Done;
  itemWidth: number;
  itemHeight: number;
  /** Items side by side. */
  eachCount: number;
  /** Frames between two new items. 0: all at once. */
  itemCreateDeltaFrame: number;
  setVerticle(vertical: boolean): void;
  /** How many, and which stands first. Without a count or an index: as before. `scroll` false moves nothing. */
  updateList(count?: number | null, first?: number | null, seconds?: number, refresh?: boolean, scroll?: boolean): void;
  centerTo(index?: number, seconds?: number): void;
  /** The item that shows this index, or will when it comes into view. */
  getItem(index: number): Item | undefined;
  getItemCount(): number;
  /** In no order. True ends it. */
  foreachItems(visit: (item: Item | undefined) => boolean | void): void;
  /** Before you dispose the panel. It cannot be filled again. */
  clearAllItems(): void;
}

/** A row or a column. Hidden children take no room. */
export interface UIHVLayout extends Script {
  readonly node: Sprite;
  /** True is a row. */
  horizon: boolean;
  align: 'head' | 'middle' | 'tail';
  space: number;
  readonly totalLen: number;
  addChild(child: Sprite): Sprite;
  /** Now. Without `force` only after a change. */
  updateLayout(seconds?: number, force?: boolean): void;
  /** At the end of this frame. */
  setDirty(): void;
}

export interface UIDrag extends Script {
  /** The node jumps under the finger, this far off. */
  setOffset(x: number, y: number): void;
  /** As if the finger were lifted: the node goes back. */
  cancelDrag(): void;
}

/** A bar that shows a share of its picture. */
export interface UIBarMask extends Script {
  readonly node: Sprite;
  style: 'horizon' | 'vertical' | 'radial';
  /** 0 to 1. */
  progress: number;
  progressTo(progress: number, done?: Done | null, seconds?: number): void;
  /** Where the filled part ends. */
  readonly progressPosition: number;
}

/** Text in several looks: "<color:#ff1e86 fontSize:18>12</>". Tags: font, fontSize, color, bold, strokeColor. */
export interface SimpleRichText extends Sprite {
  text: string;
  fontSize: number;
  color: string;
  stroke: number;
  strokeColor: string;
  align: 'left' | 'center';
  lineHeight: number;
  setLineHeight(height: number): this;
}

/** The red dot: the child "tip" of a node shows while the checker answers 0 or more. */
export interface UITip {
  /** Ask again, within half a second. */
  updateTip(): void;
  dispose(): void;
}

/** Coins and diamonds, with what brings more. */
export interface CurrencyBar extends ViewBase {
  moveIn(done?: Done): void;
}
/** Coins won in a game on the shop floor. */
export interface coinsBar extends ViewBase {
  /** From 0. */
  init(): void;
  moveIn(): void;
  moveOut(): void;
  /** Pays them too. */
  actionAddCoins(count: number, times?: number, start?: XY): void;
}
/** Keeps the player's level on a bar and a label. */
export interface RoleLevel {
  dispose(): void;
}

/** Pooled: an icon that bursts out of a place and flies to another. */
export interface DropIcon extends Sprite {
  setIcon(picture: string): this;
  burstOutAndJumpTo(from: XY, to: XY, scale: number, done?: Done): void;
  reuse(): void;
  unuse(): void;
  dispose(): void;
}

export interface WidgetFaces {
  UIButton: (new () => UIButton) & { readonly TRANSITION_SCALE: 'SCALE'; readonly TRANSITION_NONE: 'NONE' };
  UIToggle: new () => UIToggle;
  UIToggleGroup: new () => UIToggleGroup;
  ScrollView: new () => ScrollView;
  ReuseScrollList: new <Item extends ListItem = ViewBase>() => ReuseScrollList<Item>;
  UIHVLayout: new () => UIHVLayout;
  UIDrag: new () => UIDrag;
  UIBarMask: (new () => UIBarMask) & {
    readonly STYLE_HORIZON: 'horizon';
    readonly STYLE_VERTICAL: 'vertical';
    readonly STYLE_RADIAL: 'radial';
  };
  SimpleRichText: new () => SimpleRichText;
  /** With a period in seconds it asks by itself. */
  UITip: new (
    node: Sprite,
    checker: () => number,
    period?: number,
  ) => UITip;
  CurrencyBar: new () => CurrencyBar;
  coinsBar: new () => coinsBar;
  RoleLevel: new (bar: UIBarMask, label: Label) => RoleLevel;
  DropIcon: new () => DropIcon;
}

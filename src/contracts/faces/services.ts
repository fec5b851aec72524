/** Ads, payment, sharing, recording, other games. */
import type { Sprite } from '../../platform';
import type { ViewBase } from '../../ui/base/ViewBase';
import type { AdPoint } from '../ads';
import type { Done } from '../shared';
import type { Manager } from './core';

export interface mgrInnerCdk extends Manager {
  /** Any gift code; those that the game does not know go to the channel. */
  receiveInnerCdk(code: string): void;
}

// Widgets. Dispose them with their panel.

/** A native ad inside a node; hidden until it has come. */
export interface WidgetNativeAdvClass {
  new (point: AdPoint, node: Sprite, loaded?: Done): { dispose(): void };
}

/** The channel's grid of ads, 140 x 200, while its panel is on top. */
export interface vGridAdNode extends Sprite {
  setshowGrid(show: boolean): void;
}
export interface vGridAdNodeClass {
  new (slot: number, panel: string): vGridAdNode;
}

/** Other games: a strip at the side. */
export interface vJumpOtherDragLeftClass {
  new (options?: { height?: number }): ViewBase;
}
/** A strip at the bottom. Show and hide in pairs. */
export interface MoreGameBannerClass {
  setBannerVisible(show: boolean, slot?: number, offsetY?: number): void;
}
/** One icon, in place of the sprite. */
export interface MoreGameIconClass {
  new (sprite: Sprite): { dispose(): void };
}
export interface GameCross {
  create(node: Sprite, type: number): void;
  setVisible(visible: boolean): void;
  isEmpty(): boolean;
}

export interface ServiceFaces {
  mgrInnerCdk: mgrInnerCdk;
  WidgetNativeAdv: WidgetNativeAdvClass;
  vGridAdNode: vGridAdNodeClass;
  vJumpOtherDragLeft: vJumpOtherDragLeftClass;
  MoreGameBanner: MoreGameBannerClass;
  MoreGameIcon: MoreGameIconClass;
  GameCross: GameCross;
}

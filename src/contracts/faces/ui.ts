/** Views, panels and 2D figures. */
import type {
  Armature,
  Camera,
  ClassOf,
  Component,
  DirectionLight,
  NodeEvents,
  Scene3D,
  Sprite,
  Vector3,
  XY,
} from '../../platform';
import type { ContextOf } from '../panels';
import type { EffectId, SoundId, SpineId } from '../rows';
import type { Done } from '../shared';
import type { Handlers, PanelLayer } from './core';
import type { AsyncObject, ResLoader } from './loading';
import type { Tweening } from './motion';
import type { Particle } from './render';

/** Two numbers or one point. */
interface Pair {
  (x: number, y: number): void;
  (value: XY): void;
}

/** Something loaded that is a 2D node. Changes wait for the load, questions answer nothing before it. */
export interface SpriteBase2D extends AsyncObject {
  /** The root. `node` is the same. */
  readonly resNode: Sprite;
  readonly node: Sprite;
  x: number;
  y: number;
  readonly scaleX: number;
  setParent(parent: Sprite | null): void;
  getParent(): Sprite | null;
  removeFromParent(): void;
  addChild<Child extends Sprite>(child: Child): Child | undefined;
  /** A path of names joined by "/". */
  getChild<Child extends Sprite = Sprite>(path: string): Child | null;
  setPosition: Pair;
  setScale: Pair;
  setScaleX(scale: number): void;
  setAlpha(alpha: number): void;
  setZorder(order: number): void;
  /** In front of its siblings; behind them. */
  setTop(): void;
  setBottom(): void;
  show(): void;
  hide(): void;
  on<Name extends keyof NodeEvents>(event: Name, caller: object, listener: (value: NodeEvents[Name]) => void): void;
  /** Starts a motion made for the node. */
  runTween(tween: Tweening<Sprite>): void;
  clearTween(): void;
}

/**
 * A view from a file, or around a node that is there. Nodes named "cc_" and a name become fields of that name; a
 * button "cc_buttonOk" calls the method `on_click_buttonOk`.
 */
export interface ViewBase extends SpriteBase2D {
  /** The view file. Subclasses set these three in their constructor. */
  resourceName: string;
  /** Node name, "cc_" included, to the class of its field. */
  _exportNodeInfo: Record<string, string> | null;
  /** By field. '' is silent; without an entry the usual click. */
  btnsClickSound: Record<string, SoundId> | null;

  createFromNode(node: Sprite): this;
  /** To override: the nodes are bound. */
  onCreateComplete(): void;
  /** To define: in every frame while the view is on stage. */
  update?(): void;

  /** Does not listen before `startProcMsg`. Ends with the view. */
  registerMsg(handlers: Handlers): void;
  startProcMsg(): void;
  stopProcMsg(): void;
  /** Seconds. The same function again takes the place of the first. Ends with the view. */
  schedule(seconds: number, call: Done): void;
  scheduleOnce(seconds: number, call: Done): void;
}
export interface ViewBaseClass {
  new (context?: unknown): ViewBase;
  playButtonClickSound(sound?: SoundId): void;
}

/**
 * The order of opening: `create`, the files of `addPreloadRes`, the opener's callback, the stack and `onFocus`,
 * `buildUi`, the opening animation, `onOpenComplete`, which calls `regGuide`.
 */
export interface PanelBase extends ViewBase {
  /** The file's name without folder and ending, unless set. */
  panelName: string;
  /** UI where nothing is set. */
  panelLayer: PanelLayer;
  /** 0: hides none and is never hidden. 1: hides the panel below. 2, the default: hides it when that one is 2 too. */
  panelStyle: 0 | 1 | 2;
  openAndCloseAnimEnabled?: boolean;
  /** Sizes the root to the fitted area. True. */
  bResetRootNode: boolean;
  /** Sends `UI_PANEL_CLOSED`. Openers set it. */
  bCloseMsg: boolean;
  /** Keeps away the interstitial that belongs to this panel. */
  bSkipInt: boolean;
  /** On top of its layer. */
  readonly isFocus: boolean;
  readonly isClosing: boolean;
  /** Darkens what is behind; the dialog's body. Where the view has them. */
  readonly mask?: Sprite;
  readonly bg?: Sprite;

  // To override. Call the base in `onFocus`, `onOpenComplete` and `dispose`.
  addPreloadRes(loader: ResLoader): void;
  buildUi(): void;
  onOpenComplete(): void;
  /** Names nodes for guides, announces guides. */
  regGuide(): void;
  onFocus(focused: boolean): void;
  onDialogOpenAnim(done: Done): void;
  onDialogCloseAnim(done: Done): void;

  /** Once; later calls do nothing. */
  close(immediately?: boolean): void;
}
export type PanelBaseClass = new (context?: unknown) => PanelBase;

/** Scenes are made once, on the first call, and go with the panel. So do its effects. */
export interface PanelBase3D extends PanelBase {
  /** At this place among the children: 0 is behind all. With a field of view there are a camera and a light too. */
  createScene3DBack(index?: number, fieldOfView?: number): void;
  readonly scene3DBack: Scene3D;
  readonly camera: Camera;
  readonly lightBack: DirectionLight;
  /** For effects over the panel. `addEffect` makes it by itself. */
  createScene3DEffect(index?: number): void;
  readonly scene3DEffect: Scene3D;
  readonly cameraEffect: Camera;
  createLight(): DirectionLight;

  addEffect(id: EffectId | number, point?: XY): Particle;
  /** The first of this id. Null only with `create` false. */
  getEffect(id: EffectId | number, create?: boolean): Particle | null;
  removeEffect(id: EffectId | number): void;
  /** Where a stage point or a node lies in the effect scene. Writes into `out` or a new vector. */
  global2camer(point: XY, out?: Vector3): Vector3;
  node2Camera(node: Sprite, out?: Vector3): Vector3;
}
export interface PanelBase3DClass {
  new (context?: unknown): PanelBase3D;
  /** Degrees, for lights of panels: -5, -11, 0. */
  readonly defaultLightEular: Vector3;
  /** Does nothing. */
  setDefaultLightEular(x: number, y: number, z: number): void;
}

/** What the three kinds of figures can do. */
interface Playing {
  /** From its start. Repeats unless told. */
  play(animation: string, loop?: boolean): void;
  /** One after the other; the last one repeats. */
  playAnims(...animations: string[]): void;
  stop(): void;
  setTimeScale(rate: number): void;
  setStopListener(caller: object, listener: Done, once?: boolean): void;
  clearAllListener(): void;
  getSkeleton(): Armature;
  readonly curAnimName: string | null;
}

/** A pooled figure: take it with `_G.poolManager.get(Spine, id)`. */
export interface Spine extends SpriteBase2D, Playing {
  playDefaultAnim(): void;
  reuse(): void;
  unuse(): void;
}
export interface SpineClass {
  new (id: SpineId): Spine;
  /** Once for all figures of this file. `done` follows in any case. */
  preload(file: string, done: Done): void;
}

/** A figure that is a node itself. */
export interface SpineResNode extends Sprite, Playing {
  readonly resourceName: string;
  readonly animNames: readonly string[];
  readonly lastAnimName: string | null;
  readonly isLoop: boolean;
  getTimeScale(): number | undefined;
  /** Seconds. */
  getAnimDuration(animation: string): number;
  callIfLoaded(call: Done): void;
  dispose(): void;
}
/** By its row: scale, speed, skin and first animation. */
export interface SpineNode extends SpineResNode {
  playDefaultAnim(): void;
}

/** Calls back in every frame. */
export interface UpdateCom extends Component<Sprite> {
  update: Done;
  lateUpdate: Done;
}

export interface UiFaces {
  ViewBase: ViewBaseClass;
  PanelBase: PanelBaseClass;
  PanelBase3D: PanelBase3DClass;
  Spine: SpineClass;
  /** `mode` 0 shares its frames and keeps one skin. */
  SpineResNode: new (
    file: string,
    mode?: 0 | 1 | 2,
    share?: boolean,
  ) => SpineResNode;
  SpineNode: new (id: SpineId) => SpineNode;
  UpdateCom: ClassOf<UpdateCom>;
  /** The usual dialog, to build others on. */
  PanelDialog: new (
    context?: ContextOf<'PanelDialog'>,
  ) => PanelBase;
}

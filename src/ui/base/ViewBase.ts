import type { SoundId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { RES_TYPE } from '../../core/load/RES_TYPE';
import { type Handlers, MsgHandler } from '../../core/MsgHandler';
import '../../core/pool/PoolManager';
import type { Pooled } from '../../core/pool/PoolStack';
import { mgrSound } from '../../core/sound/mgrSound';
import { classes, Prefab, type ScriptClass, type Sprite, stage, timer } from '../../platform';
import '../components/scripts';
import { ReusePrefab } from './ReusePrefab';
import { SpriteBase2D } from './SpriteBase2D';
import { UpdateCom } from './UpdateCom';

/** Fields of these types hold the node itself; all others hold the node's script of that name. */
const NODE_TYPES = ['Sprite', 'Text', 'Label', 'Image', 'Box', 'View', 'TextInput', 'Button', 'ProgressBar'];
const CLICKED_TYPES = ['UIButton', 'UIToggle'];
const NODE_PREFIX = 'cc_';

/**
 * An object with a tree of nodes from a view file, or around an existing node. Named nodes become its fields, buttons
 * call its methods, and its messages and timers end with it.
 *
 * A subclass lists its nodes with `withNodes`.
 */
export class ViewBase<Context = unknown> extends SpriteBase2D<Context> {
  private static m_buttonClickSoundName: SoundId | null = null;
  private static m_toggleClickSoundName: SoundId | null = null;

  override readonly resourceType = RES_TYPE.PREFAB2D;
  /** The view file. It has the name of the class, unless the class sets another one. */
  override resourceName = `res/prefab/${this.constructor.name}.json`;
  /** The names of the nodes to bind, each with the type of its field. `withNodes` fills it. */
  _exportNodeInfo: Readonly<Record<string, string>> = {};
  /** The click sounds of buttons, by field. '' is silent; a button without an entry makes the usual sound. */
  btnsClickSound: Record<string, SoundId> | null = null;

  private _origin_prefab: ReusePrefab | null = null;
  private m_MsgHandler: MsgHandler | null = null;

  /** A subclass starts its work here, once the nodes are bound. */
  onCreateComplete() {}
  /** A subclass that has this method is called in every frame while the view is on the stage. */
  update?(): void;

  protected override onResourceLoaded(resource: unknown) {
    if (!(resource instanceof Prefab)) {
      Logger.warn('ViewBase.onResourceLoaded !res.create', resource);
      this.clearDelayCalls();
      return;
    }
    this._origin_prefab = _G.poolManager.get(ReusePrefab, this.resourceName);
    this.createFromNode(this._origin_prefab.create());
  }

  /** Makes an existing node the root of the view. */
  createFromNode(node: Sprite | null): this {
    if (!node) return this;
    this._isLoaded = true;
    this.resNode = node;
    this.loadExportNode(node, this._exportNodeInfo);
    this.onCreateComplete();
    if (this.update && !this.isDisposed) {
      const updater = node.getOrAddComponent(UpdateCom);
      updater.update = () => this.update?.();
    }
    return this;
  }

  /**
   * Binds the named nodes below a node. It goes from the last child to the first, and visits each child before its own
   * children. If two nodes have the same name, the one visited last wins.
   */
  loadExportNode(node: Sprite, types: Readonly<Record<string, string>>) {
    for (const child of node.children.toReversed()) {
      const type = types[child.name];
      if (type) this.bind(child, child.name.slice(NODE_PREFIX.length), type);
      this.loadExportNode(child, types);
    }
  }
  private bind(node: Sprite, field: string, type: string) {
    const isNode = NODE_TYPES.includes(type);
    const script = isNode ? null : ViewBase.getClass(type);
    if (!script && !isNode) Logger.error(`${this.resourceName}: ${node.name} has no type "${type}"`);
    if (type === 'Button') Logger.warn('LayaButton 不会自动注册点击事件');
    Reflect.set(this, field, script ? node.getOrAddComponent(script) : node);
    if (CLICKED_TYPES.includes(type)) this._bindClickFunc(`on_click_${field}`, node, this.btnsClickSound?.[field]);
  }
  /** Whether the buttons do anything now. */
  protected get takesTaps() {
    return true;
  }
  /** Makes a button call the view's method of that name. The method must exist by now. */
  private _bindClickFunc(method: string, node: Sprite, sound: SoundId | undefined) {
    if (typeof Reflect.get(this, method) !== 'function') return;
    node.on('uibutton_click', this, () => {
      if (!this.takesTaps) return;
      ViewBase.playButtonClickSound(sound);
      (Reflect.get(this, method) as Done).call(this);
    });
  }
  static getClass(type: string): ScriptClass | null {
    return classes.get(type) ?? classes.get(`script/extensions/component/${type}`);
  }

  static setClickSound(button: SoundId, toggle: SoundId) {
    this.m_buttonClickSoundName = button;
    this.m_toggleClickSoundName = toggle;
  }
  /** Plays a button's sound. '' is silent, and no value means the usual sound. */
  static playButtonClickSound(sound?: SoundId | null) {
    if (sound) mgrSound.playSound(sound);
    else if (sound !== '') playUsualClick(ViewBase.m_buttonClickSoundName);
  }
  /** @public For switches other than `UIToggle`. */
  static playToggleClickSound(sound?: SoundId | null) {
    if (sound) mgrSound.playSound(sound);
    else playUsualClick(ViewBase.m_toggleClickSoundName);
  }

  /** Registers message handlers, which start to listen at once. */
  registerMsg(handlers: Handlers) {
    this.m_MsgHandler ??= new MsgHandler();
    this.m_MsgHandler.registerMsg(handlers, this);
  }
  startProcMsg() {
    this.m_MsgHandler?.startProcMsg();
  }
  stopProcMsg() {
    this.m_MsgHandler?.stopProcMsg();
  }

  /**
   * Repeats a call, with this many seconds in between. Scheduling the same function again replaces its earlier timer.
   */
  schedule(seconds: number, call: Done) {
    timer.loop(seconds * 1000, this, call);
  }
  scheduleOnce(seconds: number, call: Done) {
    timer.once(seconds * 1000, this, call);
  }
  unschedule(call: Done) {
    timer.clear(this, call);
  }
  unscheduleAllCallbacks() {
    timer.clearAll(this);
  }

  /** Takes something from its pool until this view ends. */
  takeFromPool<Item extends Pooled, Key>(type: new (key: Key) => Item, key: NoInfer<Key>): Item {
    const item = _G.poolManager.get(type, key);
    this.own({ dispose: () => _G.poolManager.put(item) });
    return item;
  }

  override dispose() {
    super.dispose();
    this.unscheduleAllCallbacks();
    stage.offCaller(this);
    this.stopProcMsg();
    if (this._origin_prefab) _G.poolManager.put(this._origin_prefab);
    this._origin_prefab = null;
  }
}

function playUsualClick(sound: SoundId | null) {
  if (sound) mgrSound.playSound(sound);
}

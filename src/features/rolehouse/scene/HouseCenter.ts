import type { SpineId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { Timer } from '../../../core/Timer';
import { Mathf } from '../../../core/tools/Mathf';
import { db } from '../../../data/tables/db';
import { Sprite, timer } from '../../../platform';
import type { HouseCheckRow, HousePartRow } from '../../../tables/house-scenes';
import type { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { ScrollView } from '../../../ui/components/ScrollView';
import { HOUSE_DATA_VERSION, SPINE_ROOT } from '../constants';
import { EventScripts } from '../events/EventScripts';
import { getHouseEventData } from '../events/eventFile';
import { TableChains } from '../events/TableChains';
import { mgrRoleHouseStage } from '../stages/mgrRoleHouseStage';
import { createNode } from './buildNodes';
import { loadFromExportData } from './exportedScenes';
import { FRIEND } from './friend';
import { HouseEffects } from './HouseEffects';
import { HouseLogicNode } from './HouseLogicNode';
import { HousePartBase } from './HousePartBase';
import { createByPartId } from './HousePartFactory';
import type { HouseScripts } from './HouseScripts';
import { HouseSpineNode } from './HouseSpineNode';
import { createAllHideNode, createHideNode } from './hiddenParts';
import { meetParts } from './meetings';
import type { NodeRecord } from './NodeRecord';
import { deleteRecord, isStage, loadScene, writeRecord } from './savedHouse';
import { getNodeSaveData } from './saveNodes';
import { bringStraysHome, letFall } from './strays';

const HOUSE_WIDTH = 768;
const STAGE_SIZE = { width: 555, height: 903 };
/**
 * How many seconds without changes must pass before the house is saved, and the longest wait while the player keeps
 * playing.
 */
const SAVE_DELAY = { quiet: 2, most: 10 };
const SCROLL_DELAY = 0.5;
/** How many seconds the house takes to scroll from the top to the bottom at first. */
const SCROLL_TIME = 4;

type Rows<Row> = Readonly<Record<string, Row>>;

/**
 * The house or stage that is open. Its screen calls `preloadHouse` for the files, creates the house, adds `root`, and
 * calls `loadHouse`. At the end it calls `dispose`, for a house after `saveData`.
 *
 * A house saves itself soon after a change, and when the player leaves the page. Code that changes it must call
 * `setDataDirty`.
 */
export class HouseCenter {
  static instance: HouseCenter | null = null;

  static create(houseId: string) {
    if (HouseCenter.instance) {
      Logger.warn('娃娃屋已经存在.');
      HouseCenter.instance.dispose();
    }
    HouseCenter.instance = new HouseCenter(houseId);
    return HouseCenter.instance;
  }

  /** A stage is a puzzle scene, which is never saved. */
  readonly bStage: boolean;
  /** A house uses its event file, or its trigger table if there is none. */
  scripts: HouseScripts = new TableChains();
  /** The visible window of the house. The screen places it by its middle. */
  readonly root = new Sprite();
  housePartRoot: HouseLogicNode | null = null;
  /** Contains dragged parts, and friends who have just come in. It is above the house. */
  houseTopNode = new HouseLogicNode();
  scrollView!: ScrollView;
  /** The figures in the house: their files below "res/spine/", and the parts that show them. */
  readonly allSpineNode: { readonly res: string; readonly node: HousePartBase }[] = [];
  readonly particles = new HouseEffects();
  /** The screen of a house shows effects in front of its parts, but behind its buttons and other screens. */
  screen: PanelBase3D | null = null;
  /**
   * Lies on the house, and scrolls with it. As it is behind the title and the buttons of the screen, the top floor can
   * be scrolled out from under them.
   */
  roof: Sprite | null = null;
  /** Whether parts react to the finger. */
  isTouchEnable = true;
  /** No lucky find comes before this time. */
  nextCatTime = 0;
  destroyed = false;

  private increaseUid = 1;
  private triggers: Rows<HousePartRow> = {};
  private checks: Rows<HouseCheckRow> = {};
  private bSaveDataDirty = false;
  private firstDirtyTime = 0;
  private lastDirtyTime = 0;
  private isDeleted = false;

  private constructor(readonly houseId: string) {
    this.bStage = isStage(houseId);
    const { width, height } = this.bStage ? STAGE_SIZE : { width: HOUSE_WIDTH, height: _G.canvasHeight };
    Object.assign(this.root, { name: 'root', width, height, x: -width / 2, y: -height / 2 });
    FileRecord.beforeLeaving(this, () => this.saveChanges());
  }

  // Loading.

  /**
   * Builds the house as the player left it. `useSnapshot` uses the copy from `saveTempData`, if there is one; no screen
   * does this yet, because a stage starts again after its hints.
   */
  loadHouse(useSnapshot = false, scrollShare?: number) {
    const triggers = db.getDb(`${this.houseId}_event_trigger_db`);
    if (!triggers) {
      Logger.error('找不到房间部件事件触发配置表:', this.houseId);
      return;
    }
    const checks = db.getDb(`${this.houseId}_event_check_db`);
    if (!checks) Logger.log('找不到房间部件事件顺序配置表:', this.houseId);
    this.triggers = triggers as Rows<HousePartRow>;
    this.checks = (checks ?? {}) as Rows<HouseCheckRow>;
    const events = getHouseEventData(this.houseId);
    if (events) this.scripts = new EventScripts(this, events);

    const scene = useSnapshot ? this.getTempData() : this.getHouseData();
    if (!scene) return;
    try {
      this.createHouse(scene, scrollShare);
    } catch (error) {
      Logger.catchError('HouseCenter.loadHouse:', error);
      deleteRecord(this.houseId);
      this.clear();
      const exported = loadFromExportData(this.houseId);
      if (exported) this.createHouse(exported, scrollShare);
    }
  }
  /** Removes the parts of a house that could not be built completely. */
  private clear() {
    this.roof?.removeSelf();
    this.root.destroyChildren();
    this.housePartRoot = null;
    this.houseTopNode = new HouseLogicNode();
    this.allSpineNode.length = 0;
  }

  private createHouse(scene: NodeRecord, scrollShare = scene.saveData?.scrollPercent ?? 1) {
    this.increaseUid = scene.saveData?.increaseUid || this.increaseUid;
    const content = this.root.addChild(new Sprite());
    const house = createNode(this, scene, content);
    const top = this.roof?.height ?? 0;
    if (house) {
      Object.assign(house, { pivotX: 0, pivotY: 0, x: 0, y: top });
      Object.assign(content, { width: house.width, height: top + house.height });
    }
    if (!this.housePartRoot) Logger.error('HouseCenter.createHouse 房子没有根节点.');
    if (this.roof) content.addChild(this.roof);
    this.houseTopNode.y = top;
    content.addChild(this.houseTopNode);
    if (!this.bStage) bringStraysHome(this);

    this.scrollView = this.root.addComponent(ScrollView);
    Object.assign(this.scrollView, { elastic: false, brake: 0.7 });
    Timer.callLater(SCROLL_DELAY, () => this.scrollToPercent(scrollShare, SCROLL_TIME * scrollShare), this.root);
    Timer.callLoop(1, () => this.trySaveData(), this.root);
  }

  /** Scrolls to a share of the house: 0 is its top, 1 its bottom. */
  scrollToPercent(share: number, seconds: number) {
    this.scrollView.scrollToPercentVertical(share, seconds);
  }
  /** The same, as soon as no finger is on the house. A press stops all scrolling, also that which it has caused. */
  scrollWhenFree(share: number, seconds: number) {
    const look = () => {
      if (this.scrollView.isTouched) return;
      timer.clear(this.root, look);
      this.scrollToPercent(share, seconds);
    };
    timer.frameLoop(1, this.root, look);
  }

  dispose() {
    if (HouseCenter.instance === this) HouseCenter.instance = null;
    this.destroyed = true;
    FileRecord.offLeaving(this);
    this.root.destroy();
  }

  // Saving.

  getHouseData() {
    return loadScene(this.houseId);
  }

  setDataDirty() {
    if (!this.bSaveDataDirty) this.firstDirtyTime = Timer.time;
    this.bSaveDataDirty = true;
    this.lastDirtyTime = Timer.time;
  }
  private trySaveData() {
    const { quiet, most } = SAVE_DELAY;
    const isPlaying = Timer.time - this.lastDirtyTime <= quiet && Timer.time - this.firstDirtyTime <= most;
    if (!isPlaying) this.saveChanges();
  }
  private saveChanges() {
    if (!this.bSaveDataDirty) return;
    this.bSaveDataDirty = false;
    this.saveData();
  }

  /**
   * Saves the house in the next frame. When a thing is exchanged, this puts the loss and the gain into the same save.
   */
  saveSoon() {
    this.setDataDirty();
    timer.frameOnce(1, this, this.saveChanges);
  }
  saveData() {
    if (this.destroyed || this.isDeleted) return;
    if (this.bStage) {
      Logger.log('关卡不保存数据！！！');
      return;
    }
    const scene = this.describe();
    if (scene) writeRecord(this.houseId, scene);
  }
  /** The current house as a record. */
  private describe(): NodeRecord | null {
    const scene = this.housePartRoot && getNodeSaveData(this.housePartRoot, this.partsAbove);
    if (!scene) return null;
    const { content, height } = this.scrollView;
    const range = content.height - height;
    return {
      ...scene,
      saveData: {
        ...scene.saveData,
        dataVersion: HOUSE_DATA_VERSION,
        increaseUid: this.increaseUid,
        scrollPercent: range === 0 ? 0 : Mathf.clamp01(Math.abs(content.y / range)),
      },
    };
  }
  /** What the player holds, and friends who are still jumping in. A floor that opens goes away instead. */
  private get partsAbove() {
    return this.houseTopNode.children
      .filter((node) => node instanceof HousePartBase)
      .filter(({ isDragEnable }) => isDragEnable);
  }

  /** Keeps a copy of a stage in memory, so that it can be built again as it is now. */
  saveTempData() {
    if (!this.destroyed) mgrRoleHouseStage.stagePartNodeSaveData = this.describe();
  }
  private getTempData() {
    return mgrRoleHouseStage.stagePartNodeSaveData ?? this.getHouseData();
  }

  /** For developers: deletes the saved house, so that the next visit starts from the first state. */
  deleteData() {
    this.isDeleted = true;
    deleteRecord(this.houseId);
  }

  // Nodes.

  /** Gives a new node its number. */
  takeUid() {
    const uid = this.increaseUid;
    this.increaseUid += 1;
    return uid;
  }

  /** Finds a node in the house, but not one that is being dragged. */
  findChildByName(name: string): Sprite | null {
    const root = this.housePartRoot;
    return root?.name === name ? root : (root?.findChildByName(name) ?? null);
  }
  /** The same, but also finds what the player is carrying. */
  findAnywhere(name: string): Sprite | null {
    return this.findChildByName(name) ?? this.houseTopNode.findChildByName(name);
  }
  findChildByUid(uid: number): Sprite | null {
    const root = this.housePartRoot;
    return root?.houseNodeUid === uid ? root : (root?.findChildByUid(uid) ?? null);
  }

  /** Builds a hidden part. With `flyIn`, the player sees it fly in. */
  createHideNode(name: string, flyIn = false) {
    createHideNode(this, name, flyIn);
  }
  createAllHideNode() {
    createAllHideNode(this);
  }

  // Parts.

  /** Lets a dropped part and the parts at its place react to each other. */
  meetParts(dropped: HousePartBase) {
    meetParts(this, dropped);
  }

  /** Drops a part that has lost its place. */
  letFall(part: HousePartBase) {
    letFall(part);
  }

  /** Makes a part check again whether it is locked, and whether it leads to a stage. */
  refreshTags(name: string) {
    const part = this.findChildByName(name);
    if (!(part instanceof HousePartBase)) return;
    part.tags.checkAdvState();
    part.tags.checkStageEventState();
  }

  get_house_part_event_trigger_db(partId: string): HousePartRow | undefined {
    if (Object.hasOwn(this.triggers, partId)) return this.triggers[partId];
    Logger.warn('找不到事件触发的部件id：', partId);
    return undefined;
  }
  /** Whether the parts can react to each other when the first is dropped on the other. */
  check_house_part_event(droppedId: string, otherId: string) {
    const row = Object.hasOwn(this.checks, droppedId) ? this.checks[droppedId] : undefined;
    return String(row?.[otherId]).toLowerCase() !== 'false';
  }

  // Variables of the whole house, which scripts can read and change.

  getGlobalValue(name: string) {
    return this.housePartRoot?.userVar?.globalVars?.[name] ?? 0;
  }
  setGlobalVars(name: string, value: number) {
    const root = this.housePartRoot;
    if (root) root.userVar = { ...root.userVar, globalVars: { ...root.userVar?.globalVars, [name]: value } };
  }
  getGlobalSwitchs(name: string): 0 | 1 {
    return this.housePartRoot?.userVar?.globalSwitchs?.[name] ? 1 : 0;
  }
  setGlobalSwitchs(name: string, value: number) {
    const root = this.housePartRoot;
    if (!root) return;
    root.userVar = { ...root.userVar, globalSwitchs: { ...root.userVar?.globalSwitchs, [name]: value ? 1 : 0 } };
  }

  // Friends.

  /** Adds a friend. She is above the house until she is dropped into it. */
  createRole(partId: string, spineId: SpineId): HousePartBase | null {
    const row = this.get_house_part_event_trigger_db(partId);
    const file = db.get_spine_db(spineId)?.skeletonData;
    const friend = row && file && createByPartId(this, row);
    if (!friend) return null;
    const { width, height, figureScale } = FRIEND;
    Object.assign(friend, { name: partId, width, height, pivotX: width / 2, pivotY: height });
    friend.houseNodeUid = this.takeUid();
    this.houseTopNode.addChild(friend);

    const figure = friend.addChild(new HouseSpineNode(file, 1));
    Object.assign(figure, { name: 'view', width: 0, height: 0, scaleX: figureScale, scaleY: figureScale });
    figure.pos(width / 2, height);
    figure.houseNodeUid = this.takeUid();
    figure.play('idle');
    friend.views.addView(figure);
    friend.initState();
    this.allSpineNode.push({ res: file.replace(SPINE_ROOT, ''), node: friend });
    return friend;
  }
  findRole(roleId: string) {
    const file = skeletonOf(roleId);
    return file ? this.findChildBySpineRes(file) : null;
  }
  removeRole(roleId: string) {
    const file = skeletonOf(roleId);
    return !!file && this.removeChildBySpineRes(file);
  }
  /** The newest part that shows this figure. */
  findChildBySpineRes(file: string) {
    return this.allSpineNode.findLast(({ res, node }) => res === file && !node.destroyed)?.node ?? null;
  }
  removeChildBySpineRes(file: string) {
    const part = this.findChildBySpineRes(file);
    if (!part) return false;
    part.disposeByUser();
    this.setDataDirty();
    return true;
  }
}

/** The file name of a friend's figure, without its folder. */
function skeletonOf(roleId: string) {
  const spineId = db.get_house_role_db(roleId)?.spineId;
  return db.get_spine_db(spineId)?.skeletonData.split('/').at(-1);
}

registry.HouseCenter = HouseCenter;
declare module '../../../core/registry' {
  interface Registry {
    HouseCenter: typeof HouseCenter;
  }
}

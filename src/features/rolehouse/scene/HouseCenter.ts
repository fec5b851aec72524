import type { SpineId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import { registry } from '../../../core/registry';
import { Timer } from '../../../core/Timer';
import { Mathf } from '../../../core/tools/Mathf';
import { db } from '../../../data/tables/db';
import { Sprite, timer } from '../../../platform';
import type { HouseCheckRow, HousePartRow } from '../../../tables/house-scenes';
import { ScrollView } from '../../../ui/components/ScrollView';
import { HOUSE_DATA_VERSION, SPINE_ROOT } from '../constants';
import { EventScripts } from '../events/EventScripts';
import { getHouseEventData } from '../events/eventFile';
import { TableChains } from '../events/TableChains';
import { mgrRoleHouseStage } from '../stages/mgrRoleHouseStage';
import { createNode } from './buildNodes';
import { loadFromExportData } from './exportedScenes';
import { HouseEffects } from './HouseEffects';
import type { HouseLogicNode } from './HouseLogicNode';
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
/** A friend who was invited: the size of her part, and how her figure stands in it. */
const FRIEND = { width: 100, height: 130, figureScale: 0.5 };
/** Seconds of quiet before changes are saved, and how long they wait at most while she plays on. */
const SAVE_DELAY = { quiet: 2, most: 10 } as const;
const SCROLL_DELAY = 0.5;
/** Seconds that the first scrolling takes from the top to the bottom. */
const SCROLL_TIME = 4;

type Rows<Row> = Readonly<Record<string, Row>>;

/**
 * The house or stage that is open. Its screen asks `preloadHouse` for the files, makes the house, adds `root`, and calls
 * `loadHouse`; at the end it calls `dispose`, after `saveData` in a house.
 *
 * A house saves itself soon after a change, when whoever changes it calls `setDataDirty`.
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
  /** A house follows its event file, or its trigger table when it has none. */
  scripts: HouseScripts = new TableChains();
  /** The window through which the house is seen. Its screen places it by the middle. */
  readonly root = new Sprite();
  housePartRoot: HouseLogicNode | null = null;
  /** Holds, above the house, what is being dragged, and friends who have just come in. */
  houseTopNode = new Sprite();
  scrollView!: ScrollView;
  /** The figures of the house, by their files below "res/spine/", each with the part that shows it. */
  readonly allSpineNode: { readonly res: string; readonly node: HousePartBase }[] = [];
  readonly particles = new HouseEffects();
  /** Parts ignore the finger while it is false. */
  isTouchEnable = true;
  /** No lucky find comes before this time. */
  nextCatTime = 0;
  /** Whether the ad that unlocks parts was reported as offered here. */
  bStatistic = false;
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
  }

  // Loading.

  /** Builds the house as it was left. `useSnapshot` takes what `saveTempData` has kept, if there is any. */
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
  /** Takes away what stands of a house that could not be built. */
  private clear() {
    for (const child of [...this.root.children]) child.destroy();
    this.housePartRoot = null;
    this.houseTopNode = new Sprite();
    this.allSpineNode.length = 0;
  }

  private createHouse(scene: NodeRecord, scrollShare = scene.saveData?.scrollPercent ?? 1) {
    this.increaseUid = scene.saveData?.increaseUid || this.increaseUid;
    const content = this.root.addChild(new Sprite());
    const house = createNode(this, scene, content);
    if (house) {
      Object.assign(house, { pivotX: 0, pivotY: 0, x: 0, y: 0 });
      Object.assign(content, { width: house.width, height: house.height });
    }
    if (!this.housePartRoot) Logger.error('HouseCenter.createHouse 房子没有根节点.');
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

  dispose() {
    if (HouseCenter.instance === this) HouseCenter.instance = null;
    this.destroyed = true;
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
    if (!this.bSaveDataDirty || isPlaying) return;
    this.bSaveDataDirty = false;
    this.saveData();
  }

  /** Saves the house in the next frame. What a thing was given for must be in the same record as its loss. */
  saveSoon() {
    timer.frameOnce(1, this, this.saveData);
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
  /** The house as it stands now. */
  private describe(): NodeRecord | null {
    const scene = this.housePartRoot && getNodeSaveData(this.housePartRoot, this.heldParts);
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
  private get heldParts() {
    return this.houseTopNode.children.filter((node) => node instanceof HousePartBase).filter((part) => part.isHeld);
  }

  /** Keeps a stage in memory, so that it can be rebuilt as it stands. */
  saveTempData() {
    if (!this.destroyed) mgrRoleHouseStage.stagePartNodeSaveData = this.describe();
  }
  private getTempData() {
    return mgrRoleHouseStage.stagePartNodeSaveData ?? this.getHouseData();
  }

  /** For developers: the next visit finds the house as it was at first. */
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

  /** Finds a node of the house. What is being dragged is not found. */
  findChildByName(name: string): Sprite | null {
    const root = this.housePartRoot;
    return root?.name === name ? root : (root?.findChildByName(name) ?? null);
  }
  findChildByUid(uid: number): Sprite | null {
    const root = this.housePartRoot;
    return root?.findChildByUid(uid) ?? (root?.houseNodeUid === uid ? root : null);
  }

  /** Builds a hidden part. With `flyIn` the player sees it come. */
  createHideNode(name: string, flyIn = false) {
    createHideNode(this, name, flyIn);
  }
  createAllHideNode() {
    createAllHideNode(this);
  }

  // Parts.

  /** Lets a part that was dropped meet those at its place. */
  meetParts(dropped: HousePartBase) {
    meetParts(this, dropped);
  }

  /** Lets a part fall that has lost its place. */
  letFall(part: HousePartBase) {
    letFall(part);
  }

  /** Lets a part look again whether it is locked, and whether it leads to a stage. */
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
  /** Whether these parts may meet when the first is dropped on the other. */
  check_house_part_event(droppedId: string, otherId: string) {
    const row = Object.hasOwn(this.checks, droppedId) ? this.checks[droppedId] : undefined;
    return String(row?.[otherId]).toLowerCase() !== 'false';
  }

  // Variables of the whole house, which its scripts read and write.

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

  /** Lets a friend in. She stands above the house until the player puts her down somewhere. */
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
    part?.disposeByUser();
    return !!part;
  }
}

/** The file of a friend's figure, without its folder. */
function skeletonOf(roleId: string) {
  const spineId = db.get_house_role_db(roleId)?.spineId;
  return spineId && db.get_spine_db(spineId)?.skeletonData.split('/').at(-1);
}

registry.HouseCenter = HouseCenter;
declare module '../../../core/registry' {
  interface Registry {
    HouseCenter: typeof HouseCenter;
  }
}

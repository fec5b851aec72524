/*
 * Takes the prefabs one after another in a chain of callbacks: `nextModel` loads one, `show` plays
 * it and waits, `record` copies the variants it used, and then the next one follows until
 * `trySave` sends everything. The engine keeps a single variant collection for all that is drawn,
 * which is why it is cleared for each prefab and two are never shown together. The results exist
 * only in memory until the save server is connected.
 */
import type { EffectId, ModelId } from '../../../contracts/rows';
import { Logger } from '../../../core/Logger';
import { Timer } from '../../../core/Timer';
import { compressToBase64 } from '../../../core/tools/packing';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import {
  Camera,
  DirectionLight,
  Label,
  loader,
  ParticleSystem,
  Prefab3D,
  Scene3D,
  type ShaderVariant,
  type Sprite3D,
  shaderDebug,
  stage,
} from '../../../platform';
import { GameRemoteRouter } from '../../editors/link/GameRemoteRouter';

/** If an effect takes more than `LONGEST` seconds, only `PART` seconds of it are watched. */
const LONGEST = 20;
const PART = 10;
/** Seconds until the last particles have been drawn, and between two attempts to save. */
const MARGIN = 0.05;
const RETRY = 3;

const FOLDER = 'res/cfg/';
const isPrefab = (url: string) => url.endsWith('.lh');

/**
 * For developers: shows every model and every particle effect once and records which shader programs each needs, so
 * that the game can compile them in advance. All other 3D scenes must be closed.
 */
export class ShaderVariantCollecter {
  private readonly ignored: readonly string[];
  private isStarted = false;
  private startTime = 0;
  /**
   * Set again only by `record`, so the time spent on prefabs without particles or with a failed
   * load is counted with the next recorded one.
   */
  private itemStartTime = 0;
  private paths: Record<ModelId | EffectId, string> = {};
  /**
   * The ids still to be shown, taken from the end.
   */
  private ids: (ModelId | EffectId)[] = [];
  private readonly records: Record<ModelId | EffectId, ShaderVariant[]> = {};
  private readonly logInfo: string[] = [];
  private readonly scene = new Scene3D();
  private readonly label = new Label();

  constructor(...ignoredShaders: string[]) {
    this.ignored = ignoredShaders;
  }

  /**
   * A second call does nothing, and the flag is never reset: each object makes one run.
   */
  start() {
    if (this.isStarted) return;
    this.isStarted = true;
    this.startTime = this.itemStartTime = Timer.now;
    this.createScene();
    // Switched on before the first prefab is loaded. It is not switched off again; the label at
    // the end asks for a restart.
    shaderDebug.debugMode = true;
    this.paths = this.findPrefabs();
    this.ids = Object.keys(this.paths);
    this.nextModel();
  }
  private createScene() {
    stage.addChild(this.scene);
    this.scene.root.addChild(new Camera(0, 0.01, 1000)).transform.localPositionZ = 20;
    this.scene.root.addChild(new DirectionLight());
    stage.addChild(this.label);
    Object.assign(this.label, { anchorX: 0.5, x: stage.width / 2, y: stage.height / 2, fontSize: 30 });
    this.label.text = '记录变体中(需关闭所有3d场景!!)';
  }
  /** Models and effects share one set of ids. */
  private findPrefabs() {
    const paths: Record<string, string> = {};
    for (const { id, resPath, bVariant } of Object.values(db.get_model_db_map())) {
      // Models take part only if their row has `bVariant`, whereas effects need nothing but a
      // prefab.
      if (bVariant && isPrefab(resPath)) paths[id] = resPath;
    }
    for (const { id, res } of Object.values(db.get_effect_db_map())) {
      // With a shared id the effect's prefab replaces the model's in `paths`, so the model would
      // not be shown. The run goes on after the report.
      if (paths[id]) Logger.error('模型和特效id重复:', id);
      if (isPrefab(res)) paths[id] = res;
    }
    return paths;
  }

  private nextModel() {
    const id = this.ids.pop();
    if (id === undefined) return this.trySave();
    // Has to come before loading, so that nothing from the previous prefab is recorded under this
    // id.
    shaderDebug.debugShaderVariantCollection.clear();
    Logger.log('加载模型:', id);
    loader.load(this.paths[id]!, 'hierarchy', (prefab) => {
      if (prefab instanceof Prefab3D) return this.show(id, this.scene.root.addChild(prefab.create()));
      // A failed load is logged and skipped, as the chain would stop here without the next call.
      Logger.error('加载模型:', id, this.paths[id]);
      this.nextModel();
    });
  }
  private show(id: string, node: Sprite3D) {
    const time = playAll(node);
    // The node goes before the next prefab is loaded, or its shaders would be recorded there as
    // well.
    const leave = () => {
      node.destroy();
      this.nextModel();
    };
    // Zero means that no particles were found, or none with a delay or lifetime. Such a prefab
    // leaves at once and gets neither a record nor a line in the log.
    if (!time) return leave();
    this.logInfo.push(`模型id:[${id}] 粒子时间:[${time.toFixed(2)}]`);
    Timer.callLater(time + MARGIN, () => {
      this.record(id);
      leave();
    });
  }
  private record(id: string) {
    const { variantCount, getByIndex } = shaderDebug.debugShaderVariantCollection;
    const all = Array.from({ length: variantCount }, (_, index) => getByIndex(index));
    this.records[id] = all.filter(({ shaderName }) => !this.ignored.includes(shaderName));
    const seconds = (Timer.now - this.itemStartTime).toFixed(2);
    // The current id has already been taken from `ids`: with 10 paths and 7 ids left, this is
    // number 3 of 10.
    const total = Object.keys(this.paths).length;
    Logger.log(`进度:(${total - this.ids.length}/${total})  耗时:(${seconds})`);
    Logger.log('变体:', id, JSON.stringify(this.records[id]));
    this.itemStartTime = Timer.now;
  }

  private trySave() {
    const { instance } = GameRemoteRouter;
    if (!instance) {
      mgrAlert.alertText('未链接存档服务器,尝试重新连接!');
      GameRemoteRouter.create();
      Logger.log('尝试保存变体信息!');
      // Tries again without limit. The records are kept meanwhile, so a late connection loses
      // nothing.
      Timer.callLater(RETRY, () => this.trySave());
      return;
    }
    mgrAlert.alertText('shader变体信息存档!');
    const text = JSON.stringify(this.records);
    const data = compressToBase64(text);
    const filePath = `${FOLDER}shaderVariant.txt`;
    instance.sendMsgToServer({ route: 'keepInFile', data: { bBase64: true, filePath, data } });
    this.label.text = '记录完毕，重启游戏';
    const seconds = (Timer.now - this.startTime).toFixed(2);
    this.logInfo.push(`json数据长度:[${text.length}]，压缩后长度:[${data.length}]，总耗时:[${seconds}]`);
    Logger.log(this.logInfo.at(-1));
    Logger.log('遍历变体并且保存完毕！总耗时:', seconds);
    // Joined after the summary line was added, so the log file ends with the total time.
    const log = { bText: true, filePath: `${FOLDER}shaderVariantLog.json`, data: this.logInfo.join('\n') };
    instance.sendMsgToServer({ route: 'keepInFile', data: log });
  }
}

/**
 * Plays all particles below the node, including hidden ones, and returns the seconds until the last of them has
 * disappeared.
 */
function playAll(node: Sprite3D): number {
  let longest = 0;
  for (const child of node.children) {
    child.active = true;
    const system = child.getComponent(ParticleSystem);
    if (system) {
      system.playOnAwake = false;
      // Delay and lifetime can be ranges, so the worst case counts: a delay of 0.5 to 1 and a
      // lifetime of 2 to 3 make 4 seconds.
      const delay = Math.max(system.startDelayMin, system.startDelayMax);
      const time = delay + Math.max(system.startLifetimeMin, system.startLifetimeMax);
      // The limit applies to each system by itself: 25 seconds become 10, but 20 stay 20. The
      // longest of these results, here and in all levels below, decides how long the prefab is
      // shown.
      longest = Math.max(longest, time > LONGEST ? PART : time);
      system.play();
    }
    longest = Math.max(longest, playAll(child));
  }
  return longest;
}

import type { GuideEvent, GuideKey, GuideNode } from '../../contracts/guide';
import { _G } from '../../core/_G';
import { _mgrBase } from '../../core/_mgrBase';
import { Logger } from '../../core/Logger';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import type { Sprite } from '../../platform';
import { SAVED } from '../saved';
import type { GuideStep } from './GuideScript';

/** What is running: one of an event's scripts, or a panel's own script, which belongs to no event. */
interface Running {
  readonly event: GuideEvent | null;
  readonly index: number;
}

/**
 * The tutorial: scripts for events that panels announce, and the player's progress with them. One script runs at a
 * time; the next one of its event comes once it has been finished and saved.
 */
export class mgrGuide extends _mgrBase {
  private static scripts: Readonly<Record<string, GuideStep[][]>> = {};
  private static running: Running | null = null;
  /** What guides can point at. */
  private static readonly bindedGuideNode = new Map<GuideNode, Sprite>();

  static setGuideScripts(scripts: Readonly<Record<string, GuideStep[][]>>) {
    this.scripts = scripts;
  }

  static get isGuiding() {
    return this.running !== null;
  }
  static getCurGuideId() {
    return this.running?.event ?? null;
  }

  /**
   * Starts the next script of the event. Returns false if there is none, or another one is running; it is not queued.
   */
  static dispatchGuide(event: GuideEvent, context?: unknown) {
    if (!event) Logger.error('无效guideid');
    const scripts = Object.hasOwn(this.scripts, event) ? this.scripts[event] : undefined;
    if (!scripts) return false;
    if (this.isGuiding) {
      Logger.log(`触发[${event}]失败，正在引导[${this.getCurGuideId()}]`);
      return false;
    }
    if (this.isSkipAll) {
      Logger.log(`跳过引导:${event}`);
      return false;
    }
    const index = this.finishedScripts(event);
    const script = scripts[index];
    if (!script) return false;
    Logger.log('触发引导:', event, index);
    this.run(script, { event, index }, context);
    return true;
  }
  /** Runs a panel's own script. A guide that is running ends, and comes again another time. */
  static play(script: GuideStep[]) {
    this.forceClose();
    this.run(script, { event: null, index: 0 });
  }
  private static run(script: GuideStep[], running: Running, context?: unknown) {
    this.running = running;
    mgrPanel.openPanel('PanelGuide', { script, context });
  }
  /** Runs when the guide has ended. */
  static finish(save: boolean) {
    Logger.log('引导结束:', this.getCurGuideId());
    const { running } = this;
    if (save && running?.event) this.saveGuideStep(running.event, running.index);
    this.running = null;
    _G.sendMsg('GUIDE_ENDED');
  }
  /** Panels call this when they close, because no guide may outlive what it points at. */
  static forceClose(save = false) {
    _G.sendMsg('GUIDE_FORCE_CLOSE', save);
  }

  private static get lastSteps() {
    return FileRecord.getData(SAVED.key_guide_data).steps;
  }
  private static set lastSteps(steps) {
    FileRecord.changeData(SAVED.key_guide_data, { steps });
  }
  /** How many scripts of the event the player has finished. This is also the index of the next one. */
  private static finishedScripts(event: GuideEvent) {
    return (this.lastSteps[event] ?? -1) + 1;
  }
  /** Whether the player has finished this script of the event, by default the first one. */
  static isGuided(event: GuideEvent, index = 0) {
    return index < this.finishedScripts(event);
  }
  /** Whether the first-run tutorial is finished. Skipping it does not count. */
  static isAllGuideFinished() {
    return this.isGuided('ENTER_ROOM');
  }
  /** Whether the player is on her own: the first-run tutorial is finished, or somebody has skipped it. */
  static get isTutorialOver(): boolean {
    return this.isSkipAll || this.isAllGuideFinished();
  }
  /** Steps are finished one after the other: none is left out. */
  static saveGuideStep(event: GuideEvent, index: number) {
    if (index === this.finishedScripts(event)) this.lastSteps = { ...this.lastSteps, [event]: index };
  }
  /** For developers: makes the event's last script available again. */
  static removeGuide(event: GuideEvent) {
    const { [event]: last = 0, ...others } = this.lastSteps;
    this.lastSteps = last > 0 ? { ...others, [event]: last - 1 } : others;
  }

  static get isSkipAll() {
    return FileRecord.getData(SAVED.key_guide_data).skipAll;
  }
  /** Switches all guides off, or on again. */
  static skipAll(skip = true) {
    FileRecord.changeData(SAVED.key_guide_data, { skipAll: skip });
    _G.sendMsg('GUIDE_SKIP');
    _G.sendMsg('GUIDE_ALL_FINISH');
  }

  /**
   * Lets guides point at the node, and continues the one that waits for it. With `onlyGuiding` it does nothing unless a
   * guide is running.
   */
  static registerGuideNode(key: GuideNode, node: Sprite, onlyGuiding = false) {
    if (onlyGuiding && !this.isGuiding) return;
    this.bindedGuideNode.set(key, node);
    this.sendMsgKey(key);
  }
  /** @public For a node that stays when its guide is over. A destroyed one is removed automatically. */
  static unregisterGuideNode(key: GuideNode) {
    this.bindedGuideNode.delete(key);
  }
  static getRegisterNode(key: GuideNode) {
    const node = this.bindedGuideNode.get(key);
    return node && !node.destroyed ? node : null;
  }

  /** Reports that the player has done something that a guide may be waiting for. */
  static sendMsgKey(key: GuideKey | GuideNode) {
    if (this.isGuiding) _G.sendMsg('GUD_COMPLETE_KEY', key);
  }
}

registry.mgrGuide = mgrGuide;
declare module '../../core/registry' {
  interface Registry {
    mgrGuide: typeof mgrGuide;
  }
}

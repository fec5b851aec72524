import { Logger } from '../../core/Logger';
import { mgrRes } from '../../core/load/mgrRes';
import { RES_TYPE } from '../../core/load/RES_TYPE';
import {
  type Camera,
  type ClassOf,
  DirectionLight,
  loader,
  Prefab3D,
  Resource,
  type ResourceRequest,
  Sprite3D,
  timer,
  Vector3,
} from '../../platform';
import { filesOfClips, readTimelineAsset, type TimelineAsset } from './TimelineAsset';
import { TimelineTools } from './TimelineTools';
import { ActivationTrack } from './tracks/ActivationTrack';
import { AnimationTrack } from './tracks/AnimationTrack';
import { CinemachineTrack } from './tracks/CinemachineTrack';
import { ControlTrack } from './tracks/ControlTrack';
import { SoundTrack } from './tracks/SoundTrack';
import type { Binding, TrackBase } from './tracks/TrackBase';

const NO_LOOP = -1;
const LIGHT = 'auto_create_light';

export type FilmLoaded = (success: boolean) => void;

/** A node below a replaced node that a track controls. Its paths start at that node. */
interface Passenger {
  readonly node: Sprite3D;
  readonly path: string;
  readonly parentPath: string;
}

/**
 * Plays one film: cameras, animations, effects and sounds on a timeline. It sends `LOADED`, `START`, `LOOP_START`,
 * `STOPPED` and `DESTROYING`.
 */
export class PlayableDirector extends Sprite3D {
  timelineAsset: TimelineAsset | null = null;
  timelineModel: Sprite3D | null = null;
  trackList: readonly TrackBase[] = [];
  fps = 30;
  version: number | undefined;
  /** Seconds. */
  elapsedTime = 0;
  endTime = 0;
  loopStartFrame = NO_LOOP;
  loopEndFrame = NO_LOOP;
  /** If this is set, the last picture stays at the end, because no clip is ended. */
  stopUpdateOnlyWhenFinish = false;
  private sceneFile: Prefab3D | null = null;
  /** The files of the clips. They stay in memory until they have played. */
  private clipFiles: readonly Resource[] = [];

  // Loading.

  /** `loaded` gets false if the film or its scene fails to load. A missing animation or effect is just left out. */
  load(url: string, loaded: FilmLoaded = () => {}) {
    if (!url) return Logger.error('load: timelineAssetUrl不能为空!');
    // The game works without a film, so the player is not asked to check the network.
    mgrRes.markOrnament(url);
    mgrRes.loadJson(url, (json) => {
      if (this.destroyed) return;
      const asset = readTimelineAsset(json);
      if (asset) this.loadScene(asset, loaded);
      else this.failToLoad(loaded);
    });
  }
  private loadScene(asset: TimelineAsset, loaded: FilmLoaded) {
    mgrRes.markOrnament(asset.modelUrl);
    mgrRes.loadRes(asset.modelUrl, RES_TYPE.PREFAB3D, (file) => {
      if (this.destroyed) return;
      if (!(file instanceof Prefab3D)) return this.failToLoad(loaded);
      this.sceneFile = file;
      file.addReference();
      this.init(asset, file.create());
      const requests = this.getDepRes();
      loader.loadAll(requests, () => {
        if (this.destroyed) return;
        const loadedFiles = requests.map(({ url, type }) => loader.getRes(url, type));
        this.clipFiles = loadedFiles.filter((clipFile) => clipFile instanceof Resource);
        for (const clipFile of this.clipFiles) clipFile.addReference();
        this.event('LOADED');
        this.on('NODE_ACTIVE', this, this.onNodeActive);
        loaded(true);
      });
    });
  }
  private failToLoad(loaded: FilmLoaded) {
    Logger.error('PlayableDirector.createTracks：资源加载异常.');
    loaded(false);
  }

  init(asset: TimelineAsset | null, model: Sprite3D | null) {
    if (this.destroyed) return;
    if (this.timelineAsset) Logger.error('PlayableDirector.createTracks: 重复加载');
    if (!asset || !model) return Logger.error('PlayableDirector.createTracks：资源加载异常.');
    this.timelineAsset = asset;
    this.timelineModel = this.addChild(model);
    this.fps = asset.fps;
    this.version = asset.version;
    const tracks = [
      ...asset.cinemachineTrackList.map((data) => new CinemachineTrack(this, data)),
      ...asset.controlTrackList.map((data) => new ControlTrack(this, data)),
      ...asset.activationTrackList.map((data) => new ActivationTrack(this, data)),
      ...asset.animationTrackList.map((data) => new AnimationTrack(this, data)),
      ...asset.soundTrackList.map((data) => new SoundTrack(this, data)),
    ];
    for (const track of tracks) track.createClip();
    this.trackList = [...this.trackList, ...tracks];
    this.endTime = Math.max(0, ...tracks.flatMap(({ clips }) => clips.map(({ end }) => end)));
    for (const track of tracks) track.reset();
  }

  /** The files that the clips need. */
  getDepRes(): ResourceRequest[] {
    const asset = this.timelineAsset;
    if (!asset) {
      Logger.error('PlayableDirector.getDepRes: 资源还未加载');
      return [];
    }
    return filesOfClips(asset);
  }

  // Playing.

  play() {
    if (!this.timelineAsset) return Logger.error('PlayableDirector.start: 资源尚未加载.');
    this.elapsedTime = 0;
    // Otherwise clips of a running play would stay switched off after the reset.
    for (const track of this.trackList) track.stop();
    this.reset();
    this.update();
    if (this.destroyed) return;
    timer.frameLoop(1, this, this.update);
    this.event('START');
  }
  update() {
    const before = this.elapsedTime;
    this.elapsedTime += timer.delta / 1000;
    if (this.loopEndFrame > 0) this.keepInLoop(before);
    if (this.stopUpdateOnlyWhenFinish && this.elapsedTime >= this.endTime) {
      timer.clear(this, this.update);
      this.event('STOPPED');
      return;
    }
    for (const track of this.trackList) track.update(this.elapsedTime);
    if (this.elapsedTime >= this.endTime) this.stop();
  }
  private keepInLoop(before: number) {
    const start = this.secondsOf(this.loopStartFrame);
    if (this.elapsedTime >= this.secondsOf(this.loopEndFrame)) {
      this.elapsedTime = start;
      for (const track of this.trackList) track.loopStart(start);
      this.event('LOOP_START');
    } else if (before < start && this.elapsedTime >= start) this.event('LOOP_START');
  }
  private secondsOf(frame: number) {
    return TimelineTools.roundFloat(frame / this.fps);
  }

  stop() {
    timer.clear(this, this.update);
    for (const track of this.trackList) track.stop();
    this.event('STOPPED');
  }
  /** A film cannot be paused; a loop of one frame holds it instead. */
  pause() {}
  reset() {
    for (const track of this.trackList) track.reset();
  }

  /** Repeats these frames until the next jump. */
  setLoopFrame(startFrame: number, endFrame: number) {
    if (startFrame < 0) return Logger.error('PlayableDirector.setLoop: startFrame < 0!');
    if (endFrame <= startFrame) return Logger.error('PlayableDirector.setLoop: endFrame <= startFrame!');
    this.loopStartFrame = startFrame;
    this.loopEndFrame = endFrame;
  }
  /** Leaves the loop, so set the next one afterwards. If the film is not playing, this only shows the frame. */
  jumpTo(frame: number, crossFade = true) {
    this.loopStartFrame = NO_LOOP;
    this.loopEndFrame = NO_LOOP;
    this.elapsedTime = this.secondsOf(frame);
    for (const track of this.trackList) track.update(this.elapsedTime, true, crossFade);
    if (this.elapsedTime >= this.endTime) this.stop();
  }

  /** A node that was switched off has missed its animation meanwhile. */
  private onNodeActive(node: Sprite3D) {
    for (const track of this.getTrack(AnimationTrack)) {
      if (!track.node || (track.node !== node && !this.isParent(track.node, node))) continue;
      for (const clip of track.clips) if (clip.isUpdating) clip.animToNormalizedTime();
    }
  }

  // The scene.

  /**
   * Replaces one of the film's own nodes with another node. Nodes below the old one that the film needs and the new one
   * lacks are moved over, and returned. If this is impossible, nothing changes and the result is null.
   */
  replaceNode(path: string, node: Sprite3D, destroyOld = false): Sprite3D[] | null {
    const old = this.findChildPath(path);
    if (!old?.parent) {
      Logger.error('changeNode 找不到替换节点:', path);
      return null;
    }
    const moves: { passenger: Sprite3D; parent: Sprite3D; index: number }[] = [];
    for (const { node: passenger, parentPath } of this.findPassengers(old, node)) {
      const parent = TimelineTools.findChildPath(node, parentPath);
      if (!parent) {
        Logger.error('changeNode 找不到节点:', parentPath);
        return null;
      }
      moves.push({ passenger, parent, index: passenger.parent?.children.indexOf(passenger) ?? -1 });
    }

    node.name = old.name;
    node.transform.localPosition = old.transform.localPosition;
    node.transform.localRotation = old.transform.localRotation;
    node.transform.localScale = old.transform.localScale;
    old.parent.addChildAt(node, old.parent.children.indexOf(old));
    old.removeSelf();
    for (const { passenger, parent, index } of moves) parent.addChildAt(passenger, index);
    if (destroyOld) old.destroy();
    this.reset();
    return moves.map(({ passenger }) => passenger);
  }
  private findPassengers(old: Sprite3D, replacement: Sprite3D): Passenger[] {
    const driven = new Set(this.trackList.flatMap(({ node }) => (node && this.isParent(node, old) ? node : [])));
    const lacking = [...driven]
      .map((node) => ({
        node,
        path: this.getChildPath(node, old) ?? '',
        parentPath: this.getChildPath(node.parent ?? old, old) ?? '',
      }))
      .filter(({ path }) => !TimelineTools.findChildPath(replacement, path));
    // Of nested nodes only the topmost one moves. A path that contains another one counts as nested.
    return lacking.filter((one) => !lacking.some((other) => other !== one && one.path.includes(other.path)));
  }

  /** Puts a light on the camera of each shot. */
  createLight(color = new Vector3(1, 1, 1)) {
    for (const camera of this.getAllCamera()) {
      const known = camera.getChildByName(LIGHT, DirectionLight);
      if (known) Logger.warn('PlayableDirector.createLight：灯光已存在.');
      const light = known ?? camera.addChild(new DirectionLight());
      light.name = LIGHT;
      light.color = color;
    }
  }
  getAllCamera(): Camera[] {
    return this.getTrack(CinemachineTrack).flatMap(({ clips }) => clips.flatMap(({ camera }) => camera ?? []));
  }

  getTrack<Track extends TrackBase>(type: ClassOf<Track>): Track[] {
    return this.trackList.filter((track): track is Track => track instanceof type);
  }
  /** @public For films whose figures are cast by code. */
  getGenericBinding(trackName: string): Binding | null {
    return this.trackList.find(({ name }) => name === trackName)?.bindObject ?? null;
  }
  /** @public For films whose figures are cast by code. */
  setGenericBinding(trackName: string, object: Binding | null) {
    for (const track of this.trackList) if (track.name === trackName) track.genericBinding(object);
  }

  /** Finds a node by a path of names joined by "/". */
  findChildPath(path: string | null | undefined): Sprite3D | null {
    return TimelineTools.findChildPath(this.timelineModel, path);
  }
  findChild(name: string): Sprite3D | null {
    return TimelineTools.findChild(this.timelineModel, name);
  }
  /** @public For films with something that is not in their file. */
  addChildToRoot(node: Sprite3D) {
    this.timelineModel?.addChild(node);
  }
  getChildPath(node: Sprite3D, root = this.timelineModel): string | null {
    const names: string[] = [];
    for (let step: Sprite3D | null = node; step; step = step.parent) {
      if (step === root) return names.join('/');
      names.unshift(step.name);
    }
    Logger.error('getChildPath 节点不在根节点上.');
    return null;
  }
  /** Whether the ancestor is above the node. */
  isParent(node: Sprite3D, ancestor: Sprite3D): boolean {
    return node.parent !== null && (node.parent === ancestor || this.isParent(node.parent, ancestor));
  }

  override destroy() {
    if (this.destroyed) return;
    for (const track of this.trackList) track.dispose();
    // Other code can now take its nodes out of the scene, before the scene is destroyed.
    this.event('DESTROYING');
    this.trackList = [];
    this.timelineAsset = null;
    this.timelineModel = null;
    super.destroy();
    for (const file of this.clipFiles) file.removeReference();
    this.clipFiles = [];
    this.freeSceneFile();
  }
  /** A film is rarely seen twice, and its backdrop is large. */
  private freeSceneFile() {
    const { sceneFile } = this;
    if (!sceneFile) return;
    sceneFile.removeReference();
    if (sceneFile._referenceCount <= 0) sceneFile.destroy();
  }
}

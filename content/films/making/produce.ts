/** Turns a film into the files for the game's player: a timeline, a scene and clips. */
import { Euler, Quaternion } from 'three';
import type { SoundId } from '../../../src/contracts/rows';
import { type ClipFile, type ModelFile, type Track, writeClip, writeModel } from '../../../src/platform/files3d/write';
import { collarbonePath, SIDES } from '../../../src/scripts/timeline/cues';
import { type ClipData, filmFile, type TimelineAsset } from '../../../src/scripts/timeline/TimelineAsset';
import { inRoom, shine } from '../../effects/kit';
import { tones } from '../../kit/theme/color';
import { bones, holders, pathTo } from '../../models/doll/bones';
import { clamp, degrees } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import { backdrops } from '../backdrops/backdrops';
import { sceneryOf, shadowModel } from '../backdrops/scenery';
import { type Actor, Doll, Prop } from '../language/cast';
import { type Film, FPS } from '../language/film';
import { type Magic, magics } from '../language/magic';
import { bodyClip, faceClip } from './acting';
import { movingParts } from './movingParts';
import { SceneTree } from './SceneTree';
import { Schedule, type Span, shareOf, type Timed } from './Schedule';
import { FIELD_OF_VIEW, Staging } from './Staging';

export interface Production {
  readonly timeline: TimelineAsset;
  readonly scene: ModelFile;
  /** By their urls. */
  readonly clips: Readonly<Record<string, ClipFile>>;
}

const MAIN_CAMERA = 'MainCamera';
/**
 * The way from a doll's root to the node that carries her face, found in the bones and holders
 * together.
 */
const HEAD = pathTo({ ...bones, ...holders }, 'Guadian_toufa').join('/');
/** The name of a face's node, unless the cues give it another. */
const FACE = 'face';
/** A staff runs along +z through her fist. */
const IN_FIST = new Quaternion().setFromEuler(new Euler(degrees(90), 0, 0)).toArray();

/** The game's player rounds the times of windows and jumps in the same way. */
const seconds = (frame: number) => Math.round((frame / FPS) * 1000) / 1000;
/**
 * Turns a span of frames into the start and end in seconds of a timeline clip, with any further
 * fields added.
 */
const clipOf = ({ from, to }: Span, more: Partial<ClipData> = {}): ClipData => ({
  start: seconds(from),
  end: seconds(to),
  ...more,
});
/**
 * Both angles are in degrees: `angle` turns about the upright y axis, `lean` tips about x.
 */
const turned = (angle: number, lean: number) =>
  new Quaternion().setFromEuler(new Euler(degrees(lean), degrees(angle), 0)).toArray();

/**
 * Builds everything in its constructor. Each add method puts nodes into the tree, clips into the
 * timeline's track lists and movements into `ways`, and the last step makes one clip of all the
 * ways. The fields are filled step by step, so they are complete only once the constructor has
 * returned.
 */
class Producer implements Production {
  readonly timeline: TimelineAsset;
  readonly clips: Record<string, ClipFile> = {};
  private readonly tree = new SceneTree();
  private readonly schedule: Schedule;
  private readonly staging: Staging;
  /** The movements of cameras, props and magic, in one clip on the scene's root. */
  private readonly ways: Track[] = [];

  constructor(
    private readonly name: string,
    private readonly film: Film,
  ) {
    // The staging reads the schedule, and the add methods below read both, so these come first.
    this.schedule = new Schedule(film);
    this.staging = new Staging(this.schedule);
    this.timeline = {
      version: 1,
      fps: FPS,
      modelUrl: `res/film/${name}/scene.lh`,
      cinemachineTrackList: [],
      controlTrackList: [],
      activationTrackList: [],
      animationTrackList: [],
      soundTrackList: [],
    };
    if (film.backdrop) this.addBackdrop(film.backdrop);
    this.addShots();
    for (const [index, actor] of this.schedule.actors.entries()) {
      if (actor instanceof Doll) this.addDoll(actor, index);
      if (actor instanceof Prop) this.addProp(actor);
    }
    // The index counts acts of every kind, so two uses of the same magic get different names and
    // nodes.
    for (const [index, act] of this.schedule.acts.entries()) {
      if (act.kind === 'magic') this.addMagic(act, index);
      if (act.kind === 'sound') this.addSound(act, act.sound);
    }
    // The empty owner is the scene's root, so the paths of these tracks start there. By now all
    // shots, actors and magic have added theirs.
    this.animate('', 'stage', this.ways);
  }
  get scene() {
    return this.tree.file;
  }

  private addBackdrop(name: NonNullable<Film['backdrop']>) {
    this.tree.model('backdrop', sceneryOf(name));
    this.tree.model('air', backdrops[name].air);
  }

  private addShots() {
    this.tree.node(MAIN_CAMERA);
    // Each shot has a camera node of its own, with tracks for the whole film, while its clip
    // decides when it is used. A cut therefore switches nodes and never moves one camera between
    // two places.
    const clipList = this.schedule.shots.map((shot, index) => {
      const camera = `shots/${index}`;
      this.tree.node(camera);
      this.ways.push(
        this.sample(camera, 'position', (frame) => this.staging.view(shot, frame).place.toArray()),
        this.sample(camera, 'rotation', (frame) => this.staging.view(shot, frame).rotation.toArray()),
      );
      // Only a shot that comes near gets this second node. It is a child of the camera, so its
      // position is relative to the camera.
      const near = this.staging.comesNear(shot) ? `${camera}/near` : undefined;
      if (near) {
        this.tree.node(near);
        this.ways.push(this.sample(near, 'position', (frame) => this.staging.near(shot, frame).toArray()));
      }
      return clipOf({ from: shot.from, to: shot.cut }, { camera, near, fov: FIELD_OF_VIEW, displayName: shot.move });
    });
    this.timeline.cinemachineTrackList.push({ name: 'shots', owner: MAIN_CAMERA, clipList });
  }

  private addDoll(doll: Doll, index: number) {
    const { path, face = FACE, height, handEffect, effectHand } = doll.cue;
    const facePath = `${path}/${HEAD}/${face}`;
    this.tree.node(facePath);
    // The glow goes to the hand the cue names, or to both when it names none.
    if (handEffect) {
      for (const side of effectHand ? [effectHand] : SIDES) {
        this.tree.model(`${path}/${collarbonePath(side)}/${handEffect}`, magics.shimmer.effect(tones[doll.tone]));
      }
    }
    const parent = path.slice(0, path.lastIndexOf('/'));
    // With a height in the cue, the stage clip moves the doll's parent node, lowered by that
    // height, and her own clip holds only the pose. Without one, her ways join the body clip under
    // an empty path, which means the node the clip belongs to. Doing both would move her twice.
    if (height !== undefined) this.ways.push(...this.waysOf(doll, parent, -height));
    const ways = height === undefined ? this.waysOf(doll, '') : [];
    this.animate(path, `body${index}`, [...bodyClip(this.schedule, doll).tracks, ...ways]);
    this.animate(facePath, `face${index}`, faceClip(this.schedule, doll).tracks);
    this.showWith(doll, path);
    if (this.film.backdrop) this.addShadow(doll, `shadows/${index}`);
  }
  /**
   * The shadow keeps to the floor under the doll and shrinks as she rises: full size at height 0,
   * half at 1, a quarter at 3. Below the floor it stays at full size.
   */
  private addShadow(doll: Doll, path: string) {
    const placeAt = (frame: number) => this.staging.place(doll, frame);
    this.tree.model(path, shadowModel());
    this.ways.push(
      this.sample(path, 'position', (frame) => placeAt(frame).setY(0).toArray()),
      this.sample(path, 'scale', (frame) => Array(3).fill(1 / (1 + Math.max(0, placeAt(frame).y)))),
    );
    this.showWith(doll, path);
  }

  private addProp(prop: Prop) {
    const { path, thing, heldBy } = prop;
    // Only a held prop is turned to lie in the fist; for others the rotation stays undefined.
    this.tree.model(path, thing.model, { rotation: heldBy && IN_FIST });
    this.showWith(prop, path);
    const ways = this.waysOf(prop, path);
    // A held prop is carried by the hand above it in the tree. Tracks for its position and
    // rotation would override its place in the fist, so only its size is animated.
    this.ways.push(...ways.filter(({ part }) => !heldBy || part === 'scale'));
    for (const part of movingParts(this.schedule, prop)) {
      // The clip's paths start at the prop, but these tracks belong to the root's clip, so the
      // prop's path goes in front.
      this.ways.push(this.sample([path, ...part.path].join('/'), part.part, part.valueAt));
    }
    // Only a floating prop that nobody holds gets a halo. Its size and its distance behind grow
    // with the thing: a height of 0.5 gives a size of 110 at -25.
    if (!thing.floats || heldBy) return;
    const { light } = tones[thing.tone];
    const halo = shine('glow', {
      size: 220 * thing.height,
      at: [0, 0, -50 * thing.height],
      colors: light,
      opacity: 0.7,
    });
    this.tree.model(`${path}/halo`, inRoom(halo), { position: [0, thing.tip ?? 0, 0] });
  }

  private addMagic(act: Timed<'magic'>, index: number) {
    const { actor, from } = act;
    const magic: Magic = magics[act.magic];
    const name = `${act.magic}${index}`;
    // Magic with a length of its own runs for that many frames, other magic until the act is cut.
    // From frame 100 with 40 frames it ends at 140, or at 151 if a window around 140 lasts until
    // 150.
    const span = { from, to: this.endOutsideWindows(magic.frames ? from + magic.frames : act.cut) };
    const isHeld = actor instanceof Prop && actor.heldBy;
    const path = isHeld ? `${actor.path}/${name}` : `magic/${name}`;
    const effect = magic.effect(tones[act.tone]);
    this.timeline.controlTrackList.push({ name, clipList: [clipOf(span, { parent: path })] });
    // The sound follows the act's cut, not the magic's own length.
    if (magic.sound) this.addSound(act, magic.sound);
    // As a child of the held prop the effect moves along with it, so it needs no track and the
    // method ends here.
    if (isHeld) return this.tree.model(path, effect, { position: [0, actor.thing.tip ?? 0, 0] });

    this.tree.model(path, effect);
    // The way is spread over a flight that can end earlier than the effect, which goes on for the
    // whole span.
    const flight = { from, to: this.schedule.endBeforeWindow(from, span.to) };
    const placeAt = (anyFrame: number) => {
      // The track covers every frame of the film, so frames outside the span are pulled to its
      // ends. The effect waits at its start and rests at its end, and `sample` drops the repeated
      // keys.
      const frame = clamp(anyFrame, from, span.to);
      return this.staging.heart(actor, frame).add(v(...(magic.way?.(shareOf(flight, frame)) ?? [0, 0, 0])));
    };
    this.ways.push(this.sample(path, 'position', (frame) => placeAt(frame).toArray()));
  }
  private addSound({ from, cut }: Timed, sound: SoundId) {
    const clipList = [clipOf({ from, to: this.endOutsideWindows(cut) }, { sound })];
    this.timeline.soundTrackList.push({ name: sound, clipList });
  }
  /** What ended inside a window would start again with every loop. */
  private endOutsideWindows(frame: number): number {
    // An end inside a window moves one frame past it, but never beyond the film: in a film of 450
    // frames with a window until 300, an end at 280 becomes 301.
    const window = this.schedule.windowAround(frame);
    return Math.min(this.film.frames, window ? window.to + 1 : frame);
  }

  /**
   * The owner's node gets one activation clip for each span in which the staging has the actor
   * present.
   */
  private showWith(actor: Actor, owner: string) {
    const clipList = this.staging.presence(actor).map((span) => clipOf(span));
    this.timeline.activationTrackList.push({ name: owner, owner, clipList });
  }
  /**
   * The three tracks that place, turn and size an actor. An empty path aims them at the owner of
   * the clip, and `above` shifts the height only.
   */
  private waysOf(actor: Actor, path: string, above = 0): Track[] {
    const { staging } = this;
    return [
      this.sample(path, 'position', (frame) =>
        staging
          .place(actor, frame)
          .add(v(0, above, 0))
          .toArray(),
      ),
      this.sample(path, 'rotation', (frame) => turned(staging.turn(actor, frame), staging.lean(actor))),
      this.sample(path, 'scale', (frame) => Array(3).fill(staging.size(actor, frame))),
    ];
  }
  /** One key for each frame, except where nothing changes. */
  private sample(path: string, part: Track['part'], valueAt: (frame: number) => readonly number[]): Track {
    // One more value than there are frames, so that the film's end has its own.
    const all = Array.from({ length: this.film.frames + 1 }, (_, frame) => ({ frame, value: valueAt(frame) }));
    // A key stays if it differs from either neighbour. Values A A A B B keep frames 0, 2, 3 and 4:
    // without frame 2 the change would creep in from frame 0. The first and last frames always
    // stay, because one neighbour is missing there.
    const keys = all.filter(({ frame, value }) =>
      [frame - 1, frame + 1].some((near) => `${all[near]?.value}` !== `${value}`),
    );
    // Splitting an empty string would give one empty name, so the root needs an empty list.
    return {
      path: path ? path.split('/') : [],
      part,
      times: Float32Array.from(keys, ({ frame }) => frame / FPS),
      values: Float32Array.from(keys.flatMap(({ value }) => value)),
    };
  }
  private animate(owner: string, name: string, tracks: readonly Track[]) {
    const { frames } = this.film;
    // The file's name is the name of a state in the animator, which a figure keeps from film to film.
    const assetPath = `res/film/${this.name}/${this.name}_${name}.lani`;
    // The name has to be unique within the film, or the second clip would replace the first under
    // the same URL.
    this.clips[assetPath] = { duration: frames / FPS, tracks };
    const clipList = [clipOf({ from: 0, to: frames }, { assetPath, timeScale: 1 })];
    this.timeline.animationTrackList.push({ name, owner, inClipMode: false, clipList });
  }
}

export const produce = (name: string, film: Film): Production => new Producer(name, film);

/** The files of a film by their URLs, without the pictures that all films share. */
export function filesOf(name: string, film: Film): Record<string, string | Uint8Array> {
  // The scene is stored under the URL that the timeline itself names, and the clips under the
  // asset paths in its animation tracks, so the references match the files.
  const { timeline, scene, clips } = produce(name, film);
  return {
    [filmFile(name)]: JSON.stringify(timeline),
    [timeline.modelUrl]: writeModel(scene),
    ...Object.fromEntries(Object.entries(clips).map(([url, clip]) => [url, writeClip(clip)])),
  };
}

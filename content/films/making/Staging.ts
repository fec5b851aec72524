/** Where the actors and the cameras are at each frame. */
import { Matrix4, Quaternion } from 'three';
import { NARROWEST, WIDEST } from '../../../src/scripts/timeline/shapes';
import type { Point } from '../../../src/tables/types';
import { GONE } from '../../models/doll/bones';
import { clamp, degrees, mix, smooth, TURN } from '../../models/shape/numbers';
import { Vector3, v } from '../../models/shape/vectors';
import { type CameraWay, cameraMoves } from '../language/cameraMoves';
import { type Actor, Doll, Prop } from '../language/cast';
import { type Schedule, type Span, shareOf, type TimedShot } from './Schedule';

export const FIELD_OF_VIEW = 36;
const SEEN_PER_METRE = 2 * Math.tan(degrees(FIELD_OF_VIEW / 2));
const SCREEN_HEIGHT = 1024;
/** Metres. The camera stays above the floor and inside the backdrop. */
const LOWEST = 0.18;
const FARTHEST = 7.5;
/** How many metres a prop that asks for a tap floats in front of the subject of the shot. */
const INVITES_AHEAD = 0.4;
/**
 * Metres for each figure of a group, with skirt and wings. On the narrowest screen the tips of the wings may be cut
 * off.
 */
const ELBOW_ROOM = 0.84;
const TIGHT_ROOM = 0.72;
/** Wider things may extend beyond the sides of a narrow screen. */
const WIDEST_THING = 1.35;
/**
 * Far from a wide group the camera looks higher, by this fraction of the extra view: the sky is prettier than the
 * floor.
 */
const LOOKS_UP = 0.2;
/** In metres: the height of a doll's face, and how far her face and her arms extend from her middle. */
const FACE_HEIGHT = 1.3;
const FACE_ROOM = 0.2;
const BODY_ROOM = 0.4;
/** On the widest screen there is some space at the sides of a group. */
const AIRY = 0.9 * WIDEST;
/** Of the screens on which nobody may be cut off. */
const SHAPES = [NARROWEST, 576 / SCREEN_HEIGHT, WIDEST];
const UP = v(0, 1, 0);
/**
 * A ring leans, low in front of her and high behind her. On its way up it moves back, so that nothing flies past her
 * face.
 */
const RING_LEANS = 24;
const RING_GOES_BACK = 1.3;

const eased = (span: Span, frame: number) => smooth(0, 1, shareOf(span, frame));
/** What is left of a span when another one is taken out of it. */
const without = (span: Span, { from, to }: Span): Span[] => [
  ...(span.from < from ? [{ from: span.from, to: Math.min(span.to, from) }] : []),
  ...(span.to > to ? [{ from: Math.max(span.from, to), to: span.to }] : []),
];
/** From 0 to 1, and slightly beyond on the way. */
const popped = (share: number) => 1 + 2.7 * (share - 1) ** 3 + 1.7 * (share - 1) ** 2;

export interface View {
  readonly place: Vector3;
  /** It looks along its own +z. */
  readonly rotation: Quaternion;
  /** To the point that it looks at. */
  readonly distance: number;
}

/** How far a place is outside of a screen of this shape, in metres, or inside with a minus. */
function beyond({ place, rotation }: View, shape: number, point: Vector3) {
  const { x, y, z } = point.clone().sub(place).applyQuaternion(rotation.clone().invert());
  const reach = (z * SEEN_PER_METRE) / 2;
  return { aside: Math.abs(x) - reach * shape, over: Math.abs(y) - reach, isAhead: z > 0 };
}

export class Staging {
  constructor(private readonly schedule: Schedule) {}

  place(actor: Actor, frame: number): Vector3 {
    const place = v(...actor.start.at);
    for (const move of this.schedule.actsOf(actor, 'move')) {
      if (frame < move.from) break;
      const share = eased(move, frame);
      place.lerp(move.goal === 'finger' ? this.invitation(move.from) : v(...move.goal), share);
      place.y += move.arc * Math.sin(share * Math.PI);
    }
    if (floats(actor)) place.y += 0.02 * Math.sin(this.schedule.beat(frame) * TURN);
    if (isRing(actor)) place.z = Math.min(place.z, -RING_GOES_BACK * smooth(0.7, 1.5, place.y));
    return place;
  }
  /** By how many degrees it leans towards the viewer, whichever way it is turned. */
  lean(actor: Actor): number {
    return isRing(actor) ? RING_LEANS : 0;
  }
  /** Degrees. */
  turn(actor: Actor, frame: number): number {
    const { schedule } = this;
    const facing = schedule
      .actsOf(actor, 'turn')
      .reduce((now, act) => mix(now, act.degrees, eased(act, frame)), actor.start.turn);
    const spun = schedule.actsOf(actor, 'spin').reduce((sum, act) => sum + 360 * act.turns * eased(act, frame), 0);
    return facing + spun + (floats(actor) ? 14 * Math.cos(schedule.beat(frame) * TURN) : 0);
  }
  private fullSize(actor: Actor, frame: number): number {
    return this.schedule
      .actsOf(actor, 'size')
      .reduce((now, act) => mix(now, act.size, eased(act, frame)), actor.start.size);
  }
  size(actor: Actor, frame: number): number {
    const shows = actor instanceof Prop ? this.schedule.actsOf(actor, 'show') : [];
    const show = shows.findLast(({ from }) => from <= frame) ?? shows[0];
    if (!show) return this.fullSize(actor, frame);
    const share = shareOf(show, frame);
    return Math.max(GONE, this.fullSize(actor, frame) * popped(show.isShown ? share : 1 - share));
  }
  /** The frames in which the actor is visible. */
  presence(actor: Actor): Span[] {
    const spans = this.entrances(actor);
    if (!(actor instanceof Doll)) return spans;
    const isOut = (shot: TimedShot) => this.isCutOff(actor, shot);
    return this.schedule.shots
      .filter(isOut)
      .reduce((left, { from, cut }) => left.flatMap((span) => without(span, { from, to: cut })), spans);
  }
  private entrances(actor: Actor): Span[] {
    const { frames } = this.schedule.film;
    const shows = this.schedule.actsOf(actor, 'show');
    const entrances = shows.filter(({ isShown }) => isShown).map(({ from }) => from);
    if (!shows[0]?.isShown) entrances.unshift(0);
    return entrances.map((from) => {
      const exit = shows.find((show) => !show.isShown && show.from >= from);
      if (!exit) return { from, to: frames };
      return { from, to: actor instanceof Prop ? exit.to : exit.from };
    });
  }
  /** The point around which its magic happens. */
  heart(actor: Actor, frame: number): Vector3 {
    const above = actor instanceof Prop ? (actor.thing.tip ?? actor.middle) : actor.middle;
    return this.place(actor, frame).addScaledVector(UP, above * this.fullSize(actor, frame));
  }

  /** The view on a screen of this shape. */
  view(shot: TimedShot, anyFrame: number, shape = NARROWEST): View {
    const frame = clamp(anyFrame, shot.from, shot.cut);
    const way: CameraWay = cameraMoves[shot.move];
    const share = eased(shot, frame);
    const now = (part: Exclude<keyof CameraWay, 'room'>) => mix(...way[part], share);
    const { foot, height, width } = this.frameOf(
      shot.subjects,
      frame,
      way.room ?? (shape === NARROWEST ? TIGHT_ROOM : ELBOW_ROOM),
    );
    const seen = now('seen') * height;
    const beyond = Math.max(0, width / shape - seen);
    // Otherwise the prop that asks for a tap would cover a face.
    const looksUp = this.schedule.stopIn(shot) ? 0 : LOOKS_UP * beyond;
    const aim = foot.addScaledVector(UP, now('aim') * height + looksUp);
    const distance = Math.min(FARTHEST, (seen + beyond) / SEEN_PER_METRE);
    // The camera is never completely still, so that a window looks alive.
    const around = now('around') + 0.8 * Math.sin(this.schedule.beat(frame) * TURN);
    const place = new Vector3().setFromSphericalCoords(distance, degrees(90 - now('above')), degrees(around)).add(aim);
    place.y = Math.max(LOWEST, place.y);
    return { place, distance, rotation: new Quaternion().setFromRotationMatrix(new Matrix4().lookAt(aim, place, UP)) };
  }
  /** Whether a wide screen can show this shot from closer. */
  comesNear(shot: TimedShot): boolean {
    const isNearer = (frame: number) => this.view(shot, frame, AIRY).distance < this.view(shot, frame).distance;
    return this.schedule.film.backdrop !== undefined && [shot.from, shot.cut].some(isNearer);
  }
  /** How far the camera moves towards the group on the widest screen, along its own axes. */
  near(shot: TimedShot, frame: number): Vector3 {
    const { place, rotation, distance } = this.view(shot, frame);
    const wide = this.view(shot, frame, AIRY);
    const stop = this.schedule.stopIn(shot);
    if (!stop?.finger) return wide.place.sub(place).applyQuaternion(rotation.invert());

    // The prop that asks for a tap must stay under the finger, so the camera moves towards it. The group moves slightly
    // aside.
    const aside = Math.abs(stop.finger[0]) / (SCREEN_HEIGHT / 2);
    const nearest = (wide.distance * AIRY + distance * aside) / (AIRY + aside);
    const share = Math.max(0, distance - nearest) / (distance - INVITES_AHEAD);
    return this.underFinger(stop.finger, stop.window[0])
      .sub(place)
      .multiplyScalar(share)
      .applyQuaternion(rotation.invert());
  }
  /** Where the game's player puts the camera on a screen of this shape. */
  camera(shot: TimedShot, frame: number, shape: number): View {
    const view = this.view(shot, frame);
    const nearness = (1 / NARROWEST - 1 / shape) / (1 / NARROWEST - 1 / WIDEST);
    if (this.comesNear(shot)) {
      view.place.add(this.near(shot, frame).multiplyScalar(nearness).applyQuaternion(view.rotation));
    }
    return view;
  }
  /** The box that the subjects fill. A single doll needs no extra width. */
  private frameOf(subjects: readonly Actor[], frame: number, room: number) {
    const isGroup = subjects.length > 1;
    const boxes = subjects.map((actor) => {
      const size = this.fullSize(actor, frame);
      const middle = this.place(actor, frame).addScaledVector(UP, actor.middle * size);
      const width = actor instanceof Prop ? Math.min(WIDEST_THING, (actor.thing.width ?? 0) * size) : 0;
      const aside = Math.max(isGroup ? room : 0, width) / 2;
      return { middle, aside, bottom: middle.y - (actor.height * size) / 2, top: middle.y + (actor.height * size) / 2 };
    });
    const bottom = Math.min(...boxes.map((box) => box.bottom));
    const left = Math.min(...boxes.map(({ middle, aside }) => middle.x - aside));
    const right = Math.max(...boxes.map(({ middle, aside }) => middle.x + aside));
    const depth = boxes.reduce((sum, { middle }) => sum + middle.z, 0) / boxes.length;
    return {
      foot: v((left + right) / 2, bottom, depth),
      height: Math.max(...boxes.map(({ top }) => top)) - bottom,
      width: right - left,
    };
  }

  /**
   * Whether a doll who only watches is cut off by the edge of any screen, and her face is never completely in the
   * picture. It is better to leave her out then.
   */
  isCutOff(doll: Doll, shot: TimedShot): boolean {
    const holdsSubject = shot.subjects.some((actor) => actor instanceof Prop && actor.heldBy === doll);
    if (!this.schedule.film.backdrop || holdsSubject || shot.subjects.includes(doll)) return false;
    return SHAPES.some((shape) => this.isCutOffOn(shape, doll, shot));
  }
  private isCutOffOn(shape: number, doll: Doll, shot: TimedShot): boolean {
    const size = this.fullSize(doll, shot.from);
    // While the film waits for a tap, the end of the shot stays in the picture.
    const first = this.schedule.stopIn(shot)?.window[0] ?? shot.from;
    const moments = Array.from({ length: 9 }, (_, index) => mix(Math.max(first, shot.from), shot.cut - 1, index / 8));
    const sights = moments.map((frame) => {
      const view = this.camera(shot, frame, shape);
      const seen = (height: number) => beyond(view, shape, this.place(doll, frame).addScaledVector(UP, height * size));
      const face = seen(FACE_HEIGHT);
      const body = seen(doll.middle);
      const isWhole = face.isAhead && Math.max(face.aside, face.over) < -FACE_ROOM * size;
      const isPartly = body.isAhead && body.aside < BODY_ROOM * size && body.over < doll.middle * size;
      return { isWhole, isPartly };
    });
    return sights.some(({ isPartly }) => isPartly) && !sights.some(({ isWhole }) => isWhole);
  }

  /** Whether every screen shows at least the upper half of an animal at the end of the shot. */
  showsAnimal(animal: Prop, shot: TimedShot): boolean {
    const end = shot.cut - 1;
    const room = (animal.height * this.fullSize(animal, end)) / 4;
    return SHAPES.every((shape) => {
      const { aside, over } = beyond(this.camera(shot, end, shape), shape, this.heart(animal, end));
      return Math.max(aside, over) < -room;
    });
  }

  /** Where something asks for the next tap, starting with this frame. */
  private invitation(frame: number): Vector3 {
    const stop = this.schedule.film.cues.stops.find(({ window }) => window[0] >= frame);
    if (!stop?.finger) {
      throw new Error(`There is something to tap at frame ${frame}, but no stop with a finger follows`);
    }
    return this.underFinger(stop.finger, stop.window[0]);
  }
  /** The place under a finger, in pixels from the middle of the screen. */
  private underFinger([right, down]: Point, frame: number): Vector3 {
    const { place, rotation, distance } = this.view(this.schedule.shots.findLast(({ from }) => from <= frame)!, frame);
    const ahead = distance - INVITES_AHEAD;
    const metresPerPixel = (ahead * SEEN_PER_METRE) / SCREEN_HEIGHT;
    return v(-right * metresPerPixel, -down * metresPerPixel, ahead)
      .applyQuaternion(rotation)
      .add(place);
  }
}

const isRing = (actor: Actor) => actor instanceof Prop && actor.thing.isRing;
const floats = (actor: Actor) => actor instanceof Prop && actor.thing.floats && !actor.heldBy;

/** Where the actors and the cameras are at each frame. */
import { Matrix4, Quaternion } from 'three';
import { degrees, mix, smooth, TURN } from '../../models/shape/numbers';
import { Vector3, v } from '../../models/shape/vectors';
import { type CameraWay, cameraMoves } from '../language/cameraMoves';
import { type Actor, Prop } from '../language/cast';
import { type Schedule, type Span, shareOf, type TimedShot } from './Schedule';

export const FIELD_OF_VIEW = 36;
const SEEN_PER_METRE = 2 * Math.tan(degrees(FIELD_OF_VIEW / 2));
const SCREEN_HEIGHT = 1024;
/** The width of the narrowest screen, as a share of its height. */
const NARROWEST = 0.46;
/** Metres. The camera stays above the floor and inside the backdrop. */
const LOWEST = 0.18;
const FARTHEST = 7.5;
/** What invites a tap floats so many metres before the subject of the shot. */
const INVITES_AHEAD = 0.4;
/** Metres for each of a group, with skirt and wings. */
const ELBOW_ROOM = 0.84;
/** What is wider than this may reach beyond the sides of a narrow screen. */
const WIDEST = 1.35;
/** Far from a wide group the camera looks higher, by this share of what it sees more: the sky is prettier than the floor. */
const LOOKS_UP = 0.2;
const UP = v(0, 1, 0);
/** A ring leans, low before her and high behind her. On its way up it goes back, so that nothing flies past her face. */
const RING_LEANS = 24;
const RING_GOES_BACK = 1.3;
/** A size of 0 would leave a node without a direction. */
const TINY = 0.001;

const eased = (span: Span, frame: number) => smooth(0, 1, shareOf(span, frame));
/** From 0 to 1, and a little beyond on the way. */
const popped = (share: number) => 1 + 2.7 * (share - 1) ** 3 + 1.7 * (share - 1) ** 2;

export interface View {
  readonly place: Vector3;
  /** It looks along its own +z. */
  readonly rotation: Quaternion;
  /** To the point that it looks at. */
  readonly distance: number;
}

export class Staging {
  constructor(private readonly schedule: Schedule) {}

  place(actor: Actor, frame: number): Vector3 {
    const place = v(...actor.start.at);
    for (const move of this.schedule.actsOf(actor, 'move')) {
      if (frame < move.from) break;
      const share = eased(move, frame);
      place.lerp(move.goal === 'finger' ? this.underFinger(move.from) : v(...move.goal), share);
      place.y += move.arc * Math.sin(share * Math.PI);
    }
    if (floats(actor)) place.y += 0.02 * Math.sin(this.schedule.beat(frame) * TURN);
    if (isRing(actor)) place.z = Math.min(place.z, -RING_GOES_BACK * smooth(0.7, 1.5, place.y));
    return place;
  }
  /** Degrees by which it leans towards the viewer, whichever way it is turned. */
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
    return Math.max(TINY, this.fullSize(actor, frame) * popped(show.isShown ? share : 1 - share));
  }
  /** The frames in which the actor is to be seen. */
  presence(actor: Actor): Span[] {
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
  /** The point round which its magic happens. */
  heart(actor: Actor, frame: number): Vector3 {
    const above = actor instanceof Prop ? (actor.thing.tip ?? actor.middle) : actor.middle;
    return this.place(actor, frame).addScaledVector(UP, above * this.fullSize(actor, frame));
  }

  view(shot: TimedShot, anyFrame: number): View {
    const frame = Math.min(Math.max(anyFrame, shot.from), shot.cut);
    const way: CameraWay = cameraMoves[shot.move];
    const share = eased(shot, frame);
    const now = (part: Exclude<keyof CameraWay, 'room'>) => mix(...way[part], share);
    const { foot, height, width } = this.frameOf(shot.subjects, frame, way.room ?? ELBOW_ROOM);
    const seen = now('seen') * height;
    const beyond = Math.max(0, width / NARROWEST - seen);
    // What calls for a tap would then lie on a face.
    const looksUp = this.schedule.hasStop(shot) ? 0 : LOOKS_UP * beyond;
    const aim = foot.addScaledVector(UP, now('aim') * height + looksUp);
    const distance = Math.min(FARTHEST, (seen + beyond) / SEEN_PER_METRE);
    // The camera is never quite still, so that a window stays alive.
    const around = now('around') + 0.8 * Math.sin(this.schedule.beat(frame) * TURN);
    const place = new Vector3().setFromSphericalCoords(distance, degrees(90 - now('above')), degrees(around)).add(aim);
    place.y = Math.max(LOWEST, place.y);
    return { place, distance, rotation: new Quaternion().setFromRotationMatrix(new Matrix4().lookAt(aim, place, UP)) };
  }
  /** The box that the subjects fill. A doll alone needs no width. */
  private frameOf(subjects: readonly Actor[], frame: number, room: number) {
    const isGroup = subjects.length > 1;
    const boxes = subjects.map((actor) => {
      const size = this.fullSize(actor, frame);
      const middle = this.place(actor, frame).addScaledVector(UP, actor.middle * size);
      const width = actor instanceof Prop ? Math.min(WIDEST, (actor.thing.width ?? 0) * size) : 0;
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

  /** The place that lies under the finger of the first stop from this frame on. */
  private underFinger(frame: number): Vector3 {
    const stop = this.schedule.film.cues.stops.find(({ window }) => window[0] >= frame);
    if (!stop?.finger) throw new Error(`Something invites a tap at frame ${frame}, but no stop with a finger follows`);
    const [start] = stop.window;
    const { place, rotation, distance } = this.view(this.schedule.shots.findLast(({ from }) => from <= start)!, start);
    const ahead = distance - INVITES_AHEAD;
    const metresPerPixel = (ahead * SEEN_PER_METRE) / SCREEN_HEIGHT;
    const [right, down] = stop.finger;
    return v(-right * metresPerPixel, -down * metresPerPixel, ahead)
      .applyQuaternion(rotation)
      .add(place);
  }
}

const isRing = (actor: Actor) => actor instanceof Prop && actor.thing.isRing;
const floats = (actor: Actor) => actor instanceof Prop && actor.thing.floats && !actor.heldBy;

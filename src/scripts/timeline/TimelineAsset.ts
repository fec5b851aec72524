/** What the file of a film holds. Times are seconds; a path is names joined by "/", from the root of the film's scene. */
import * as v from 'valibot';

const clipShape = v.object({
  start: v.number(),
  /** The first moment that does not belong to the clip. */
  end: v.number(),
  /** The speed of an animation. */
  timeScale: v.optional(v.number()),
  /** The file of an animation, or the model that a control clip brings in. */
  assetPath: v.nullish(v.string()),
  displayName: v.nullish(v.string()),
  /** A shot hangs its camera under this node, and keeps it turned to `lookAt`. */
  camera: v.nullish(v.string()),
  lookAt: v.nullish(v.string()),
  fov: v.optional(v.number()),
  /** The node that a control clip switches, or under which it puts its model. */
  parent: v.nullish(v.string()),
});

const trackShape = v.object({
  name: v.string(),
  /** The node that the track drives. Control tracks have none. */
  owner: v.nullish(v.string()),
  /** Whether an animation counts its time from the start of its clip; otherwise it counts from the start of the film. */
  inClipMode: v.optional(v.boolean()),
  clipList: v.array(clipShape),
});
const trackList = v.optional(v.array(trackShape), () => []);

const assetShape = v.object({
  fps: v.number(),
  modelUrl: v.string(),
  version: v.optional(v.number()),
  animationTrackList: trackList,
  cinemachineTrackList: trackList,
  controlTrackList: trackList,
  activationTrackList: trackList,
});

export type ClipData = v.InferOutput<typeof clipShape>;
export type TrackData = v.InferOutput<typeof trackShape>;
export type TimelineAsset = v.InferOutput<typeof assetShape>;

/** Answers null for a file that is no film. */
export function readTimelineAsset(json: unknown): TimelineAsset | null {
  const { success, output } = v.safeParse(assetShape, json);
  return success ? output : null;
}

export const filmFile = (name: string) => `res/_unity/Conventional/${name}.json`;

/**
 * The contents of a film's file. Times are in seconds; a path consists of names joined by "/", from the root of the
 * film's scene.
 */
import type { SoundId } from '../../contracts/rows';
import { RES_TYPE } from '../../core/load/RES_TYPE';
import type { ResourceRequest } from '../../platform';

export interface ClipData {
  readonly start: number;
  /** The first moment after the clip. */
  readonly end: number;
  /** The speed of an animation. */
  readonly timeScale?: number;
  /** The file of an animation, or the model that a control clip adds. */
  readonly assetPath?: string;
  readonly displayName?: string | null;
  /** A shot attaches its camera to this node, and keeps it pointed at `lookAt`. */
  readonly camera?: string;
  readonly lookAt?: string | null;
  readonly fov?: number;
  /** The node below the camera's node to which the camera moves on a wide screen. */
  readonly near?: string;
  /** The node that a control clip switches, or to which it adds its model. */
  readonly parent?: string | null;
  /** What is heard when a clip of a sound track starts. */
  readonly sound?: SoundId;
}

export interface TrackData {
  readonly name: string;
  /** The node that the track controls. Control and sound tracks have none. */
  readonly owner?: string;
  /** Whether an animation's time starts with its clip; otherwise it starts with the film. */
  readonly inClipMode?: boolean;
  readonly clipList: readonly ClipData[];
}

export interface TimelineAsset {
  readonly fps: number;
  readonly modelUrl: string;
  readonly version?: number;
  readonly animationTrackList: TrackData[];
  readonly cinemachineTrackList: TrackData[];
  readonly controlTrackList: TrackData[];
  readonly activationTrackList: TrackData[];
  readonly soundTrackList: TrackData[];
}

/** Returns null for a file that is no film. A missing list of tracks counts as empty. */
export function readTimelineAsset(json: unknown): TimelineAsset | null {
  const file: Partial<TimelineAsset> = json ?? {};
  if (typeof file.fps !== 'number' || typeof file.modelUrl !== 'string') return null;
  return {
    fps: file.fps,
    modelUrl: file.modelUrl,
    version: file.version,
    animationTrackList: file.animationTrackList ?? [],
    cinemachineTrackList: file.cinemachineTrackList ?? [],
    controlTrackList: file.controlTrackList ?? [],
    activationTrackList: file.activationTrackList ?? [],
    soundTrackList: file.soundTrackList ?? [],
  };
}

/** The animations and models that a film needs. */
export function filesOfClips({ animationTrackList, controlTrackList }: TimelineAsset): ResourceRequest[] {
  const filesOf = (tracks: readonly TrackData[]) =>
    tracks.flatMap(({ clipList }) => clipList.flatMap(({ assetPath }) => assetPath || []));
  return [
    ...filesOf(animationTrackList).map((url) => ({ url, type: RES_TYPE.ANIMATIONCLIP })),
    ...filesOf(controlTrackList).map((url) => ({ url, type: RES_TYPE.PREFAB3D })),
  ];
}

export const filmFile = (name: string) => `res/_unity/Conventional/${name}.json`;

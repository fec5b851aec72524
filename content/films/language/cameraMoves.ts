/** How the camera moves during a shot. It moves smoothly from the first of two values to the second. */

type Way = readonly [from: number, to: number];

export interface CameraWay {
  /** How much of the scene is visible from top to bottom, in heights of the subject. */
  readonly seen: Way;
  /** The point in the middle of the picture: 0 is the subject's foot, 1 its top. */
  readonly aim: Way;
  /** Degrees around the subject; 0 is in front of it. */
  readonly around: Way;
  /** Degrees from which the camera looks down; below 0 it looks up. */
  readonly above: Way;
  /** Extra metres beside a group; missing if only faces must be in the picture. */
  readonly room?: number;
}

export const cameraMoves = {
  /** The camera does not move, for a film that starts with a window. */
  still: { seen: [1.55, 1.55], aim: [0.56, 0.56], around: [0, 0], above: [3, 3] },
  /** Behind a panel: the subject does not move, and stands above the panel's text. */
  panel: { seen: [2, 2], aim: [0.32, 0.32], around: [0, 0], above: [2, 2] },
  wide: { seen: [2.5, 2.1], aim: [0.72, 0.66], around: [-10, 4], above: [4, 2] },
  push: { seen: [2, 1.35], aim: [0.58, 0.58], around: [-14, 0], above: [6, 2] },
  /** From her face back to her whole figure. */
  pull: { seen: [0.8, 1.75], aim: [0.78, 0.6], around: [12, 0], above: [0, 2] },
  /** Slowly away from a character who leaves, with the sky above. */
  farewell: { seen: [1.75, 2.8], aim: [0.56, 0.85], around: [-8, 4], above: [2, 5] },
  circle: { seen: [1.7, 1.5], aim: [0.56, 0.56], around: [-55, 20], above: [8, 3] },
  /** The camera rises from the floor, as on a crane. */
  rise: { seen: [1.3, 1.9], aim: [0.55, 0.6], around: [-20, 14], above: [-3, 24] },
  /** From the sky down to the subject. */
  descend: { seen: [2.1, 1.7], aim: [1.25, 0.56], around: [16, 0], above: [-6, 4] },
  closeUp: { seen: [0.66, 0.56], aim: [0.83, 0.84], around: [10, -4], above: [2, 0], room: 0.36 },
  /** From the waist up. */
  portrait: { seen: [1.1, 0.92], aim: [0.7, 0.74], around: [-16, 6], above: [2, 0], room: 0.54 },
  /** From below, so that she looks tall in front of the sky. */
  hero: { seen: [1.35, 1.7], aim: [0.62, 0.68], around: [16, 0], above: [-7, -4] },
  /**
   * From above, so that the magic circle is visible. From any higher, only the floor and the top of her head would be
   * visible.
   */
  overhead: { seen: [1.75, 1.6], aim: [0.52, 0.56], around: [30, 0], above: [33, 10] },
  /** From behind her, around and down to the front. */
  spiral: { seen: [1.3, 1.65], aim: [0.62, 0.58], around: [150, 0], above: [26, 3] },
} as const satisfies Record<string, CameraWay>;
export type CameraMove = keyof typeof cameraMoves;

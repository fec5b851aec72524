/** Where the camera stands for each act. */

export interface ActCamera {
  /** Whether the camera circles the two. */
  readonly bRotate: boolean;
  /** The camera's place under its pivot, in metres. The pivot stands between the feet of the two. */
  readonly cameraX: number;
  readonly cameraY: number;
  readonly cameraZ: number;
  /** The rotation of the pivot, in degrees. */
  readonly cameraNodeEulerX: number;
  readonly cameraNodeEulerY: number;
}

/** The place of a camera that does not circle. */
export const still = (x: number, y: number, z: number, tilt: number, turn: number): ActCamera => ({
  bRotate: false,
  cameraX: x,
  cameraY: y,
  cameraZ: z,
  cameraNodeEulerX: tilt,
  cameraNodeEulerY: turn,
});

/** By act: those of the player's character with a partner, and those of a pair. */
export const ANIM_IDX_TO_DATA = {
  ROLE_NPC: [
    still(-0.01, 0.98, 3.3, -4, 0),
    still(0.04, 1.1, 2.1, -9, -15),
    still(0.04, 1.02, 3.55, -9, 1),
    still(-0.02, 1.04, 2.65, -7, -7),
    still(0.02, 1.04, 3.33, -11, 1),
    still(0, 0.98, 3.35, -12, 1),
  ],
  CP_NPC: [
    { ...still(0.02, 1, 3.47, 0, -4), bRotate: true },
    still(0.04, 1.08, 2.29, 0, -10),
    still(0.1, 1.46, 1.3, -5, -5),
    still(0.16, 1.36, 1.59, -16, 15),
    still(0.1, 1.08, 2.37, -9, 1),
    still(0.04, 1.38, 1.56, -6, -5),
    still(-0.02, 0.98, 3.47, -12, 11),
    still(-0.06, 1, 2.88, -10, 1),
    still(-0.14, 1, 2.96, -9, 1),
  ],
} satisfies Record<string, readonly ActCamera[]>;

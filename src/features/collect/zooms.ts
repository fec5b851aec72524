/** The places of the five collections on the main screen. The picture zooms in on the chosen one. */

/** A point of the picture, and its place on the screen, measured from the middle. */
interface Zoom {
  readonly posX: number;
  readonly posY: number;
  readonly pivotX: number;
  readonly pivotY: number;
}

export const ZOOMS = {
  Role: { posX: -12, posY: 124, pivotX: 371, pivotY: 764 },
  Suit: { posX: -168, posY: -36, pivotX: 215, pivotY: 603.5 },
  House: { posX: 97, posY: -177, pivotX: 480, pivotY: 462.5 },
  Staff: { posX: -177, posY: 277, pivotX: 206, pivotY: 917 },
  Pet: { posX: 172, posY: 37, pivotX: 555, pivotY: 676 },
} as const satisfies Record<string, Zoom>;
export type Collection = keyof typeof ZOOMS;

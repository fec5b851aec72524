import { type Camera, DEGREE, stage, Vector3 } from '../../platform';

/** From the soles of the doll to the top of her head, in metres. */
const HEIGHT = 1.7;
/** The camera's height. */
const EYES = 1;

/** The part of the screen that is free for the doll, in pixels from the top edge of the stage. */
export interface FreeSpace {
  readonly top: number;
  readonly bottom: number;
}

/**
 * Where a camera stands in front of the doll so that she fills the free space from head to toe: its height, its
 * distance from her, and how far it looks up, in degrees.
 */
export function viewOfFigure(fieldOfView: number, { top, bottom }: FreeSpace) {
  const half = Math.tan((fieldOfView / 2) * DEGREE);
  /** The angle between the middle of the picture and this height on the screen. */
  const angleAt = (y: number) => Math.atan((1 - (2 * y) / stage.height) * half);
  const slope = Math.tan(angleAt(top) - angleAt(bottom));
  const above = HEIGHT - EYES;
  const distance = (HEIGHT + Math.sqrt(HEIGHT ** 2 + 4 * EYES * above * slope ** 2)) / (2 * slope);
  return { y: EYES, distance, pitch: (Math.atan(above / distance) - angleAt(top)) / DEGREE };
}

/** Places a camera in front of a doll, who stands at `place`. */
export function frameFigure(camera: Camera, space: FreeSpace, place = new Vector3()) {
  const { y, distance, pitch } = viewOfFigure(camera.fieldOfView, space);
  camera.transform.localPosition = new Vector3(place.x, place.y + y, place.z + distance);
  camera.transform.localRotationEuler = new Vector3(pitch, 0, 0);
}

/**
 * How close the camera stands to the doll, as `cameraIdx` of a part type says: it shows her head, her upper body or her
 * whole figure.
 */
export const CAMERA_VIEW = { near: 0, mid: 1, far: 2 };

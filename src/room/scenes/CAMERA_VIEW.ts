/** How near the camera stands to the doll, as `cameraIdx` of a part type says: at her head, her upper body or all of her. */
export const CAMERA_VIEW = { near: 0, mid: 1, far: 2 } as const;

/** The kinds of files, by the game's own names. */
export const RES_TYPE = {
  BUFFER: 'buffer',
  TEXT: 'text',
  JSON: 'json',
  IMAGE: 'image',
  ATLAS: 'atlas',
  SOUND: 'sound',
  PREFAB2D: 'prefab',
  PREFAB3D: 'hierarchy',
  MATERIAL: 'material',
  TEXTURE2D: 'texture2D',
  MESH: 'mesh',
  ANIMATIONCLIP: 'animationClip',
} as const;

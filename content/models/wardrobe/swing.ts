/** Nodes below which things swing, as the settings file and the models name them. */
const chest = 'Bip001/Bip001 Spine/Bip001 Spine1';
/** Between her shoulders; hanging hair follows from here. */
export const HAIR_HOLDER = 'houfa';
export const hairRoute = `${chest}/${HAIR_HOLDER}`;
export const skirtRoute = 'Bip001/Bip001 Pelvis';
/** On her head; tails and braids follow from here. */
export const TAIL_HOLDER = 'bianzi';
export const tailRoute = `${chest}/Bip001 Neck/Bip001 Head/${TAIL_HOLDER}`;

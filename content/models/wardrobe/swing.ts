/** Nodes below which things swing, as the settings file and the models name them. */
const chest = 'Bip001/Bip001 Spine/Bip001 Spine1';
/** The node between the doll's shoulders from which hanging hair swings. */
export const HAIR_HOLDER = 'houfa';
export const hairRoute = `${chest}/${HAIR_HOLDER}`;
export const skirtRoute = 'Bip001/Bip001 Pelvis';
/** The node on the doll's head from which tails and braids swing. */
export const TAIL_HOLDER = 'bianzi';
export const tailRoute = `${chest}/Bip001 Neck/Bip001 Head/${TAIL_HOLDER}`;

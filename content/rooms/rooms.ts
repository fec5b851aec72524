/** The rooms with the files that the game loads them from. */
import bathroom from './bathroom';
import bedroom from './bedroom';
import blindBoxes, { boxes } from './boxes';
import shop from './shop';
import showcase from './showcase';
import street from './street';

export const rooms = {
  bedroom: { room: bedroom, file: 'res/model/room/MainScene.lh' },
  bathroom: { room: bathroom, file: 'res/_unity/Conventional/map_01.ls' },
  showcase: { room: showcase, file: 'res/model/room/showcase.lh' },
  street: { room: street, file: 'res/_unity/Conventional/map_02.ls' },
  shop: { room: shop, file: 'res/_unity/Conventional/map_03.ls' },
  boxes: { room: blindBoxes, file: 'res/_unity/Conventional/manghe.ls', things: boxes },
} as const;

/** The rooms with the files that the game loads them from. */
import bathroom from './bathroom';
import bedroom from './bedroom';
import showcase from './showcase';
import street from './street';

export const rooms = {
  bedroom: { room: bedroom, file: 'res/model/room/MainScene.lh' },
  bathroom: { room: bathroom, file: 'res/_unity/Conventional/map_01.ls' },
  showcase: { room: showcase, file: 'res/model/room/showcase.lh' },
  street: { room: street, file: 'res/_unity/Conventional/map_02.ls' },
} as const;

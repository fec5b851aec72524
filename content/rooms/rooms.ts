/** The rooms with the files that the game loads them from. */
import bathroom from './bathroom';
import bedroom from './bedroom';

export const rooms = {
  bedroom: { room: bedroom, file: 'res/model/room/MainScene.lh' },
  bathroom: { room: bathroom, file: 'res/_unity/Conventional/map_01.ls' },
} as const;

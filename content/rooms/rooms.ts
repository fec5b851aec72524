/** The rooms, and how the game loads them. */
import atelier from './atelier';
import bathroom from './bathroom';
import bedroom from './bedroom';
import boxes from './boxes';
import type { Room } from './build/room';
import fashionShow from './fashionShow';
import newYearShow from './newYearShow';
import quizStudio from './quizStudio';
import shop from './shop';
import showcase from './showcase';
import street from './street';

/** The game loads it as a model of the table, whose id is the room's name. */
const model = (room: Room) => ({ room, file: `res/model/room/${room.name}.lh`, isModel: true });
const scene = (room: Room) => ({ room, file: `res/_unity/Conventional/${room.name}.ls`, isModel: false });

export const rooms = {
  bedroom: model(bedroom),
  bathroom: scene(bathroom),
  showcase: model(showcase),
  street: scene(street),
  shop: scene(shop),
  atelier: model(atelier),
  boxes: scene(boxes),
  fashionShow: model(fashionShow),
  newYearShow: model(newYearShow),
  quizStudio: model(quizStudio),
};

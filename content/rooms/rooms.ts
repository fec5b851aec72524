/** The rooms with the files from which the game loads them. Some are also models in the table, with the id `model`. */
import atelier from './atelier';
import bathroom from './bathroom';
import bedroom from './bedroom';
import blindBoxes, { boxes } from './boxes';
import fashionShow from './fashionShow';
import newYearShow from './newYearShow';
import quizStudio from './quizStudio';
import shop from './shop';
import showcase from './showcase';
import street from './street';

export const rooms = {
  bedroom: { room: bedroom, file: 'res/model/room/MainScene.lh', model: 'MainScene' },
  bathroom: { room: bathroom, file: 'res/_unity/Conventional/map_01.ls' },
  showcase: { room: showcase, file: 'res/model/room/showcase.lh', model: 'showcase' },
  street: { room: street, file: 'res/_unity/Conventional/map_02.ls' },
  shop: { room: shop, file: 'res/_unity/Conventional/map_03.ls' },
  atelier: { room: atelier, file: 'res/model/room/map_04.lh', model: 'map_04' },
  boxes: { room: blindBoxes, file: 'res/_unity/Conventional/manghe.ls', things: boxes },
  fashionShow: { room: fashionShow, file: 'res/model/room/fashion_show_stage.lh', model: 'fashion_show_stage' },
  newYearShow: {
    room: newYearShow,
    file: 'res/model/room/fashion_show_new_year_stage.lh',
    model: 'fashion_show_new_year_stage',
  },
  quizStudio: {
    room: quizStudio,
    file: 'res/model/room/fashion_show_stage_ndwc.lh',
    model: 'fashion_show_stage_ndwc',
  },
};

/** The classmate in front of her plate, and what can be done with it. */
import { button, group, image, panel, paper, plate, rays, ribbon } from '../../kit';
import { plates } from './lesson';

/** The places of two buttons side by side. */
const LEFT = { width: 214, x: -114 };
/**
 * x is the middle of a button: this one covers 7 to 221 and LEFT covers -221 to -7, so 14 stay
 * free between them.
 */
const RIGHT = { width: 214, x: 114 };

/**
 * nodeResult and nodeSpecial share one place, so only one may be shown. Within nodeSpecial,
 * buttonChangeFood and buttonAddFood both take RIGHT and exclude each other too. The plates come
 * after nodeSpine, which keeps them in front of the classmate.
 */
export default paper({ width: 520, height: 650 }, [
  ribbon('', { textName: 'labelName', y: -30, width: 300 }),
  panel('card_sky', { width: 464, height: 328, x: 28, y: 148 }, [
    rays({ x: 122, y: 140, scale: 0.6, alpha: 0.7 }),
    image('res/ui/pnl_canteen/table.png', { x: 172, y: 202 }),
  ]),
  plate('card_gold', '', 300, 60, { x: 110, y: 68, textName: 'labelTalk', fontSize: 24 }),
  group({ name: 'nodeSpine', x: 130, y: 452 }),
  plates(405, 334, 130),
  group({ x: 260, y: 544 }, [
    group({ name: 'nodeResult' }, [
      button('值日生吃', { name: 'buttonHelp', tone: 'mint', flag: 'spriteAdHelp', ...LEFT }),
      button('自己吃', { name: 'buttonAdvise', textName: 'labelAdvise', flag: 'spriteAdAdvise', ...RIGHT }),
    ]),
    group({ name: 'nodeSpecial' }, [
      button('监督吃饭', { name: 'buttonEat', tone: 'mint', ...LEFT }),
      button('超级换菜', { name: 'buttonChangeFood', flag: 'spriteAdChangeFood', ...RIGHT }),
      button('超值加菜', { name: 'buttonAddFood', flag: 'spriteAdAddFood', ...RIGHT }),
    ]),
  ]),
]);

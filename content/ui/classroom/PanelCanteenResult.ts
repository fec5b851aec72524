/** The classmate in front of her plate, and what can be done with it. */
import { adFlag, button, group, holding, image, label, panel, paper, rays, ribbon, type ViewNode } from '../../kit';
import { plates } from './lesson';

const choice = (
  name: string,
  words: string,
  x: number,
  { flag, textName, tone = 'pink' }: { flag?: string; textName?: string; tone?: 'pink' | 'mint' },
): ViewNode => {
  const face = button(words, { name, tone, width: 214, x, textName });
  return flag ? holding(face, [adFlag(44, { name: flag, x: 182, y: -10 })]) : face;
};

export default paper({ width: 520, height: 650 }, [
  ribbon('', { textName: 'labelName', x: 110, y: -30, width: 300 }),
  panel('card_sky', { width: 464, height: 328, x: 28, y: 148 }, [
    rays({ x: 122, y: 140, scaleX: 0.6, scaleY: 0.6, alpha: 0.7 }),
    image('res/ui/pnl_canteen/table.png', { x: 172, y: 202 }),
  ]),
  panel('card_gold', { width: 300, height: 60, x: 110, y: 68 }, [
    label('', 'name', 280, { name: 'labelTalk', x: 10, y: 9, height: 38, fontSize: 24 }),
  ]),
  group({ name: 'nodeSpine', x: 130, y: 452 }),
  plates(405, 334, 130),
  group({ x: 260, y: 544 }, [
    group({ name: 'nodeResult' }, [
      choice('buttonHelp', '值日生吃', -114, { flag: 'spriteAdHelp', tone: 'mint' }),
      choice('buttonAdvise', '自己吃', 114, { flag: 'spriteAdAdvise', textName: 'labelAdvise' }),
    ]),
    group({ name: 'nodeSpecial' }, [
      choice('buttonEat', '监督吃饭', -114, { tone: 'mint' }),
      choice('buttonChangeFood', '超级换菜', 114, { flag: 'spriteAdChangeFood' }),
      choice('buttonAddFood', '超值加菜', 114, { flag: 'spriteAdAddFood' }),
    ]),
  ]),
]);

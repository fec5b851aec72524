/** The prize wheel, with news of other winners above it. The board appears when the server has answered. */
import {
  box,
  button,
  group,
  holding,
  icon,
  image,
  label,
  mask,
  middle,
  panel,
  pressable,
  redDot,
  ribbon,
  root,
  roundButton,
} from '../../kit';
import { FOOT, WHEEL } from '../../luckyDraw/wheel';

const WIDTH = 560;
const HEIGHT = 930;
const picture = (name: string) => `res/ui/pnl_turn_table/${name}.png`;

const NEWS = { width: 460, height: 90 };
const DRAW = 164;

const wheel = group({ x: WIDTH / 2, y: 546 }, [
  image(picture('wheel'), { x: -WHEEL.radius, y: -WHEEL.radius }),
  group({ name: 'itemCenter' }),
  group({ name: 'spriteArrowRoot' }, [image(picture('arrow'), { name: 'spriteArrow', x: -32, y: -136 })]),
  pressable(
    box({ name: 'buttonDraw', width: DRAW, height: DRAW }, [
      image(picture('draw'), { name: 'spriteDraw' }),
      image(picture('xianshichoujiang/text_btn'), { name: 'spriteDrawText', x: 17, y: 32 }),
      label('', 'caption', 124, { name: 'labelDrawTime', x: 20, y: 102, height: 28, fontSize: 18 }),
    ]),
  ),
]);

export default root([
  mask(),
  box({ name: 'bg', width: WIDTH, height: HEIGHT, ...middle, centerX: 0, centerY: 0 }, [
    panel('dialog', { width: WIDTH - 24, height: 268, x: 12, y: 32 }),
    ribbon('幸运转盘', { top: 0 }),
    panel('pill', { width: 180, height: 52, x: 42, y: 90 }, [
      image(icon('star'), { y: -3, width: 58, height: 58 }),
      label('0', 'count', 110, { name: 'labelPoint', x: 60, y: 10, height: 32, fontSize: 25 }),
    ]),
    button('概率说明', { name: 'buttonProbabilityExplain', tone: 'lilac', size: 'small', width: 150, x: 443, y: 116 }),
    panel('well', { name: 'notice', width: NEWS.width + 16, height: NEWS.height + 8, x: 42, y: 154 }, [
      group({ name: 'imageRoot', x: 8, y: 4 }),
      box({ name: 'spriteMask', ...NEWS, x: 8, y: 4 }),
    ]),
    image(picture('foot'), { y: HEIGHT - FOOT.height }),
    wheel,
    holding(button('积分兑换', { name: 'buttonPointsExchange', tone: 'gold', width: 230, x: 155, y: 872 }), [
      redDot(212, 8),
    ]),
    button('活动规则', { name: 'buttonActivityRules', tone: 'lilac', width: 230, x: 405, y: 872 }),
  ]),
  label('加载中……', 'onNight', 240, { name: 'labelTips', centerX: 0, centerY: 0 }),
  roundButton('close', { name: 'buttonClose', centerX: 240, centerY: 32 - HEIGHT / 2 }),
]);

/** How a trade has ended. */
import { button, group, image, label, middle, middleRow, paper, rays, ribbon } from '../../kit';

/**
 * Both groups start at WIDTH / 2 = 250, so x inside them counts from the middle: a label 420 wide
 * needs x -210.
 */
const WIDTH = 500;

/**
 * The two endings lie over each other and neither is hidden here, so one has to be hidden before
 * the paper is seen. There is no close button in the corner: buttonSure leads out of nodeSuc,
 * buttonClose and buttonCardDraw out of nodeFail.
 */
export default paper({ width: WIDTH, height: 400 }, [
  group({ name: 'nodeSuc', x: WIDTH / 2 }, [
    rays({ y: 140, width: 330, height: 330 }),
    ribbon('交换成功', { y: -26, width: 300 }),
    image('res/ui/pnl_card_deal_operation/icon22.png', { ...middle, y: 150, width: 170, height: 170 }),
    label('新卡牌是你的啦！', 'body', 420, { x: -210, y: 244, height: 40 }),
    button('好 的', { name: 'buttonSure', y: 336, width: 220 }),
  ]),
  group({ name: 'nodeFail', x: WIDTH / 2 }, [
    ribbon('下次再换', { y: -26, width: 300, tone: 'lilac' }),
    image('res/ui/pnl_card_deal_operation/icon12.png', { ...middle, y: 116 }),
    label('很遗憾，对方\n取消了交换。', 'name', 420, { x: -210, y: 176, height: 66, fontSize: 24, wordWrap: true }),
    label('对方认为你提供的卡牌品质低。\n获得更多的卡牌再来交换吧！', 'note', 440, {
      x: -220,
      y: 244,
      height: 54,
      fontSize: 20,
      wordWrap: true,
    }),
    middleRow({ y: 302, gap: 22 }, [
      button('不用了', { name: 'buttonClose', tone: 'lilac', width: 190 }),
      button('去抽卡', { name: 'buttonCardDraw', width: 210 }),
    ]),
  ]),
]);

/** The page that leads to trading. */
import { box, button, cardBack, dialog, group, image, label, middle, middleRow, plate } from '../../kit';

/**
 * Turns about its middle, so x is the centre of the card. The centres 82 and 248 are each 83 from
 * 165, the middle of the 330 wide box.
 */
const back = (x: number, rotation: number) => cardBack({ width: 112, ...middle, x, y: 92, rotation });

/**
 * buttonStart and nodeAd both lie around x 220 of the same box, so only one of them can be shown
 * at a time.
 */
export default dialog({
  title: '换卡牌',
  width: 500,
  close: 'buttonClose',
  body: [
    box({ width: 330, height: 178 }, [
      back(82, -14),
      back(248, 14),
      image('res/ui/pnl_card_pvp/exchange.png', { x: 111, y: 34, width: 108, height: 108 }),
    ]),
    label('来和其他人\n交换卡牌吧！', 'body', 400, { height: 76, wordWrap: true, fontSize: 27 }),
    plate('pill', '', 280, 44, { textName: 'labelRemainCount', style: 'count' }),
    box({ width: 440, height: 76 }, [
      button('开始交换', { name: 'buttonStart', x: 220, y: 38, width: 250 }),
      group({ name: 'nodeAd', x: 220, y: 3 }, [
        middleRow({ gap: 24 }, [
          button('不用了', { name: 'buttonCancel', tone: 'lilac', width: 180 }),
          button('再换一次', { name: 'buttonStartAd', sign: 'video', width: 220 }),
        ]),
      ]),
    ]),
  ],
});

/** Where tickets for the wheel come from: the daily quests, or an ad. */
import { box, button, dialog, icon, image, label, middleRow, ofCard, panel, type ViewNode } from '../../kit';

const TICKET = 'res/icon/dress_up_room_lottery_ticket.png';
/**
 * Two cards and the gap of 16 make a row of 424.
 */
const CARD = { width: 204, height: 250 };
/** The middle of a card's foot. */
const FOOT = { x: CARD.width / 2, y: 204 };

/**
 * The caller builds `way` and places it with `FOOT`, since the two buttons differ in name and
 * sign. A button of 172 leaves 16 on both sides of the card.
 */
const source = (name: string, picture: string, words: string, way: ViewNode) =>
  panel('card', { name, ...CARD }, [
    image(picture, { x: 54, y: 18 }),
    label(words, 'name', CARD.width - 16, { x: 8, y: 122, height: 34, fontSize: 22 }),
    way,
  ]);

/**
 * The top line is one sentence in three pieces: words from x 18 to 188, the ticket from 192 to
 * 250, and the last word from 256. A longer text needs the later pieces moved.
 */
export default dialog({
  title: '提示',
  close: 'buttonClose',
  body: [
    box({ name: 'nodeBubble', width: 330, height: 70 }, [
      panel('row', { width: 330, height: 66 }),
      label('去获得更多', 'name', 170, { x: 18, y: 14, height: 38, fontSize: 25 }),
      image(TICKET, { x: 192, y: 4, width: 58, height: 58 }),
      label('吧！', 'name', 60, { x: 256, y: 14, height: 38, fontSize: 25 }),
    ]),
    middleRow({ name: 'nodeSources', gap: 16 }, [
      source(
        'nodeSouceQuest',
        icon('quest'),
        '完成每日任务',
        ofCard(CARD, button('前往获取', { name: 'buttonGoQuest', size: 'small', width: 172, ...FOOT })),
      ),
      source(
        'nodeSouceAd',
        TICKET,
        '看视频免费领',
        button('立即领取', { name: 'buttonAdvGet', size: 'small', width: 172, sign: 'video', ...FOOT }),
      ),
    ]),
  ],
});

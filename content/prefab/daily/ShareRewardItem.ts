/** A task for inviting friends: how many have come, and the diamonds for it. */
import { box, button, hidden, icon, image, label, panel } from '../../kit';

/**
 * Both buttons share this place, so showing one means hiding the other. The mark for a reward that
 * was taken has its middle there too, at 330 + 70 = 400.
 */
const at = { size: 'small', width: 116, x: 400, y: 51 } as const;

/**
 * The button for inviting is the one that shows at first. The word before the diamond and the
 * diamond itself have no names, as they stay the same for each task.
 */
export default box({ width: 482, height: 109 }, [
  panel('row', { width: 474, height: 101, x: 4, y: 4 }, [
    label('', 'name', 236, { name: 'labelDesc', x: 24, y: 12, height: 36, fontSize: 23, align: 'left' }),
    label('', 'count', 62, { name: 'labelProgress', x: 266, y: 14, height: 32 }),
    label('奖励：', 'note', 60, { x: 24, y: 56, height: 30, fontSize: 20, align: 'left' }),
    image(icon('diamond'), { x: 76, y: 51, width: 40, height: 40 }),
    label('', 'count', 100, { name: 'labelRewardCount', x: 118, y: 56, height: 30, align: 'left' }),
    button('邀请', { name: 'buttonShare', tone: 'lilac', sign: 'share', ...at }),
    hidden(button('领取', { name: 'buttonReceive', ...at })),
    hidden(image('res/ui/pnl_chn/rewarded.png', { name: 'received', x: 330, y: 24, width: 140, height: 49 })),
  ]),
]);

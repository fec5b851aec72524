/** The player's look takes part in the like contest. */
import { box, dialog, icon, image, kit, label, middle, okOrShare, rays } from '../../kit';

const WIDTH = 400;

export default dialog({
  title: '报名成功',
  close: 'buttonClose',
  body: [
    box({ width: WIDTH, height: 200 }, [
      rays({ x: WIDTH / 2, y: 96, width: 260, height: 260 }),
      image(kit('doily'), { x: WIDTH / 2, y: 96, width: 216, height: 216, ...middle }),
      image('res/ui/pnl_szz/face3.png', { x: WIDTH / 2, y: 96, width: 140, height: 140, ...middle }),
      image(icon('heart'), { x: 84, y: 52, width: 54, height: 54, rotation: -14, ...middle }),
      image(icon('heart'), { x: WIDTH - 84, y: 108, width: 64, height: 64, rotation: 12, ...middle }),
    ]),
    label('为你点亮的心心越多，排名越靠前。', 'body', WIDTH, { wordWrap: true, height: 72 }),
    okOrShare('好的'),
  ],
});

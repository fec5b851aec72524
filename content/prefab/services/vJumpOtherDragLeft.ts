/** The strip hangs below the point to which it is added. Code changes the height of its frame and of its window. */
import { box, group, image } from '../../kit';

export default group({}, [
  group({ name: 'leftNode' }, [
    image('res/ui/pnl_chn/more_game_banner_bg.png', { name: 'imageBanner', width: 101, height: 400 }),
    box({ name: 'scroll2', x: 10, y: 11, width: 90, height: 420, scale: 0.9 }),
  ]),
]);

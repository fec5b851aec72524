/** Code sets the picture of the channel, and shows the icons that belong to it. */
import { FIND_SIZE, iconPlace } from '../../art/services/findSteps';
import { box, dialog, image, sprite } from '../../kit';

/** The step of the picture to which each of the six icons belongs. */
const STEPS_OF_ICONS = [2, 1, 2, 0, 1, 2];

const icons = STEPS_OF_ICONS.map((step, index) =>
  image('res/ui/pnl_chn/game_icon.png', { name: `spriteIcon${index + 1}`, ...iconPlace(step) }),
);

export default dialog({
  title: '怎样找到我',
  width: 500,
  close: 'buttonClose',
  body: [
    box({ name: 'other', ...FIND_SIZE }, [
      sprite(FIND_SIZE.width, FIND_SIZE.height, { name: 'otherSprite' }),
      ...icons,
    ]),
  ],
});

/** The tutorial over the game: masks, fingers and the fairy's bubble. Its class places all of them on the canvas. */
import { box, button, finger, group, image, kit, label, middle, root, screen, tappable } from '../../kit';

const picture = (name: string) => `res/ui/pnl_guide/${name}.png`;
const whole = { width: screen.width, height: screen.height };
const shade = (name: string) => image(picture('shade'), { name, mouseEnabled: true });

const width = 548;
const height = 128;

/** It is above its place, so that the script's target is visible below it. The fairy leans over its left end. */
const bubble = box({ name: 'msgPnl', width, height, ...middle, y: -46 }, [
  image(picture('bubble'), { x: 60, width: width - 60, height }),
  image(picture('fairy'), { name: 'headSprite', ...middle, x: 76, y: 54 }),
  label('小仙子', 'caption', 120, { name: 'nameLabel', ...middle, x: 76, y: 118 }),
  label('', 'body', 372, {
    name: 'msgLabel',
    fontSize: 24,
    ...middle,
    x: 348,
    y: height / 2,
    height: height - 16,
    align: 'left',
    wordWrap: true,
  }),
  group({ name: 'continueSprite', x: width - 72, y: height - 30 }),
]);

export default root([
  box({ name: 'blockNode', ...whole }),
  tappable(image(kit('dusk'), { name: 'msgMask', ...whole })),
  group({ name: 'maskNode' }, [
    shade('leftNode'),
    shade('rightNode'),
    shade('topNode'),
    shade('bottomNode'),
    tappable(image(picture('hole'), { name: 'centerNode' })),
  ]),
  group({ name: 'anchorCenter' }, [group({ name: 'msgNode' }, [bubble])]),
  group({ name: 'fingerNode' }, [group({ name: 'fingerAnimNode' })]),
  finger('moveFinger'),
  button('跳过', { name: 'btnJump', tone: 'lilac', size: 'small', alpha: 0.4 }),
]);

/**
 * The doll poses in front of a soft light; the card's frame is over her, and the poses and the frames to choose from
 * are below.
 */
import {
  backButton,
  backdrop,
  box,
  button,
  group,
  icon,
  image,
  label,
  list,
  middle,
  pictureBox,
  root,
  sheet,
  sizeOf,
} from '../../kit';
import choiceItem from '../../prefab/festivals/makeGreetingCardItem';

const CELL = sizeOf(choiceItem);
const LIST = { width: 560, height: 304 };
/** The card shows the doll from her crown to her shoes. */
const CARD = { width: 470, height: 600, y: -92 };
const title = (name: string, file: string) => image(`res/ui/pnl_greeting_card/${file}.png`, { name, ...middle, y: 66 });

export default root([
  backdrop('res/ui/bg/suit_bg.jpg', { name: 'bg' }),
  group({ name: 'boxBg', centerX: 0, centerY: 0 }, [image('res/ui/pnl_contract/podium.png', { ...middle, y: 118 })]),
  group({ centerX: 0, centerY: 0 }, [
    pictureBox(CARD.width, CARD.height, { name: 'spriteFrame', ...middle, y: CARD.y }),
  ]),
  group({ centerX: 0, top: 0 }, [title('spriteChooseAnim', 'pose'), title('spriteChooseFrame', 'frame')]),
  group({ centerX: 0, bottom: 0 }, [
    box({ ...LIST, centerX: 0, bottom: 0 }, [
      sheet(LIST.height),
      list('scrollView', LIST.width - 36, {
        y: 26,
        cell: CELL,
        vertical: false,
        isSpread: true,
      }),
    ]),
    // A choice brings the button, which covers this text.
    image(icon('heart'), { ...middle, x: -176, y: -58, width: 64, height: 64, rotation: -12 }),
    label('挑一个吧！', 'name', 200, { x: -100, y: -76, height: 40 }),
    image(icon('camera'), { ...middle, x: 176, y: -58, width: 70, height: 70, rotation: 10 }),
    button('下一步', { name: 'buttonNext', size: 'large', width: 240, y: -56 }),
  ]),
  backButton(),
]);

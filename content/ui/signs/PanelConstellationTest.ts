/** The start of a star sign's show: what the sign says to the player, and two ways to pay. */
import {
  backButton,
  backdrop,
  box,
  button,
  group,
  label,
  middle,
  middleRow,
  panel,
  pictureBox,
  priced,
  rays,
  ribbon,
  root,
  sprite,
} from '../../kit';

const ICON = 290;
const WORDS = { width: 520, height: 236 };

export default root([
  box({ name: 'mask', width: 1, height: 1 }),
  backdrop('res/ui/bg/stars_bg.jpg', { name: 'bg', ...middle }),
  group({ centerX: 0, centerY: 0 }, [
    rays({ y: -210, width: 720, height: 720, alpha: 0.6 }),
    sprite(ICON, ICON, { name: 'spriteOverIcon', x: -ICON / 2, y: -210 - ICON / 2 }),
    panel('dialog_lilac', { ...WORDS, centerX: 0, y: -10 }, [
      label('', 'name', WORDS.width - 60, { name: 'labelDescName', x: 30, y: 34, height: 44, fontSize: 30 }),
      label('', 'body', WORDS.width - 76, { name: 'labelDesc', x: 38, y: 84, height: 124, wordWrap: true }),
    ]),
    middleRow({ name: 'btnLayout', gap: 24, y: 276 }, [
      priced('开始祈福', 100, { name: 'buttonStart', size: 'large', width: 230 }),
      button('免费祈福', { name: 'buttonStartAd', size: 'large', width: 230, flag: true }),
    ]),
  ]),
  ribbon('', { textName: 'labelName', width: 320, top: 30 }),
  backButton(),
  group({ right: 0, top: 0 }, [pictureBox(90, 90, { name: 'gameIcon', ...middle, x: -56, y: 70 })]),
]);

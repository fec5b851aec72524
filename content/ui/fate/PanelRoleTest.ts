/**
 * The fate test. Code puts the tree and its fairy into `spriteRole`, and lets the drops fly from the bottles into the
 * ball.
 */
import { bottlePicture, qualities } from '../../fate/qualities';
import {
  backButton,
  backdrop,
  box,
  button,
  called,
  feature,
  group,
  hidden,
  image,
  label,
  middle,
  middleRow,
  panel,
  pictureBox,
  pressable,
  priced,
  progress,
  root,
  sprite,
  type ViewNode,
} from '../../kit';

/** The feet of the fairy are this far below the middle of the ball, which is 50 above this node's place. */
const FLOOR = 95;
const BOARD = { width: 530, height: 156, y: -394 };
const BAR = { width: 360, height: 34 };
const GAP = 106;
/** The bottles are in a curve around the tree. */
const BOW = [0, 16, 22, 16, 0];

const bottle = ({ name }: (typeof qualities)[number], place: number): ViewNode =>
  pressable(
    box({ name: `button${place + 1}`, width: 104, height: 160, x: (place - 2) * GAP, y: -120 + BOW[place]! }, [
      called('bottle', image(bottlePicture(place), { ...middle, x: 52, y: 72 })),
      label(name, 'caption', 100, { x: 2, y: 134, height: 28, fontSize: 23 }),
    ]),
    1.06,
  );

export default root([
  backdrop('res/ui/bg/fate_bg.jpg'),
  group({ centerX: 0, centerY: -150 }, [
    group({ name: 'nodeParticle1' }),
    box({ name: 'spriteRole', width: 1, height: 1, anchorY: -FLOOR, y: 50 }),
    image('res/ui/pnl_role_test/glass.png', { name: 'spriteGlass', ...middle }),
    group({ name: 'nodeParticle2' }),
  ]),
  group({ centerX: 0, bottom: 0 }, [
    // The board at the foot of the tree. When the ball is full, the buttons for the answer replace the text.
    panel('dialog_lilac', { ...BOARD, centerX: 0 }),
    label('放入心中的性格，看看谁是最适合你的她？', 'name', BOARD.width - 40, {
      name: 'needFill',
      x: 20 - BOARD.width / 2,
      y: BOARD.y + 34,
      height: 50,
      fontSize: 23,
    }),
    progress(BAR.width, 'pink', {
      name: 'barMaskProgress',
      countName: 'labelProgress',
      height: BAR.height,
      x: -BAR.width / 2,
      y: BOARD.y + 102,
    }),
    group({ name: 'nodeProgress', y: BOARD.y + 102 + BAR.height / 2 }),
    hidden(
      middleRow({ name: 'layout', gap: 24, y: BOARD.y + 14 }, [
        priced('查看结果', 100, { name: 'buttonBuy', size: 'large', width: 226 }),
        button('免费查看', { name: 'buttonAdv', size: 'large', width: 226, flag: true }),
      ]),
    ),
    ...qualities.map(bottle),
  ]),
  backButton(),
  group({ right: 0, top: 0 }, [
    hidden(
      pressable(
        box({ name: 'buttonRoleTestAnswer', width: 84, height: 84, x: -56, y: 70 }, [
          sprite(84, 84, { name: 'spriteAnswerHead' }),
        ]),
      ),
    ),
    hidden(feature('suit', '套装', { name: 'buttonSuitReward', x: -56, y: 170 })),
    hidden(feature('find', '彩蛋', { name: 'buttonColorEggMianJu', x: -56, y: 270 })),
    pictureBox(90, 90, { name: 'gameIcon', ...middle, x: -56, y: 70 }),
  ]),
]);

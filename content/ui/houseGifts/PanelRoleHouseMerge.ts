/** The merging machine: choosing two materials, waiting, and the new toy. */
import {
  box,
  button,
  group,
  hidden,
  image,
  kit,
  label,
  list,
  middle,
  middleRow,
  panel,
  paper,
  pictureBox,
  pressable,
  progress,
  rays,
  ribbon,
  sizeOf,
  swinging,
  type ViewNode,
} from '../../kit';
import materialItem from '../../prefab/houseGifts/RoleHouseMergeItem';

const WIDTH = 530;
const CENTRE = WIDTH / 2;
/**
 * The paper and its three steps share this size, so a place means the same in each step.
 */
const all = { width: WIDTH, height: 780 };

const MACHINE = 'res/ui/pnl_house_gifts/machine.png';

/**
 * The number ends the names of all three nodes, which keeps the two slots apart. The material's
 * picture comes after the plus sign and therefore lies over it.
 */
const slot = (number: number, x: number): ViewNode =>
  pressable(
    panel('card_gold', { name: `buttonMaterial${number}`, width: 124, height: 124, x, y: 176 }, [
      image(kit('add'), { name: `spriteAdd${number}`, x: 36, y: 34, width: 52, height: 52 }),
      pictureBox(100, 100, { name: `spriteIcon${number}`, x: 12, y: 11 }),
    ]),
  );

/**
 * The list keeps 13 from the edges of the well: it starts at 28 + 13 = 41 and 400 + 13 = 413, and
 * its height is 258 - 2 * 13 = 232. Change both together.
 */
const choosing = box({ name: 'nodeMaterials', ...all }, [
  ribbon('放入用于合成的材料', { y: -30 }),
  image(MACHINE, { ...middle, x: CENTRE, y: 252 }),
  slot(1, 92),
  slot(2, WIDTH - 92),
  panel('well', { width: 474, height: 258, x: 28, y: 400 }),
  list('listMaterial', 232, { cell: sizeOf(materialItem), columns: 4, x: 41, y: 413 }),
  button('选好了', { name: 'buttonMerge', width: 220, x: CENTRE, y: 712 }),
]);

/**
 * Only the height swings, up to 1.06. The machine is 38 lower here than while choosing, below the
 * sparks.
 */
const trembling = swinging(image(MACHINE, { ...middle, x: CENTRE, y: 290 }), 0.5, 'scaleY', 1.06);
/**
 * Both buttons fit side by side: 210 + 22 + 228 = 460 of the 530.
 */
const merging = hidden(
  box({ name: 'nodeMerging', ...all }, [
    ribbon('合成中……', { y: -30, width: 280 }),
    image('res/ui/pnl_house_gifts/sparks.png', { ...middle, x: CENTRE, y: 110 }),
    trembling,
    label('00:00:00', 'name', 240, { name: 'labelTime', x: CENTRE - 120, y: 462, fontSize: 34 }),
    progress(400, 'pink', { name: 'barMaskTime', x: CENTRE - 200, y: 520, height: 36 }),
    middleRow({ name: 'layoutFinish', gap: 22, x: CENTRE, y: 610 }, [
      button('继续等待', { name: 'buttonCancel', tone: 'lilac', width: 210 }),
      button('立即完成', { name: 'buttonFinishAd', sign: 'video', width: 228 }),
    ]),
  ]),
);

/**
 * The rays and the toy are in one node, so moving or scaling it takes both along.
 */
const done = hidden(
  box({ name: 'nodeFinished', ...all }, [
    group({ name: 'nodePart', x: CENTRE, y: 330 }, [
      rays({ name: 'imageLight', width: 460, height: 460 }),
      pictureBox(250, 250, { name: 'spritePart', ...middle }),
    ]),
    button('确 定', { name: 'buttonSure', width: 220, x: CENTRE, y: 650 }),
  ]),
);

/**
 * The steps lie on top of each other and only the first starts visible, so a change of step has to
 * hide one and show the next. The close button belongs to the paper and serves all three.
 */
export default paper({ ...all, close: 'buttonClose' }, [choosing, merging, done]);

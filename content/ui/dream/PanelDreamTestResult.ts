/**
 * The character at the end of a dream, in a lotus of ice: first a shadow with two ways to pay, then the character
 * herself and her words.
 */
import {
  backButton,
  backdrop,
  button,
  group,
  hidden,
  image,
  label,
  middleRow,
  palette,
  panel,
  plate,
  priced,
  rays,
  ribbon,
  root,
  row,
  sprite,
} from '../../kit';

const picture = (name: string) => `res/ui/pnl_dream_test/${name}.png`;
/**
 * The shadow and the character share this size, so she takes exactly the shadow's place.
 */
const FIGURE = { width: 366, height: 524 };
/** Where the character's feet are. */
const FLOOR = 186;
/**
 * The panel starts at y 190, just 4 below `FLOOR`, so a lower floor would push the feet into the
 * words.
 */
const WORDS = { width: 500, height: 196, y: 190 };
/**
 * Centres the figure and puts its lower edge on the floor: x -183, y 186 - 524 = -338.
 */
const standing = { x: -FIGURE.width / 2, y: FLOOR - FIGURE.height };
/**
 * The lotus starts 128 above the floor, at y 58. It is listed after the figure and so covers her
 * feet.
 */
const lotus = { x: -220, y: FLOOR - 128 };

/**
 * `boxBefore` is visible at first and `boxResult` hidden; they overlap, so code has to swap them
 * rather than show both. Within the result, `buttonOk` and `buttonGetReward` share y 438, and the
 * two lotus pictures share one place, so the later of each pair covers the earlier while both are
 * visible. The line in `layoutText` takes 304 + 6 + 130 = 440 from x 44 and ends at 484, inside
 * the panel's 500.
 */
export default root([
  backdrop('res/ui/bg/dream_bg.jpg'),
  group({ name: 'nodeParticle', centerX: 0, centerY: 0 }),
  group({ centerX: 0, centerY: 0 }, [
    rays({ y: -90, width: 760, height: 760, alpha: 0.6 }),
    group({ name: 'boxBefore' }, [
      group({ name: 'spriteTitle' }, [
        ribbon('看看祈福出的守护仙子是谁？', { textName: 'labelTitle', width: 520, y: -440 }),
      ]),
      image(picture('shadow'), { name: 'spriteShadow', ...standing, ...FIGURE }),
      image(picture('lotus'), lotus),
      group({ name: 'spriteUnlock' }, [
        middleRow({ gap: 24, y: 268 }, [
          priced('查看结果', 150, { name: 'buttonBuyUnlock', size: 'large', width: 230 }),
          button('免费查看', { name: 'buttonAdvUnlock', size: 'large', width: 230, flag: true }),
        ]),
      ]),
    ]),
    hidden(
      group({ name: 'boxResult' }, [
        ribbon('', { textName: 'labelTitleRoleName', width: 420, y: -440 }),
        sprite(FIGURE.width, FIGURE.height, { name: 'imageRole', ...standing }),
        image(picture('lotus'), { name: 'spriteDesc1', ...lotus }),
        image(picture('lotus_rose'), { name: 'spriteDesc2', ...lotus }),
        group({ name: 'nodeBubble', x: 96, y: -350 }, [
          plate('card', '快收下守护\n礼物吧！', 176, 92, { textName: 'labelTip', fontSize: 22, wordWrap: true }),
        ]),
        panel('dialog', { ...WORDS, centerX: 0 }, [
          row({ name: 'layoutText', gap: 6, live: true, x: 44, y: 28 }, [
            label('在冰莲花中，你的守护仙子是', 'body', 304, { height: 36, align: 'left' }),
            label('', 'name', 130, {
              name: 'labelRoleName',
              height: 36,
              fontSize: 25,
              color: palette.berry,
              align: 'left',
            }),
          ]),
          group({ name: 'spriteRightText', x: 44, y: 74 }),
        ]),
        button('好的', { name: 'buttonOk', size: 'large', width: 230, y: 438 }),
        button('领取礼物', { name: 'buttonGetReward', size: 'large', width: 250, y: 438 }),
      ]),
    ),
  ]),
  backButton({ y: 52 }),
]);

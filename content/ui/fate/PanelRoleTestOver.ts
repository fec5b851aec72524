/** The result of the fate test. Before it, the character may change into a new suit: then only the background stays. */
import {
  backButton,
  backdrop,
  button,
  group,
  hidden,
  label,
  middleRow,
  panel,
  plate,
  rays,
  ribbon,
  root,
  sprite,
} from '../../kit';

/**
 * Lays out the character with her name, her description and a row of buttons over the fate
 * background. These parts are all in `nodeAll`, so hiding that one node clears them at once. The
 * two effect nodes are outside it, one behind and one in front, and stay usable meanwhile, as does
 * the back button.
 */
const FIGURE = { width: 366, height: 524 };
/** Code places the picture from here; most are at 50, 190. */
const CORNER = { x: -50 - FIGURE.width / 2, y: -582 };
/**
 * The text inside is inset by 30 at both sides and gets 132 - 36 = 96 of the height.
 */
const WORDS = { width: 516, height: 132 };

/**
 * A picture placed at 50, 190 starts at -233 + 50 = -183, so a figure 366 wide is centred on the
 * screen. Of the buttons in the row only the one for another round is visible at first; other code
 * reveals those that apply.
 */
export default root([
  backdrop('res/ui/bg/fate_bg.jpg'),
  group({ name: 'pointEffectBg', centerX: 0, centerY: 0 }),
  group({ name: 'nodeAll', centerX: 0, centerY: 0 }, [
    rays({ y: -130, width: 760, height: 760, alpha: 0.7 }),
    group({ name: 'nodeParticle', y: -110 }),
    group(CORNER, [sprite(FIGURE.width, FIGURE.height, { name: 'spriteRole' })]),
    ribbon('你最适合的角色是：', { textName: 'labelTips', width: 420, y: -486 }),
    plate('card_pink', '', 290, 60, { x: -145, y: 128, textName: 'labelName', fontSize: 32 }),
    panel('dialog', { ...WORDS, centerX: 0, y: 178 }, [
      label('', 'body', WORDS.width - 60, {
        name: 'labelDesc',
        x: 30,
        y: 22,
        height: WORDS.height - 36,
        fontSize: 23,
        wordWrap: true,
      }),
    ]),
    middleRow({ name: 'layout', gap: 24, y: 340 }, [
      button('再玩一次', { name: 'buttonOk', tone: 'lilac', size: 'large', width: 220 }),
      hidden(button('缔结契约', { name: 'buttonContract', textName: 'labelContract', size: 'large', width: 230 })),
      hidden(button('契约升级', { name: 'buttonUpFire', size: 'large', width: 230 })),
      hidden(button('契约升级', { name: 'buttonUpWater', size: 'large', width: 230 })),
      hidden(button('召唤坐骑', { name: 'buttonPetCall', size: 'large', width: 230 })),
    ]),
    hidden(button('好的', { name: 'buttonCollectOk', size: 'large', width: 230, y: 382 })),
  ]),
  group({ name: 'nodeEffect', centerX: 0, centerY: 0 }),
  backButton(),
]);

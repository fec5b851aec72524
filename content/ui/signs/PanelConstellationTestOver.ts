/**
 * The show of the star signs. The guardian stands behind these nodes. Below her is the card that leads from one act to
 * the next, or the buttons of the act; code places the bubble, the dress and its light around the middle of the screen.
 */
import {
  atEdge,
  backButton,
  backdrop,
  box,
  button,
  called,
  group,
  hidden,
  image,
  label,
  middle,
  middleRow,
  otherGamesPlace,
  panel,
  pictureBox,
  plate,
  progress,
  ribbon,
  root,
  sprite,
  type ViewNode,
} from '../../kit';

const picture = (name: string) => `res/ui/pnl_constellation/${name}.png`;
const CARD = { width: 540, height: 250 };
const SLOT = { width: 116, height: 136 };
/** Code writes the coloured words around x 220. */
const DESC = { middle: 220, width: 540, height: 116 };

/** What the sign brings: the picture is visible when code has loaded it. */
const slot = (words: string, frame: 'card_pink' | 'card_sky' | 'card_gold', x: number): ViewNode =>
  panel(frame, { ...SLOT, x }, [
    called('hint', label('?', 'name', SLOT.width, { y: 14, height: 70, fontSize: 44, alpha: 0.5 })),
    called('icon', sprite(92, 92, { x: 12, y: 6 })),
    called('name', label(words, 'name', SLOT.width - 10, { x: 5, y: 98, height: 30, fontSize: 18 })),
  ]);

/** The only button of an act. */
const start = (holder: string, words: string, name: string) =>
  hidden(group({ name: holder, y: -74 }, [button(words, { name, size: 'large', width: 240 })]));

export default root([
  backdrop('res/ui/bg/stars_bg.jpg', { name: 'bg', ...middle }),
  group({ name: 'centerNode', centerX: 0, centerY: 0 }, [
    group({ name: 'nodeNpc' }, [group({ name: 'spriteNpc' }), group({ name: 'nodeNpcEffect' })]),
    group({ x: -288, y: -512 }, [
      box({ name: 'nodeBubble', width: 204, height: 148, anchorY: 1 }, [
        image(picture('bubble'), { name: 'spriteBubble', x: 102, y: 14, width: 204, height: 134, anchorX: 0.5 }),
      ]),
    ]),
    pictureBox(150, 150, { name: 'spritePartIcon', ...middle }),
    group({ name: 'spriteEffcet' }),
  ]),
  group({ centerX: 0, bottom: 0 }, [
    hidden(
      box({ name: 'spriteDescBg', width: 2 * DESC.middle, height: DESC.height, x: -DESC.middle, y: -250 }, [
        panel('dialog_lilac', { width: DESC.width, height: DESC.height, x: DESC.middle - DESC.width / 2 }),
        hidden(
          label('', 'name', DESC.width - 40, {
            name: 'labelTestCurDesc',
            x: DESC.middle - DESC.width / 2 + 20,
            y: 24,
            height: 66,
            fontSize: 23,
            wordWrap: true,
          }),
        ),
      ]),
    ),
    start('spriteOpenBox', '打开礼盒', 'buttonStart'),
    start('spriteStartDance', '开始跳舞', 'buttonStartDance'),
    hidden(
      middleRow({ name: 'spriteStartSuits', gap: 24, y: -116 }, [
        button('不穿了', { name: 'buttonStartSuit', tone: 'lilac', size: 'large', width: 200 }),
        button('穿上它', { name: 'buttonStartSuitAd', size: 'large', width: 230, flag: true }),
      ]),
    ),
    hidden(
      group({ name: 'spriteTestEnd', y: -116 }, [
        middleRow({ name: 'btnTestEndLayout' }, [
          button('再祈福一次', { name: 'buttonPlayAgin', size: 'large', width: 250 }),
        ]),
      ]),
    ),
    hidden(
      panel('dialog', { name: 'spriteNext', ...CARD, x: -CARD.width / 2, y: -CARD.height - 14 }, [
        sprite(76, 76, { name: 'spriteNextContellIcon', x: 26, y: 14 }),
        label('', 'name', 130, {
          name: 'labelNextConstellName',
          x: 106,
          y: 20,
          height: 34,
          fontSize: 25,
          align: 'left',
        }),
        label('', 'note', 130, { name: 'labelNextAge', x: 106, y: 54, fontSize: 20, align: 'left' }),
        box({ name: 'imageNext', width: 372, height: SLOT.height, x: 22, y: 96 }, [
          slot('守护仙子', 'card_pink', 0),
          slot('幸运服装', 'card_sky', 124),
          slot('专属舞蹈', 'card_gold', 248),
        ]),
        button('继 续', { name: 'buttonNext', width: 128, x: 460, y: 164 }),
      ]),
    ),
  ]),
  atEdge('topCenterNode', { centerX: 0, top: 0 }, [ribbon('', { textName: 'labelRoleName', width: 300, y: 30 })]),
  backButton({ slider: 'topLeftNode' }),
  atEdge('topRightNode', { right: 0, top: 0 }, [
    group({ name: 'spriteRoleTestPre' }, [
      sprite(84, 84, { name: 'spriteRoleTest', x: -100, y: 18 }),
      plate('pill', '', 124, 34, { x: -132, y: 100, textName: 'labelTestName', fontSize: 17 }),
    ]),
    hidden(group({ name: 'spriteRole' }, [sprite(60, 60, { name: 'spriteHead', x: -100, y: 150 })])),
    box({ name: 'nodeProgress', width: 120, height: 34, x: -128, y: 146 }, [
      progress(104, 'pink', { name: 'barMaskProgress', x: 16, y: 2 }),
      image(picture('chip'), { name: 'spriteRoleFragment', width: 42, height: 42, x: -8, y: -4 }),
      group({ name: 'spriteRoleFragmentPoint', x: 13, y: 17 }),
      middleRow({ name: 'layoutProgress', gap: 0, x: 72, y: 2 }, [
        label('0', 'buttonSmall', 16, { name: 'labelProgressLeft', height: 28, fontSize: 18 }),
        label('/1', 'buttonSmall', 24, { name: 'labelProgressRight', height: 28 }),
      ]),
    ]),
  ]),
  otherGamesPlace({ left: 0, centerY: -150 }),
]);

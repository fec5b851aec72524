/** The hall of the tests: three balls, and the fairy who asks the player to choose. Code moves all of them in. */
import {
  atEdge,
  backButton,
  backdrop,
  box,
  feature,
  gridAdPlace,
  group,
  image,
  label,
  middle,
  otherGamesPlace,
  plate,
  ribbon,
  root,
  type ViewNode,
} from '../../kit';

/**
 * Arranges three balls around the middle of the screen, one above and two below, with the fairy
 * and her bubble at the lower edge. One helper turns a short description of each test into a named
 * node, so the three share their layout and differ only in data. The named nodes are the handles
 * for the code that moves them or adds to them.
 */
const picture = (name: string) => `res/ui/pnl_role_test/${name}.png`;
const CARD = { width: 250, height: 66 };

interface Test {
  readonly name: string;
  readonly orb: string;
  readonly words: string;
  /**
   * Node name of an empty group at half the card's width, drawn over the ball, to which other code
   * can attach things.
   */
  readonly anchor: string;
  /**
   * Place of the ball's middle, counted from the middle of the group. With cards 250 wide, -140
   * and 140 leave a gap of 30 between the lower two.
   */
  readonly x: number;
  readonly y: number;
  /**
   * Drawn last, over the ball and its words. Their places count from the node's upper left corner,
   * not from its middle.
   */
  readonly more?: readonly ViewNode[];
}
/** A ball on its cushion, with the question that it answers. Its middle is the node's origin. */
const test = ({ name, orb, words, anchor, x, y, more = [] }: Test): ViewNode =>
  box({ name, width: CARD.width, height: 300, ...middle, x, y }, [
    image(picture(orb), { x: 9, y: -6 }),
    plate('card', words, CARD.width, CARD.height + 14, { y: 232, fontSize: 21, wordWrap: true }),
    group({ name: anchor, x: CARD.width / 2, y: 106 }),
    ...more,
  ]);

/**
 * Sits at the upper right of the dream ball: it starts 28 above the node and ends at 132 + 122 =
 * 254, just past the card's 250.
 */
const rabbitTip = plate('card_gold', '送柚眠兔！', 122, 44, { name: 'nodeRabbitTip', x: 132, y: -28, fontSize: 19 });

/**
 * The scale of 0.8 belongs to the group around `nodeNpc`, so code can move or scale that node
 * without losing the reduction. The bubble's picture and words share one named group and therefore
 * move together.
 */
export default root([
  backdrop('res/ui/bg/fate_bg.jpg'),
  group({ centerX: 0, centerY: -14 }, [
    test({
      name: 'nodeRoleTest',
      orb: 'orb_fate',
      words: '选择性格，看看\n谁最适合你！',
      anchor: 'nodeParticle1',
      x: 0,
      y: -230,
    }),
    test({
      name: 'nodeConstellationTest',
      orb: 'orb_stars',
      words: '十二星座的\n幸运角色是谁呢？',
      anchor: 'nodeParticle2',
      x: -140,
      y: 96,
    }),
    test({
      name: 'nodeDreamTest',
      orb: 'orb_dream',
      words: '你会收集到\n哪位仙子的情感呢？',
      anchor: 'nodeParticle3',
      x: 140,
      y: 96,
      more: [rabbitTip],
    }),
  ]),
  group({ centerX: 0, bottom: 0 }, [
    // The fairy arrives in her full size.
    group({ x: -186, y: -20, scale: 0.8 }, [group({ name: 'nodeNpc' })]),
    group({ name: 'nodeBubble', x: -100, y: -134 }, [
      image(picture('bubble'), { y: -70 }),
      label('你会收集到\n哪位仙子的\n情感呢？', 'name', 210, {
        x: 28,
        y: -62,
        height: 104,
        fontSize: 22,
        wordWrap: true,
      }),
    ]),
  ]),
  group({ right: 0, bottom: 0 }, [
    feature('role', '缘分名册', { name: 'buttonRoleTestPre', size: 82, x: -66, y: -76 }),
  ]),
  atEdge('topCenterNode', { centerX: 0, top: 0 }, [ribbon('心灵测试', { width: 330, y: 30 })]),
  backButton({ slider: 'topLeftNode' }),
  gridAdPlace({ left: 0, centerY: -270 }),
  otherGamesPlace({ left: 0, centerY: -380 }),
]);

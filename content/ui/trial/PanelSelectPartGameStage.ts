/** The trial. The doll stands between two cards; code slides them, the tips and the bubble in and out. */
import {
  adFlag,
  backButton,
  backdrop,
  button,
  group,
  hidden,
  icon,
  image,
  label,
  middle,
  middleRow,
  panel,
  plate,
  pressable,
  progress,
  rays,
  ribbon,
  root,
  screen,
  sprite,
  type ViewNode,
} from '../../kit';
import { badgePicture, titles } from '../../trial/cards';

const picture = (name: string) => `res/ui/pnl_select_part_game/${name}.png`;
/**
 * The size of one choice. The x and y of the pieces in it are measured from its top left corner.
 */
const CARD = { width: 196, height: 290 };
/**
 * One of the two answers. The number is part of every name inside, so the two sides differ in
 * nothing but number, frame and x. The icon and both labels start empty. The words at the foot
 * take up y 242 to 274, and the row with the ad flag begins at 240 in the same strip, which is why
 * that row starts hidden.
 */
const choice = (number: 1 | 2, frame: 'card_pink' | 'card_sky', x: number): ViewNode =>
  group({ name: `nodeInfo${number}`, x, y: 20 }, [
    pressable(
      panel(frame, { name: `buttonInfo${number}`, ...CARD }, [
        sprite(160, 160, { name: `spriteIcon${number}`, x: 18, y: 14 }),
        label('', 'name', CARD.width - 12, { name: `labelName${number}`, x: 6, y: 178, height: 36, fontSize: 22 }),
        label('', 'note', CARD.width - 12, { name: `labelSource${number}`, x: 6, y: 212, height: 24 }),
        group({ name: `nodeText${number}`, x: CARD.width / 2, y: 258 }, [
          label('选 这 个', 'note', 150, { x: -75, y: -16, height: 32, fontSize: 22 }),
        ]),
        hidden(
          middleRow({ name: `nodeAd${number}`, x: CARD.width / 2, y: 240, gap: 4 }, [
            adFlag(36),
            label('试用', 'name', 56, { height: 36, fontSize: 23 }),
          ]),
        ),
      ]),
      1.06,
    ),
  ]);

/** A box that pops up below the doll's face. */
const BOX = { width: 480 };
/**
 * The box starts hidden, and its middle is 200 below the origin of its group, whatever its height:
 * one of 316 reaches from 42 to 358. The pieces are measured from the top left corner of the box,
 * so a new height moves them all on the screen.
 */
const card = (name: string, height: number, pieces: readonly ViewNode[]): ViewNode =>
  hidden(group({ name, y: 200 }, [panel('dialog', { ...BOX, height, centerX: 0, centerY: 0 }, pieces)]));
/**
 * The x of the middle as the pieces of a box see it, 240 from its left edge.
 */
const MIDDLE = BOX.width / 2;
/**
 * A line of text with a margin of 30 on both sides.
 */
const words = (text: string, y: number) => label(text, 'body', BOX.width - 60, { x: 30, y, height: 40, fontSize: 27 });
/**
 * The picture, the words and the note for one outcome. The group has no place of its own, so the
 * risen and the fallen title lie on the same spot of one box. Neither starts hidden, so one of
 * them has to be hidden before the box is shown.
 */
const feeling = (name: string, picture: string, text: string, note: string) =>
  group({ name }, [
    image(picture, { x: MIDDLE, y: 72, width: 96, height: 96, ...middle }),
    words(text, 122),
    label(note, 'note', BOX.width - 60, { x: 30, y: 160, fontSize: 21 }),
  ]);

/**
 * Each group holds on to its own edge or to the middle, so the parts keep their distance from the
 * edges on other screen shapes. The left card is measured from the left edge and the right one
 * from the right edge, each by half the design width, so extra width goes between them. The hearts
 * are 50 apart, at y 143, 193 and 243, and the second is in the middle of the pill. The badge and
 * title of level 0 are what stands there at first. The four boxes share one place and come last,
 * in front of the rest.
 */
export default root([
  backdrop('res/ui/scene/tent.jpg', { name: 'bg' }),
  backButton(),
  group({ left: 0, top: 0 }, [
    panel('pill', { width: 56, height: 166, x: 20, y: 110 }),
    ...[0, 1, 2].map((index) =>
      image(icon('heart'), { name: `heart${index + 1}`, width: 44, height: 44, x: 48, y: 143 + index * 50, ...middle }),
    ),
  ]),
  group({ name: 'nodeLevel', right: 68, top: 72 }, [
    image(badgePicture(0), { name: 'imageLevel', width: 112, height: 112, ...middle }),
    plate('pill', titles[0]!.name, 128, 34, { x: -64, y: 48, textName: 'labelLevel', style: 'note' }),
  ]),
  group({ centerX: 0, top: 0 }, [
    group({ name: 'nodeBubble', x: -10, y: 78 }, [
      image(picture('bubble'), { width: 342, height: 142, x: -171, y: -66 }),
      label('', 'body', 312, { name: 'labelQuestion', x: -156, y: -60, height: 104, wordWrap: true }),
    ]),
    // The distance to the next key. Nothing shows it.
    hidden(
      group({ name: 'nodeHead', y: 300 }, [
        label('', 'note', 200, { name: 'labelHead', x: -100, y: -34, height: 28 }),
        progress(200, 'gold', { name: 'barMaskHead', countName: 'labelProgressHead', x: -100 }),
      ]),
    ),
  ]),
  // On a tablet, the cards are farther apart and leave the doll more room.
  group({ left: screen.width / 2, centerY: 0 }, [choice(1, 'card_pink', -170)]),
  group({ right: screen.width / 2, centerY: 0 }, [choice(2, 'card_sky', 170)]),
  group({ centerX: 0, bottom: 0 }, [
    group({ name: 'nodeTips', y: -235 }, [
      panel('dialog_lilac', { width: 500, height: 132, x: -250 }, [
        image(picture('ball'), { x: 16, y: 32, width: 66, height: 66 }),
        label('需要帮助吗？心愿牌可以\n告诉你答案哦！', 'note', 232, {
          x: 84,
          y: 28,
          height: 76,
          fontSize: 20,
          wordWrap: true,
        }),
        button('帮我选', { name: 'buttonTipsAd', sign: 'video', width: 158, x: 408, y: 66 }),
      ]),
    ]),
  ]),
  group({ centerX: 0, centerY: 0 }, [
    card('nodeLevelChange', 316, [
      feeling('nodeLevelUp', picture('up'), '选对啦！', '称号升了一级，真厉害！'),
      feeling('nodeLevelDown', picture('down'), '差一点点！', '称号降了一级，再试试看！'),
      button('继续试炼', { name: 'buttonContinue', size: 'large', width: 250, x: MIDDLE, y: 246 }),
    ]),
    card('nodePartReward', 350, [
      ribbon('额外奖励', { width: 300, y: -32 }),
      rays({ x: MIDDLE, y: 144, width: 230, height: 230 }),
      sprite(170, 170, { name: 'spritePartReward', x: MIDDLE - 85, y: 60 }),
      middleRow({ name: 'layoutPartReward', x: MIDDLE, y: 250, gap: 18 }, [
        button('放 弃', { name: 'buttonGiveUp', tone: 'lilac', width: 170 }),
        button('免费领取', { name: 'buttonPartRewardAd', sign: 'video', width: 228 }),
      ]),
    ]),
    card('nodeStageSuc', 320, [
      ribbon('试炼成功', { tone: 'gold', width: 300, y: -32 }),
      rays({ x: MIDDLE, y: 130, width: 210, height: 210 }),
      image(picture('prize'), { x: MIDDLE, y: 130, ...middle }),
      button('领取奖励', { name: 'buttonStageReward', size: 'large', width: 250, x: MIDDLE, y: 250 }),
    ]),
    card('nodeStageFail', 290, [
      image(picture('down'), { x: MIDDLE, y: 78, width: 104, height: 104, ...middle }),
      words('爱心用完啦', 136),
      middleRow({ x: MIDDLE, y: 192, gap: 18 }, [
        button('结束试炼', { name: 'buttonFinish', tone: 'lilac', width: 190 }),
        button('补满爱心', { name: 'buttonContinueAd', sign: 'video', width: 220 }),
      ]),
    ]),
  ]),
]);

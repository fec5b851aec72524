/** The hall of the magic ball. Its host stands between the corners, and two cards lead to new features. */
import { dancePicture, moodPicture, soloDances } from '../../dances/dances';
import {
  atEdge,
  backdrop,
  box,
  buttonFace,
  feature,
  group,
  image,
  middle,
  panel,
  plate,
  ribbon,
  root,
  roundButton,
  type ViewNode,
} from '../../kit';
import { largeFigureOf } from '../../models/wardrobe/characters';

/**
 * The same number as `ROLE` in `PanelDanceRoleGet`, so both panels show one character and should
 * change together.
 */
const HOST = 9;
const picture = (name: string) => `res/ui/pnl_dance/${name}.png`;
/**
 * The first entry of `soloDances` supplies the pictures of the pink card. An empty list would make
 * this module throw while loading, because `newest!.mood` is read at once below.
 */
const [newest] = soloDances;

interface Card {
  readonly name: string;
  /** Here code writes a line in two colours. */
  readonly text: string;
  readonly frame: 'card_pink' | 'card_sky';
  /**
   * The middle of the card, counted from the middle of the screen.
   */
  readonly x: number;
  readonly width: number;
  readonly height: number;
  /** The size of the round picture. */
  readonly round: number;
  /**
   * Pictures laid over the round frame, in units of the unscaled 188 square: one that is 130 wide
   * sits in the middle at x 29.
   */
  readonly shown: readonly ViewNode[];
}
/**
 * The picture is laid out at 188 and then scaled to `round`, so 160 gives about 0.85 and the
 * positions in `shown` need no change between cards. `y` keeps the bottom edge 14 above the edge
 * of the screen: a height of 336 gives -182. `more` comes last and lies over the rest.
 */
const card = ({ name, text, frame, x, width, height, round, shown }: Card, more: readonly ViewNode[] = []) =>
  panel(frame, { name, width, height, ...middle, x, y: -14 - height / 2 }, [
    box({ width: 188, height: 188, centerX: 0, y: 16, scale: round / 188 }, [image(picture('dance_frame')), ...shown]),
    panel('pill', { width: width - 24, height: 46, x: 12, y: round + 24 }, [
      group({ name: text, x: width / 2 - 12, y: 9 }),
    ]),
    ...more,
  ]);

/**
 * The cards leave a gap of 12: the pink one spans -270 to 34, the sky one 46 to 268.
 * `nodeNpcEffect` precedes the figure, so what is put into it appears behind her.
 */
export default root([
  backdrop('res/ui/pnl_dance/bg.jpg', middle),
  atEdge('nodeNpc', { centerX: 0, centerY: -90 }, [
    group({ name: 'nodeNpcEffect', y: 20 }),
    image(largeFigureOf(HOST), { width: 378, height: 540, x: -189, y: -286 }),
  ]),
  group({ centerX: 0, bottom: 0 }, [
    card(
      {
        name: 'buttonToDanceDraw',
        text: 'nodeDanceText',
        frame: 'card_pink',
        x: -118,
        width: 304,
        height: 336,
        round: 160,
        shown: [
          image(moodPicture(newest!.mood), { x: 10, y: 10 }),
          image(dancePicture(newest!), { x: 29, y: 29, width: 130, height: 130 }),
        ],
      },
      [buttonFace('去跳舞', { size: 'large', width: 232, x: 152, y: 278 })],
    ),
    card({
      name: 'buttonToShoe',
      text: 'nodeRoleText',
      frame: 'card_sky',
      x: 157,
      width: 222,
      height: 216,
      round: 124,
      shown: [image(moodPicture('water'), { x: 10, y: 10 }), image(picture('new_role'), { x: 10, y: 10 })],
    }),
  ]),
  atEdge('topCenterNode', { centerX: 0, top: 0 }, [ribbon('神秘舞会', { width: 300, y: 26 })]),
  atEdge('topLeftNode', { left: 0, top: 0 }, [
    roundButton('back', { name: 'buttonClose', x: 48, y: 62 }),
    feature('dance', '新舞步', { name: 'buttonDancePre', x: 56, y: 168, size: 80 }),
    plate('pill', '', 104, 34, { x: 6, y: 218, textName: 'labelNewDance', fontSize: 19 }),
    group({ name: 'gridNode', x: 56, y: 320 }),
  ]),
  atEdge('topRightNode', { right: 0, top: 0 }, [
    feature('role', '热门角色', { name: 'buttonPastRole', x: -56, y: 78, size: 80 }),
    feature('shoe', '彩 蛋', { name: 'buttonColorEgg', x: -56, y: 188, size: 80 }),
  ]),
]);

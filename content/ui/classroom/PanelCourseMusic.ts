/** The music room: the line of singers, the stage, and the info board that slides up from below. */
import {
  backButton,
  backdrop,
  box,
  button,
  digits,
  group,
  hidden,
  icon,
  image,
  kit,
  label,
  middle,
  panel,
  pictureBox,
  root,
  sprite,
} from '../../kit';
import { giftBag } from '../gifts/giftBag';
import { lessonProgress } from './lesson';

/** All of them walk from here to the middle of the stage, where they must not hide those who wait. */
const STANDS = [-206, -122, 196];
/**
 * The lower part of the board hangs in a group at half this width, so the x of its buttons counts
 * from the middle of the board, 274.
 */
const BOARD = { width: 548, height: 356 };
/**
 * The length of the score bar. Its group is at -380 / 2 - 60 = -250, so the bar runs from 24 to
 * 404 on the board, and buttonScoreSure, 120 wide around 476, still fits beside it.
 */
const BAR = 380;

/**
 * A caption and a value that starts empty, given as two labels to be spread. The value is 4 higher
 * than the caption, so it starts 2 earlier to keep both on one middle line.
 */
const fact = (caption: string, name: string, y: number) => [
  label(caption, 'note', 60, { x: 286, y, height: 32, fontSize: 20, align: 'left' }),
  label('', 'name', 180, { name, x: 344, y: y - 2, height: 36, fontSize: 24, align: 'left' }),
];
/**
 * Here x and y are the corner, not the middle as for spriteMusic, beside which the two notes
 * stand.
 */
const note = (name: string, x: number, y: number) => image(icon('note'), { name, x, y, width: 40, height: 40 });
/** The places of two buttons side by side. */
const LEFT = { width: 200, x: -112 };
/**
 * With middles 224 apart, buttons 200 wide keep 24 between them. Two pairs use these places, one
 * in nodeAd and one in nodeResult, and buttonStart lies across both, so code has to show one of
 * the three at a time.
 */
const RIGHT = { width: 200, x: 112 };

/**
 * The order decides what covers what: the spotlight is behind the singers, the beams of
 * spriteSupperSing are in front of them, and the info board is in front of the beams. The
 * spotlight, the beams and nodeInfo start hidden and appear only when code shows them. Inside the
 * board, the score bar shares the lower part with the buttons, so showing nodeInfo is not enough:
 * its parts have to be switched as well.
 */
export default root([
  backdrop('res/ui/pnl_course_music/bg_01.jpg'),
  group({ centerX: 0, centerY: 0 }, [
    // Behind the singers. The sparkles follow the middle of this node.
    hidden(
      group({ name: 'spriteLight', y: -60 }, [
        image('res/ui/pnl_course_music/spotlight.png', { centerX: -10, y: -610 }),
      ]),
    ),
    giftBag(1, -244, 40),
    giftBag(2, 244, 40),
    // In a group of their own, in which code decides who stands in front.
    group(
      {},
      STANDS.map((x, place) => group({ name: `nodeStand${place + 1}`, x, y: -92 })),
    ),
  ]),
  hidden(backdrop('res/ui/pnl_course_music/beams.png', { name: 'spriteSupperSing', ...middle })),
  group({ centerX: 0, bottom: 0 }, [
    hidden(
      group({ name: 'nodeInfo' }, [
        panel('dialog', { ...BOARD, centerX: 0, bottom: 40 }, [
          label('《歌曲名》', 'name', 236, { name: 'labelSongName', x: 24, y: 22, height: 38, fontSize: 25 }),
          note('spriteMusic1', 34, 70),
          note('spriteMusic2', 200, 84),
          pictureBox(132, 132, { name: 'spriteMusic', x: 142, y: 134, ...middle }),
          group({ name: 'spriteMusicLineAniNode', x: 142, y: 130 }),
          sprite(84, 84, { name: 'imageIcon', x: 436, y: 20 }),
          ...fact('姓名', 'labelName', 34),
          ...fact('课程', 'labelCourseName', 78),
          label('分数', 'note', 60, { x: 286, y: 134, height: 32, fontSize: 20, align: 'left' }),
          digits('', 'class', 150, { name: 'labelScore', x: 344, y: 116, fontSize: 56 }),
          group({ x: BOARD.width / 2, y: 284 }, [
            button('开 始', { name: 'buttonStart', width: 220 }),
            group({ name: 'nodeAd' }, [
              button('换 人', { name: 'buttonChange', tone: 'lilac', ...LEFT }),
              button('开始', { name: 'buttonStartAd', sign: 'video', ...RIGHT }),
            ]),
            group({ x: -BAR / 2 - 60, y: -44 }, [
              box({ name: 'nodeScore', width: BAR, height: 40, y: 26 }, [
                image(kit('bar_back'), { width: BAR, height: 30, y: 5 }),
                image(kit('bar_pink'), { x: 4, y: 9, width: BAR - 8, height: 22 }),
                label('拖动进度条改变分数', 'note', BAR, { y: -34, height: 30, fontSize: 19 }),
                box({ name: 'nodeSlidingBlock', width: 72, height: 72, y: 20, ...middle }, [
                  image(icon('heart'), { width: 72, height: 72 }),
                ]),
              ]),
            ]),
            button('确 定', { name: 'buttonScoreSure', size: 'small', width: 120, x: 202 }),
            group({ name: 'nodeResult' }, [
              button('继续加油', { name: 'buttonBad', tone: 'lilac', ...LEFT }),
              button('表 扬', { name: 'buttonGood', ...RIGHT }),
            ]),
          ]),
        ]),
      ]),
    ),
  ]),
  lessonProgress('课程进度', [1, 2, 3]),
  backButton(),
  group({ right: 0, top: 0 }, [sprite(72, 72, { name: 'spriteRoleHead', x: -88, y: 26 })]),
]);

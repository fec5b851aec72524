/** The new-year show: scores at the edges, and at the bottom the choices for the way, and for the dance. */
import { backButton, group, root, sprite } from '../../kit';
import { score } from '../runway/pieces';
import { choices, titleBox } from './hosted';

export default root([
  // The scene comes after the first child.
  group({}),
  group({ left: 8, centerY: 0 }, [score('My', '我的', 'pink', { climbs: false })]),
  group({ right: 8, centerY: 0 }, [score('Enemy', '对手', 'sky', { climbs: false })]),
  group({ centerX: 0, centerY: 0 }, [sprite(2, 2, { name: 'spritePosMy', x: -70 })]),
  choices({
    box: 'spriteChooseBox',
    button: 'buttonItem',
    countDown: 'barMaskCountDown',
    title: '新年舞会',
    titleName: 'labelStageTitle',
  }),
  choices({
    box: 'spriteChooseDanceBox',
    button: 'buttonDanceItem',
    countDown: 'barMaskCountDownDance',
    title: '选一支舞吧！',
    areNew: true,
  }),
  titleBox(),
  backButton({ x: 46 }),
]);

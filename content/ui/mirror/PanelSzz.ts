/** The magic mirror. A doll stands behind these nodes, with her face a little above the middle of the screen. */
import {
  adFlag,
  atEdge,
  box,
  button,
  feature,
  group,
  image,
  label,
  largestScreen,
  middle,
  panel,
  plate,
  pressable,
  progress,
  ribbon,
  root,
  roundButton,
  type ViewNode,
} from '../../kit';

const FACE = 128;
const PAPER = { width: 556, height: 150 };

const face = (number: number): ViewNode =>
  pressable(
    box({ name: `buttonYes${number}`, width: FACE, height: FACE, x: (number - 2) * 158 }, [
      image(`res/ui/pnl_szz/face${number}.png`, { width: FACE, height: FACE }),
      adFlag(42, { name: `adv${number}`, x: FACE - 36 }),
    ]),
    1.15,
  );

export default root([
  // Behind everything, for taps beside the buttons.
  box({ name: 'bg', ...largestScreen, ...middle }),
  group({ centerX: 0, top: 14 }, [
    ribbon('', { textName: 'roleName', width: 330 }),
    plate('pill', '魔镜，魔镜，她是世界上最美的吗？', 404, 46, { x: -202, y: 82, fontSize: 23 }),
  ]),
  atEdge('topLeftNode', { left: 0, top: 0 }, [
    roundButton('back', { name: 'buttonClose', x: 48, y: 52 }),
    feature('rank', '排行榜', { name: 'buttonRank', x: 52, y: 146 }),
  ]),
  atEdge('bottomNode', { centerX: 0, bottom: 0 }, [
    group({ name: 'nodeBtn', y: -250 }, [face(1), face(2), face(3)]),
    panel('dialog', { ...PAPER, centerX: 0, bottom: 14 }, [
      button('我要参赛', { name: 'buttonJoin', tone: 'lilac', width: 164, x: 106, y: 78 }),
      label('', 'name', 220, { name: 'likeCount', x: 196, y: 22, height: 32, fontSize: 21 }),
      progress(232, 'pink', { name: 'barMaskLike', countName: 'likeValue', x: 190, y: 60, height: 34 }),
      label('', 'note', 232, { name: 'likeTime', x: 190, y: 98, height: 30, fontSize: 20 }),
      feature('gift', '抽奖', { name: 'buttonSzzAward', dot: true, size: 88, x: 484, y: 72 }),
    ]),
  ]),
]);

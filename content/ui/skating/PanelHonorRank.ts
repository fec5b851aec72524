/** The fastest players on a stage, and below them the player's own place. */
import { button, group, label, list, panel, paper, ribbon, sizeOf, sprite } from '../../kit';
import playerItem from '../../prefab/skating/HonorRankItem';

const HEADS = [
  ['排名', 20, 110],
  ['名字', 140, 220],
  ['用时', 370, 110],
] as const;

export default paper({ width: 540, height: 760, close: 'buttonClose' }, [
  ribbon('荣誉榜', { width: 300, y: -28 }),
  ...HEADS.map(([words, x, width]) => label(words, 'name', width, { x: x + 10, y: 62, height: 36, fontSize: 24 })),
  panel('well', { width: 492, height: 470, x: 24, y: 104 }, [
    list('scrollView', 450, { x: 6, y: 10, cell: sizeOf(playerItem) }),
  ]),
  // Asks the player to try, until she has a place of her own, which covers this.
  panel('card_sky', { width: 492, height: 60, x: 24, y: 588 }, [
    sprite(52, 52, { name: 'headPlayer', x: 16, y: 4 }),
    label('还没有上榜哦，快来滑一次！', 'name', 400, { x: 80, y: 12, height: 36, fontSize: 23 }),
  ]),
  group({ name: 'nodeMyRank', x: 24, y: 588 }, [
    panel('card_gold', { width: 492, height: 60 }, [
      label('我的排名：', 'note', 110, { x: 14, y: 14, height: 32, fontSize: 21, align: 'left' }),
      label('', 'name', 60, { name: 'labelMyRank', x: 120, y: 12, height: 36, fontSize: 25 }),
      label('历史最好成绩：', 'note', 150, { x: 210, y: 14, height: 32, fontSize: 21, align: 'left' }),
      label('', 'name', 100, { name: 'labelMyTime', x: 366, y: 12, height: 36, fontSize: 25 }),
    ]),
  ]),
  button('好的', { name: 'buttonSure', width: 220, x: 270, y: 698 }),
]);

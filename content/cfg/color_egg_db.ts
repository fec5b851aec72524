/**
 * The hidden surprises ("eggs"): those on the classroom's wall, those that lead to the glass slipper, and the deer's
 * four gems.
 */
import { MINUTE } from '../../src/core/tools/seconds';
import { JUMP_PANEL } from '../../src/tables/codes';
import { type ColorEggRow, EGGS_TYPE } from '../../src/tables/progress';
import type { TableContent } from '../../src/tables/registry';
import type { GemEgg } from '../art/items/gemEggs';
import { byId } from '../pipeline/byId';

const { ROOM, CLASS_ROOM, DANCE_DRAW, SHOE, SIGN, PVP, RANK, INSIDE, OUTSIDE, MANG_HE, SZZ, ENTRUST } = JUMP_PANEL;

/** An egg has one goal, with the same id. */
const egg = (id: string, gid: number, name: string, more: Partial<ColorEggRow>): ColorEggRow => ({
  id,
  gid,
  name,
  order: Number(id),
  goals: [id],
  colorEggGetTime: 0,
  ...more,
});

const onWall = (id: string, name: string, desc: string, dropId: string) =>
  egg(id, EGGS_TYPE.CLASS, name, { desc, dropId });

const ofShoe = (
  id: string,
  name: string,
  picture: string,
  tips: readonly string[],
  jumpPanels: ColorEggRow['jumpPanels'],
) =>
  egg(id, EGGS_TYPE.SHOE, name, {
    dropId: '1011',
    colorEggTips: tips,
    // A clue shows the place to which it leads, and nothing leads to the first one.
    colorEggImage: tips.slice(1).map((_, step) => `${picture}_${step + 1}`),
    jumpPanels,
  });

const ofDeer = (
  id: string,
  name: string,
  color: GemEgg,
  tips: readonly string[],
  jumpPanels: ColorEggRow['jumpPanels'],
) =>
  egg(id, EGGS_TYPE.PET, name, {
    dropId: '1012',
    colorEggGetTime: 5 * MINUTE,
    colorEggGetTime2: 10 * MINUTE,
    colorEggTips: tips,
    colorEggImage: [`egg_${color}`],
    colorEggSpine: [`idle_${color}`, `open_${color}`],
    jumpPanels,
  });

const eggs = [
  onWall('6000', '扑蝶', '抓住护肤时飞来的蝴蝶', '31'),
  onWall('6001', '小金鱼', '在部件商店找到小金鱼', '32'),
  onWall('6002', '涂鸦', '擦掉教室黑板上的涂鸦', '33'),

  ofShoe('6010', '怀表', 'huaibiao', ['签到台', '排行榜', '舞会'], [SIGN, RANK, DANCE_DRAW]),
  ofShoe('6011', '面具', 'mianju', ['化妆间', '比赛场', '盲盒店'], [ROOM, PVP, MANG_HE]),
  ofShoe('6012', '伊珂芙的信', 'yikefu', ['教室', '部件商店', '水晶鞋旁'], [CLASS_ROOM, JUMP_PANEL.SHOP_PAER, SHOE]),

  ofDeer('6020', '红宝石彩蛋', 'red', ['彩蛋藏在街上', '彩蛋滚进了小店'], [OUTSIDE, INSIDE]),
  ofDeer('6021', '蓝宝石彩蛋', 'blue', ['彩蛋藏在电话旁', '彩蛋滚进了教室'], [ENTRUST, CLASS_ROOM]),
  ofDeer('6022', '绿宝石彩蛋', 'green', ['彩蛋藏在化妆间', '彩蛋滚到了领奖台'], [ROOM, RANK]),
  ofDeer('6023', '金宝石彩蛋', 'gold', ['彩蛋藏在点赞墙', '彩蛋滚进了比赛场'], [SZZ, PVP]),
];

export default byId(eggs) satisfies TableContent<'color_egg_db'>;

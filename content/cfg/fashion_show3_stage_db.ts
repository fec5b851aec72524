/** The balls of the new-year show. In each round the player chooses one of three of these parts. */
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import type { FashionShow3StageRow } from '../../src/tables/fashion-show';
import type { TableContent } from '../../src/tables/registry';
import { roleOf } from '../models/wardrobe/characters';
import { idOf } from '../models/wardrobe/wear';
import { byId } from '../pipeline/byId';

/** The sets from which the parts come, by their numbers. */
interface Ball extends Pick<FashionShow3StageRow, 'title' | 'desc' | 'winRate' | 'npcId'> {
  readonly guest: number;
  readonly dresses: readonly number[];
  readonly shoes: readonly number[];
  readonly hair: readonly number[];
  readonly headdresses: readonly number[];
  readonly last: readonly [type: number, sets: readonly number[]];
}

const balls: readonly Ball[] = [
  {
    title: '新年花灯舞会',
    desc: '花灯亮了，新年到！快来挑一身喜气洋洋的礼服吧！',
    npcId: 0,
    guest: 36,
    winRate: 75,
    dresses: [84, 44, 55],
    shoes: [44, 84, 55],
    hair: [84, 44, 46],
    headdresses: [44, 84, 55],
    last: [PART_TYPE.heldInHand, [84, 55, 44]],
  },
  {
    title: '水晶雪夜舞会',
    desc: '雪花给宫殿铺上了银色的地毯，谁是今晚的冰雪公主？',
    npcId: 4,
    guest: 37,
    winRate: 70,
    dresses: [25, 36, 53],
    shoes: [25, 36, 48],
    hair: [25, 36, 48],
    headdresses: [25, 36, 53],
    last: [PART_TYPE.wings, [25, 36, 53]],
  },
  {
    title: '玫瑰庄园舞会',
    desc: '庄园里的玫瑰都开了，换上最优雅的长裙来跳舞吧！',
    npcId: 2,
    guest: 1,
    winRate: 75,
    dresses: [5, 35, 54],
    shoes: [5, 35, 45],
    hair: [5, 35, 54],
    headdresses: [5, 35, 45],
    last: [PART_TYPE.necklace, [5, 45, 54]],
  },
  {
    title: '星光许愿舞会',
    desc: '新年的第一颗星星升起来了，穿上星光许个愿吧！',
    npcId: 3,
    guest: 31,
    winRate: 70,
    dresses: [8, 12, 50],
    shoes: [8, 12, 50],
    hair: [8, 12, 50],
    headdresses: [8, 12, 50],
    last: [PART_TYPE.wings, [12, 50, 1]],
  },
  {
    title: '糖果城堡舞会',
    desc: '城堡里飘着糖果香，穿得越甜，舞步越轻！',
    npcId: 6,
    guest: 9,
    winRate: 80,
    dresses: [20, 9, 51],
    shoes: [20, 9, 64],
    hair: [20, 9, 51],
    headdresses: [20, 9, 64],
    last: [PART_TYPE.heldInHand, [20, 7, 52]],
  },
  {
    title: '月下古风舞会',
    desc: '月亮圆圆，琴声悠悠，来一场古风的新年舞会！',
    npcId: 9,
    guest: 12,
    winRate: 70,
    dresses: [18, 27, 61],
    shoes: [18, 27, 59],
    hair: [18, 27, 59],
    headdresses: [18, 27, 59],
    last: [PART_TYPE.heldInHand, [18, 27, 57]],
  },
];

const parts = (type: number, sets: readonly number[]) => sets.map((set) => idOf(type, set));

export default byId(
  balls.map(({ guest, dresses, shoes, hair, headdresses, last, ...ball }, index) => ({
    ...ball,
    id: index + 1,
    roleId: roleOf(guest),
    partIds1: parts(PART_TYPE.dress, dresses),
    partIds2: parts(PART_TYPE.shoes, shoes),
    partIds3: parts(PART_TYPE.hair, hair),
    partIds4: parts(PART_TYPE.headdress, headdresses),
    partIds5: parts(...last),
  })),
) satisfies TableContent<'fashion_show3_stage_db'>;

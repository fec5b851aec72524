/** Quests with a single goal, so that quest and goal can be written in one line. */
import {
  POWER_TEST_FIRE_QUEST as FIRE,
  POWER_TEST_WATER_QUEST as WATER,
} from '../../../src/features/quizzes/constants';
import { JUMP_PANEL } from '../../../src/tables/codes';
import { CURRENCY } from '../../../src/tables/items';
import { QUEST_TYPE, type QuestRow } from '../../../src/tables/progress';
import type { TableContent } from '../../../src/tables/registry';
import { garmentTasks } from '../../garments/quests';
import { honourTasks } from '../../ladder/honours';
import { byId } from '../../pipeline/byId';
import { type Task, task, type Wanted } from './row';

type Jump = keyof typeof JUMP_PANEL;

const picture = (name: string) => `res/ui/icon/${name}.png`;

/**
 * A daily quest. Those of pool 2 take longer and pay better. None needs an ad, because some children watch none. `%d`
 * in its text becomes the count that is wanted.
 */
const daily = (pool: 1 | 2, index: number, wanted: Wanted, desc: string, icon: string, jump: Jump): Task => {
  const id = `${8000 + 100 * pool + index}`;
  const dropId = pool === 1 ? '1001' : '1002';
  const look = { desc, icon: picture(icon), jump: JUMP_PANEL[jump] };
  return task(id, { type: QUEST_TYPE.daily, gid: pool, order: index, dropId, ...look }, wanted);
};

const dailyTasks = [
  daily(1, 1, ['SKINCARE', 1], '给娃娃护肤%d次', 'mirror', 'SKINCARE'),
  daily(1, 2, ['PLAY_GAME', 2], '陪娃娃玩%d次游戏', 'play', 'INSIDE'),
  daily(1, 3, ['LEVEL_FINISH_COUNT', 2], '完成%d次客人的委托', 'phone', 'ENTRUST'),
  daily(1, 4, ['ROLE_HOUSE', 1, 'visit'], '去仙子小镇做客%d次', 'house', 'ROLE_HOUSE_MAP'),
  daily(1, 5, ['ADD_LIKE', 5], '给喜欢的造型点赞%d次', 'heart', 'SZZ'),
  daily(1, 6, ['ITEM_USE', 3000, CURRENCY.coin], '花掉%d金币', 'coin', 'SHOP_PAER'),
  daily(1, 7, ['PVP_FINISH', 1], '参加%d次搭配比赛', 'honour', 'PVP'),
  daily(1, 8, ['ROLE_TEST', 1], '进行%d次祈福', 'test', 'ROLE_TEST_PREVIEW'),

  daily(2, 1, ['LEVEL_FINISH_COUNT', 5], '完成%d次客人的委托', 'phone', 'ENTRUST'),
  daily(2, 2, ['PLAY_GAME', 3], '陪娃娃玩%d次游戏', 'play', 'INSIDE'),
  daily(2, 3, ['OPEN_BOX', 1], '打开%d个盲盒', 'box', 'MANG_HE'),
  daily(2, 4, ['SHOP_PART_BUY', 1], '买%d件新衣饰', 'shop', 'SHOP_PAER'),
  // Not the cat's shop, because its shelf can be empty for days.
  daily(2, 5, ['DIY_CLOTHES', 1], '给客人做%d条裙子', 'clothes', 'MAKE_CLOTHES'),
  daily(2, 6, ['MANICURE_SHOP', 1], '给客人做%d次美甲', 'nails', 'MANICURE_SHOP'),
];

/** A main quest. The hub's button shows them one after the other, in the order of their places below. */
const main = (
  id: number,
  wanted: Wanted,
  name: string,
  icon: string,
  guideId: QuestRow['guideId'],
  dropId = '1003',
) => ({ id: `${id}`, wanted, row: { type: QUEST_TYPE.main, dropId, name, icon: picture(icon), guideId } });

/**
 * The quests of the first week; the better rewards are some days apart. The skincare before is the first game, and some
 * dolls come in a whole suit: the player is asked for one more.
 */
const firstQuests = [
  main(1801, ['LEVEL_FINISH', 1], '第一位客人', 'phone', 'QUEST_GOTO_WEITUO'),
  main(1802, ['SKINCARE', 1], '护肤时间', 'mirror', 'QUEST_GOTO_SKINCARE'),
  main(1803, ['SHOP_PART_BUY', 1], '买件新衣', 'shop', 'QUEST_GOTO_SHOP_PART'),
  main(1804, ['PLAY_GAME', 2], '出门玩耍', 'play', 'QUEST_GOTO_OUT'),
  main(1805, ['ADD_LIKE', 3], '点赞3次', 'heart', 'QUEST_GOTO_SZZ'),
  main(1806, ['BUY_CAT_SHOP', 1], '猫咪小店', 'cat', 'QUEST_GOTO_CAT_SHOP'),
  main(1812, ['NEW_SUIT', 2], '集齐2套', 'suit', 'QUEST_GOTO_SUIT', '1004'),
  main(1808, ['PVP_FINISH', 1], '搭配比赛', 'honour', 'QUEST_GOTO_PVP'),
  main(1811, ['LOTTERY', 1], '魔镜礼物', 'gift', 'QUEST_GOTO_SZZ', '1004'),
  main(1810, ['LEVEL_FINISH', 10], '第10位客人', 'phone', 'QUEST_GOTO_WEITUO', '1004'),
  main(1809, ['LEVEL_UP', 5, 'role_level'], '升到5级', 'star', 'QUEST_GOTO_IN'),
  main(1813, ['NEW_SUIT', 5], '集齐5套', 'suit', 'QUEST_GOTO_SUIT', '1004'),
  main(1814, ['LEVEL_FINISH', 14], '第14位客人', 'phone', 'QUEST_GOTO_WEITUO', '1004'),
  main(1807, ['OPEN_BOX', 1], '神秘盲盒', 'box', 'QUEST_GOTO_MOHE'),
  // Only two houses are open to those who watch no ads.
  main(1815, ['ROLE_HOUSE', 2, 'visit'], '做客2次', 'house', 'QUEST_GOTO_HOUSE', '1004'),
];

/** Then the quests go on, with one for each day of a week. Every week asks for a little more of the same. */
const questsOfWeek = (week: number) => {
  const id = 1810 + 10 * week;
  const puzzles = 4 * week;
  const duels = 2 * week;
  const gifts = 1 + week;
  const skincares = 1 + week;
  const suits = 5 + week;
  const level = 9 + 4 * week;
  const clients = 35 * week - 5;
  return [
    main(id, ['HOUSE_PUZZLE', puzzles], `解开${puzzles}个谜题`, 'find', 'QUEST_GOTO_PUZZLE', '1004'),
    main(id + 1, ['PVP_FINISH', duels], `比赛${duels}场`, 'honour', 'QUEST_GOTO_PVP', '1004'),
    main(id + 2, ['LOTTERY', gifts], `魔镜礼物${gifts}份`, 'gift', 'QUEST_GOTO_SZZ', '1004'),
    main(id + 3, ['SKINCARE', skincares], `护肤${skincares}次`, 'mirror', 'QUEST_GOTO_SKINCARE', '1004'),
    main(id + 4, ['NEW_SUIT', suits], `集齐${suits}套`, 'suit', 'QUEST_GOTO_SUIT', '1004'),
    main(id + 5, ['LEVEL_UP', level, 'role_level'], `升到${level}级`, 'star', 'QUEST_GOTO_IN', '1004'),
    main(id + 6, ['LEVEL_FINISH', clients], `第${clients}位客人`, 'phone', 'QUEST_GOTO_WEITUO', '1004'),
  ];
};
const mainTasks = [...firstQuests, ...[1, 2, 3, 4, 5].flatMap(questsOfWeek)].map(({ id, wanted, row }, index) =>
  task(id, { ...row, order: index + 1 }, wanted),
);

/** A quest of the new year. Its reward is a gesture that the player's character then shows on the hub. */
const newYear = (order: number, wanted: Wanted, name: string, desc: string, jump: Jump): Task => {
  const id = `${1900 + order}`;
  const look = { name, desc, icon: `res/icon/cp_new_year_anim${order}.png`, jump: JUMP_PANEL[jump] };
  return task(id, { type: QUEST_TYPE.newYear, order, dropId: id, ...look }, wanted);
};

const newYearTasks = [
  newYear(1, ['CP_TEST', 1], '送福到', '召唤1次拍档', 'CP_TEST'),
  newYear(2, ['CP_TEST', 3], '贴春联', '召唤3次拍档', 'CP_TEST'),
  newYear(3, ['SKINCARE', 2], '提灯笼', '给娃娃护肤2次', 'SKINCARE'),
  newYear(4, ['PLAY_GAME', 3], '放烟花', '陪娃娃玩3次游戏', 'OUTSIDE'),
  newYear(5, ['LEVEL_FINISH_COUNT', 5], '收红包', '完成5次客人的委托', 'ENTRUST'),
];

/** A quest that gives chips of character 12. */
const chips = (order: number, wanted: Wanted, name: string, icon: string, jump: Jump, isSpecial = false): Task => {
  const id = `${1200 + order}`;
  const look = { name, icon: picture(icon), jump: JUMP_PANEL[jump], gid: isSpecial ? 1 : 0 };
  return task(id, { type: QUEST_TYPE.chips, order, dropId: id, ...look }, wanted);
};

const chipTasks = [
  chips(1, ['LEVEL_FINISH_COUNT', 3], '完成3次客人的委托', 'phone', 'ENTRUST'),
  chips(2, ['SKINCARE', 2], '给娃娃护肤2次', 'mirror', 'SKINCARE'),
  chips(3, ['PLAY_GAME', 3], '陪娃娃玩3次游戏', 'play', 'OUTSIDE'),
  chips(4, ['CP_TEST', 1], '召唤1次拍档', 'friends', 'CP_TEST'),
  chips(5, ['OPEN_BOX', 2], '打开2个盲盒', 'box', 'MANG_HE'),
  chips(6, ['ADD_LIKE', 5], '给喜欢的造型点赞5次', 'heart', 'SZZ'),
  chips(7, ['BUY_CAT_SHOP', 1], '在猫咪小店买1件商品', 'cat', 'SHOP_LVUP'),
  chips(8, ['LEVEL_FINISH_COUNT', 10], '成为人气造型师', 'star', 'ENTRUST', true),
];

/** A quest that brings a new student to class. It is never collected, because she comes while its reward is ready. */
const student = (id: string, wanted: Wanted, name: string, icon: string, jump: Jump): Task =>
  task(id, { type: QUEST_TYPE.newFriend, gid: 0, order: 0, name, icon: picture(icon), jump: JUMP_PANEL[jump] }, wanted);

const studentTasks = [
  student('5001', ['LEVEL_FINISH_COUNT', 5], '完成5次客人的委托', 'phone', 'ENTRUST'),
  student('5002', ['SKINCARE', 3], '给娃娃护肤3次', 'mirror', 'SKINCARE'),
  student('5003', ['PLAY_GAME', 3], '陪娃娃玩3次游戏', 'play', 'OUTSIDE'),
  student('5008', ['SHOP_PART_BUY', 3], '买3件新衣饰', 'shop', 'SHOP_PAER'),
  student('5009', ['CP_TEST', 2], '召唤2次拍档', 'friends', 'CP_TEST'),
];

/**
 * A friend who comes into the houses after a quest. `name` is on the friend's entry, `desc` in the dialog that leads
 * there.
 */
const guest = (id: string, wanted: Wanted, name: string, desc: string, jump: Jump): Task =>
  task(id, { type: QUEST_TYPE.newFriend, gid: 1, order: 0, name, desc, jump: JUMP_PANEL[jump] }, wanted);
/** A friend who is called by an ad. The goal counts for this friend only. */
const calledGuest = (id: string, friend: string): Task =>
  task(id, { type: QUEST_TYPE.newFriend, gid: 1, order: 0, name: '召唤', jump: 0 }, ['VIDEO_UNLOCK_ROLE', 1, friend]);

const guestTasks = [
  guest('5107', ['SKINCARE', 2], '护肤2次', '狐狐最喜欢香香的味道！\n给娃娃护肤2次，她就会来做客哦！', 'SKINCARE'),
  guest(
    '5108',
    ['LEVEL_FINISH_COUNT', 2],
    '完成2次委托',
    '星星想听客人们的故事！\n完成2次委托，她就会来做客哦！',
    'ENTRUST',
  ),
  calledGuest('5109', '9'),
  calledGuest('5110', '10'),
  calledGuest('5111', '11'),
  calledGuest('5112', '12'),
];

type Trial = readonly [id: string, group: 0 | 1 | 2, wanted: Wanted, name: string, jump: Jump];

/** The quests of a power trial. A list of quests is drawn from all three groups. */
const trials = (type: QuestRow['type'], list: readonly Trial[]): readonly Task[] =>
  list.map(([id, gid, wanted, name, jump], order) =>
    task(id, { type, gid, order, name, jump: JUMP_PANEL[jump] }, wanted),
  );

const trialTasks = [
  ...trials(QUEST_TYPE.fireTrial, [
    [FIRE.ROLE_TEST, 0, ['ROLE_TEST', 1], '去心灵测试祈福1次', 'ROLE_TEST_PREVIEW_FATE'],
    [FIRE.PAISHOU, 1, ['PLAY_GAME', 1], '和娃娃拍拍手', 'INSIDE'],
    [FIRE.SKINCARE, 1, ['SKINCARE', 1], '给娃娃护肤1次', 'SKINCARE'],
    [FIRE.CZTG, 1, ['PLAY_GAME', 1], '帮客人挑选彩妆', 'INSIDE'],
    [FIRE.LAJI, 1, ['PLAY_GAME', 1], '送垃圾宝宝回家', 'OUTSIDE'],
    [FIRE.FIRE_WEITUO, 2, ['FIRE_LEVEL_FINISH', 1], '完成1次火焰委托', 'ENTRUST'],
    [FIRE.CLASS_STUDENT, 2, ['CLASS_ROOM', 1, 'student'], '在教室交1次作业', 'CLASS_ROOM'],
    [FIRE.CLASS_TEACHER, 2, ['CLASS_ROOM', 1, 'teacher'], '当1次小老师', 'CLASS_ROOM'],
    [FIRE.PLAY_DANCE, 2, ['PLAY_DANCE', 1], '跳1支热烈的舞', 'DANCE_DRAW'],
    [FIRE.CP_TEST, 2, ['CP_TEST', 1], '召唤1次拍档', 'CP_TEST'],
    [FIRE.MANICURE, 2, ['MANICURE', 1], '给拍档做1次美甲', 'MANICURE_PREVIEW'],
    [FIRE.SHOE, 2, ['SHOE', 1], '找到1次水晶鞋的主人', 'SHOE'],
    [FIRE.NORMAL_WEITUO, 2, ['LEVEL_FINISH_COUNT', 1], '完成1次客人的委托', 'ENTRUST'],
  ]),
  ...trials(QUEST_TYPE.waterTrial, [
    [WATER.ROLE_TEST, 0, ['ROLE_TEST', 1], '去心灵测试祈福1次', 'ROLE_TEST_PREVIEW_FATE'],
    [WATER.PLAY_DANCE, 1, ['PLAY_DANCE', 1], '跳1支流水一样的舞', 'DANCE_DRAW'],
    [WATER.SKINCARE, 0, ['SKINCARE', 1], '给娃娃补1次水', 'SKINCARE'],
    [WATER.LINGGAN, 2, ['PLAY_GAME', 1], '跟着蝴蝶找灵感', 'OUTSIDE'],
    [WATER.LAJI, 2, ['PLAY_GAME', 1], '让街道变干净', 'OUTSIDE'],
    [WATER.NORMAL_WEITUO, 0, ['LEVEL_FINISH_COUNT', 1], '完成1次客人的委托', 'ENTRUST'],
    [WATER.CLASS_STUDENT, 1, ['CLASS_ROOM', 1, 'student'], '在教室交1次作业', 'CLASS_ROOM'],
    [WATER.CLASS_TEACHER, 1, ['CLASS_ROOM', 1, 'teacher'], '当1次小老师', 'CLASS_ROOM'],
    [WATER.CP_TEST, 0, ['CP_TEST', 1], '召唤1次拍档', 'CP_TEST'],
    [WATER.MANICURE, 2, ['MANICURE', 1], '给拍档做1次美甲', 'MANICURE_PREVIEW'],
    [WATER.SHOE, 1, ['SHOE', 1], '找到1次水晶鞋的主人', 'SHOE'],
    [WATER.MANICURE_SHOP, 2, ['MANICURE_SHOP', 1], '在美甲店帮1次忙', 'MANICURE_SHOP'],
  ]),
];

export const tasks: readonly Task[] = [
  ...dailyTasks,
  ...mainTasks,
  ...newYearTasks,
  ...chipTasks,
  ...studentTasks,
  ...guestTasks,
  ...trialTasks,
  ...garmentTasks,
  ...honourTasks,
];

export default byId(tasks.map(({ quest }) => quest)) satisfies TableContent<'quest_db'>;

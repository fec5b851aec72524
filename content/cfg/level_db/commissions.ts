/** The clients' wishes, in the order of play, and what the clients post after their level. */
import { type Commission, coins, diamonds, type Wish } from '../../levels/commission';
import { fifthWeekWishes } from '../../levels/fifthWeekWishes';
import { fourthWeekWishes } from '../../levels/fourthWeekWishes';
import { neighbourWishes } from '../../levels/neighbourWishes';
import { secondWeekWishes } from '../../levels/secondWeekWishes';
import { thirdWeekWishes } from '../../levels/thirdWeekWishes';
import { townWishes } from '../../levels/townWishes';

/** The tutorial promises this dress for the first commission. It is not for sale. */
export const FIRST_DRESS = '12015';

/**
 * The place in this list sets the difficulty: up to index 59, `loans.ts` raises the wanted share
 * of the best score and the stars of the lent parts with it. In `happy` and `sad` the client
 * speaks first, then the player, then the client again. The reward 'piece' names no fixed item;
 * `loans.ts` picks one from that visit's gifts by `Math.floor(index / 2)`. The clients written out
 * here with that reward stand at the even indexes 2 to 18, so the quotient runs from 1 to 9 and
 * moves on by one each time.
 */
const firstClients: readonly Commission[] = [
  {
    client: 'r1',
    styles: ['cute', 'fresh'],
    wish: '明天我过生日！想要可爱又清新，像早上刚摘的草莓！',
    happy: [
      '看我的生日造型！蛋糕说它不敢跟我站在一起。',
      '生日快乐！记得给我留一块蛋糕哦！',
      '留了最大的一块！上面的草莓我只偷吃了一颗。',
    ],
    sad: [
      '蜡烛吹完了，我把蝴蝶结戴在了小狗头上，它可开心了。',
      '下次我一定配得更可爱！',
      '没关系呀，小狗说它还想再戴一天！',
    ],
    reward: [FIRST_DRESS, 1],
  },
  {
    client: 'r2',
    styles: ['fresh', 'lively'],
    wish: '面包店开张啦！请来一身清新、有活力的打扮，要有青草香！',
    happy: [
      '胡萝卜面包全卖光了！客人是来看造型的，顺便买了面包。',
      '那我也要顺便来两个！',
      '给你留了三个，第三个会笑！',
    ],
    sad: [
      '今天卖出两个面包，一个是我买的，另一个也是我买的。',
      '明天换一身清新的，我陪你一起卖！',
      '好呀！我先吃个面包，给自己加加油。',
    ],
    reward: coins(600),
  },
  {
    client: 'r3',
    styles: ['elegant', 'sweet'],
    wish: '今晚我要弹钢琴！优雅一点、甜美一点，台下的猫才不打瞌睡。',
    happy: [
      '我弹错了一个音，可是没人发现，大家都在看裙子！',
      '那个音我也没听见，我在鼓掌！',
      '嘘，这是我们两个人的秘密。',
    ],
    sad: ['今天我弹得很认真，打瞌睡的猫睡得特别香。', '下次我配一身更优雅的！', '好呀，猫说它也来，保证只睡一半。'],
    reward: 'piece',
  },
  {
    client: 'r4',
    styles: ['lively', 'cool'],
    wish: '要跑接力赛啦！给我有活力、又帅气的一身，影子也追不上我！',
    happy: ['我跑得太快，影子现在还在起点呢！', '第一名！我去帮你把影子叫回来！', '不用叫，它说它也想慢慢走到终点。'],
    sad: ['跑到一半，我停下来帮蜗牛系鞋带。', '蜗牛哪有鞋带呀？', '难怪我找了整整一个下午。'],
    reward: coins(800),
  },
  {
    client: 'r5',
    styles: ['dreamy', 'cute'],
    wish: '我要去云上野餐！打扮得梦幻又可爱，云才肯托住我。',
    happy: ['云朵托得稳稳的，还多送了我一块棉花糖！', '小心别把你坐的那朵吃掉啦！', '你说晚了……我现在坐在草地上。'],
    sad: [
      '云打了个喷嚏，把我轻轻放在了草地上。',
      '草地软不软？下次我配得更梦幻一点！',
      '很软！还认识了一只蚂蚁，它请我吃面包屑。',
    ],
    reward: 'piece',
  },
  {
    client: 'r6',
    styles: ['elegant', 'cool'],
    wish: '冰湖舞会！请配优雅又帅气的一身，我先生只会穿黑白的。',
    happy: ['全场企鹅都在看我！我先生激动得滑倒了三次。', '他没事吧？', '没事，他说那是新舞步，现在大家都在学。'],
    sad: [
      '大家都穿得黑白分明，我们就玩起了找太太的游戏。',
      '下次我让你一眼就被找到！',
      '好呀！不过他今天牵对了人，值得表扬。',
    ],
    reward: diamonds(10),
  },
  {
    client: 'r7',
    styles: ['classical', 'elegant'],
    wish: '我要画一幅古画。请来一位古典又优雅的模特，我保证不画成鹅！',
    happy: [
      '画好了！画里的仙女太美，颜料都舍不得干。',
      '我站得脚都麻了，不过很值得！',
      '我在画里给你加了一把椅子，快坐！',
    ],
    sad: [
      '画着画着，我画成了一只很有气质的鹅。',
      '鹅也很好看！下次我打扮得更古典一点。',
      '鹅已经挂在墙上了，客人都夸它脖子长。',
    ],
    reward: 'piece',
  },
  {
    client: 'r8',
    styles: ['cute', 'classical'],
    wish: '我要去看小熊猫！可爱一点、古典一点，像竹林里的小仙子！',
    happy: [
      '小熊猫真的向我招手了，还分给我半个苹果！',
      '它们一定觉得你是表妹！',
      '它们请我下周去吃竹子，我要带勺子吗？',
    ],
    sad: [
      '小熊猫看了我一眼，继续睡觉了。',
      '它只是太困啦！下次我们更可爱一点！',
      '对！看它睡得那么香，我也跟着睡了一会儿。',
    ],
    reward: coins(1000),
  },
  {
    client: 'r9',
    styles: ['fresh', 'sweet'],
    wish: '本喵要拍封面。要清新，还要甜美，不要小鱼干的味道！',
    happy: ['封面拍好了！为了庆祝，本喵今天不抓沙发。', '沙发让我谢谢你！', '不客气。明天再抓。'],
    sad: ['摄影师拍了一百张，九十九张都是本喵在舔爪子。', '剩下那一张一定很帅！', '剩下那张是尾巴。尾巴很帅。'],
    reward: 'piece',
  },
  {
    client: 'r10',
    styles: ['dreamy', 'classical'],
    wish: '今晚月亮过生日！穿得梦幻又古典，陪我去送礼物吧！',
    happy: ['月亮笑弯了腰，到现在还没直起来呢！', '原来月牙是这样来的！', '嘘，它怕痒，这件事只有我们知道。'],
    sad: ['今天云太厚，月亮没看见我们，不过它收到了礼物。', '下次我打扮得更亮一点！', '云答应我，下次它往旁边站一站。'],
    reward: diamonds(15),
  },
  {
    client: 'r11',
    styles: ['fresh', 'elegant'],
    wish: '我的花园要比赛啦！请穿得清新又优雅，和玫瑰站在一起。',
    happy: ['评委数了半天，才发现有一朵玫瑰是你！', '难怪有只蜜蜂一直跟着我！', '它叫小黄，它说你是最会走路的花。'],
    sad: [
      '我们得了第三名！一共有三个花园参加。',
      '第三名也有奖状！明年我们拿第一！',
      '奖状给菜花戴上了，它高兴得又长高了。',
    ],
    reward: 'piece',
  },
  {
    client: 'r12',
    styles: ['cool', 'dreamy'],
    wish: '乐队今晚首演！要帅气又梦幻，让吉他也想跳舞！',
    happy: [
      '台下的灯比星星还多！有一块写着“别忘了吃饭”，是我妈妈的。',
      '我那块写的是“再来一首”！',
      '那就再来一首！唱给妈妈，也唱给你！',
    ],
    sad: ['话筒没电了，我们干脆请全场一起唱。', '那是我听过最响的合唱！', '连楼下的小狗都唱了，它负责高音。'],
    reward: coins(1200),
  },
  {
    client: 'r13',
    styles: ['dreamy', 'fresh'],
    wish: '第一次上岸喝下午茶！要梦幻又清新，别让大家看出我有尾巴。',
    happy: ['没人发现我的尾巴！只有茶壶一直盯着我看。', '茶壶只是羡慕你的裙子！', '我请它来海底玩，它说它会漏水。'],
    sad: [
      '大家都看出来了，还抢着和我的尾巴握手。',
      '看来大家都很喜欢真正的你！',
      '对呀！以后喝茶不用藏尾巴了，好舒服！',
    ],
    reward: 'piece',
  },
  {
    client: 'r14',
    styles: ['sweet', 'lively'],
    wish: '糖果店办庆祝会！要甜美、有活力，糖才不会粘住客人！',
    happy: ['客人们跳得太高，把气球都撞下来了！', '我接到了一个粉色的！', '气球送你，糖也送你，笑声免费，笑多久都行！'],
    sad: [
      '糖果太黏，客人全粘在一起，变成了一个大拥抱。',
      '那是最甜的庆祝会！',
      '大家都说不想分开，我只好多发了一轮糖。',
    ],
    reward: diamonds(20),
  },
  {
    client: 'r15',
    styles: ['classical', 'fresh'],
    wish: '我要跳扇子舞！古典一点、清新一点，像刚泡好的绿茶。',
    happy: ['跳到最后，扇子里飞出了一只真蝴蝶！', '你是怎么练的？', '其实它是自己来的，我也吓了一跳！'],
    sad: [
      '扇子飞出去了，被第一排的爷爷接住，他跳得比我还好。',
      '请爷爷下次也来一起跳！',
      '他已经买好扇子了，就等你来搭配。',
    ],
    reward: 'piece',
  },
  {
    client: 'r16',
    styles: ['dreamy', 'elegant'],
    wish: '今年的第一场雪由我来下！要梦幻又优雅，雪花才排得整齐。',
    happy: [
      '雪花排着队落下来，有一片停在了你的鼻子上！',
      '它凉凉的，好像在说你好！',
      '它说的是：我从来没有这么好看过！',
    ],
    sad: ['雪花笑得东倒西歪，全落进了同一顶帽子里。', '那是我的帽子！', '哈哈哈，那你一定是今年最幸运的人！'],
    reward: coins(1500),
  },
  {
    client: 'r17',
    styles: ['cool', 'lively'],
    wish: '有人偷吃了蛋糕！穿得帅气、有活力，陪我一起追！',
    happy: ['破案了！我照镜子的时候，发现胡子上有奶油。', '大侦探，原来是你自己！', '嘘！罚我再买两个蛋糕，一个给你。'],
    sad: ['线索断了，因为我一路闻到了烤红薯。', '先吃红薯，再破案！', '你说得对，饿着肚子的侦探只能找到饭馆。'],
    reward: 'piece',
  },
  {
    client: 'r18',
    styles: ['classical', 'lively'],
    wish: '我要上台跳舞！古典一点，有活力一点，裙子要会开花！',
    happy: [
      '我转了三十二圈，下台时还在跟柱子说谢谢！',
      '柱子说不客气，快坐下喝口水！',
      '坐下了，可是整个房间还在为我跳舞！',
    ],
    sad: ['转着转着，我转到了隔壁，隔壁正在包饺子。', '那你一定跳饿了，吃了几个？', '三十二个，正好一圈一个！'],
    reward: diamonds(25),
  },
  {
    client: 'r19',
    styles: ['cute', 'elegant'],
    wish: '我要给小朋友讲故事。要可爱又优雅，他们才不怕我的尖牙。',
    happy: ['小朋友都不怕我，还给我的尾巴系了十个蝴蝶结！', '十个！你走路是什么声音？', '沙沙沙，像礼物在走路！'],
    sad: [
      '小朋友躲到桌子底下，我也躲了进去，挤得好暖和。',
      '挤在一起听故事，最棒了！',
      '对！后来他们发现，最怕黑的是我。',
    ],
    reward: 'piece',
  },
  {
    client: 'r20',
    styles: ['sweet', 'classical'],
    wish: '星光庆典，全城都会来！请给我甜美又古典的盛装，王冠要坐得稳！',
    happy: [
      '今晚最亮的不是烟花，是你！我宣布，你是皇家造型师！',
      '真的吗？那我能摸一下王冠吗？',
      '不但能摸，还能戴！歪一点更好看。',
    ],
    sad: [
      '王冠掉进了汤里，大家都说汤有皇家的味道。',
      '下次我把王冠别得牢牢的！',
      '不着急，先来喝汤，给你留了有星星的那碗。',
    ],
    reward: diamonds(50),
  },
  ...neighbourWishes,
  ...townWishes,
];
/**
 * These come twice in `commissions`, before and after the second visit of the first clients. Their
 * rewards are set there by position, so moving a wish to another week also changes what its client
 * pays.
 */
const laterWishes = [...secondWeekWishes, ...thirdWeekWishes, ...fourthWeekWishes, ...fifthWeekWishes];

/** She comes again and again, so she pays little. */
const lastClient: Commission = {
  client: 'r101',
  styles: ['sweet', 'lively'],
  wish: '一年里最长的一天到啦！要甜美、有活力，和我一起发光！',
  happy: ['今天我舍不得下山，月亮在旁边等得睡着了。', '那今晚谁来当月亮？', '你呀！你亮得刚刚好。'],
  sad: ['我太激动，把冰淇淋都晒化了，对不起……', '没关系，我们用吸管喝！', '真的吗？那我再加一点点光，就一点点！'],
  reward: coins(100),
};

/** The pieces of friends that later clients bring. Each friend has four, and comes with the last. */
export const friends = [
  'pet_twd_chip',
  'new_zhuoyun_chip',
  'beautiful_rabbit_chip',
  'jgz_chip',
  'qiuxuan_chip',
  'kecen_key',
  'zou_son_yi_chip',
] as const;
/**
 * With a piece at every fifth visit, one friend takes 5 * 4 = 20 visits, and the seven friends
 * together fill the indexes 0 to 139.
 */
const PIECES = 4;

/**
 * What a client of the later weeks gives: coins and diamonds in turn, because the player always saves for something in
 * both, and every fifth time a piece of a friend.
 */
function usualReward(index: number) {
  // The index counts from the first rewarded visit, not from the first level. Indexes 0 to 19
  // belong to the first friend and 20 to 39 to the second; 139 / 20 rounds down to 6, the last
  // one. From 140 on this is undefined, and the fifth visits pay coins or diamonds like the
  // others.
  const friend = friends[Math.floor(index / (5 * PIECES))];
  // The remainder 4 puts the pieces at 4, 9, 14 and 19, so the fourth piece closes the friend's
  // block of twenty. `as const` keeps the pair a tuple of item id and count, which `clients.ts`
  // takes apart.
  if (friend && index % 5 === 4) return [friend, 1] as const;
  // Five is odd, so the pieces replace coins at index 4 and diamonds at index 9. Ten visits with
  // pieces therefore hold four payments of each currency.
  return index % 2 === 0 ? coins(2000) : diamonds(25);
}
/**
 * The new reward must come after the spread: the first clients already carry one, and it has to be
 * overwritten. Otherwise their second visit would give `FIRST_DRESS` or a 'piece' again.
 */
const rewarded = (wish: Wish, index: number): Commission => ({ ...wish, reward: usualReward(index) });

/**
 * `clients.ts` writes `index + 1` as the level's id and looks up `visits` by the same index, so a
 * commission put in the middle renumbers all levels after it. It can also change later loans and
 * scores, because `loans.ts` carries the given pieces and the loan counts from visit to visit.
 * Repeats are found by the text of `wish`: the second round points back to the first, and two
 * different commissions with the same text would be linked too. `lastClient` is not passed through
 * `rewarded`, so she keeps her own 100 coins.
 */
export const commissions: readonly Commission[] = [
  ...firstClients,
  // When all have been served, everyone comes once more.
  ...[...laterWishes, ...firstClients, ...laterWishes].map(rewarded),
  lastClient,
];

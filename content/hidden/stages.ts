/** The stages of the picture quiz, in the order in which they are played. */
import type { PictureName } from './pictures';

interface Stage {
  readonly picture: PictureName;
  readonly name: string;
  /** What has happened there; shown before the start. */
  readonly story: string;
  readonly loading: string;
  /** How it ends. */
  readonly ending: readonly [string, string, string];
}

export const stages: readonly Stage[] = [
  {
    picture: 'bedroom',
    name: '甜梦小屋',
    story: '天亮啦！小熊的房间有点乱，你能帮忙找一找吗？',
    loading: '嘘，小熊还在睡呢',
    ending: ['小熊终于起床啦！', '三本书也回家了', '你的眼睛真亮！'],
  },
  {
    picture: 'bakery',
    name: '香香面包房',
    story: '面包刚出炉，鸡蛋却滚走了！快帮帮小熊师傅。',
    loading: '闻一闻，面包快烤好啦',
    ending: ['鸡蛋一个也没碎！', '小老鼠分到一块蛋糕', '今天的面包特别香'],
  },
  {
    picture: 'garden',
    name: '雨后花园',
    story: '雨停了，小动物都出来散步。草丛里藏着什么呢？',
    loading: '慢慢走，别踩到小蜗牛',
    ending: ['小苗喝饱水啦！', '蜗牛说：你比我快多了', '花园为你开满了花'],
  },
  {
    picture: 'beach',
    name: '阳光沙滩',
    story: '海风暖暖的，沙滩下面埋着小海盗的宝藏！',
    loading: '带好大人，出发啦',
    ending: ['宝藏找到啦！', '原来是一箱贝壳糖', '螃蟹横着为你鼓掌'],
  },
  {
    picture: 'school',
    name: '魔法课堂',
    story: '宁蘅老师要上课了，可是文具到处乱跑！',
    loading: '叮铃铃，要上课啦',
    ending: ['文具都坐好啦！', '小猫说它只是在思考', '老师送你一朵小红花'],
  },
  {
    picture: 'fair',
    name: '欢乐游园会',
    story: '旋转木马转起来了，气球却偷偷飞走了！',
    loading: '排好队，马上轮到你',
    ending: ['气球都回来啦！', '小狐狸为你演了一出戏', '爆米花分你一半'],
  },
  {
    picture: 'snow',
    name: '冰雪小镇',
    story: '雪人丢了鼻子，朋友们冻得直发抖。快去帮忙！',
    loading: '戴好手套，小心路滑',
    ending: ['雪人有鼻子啦！', '大家围着火堆喝热茶', '雪花也为你跳起舞'],
  },
  {
    picture: 'ball',
    name: '星光舞会',
    story: '舞会就要开始了，王冠、玫瑰和乐器却不见了！',
    loading: '提起裙摆，舞会开始啦',
    ending: ['王子和公主跳起了舞', '小老鼠在旁边打拍子', '你是真正的真爱粉！'],
  },
];

/** Where the pictures of a stage are. */
export const filesOf = (stageId: string) => ({
  stage: `res/ui/pnl_answering_game_stage/stage/art_0${stageId}.jpg`,
  photo: `res/ui/quiz/photo${stageId}.png`,
  window: `res/ui/quiz/window${stageId}.png`,
  badge: `res/ui/quiz/badge${stageId}.png`,
});

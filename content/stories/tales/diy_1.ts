/**
 * Before the first visit to the clothes workshop. Both friends are visible in the film of the spray paint, which plays
 * behind it.
 */
import { STORY } from '../../art/pictures/stories';
import { cast } from '../cast';
import { call, choice, effect, goTo, label, picture, sound, story } from '../language';

const kecen = (text: string) => call(cast.kecen.name, cast.kecen.voice, text);
const ruiqiao = (text: string) => call(cast.ruiqiao.name, cast.ruiqiao.voice, text);

// biome-ignore format: one step a line
export default story(
  [kecen('糟糕！舞会快开始了，我的白裙子却*喝了果汁*！')],
  [kecen('洗了三遍，小点点变成了*大点点*……')],
  [sound('fx_magic'), ruiqiao('别难过，花仙子芮荞来啦！看我的宝贝！')],
  [ruiqiao('这是*魔法喷瓶*，想到什么就能喷出什么！')],
  [ruiqiao('你想把点点变成什么？'), choice({ 香香的小花: 'flowers', 亮亮的星星: 'stars' })],
  [label('flowers'), sound('fx_spray'), effect('115'), kecen('哇！点点*开花*啦！')],
  [picture(STORY.bee), ruiqiao('太像真的了，连*小蜜蜂*都来排队了！'), goTo('shop')],
  [label('stars'), sound('fx_spray'), effect('115'), kecen('哇！我把*星空*穿在身上啦！')],
  [picture(STORY.owl), ruiqiao('太像真的了，*猫头鹰*以为天黑了呢！')],
  [label('shop'), kecen('全世界只有这一条！谢谢你，芮荞！')],
  [ruiqiao('我们开一家*小小制衣店*吧，让大家都穿上喜欢的衣服！')],
  [picture(STORY.spray), sound('zlvsd_11'), kecen('喷瓶交给你啦，*小设计师*！客人马上就到！')],
);

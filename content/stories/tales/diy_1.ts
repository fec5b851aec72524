/** Before the first visit to the clothes workshop. It has no backdrop, because it plays over the film of the spray paint. */
import { STORY } from '../../art/pictures/stories';
import { bubble, choice, effect, enter, goTo, label, mood, picture, say, sound, story } from '../language';

// biome-ignore format: one step a line
export default story(
  [enter('kecen', 'left'), picture(STORY.stainedDress), say('kecen', '糟糕！舞会快开始了，我的白裙子却*喝了果汁*！', 'surprise')],
  [picture(STORY.washedDress), say('kecen', '洗了三遍，小点点变成了*大点点*……', 'sad')],
  [sound('fx_magic'), enter('ruiqiao', 'right'), say('ruiqiao', '别难过，花仙子芮荞来啦！看我的宝贝！', 'wave')],
  [picture(STORY.spray), say('ruiqiao', '这是*魔法喷瓶*，想到什么就能喷出什么！'), bubble('kecen', '能喷蛋糕吗？', 'chongbai')],
  [mood('kecen', 'think'), say('ruiqiao', '只能喷图案啦！你想把点点变成什么？'), choice({ 香香的小花: 'flowers', 亮亮的星星: 'stars' })],
  [label('flowers'), sound('fx_spray'), picture(STORY.flowerDress), effect('115'), say('kecen', '哇！点点*开花*啦！', 'joy')],
  [picture(STORY.bee), mood('kecen', 'surprise'), say('ruiqiao', '太像真的了，连*小蜜蜂*都来排队了！', 'laugh'), goTo('shop')],
  [label('stars'), sound('fx_spray'), picture(STORY.starDress), effect('115'), say('kecen', '哇！我把*星空*穿在身上啦！', 'joy')],
  [picture(STORY.owl), mood('kecen', 'surprise'), say('ruiqiao', '太像真的了，*猫头鹰*以为天黑了呢！', 'laugh')],
  [label('shop'), say('kecen', '全世界只有这一条！谢谢你，芮荞！', 'happy'), bubble('ruiqiao', '也谢谢果汁！', 'smile')],
  [mood('kecen', 'joy'), say('ruiqiao', '我们开一家*小小制衣店*吧，让大家都穿上喜欢的衣服！')],
  [picture(STORY.spray), sound('zlvsd_11'), mood('ruiqiao', 'huanhu'), say('kecen', '喷瓶交给你啦，*小设计师*！客人马上就到！', 'wave')],
);

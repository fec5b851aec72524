/** Before the cake-jumping game: a musician's staff has no magic left, and only jumping on cakes brings it back. */
import { STORY } from '../../art/pictures/stories';
import { backdrop, bubble, choice, effect, enter, goTo, label, mood, picture, say, sound, story } from '../language';

// biome-ignore format: one step a line
export default story(
  [backdrop('bakery'), enter('peizheng', 'left'), say('peizheng', '今天我要开*蛋糕音乐会*！法杖法杖，来点音乐吧！', 'wave')],
  [picture(STORY.sleepyStaff), sound('fx_vanish'), say('peizheng', '呼噜……呼噜？我的法杖居然在*打呼噜*！', 'surprise')],
  [mood('peizheng', 'sad'), sound('fx_steps'), enter('tang', 'right'), say('tang', '我闻到蛋糕味就来啦！咦，你怎么不开心？')],
  [picture(STORY.sleepyStaff), say('peizheng', '法杖没有*能量*了，怎么叫都叫不醒……', 'sad')],
  [mood('peizheng', 'think'), picture(STORY.sleepyStaff), say('tang', '别急，我们一起想办法！先试哪一个呢？'), choice({ 给它唱首歌: 'song', 请它吃蛋糕: 'cake' })],
  [label('song'), mood('peizheng', 'think'), picture(STORY.lullaby), say('tang', '啦啦啦～小宝贝，快快睡～', 'sing1')],
  [say('peizheng', '这是*摇篮曲*呀！它睡得更香了！', 'surprise'), bubble('tang', '哎呀，唱错啦！', 'shy'), goTo('jump')],
  [label('cake'), mood('peizheng', 'think'), picture(STORY.cake), say('tang', '我先替它尝一口……嗯，再尝一口……', 'eat')],
  [say('peizheng', '棠公主，只剩下*盘子*啦！', 'surprise'), bubble('tang', '嗝～盘子给它！', 'shy')],
  [label('jump'), picture(STORY.cakeTower), sound('fx_whoosh'), say('tang', '那就跳个舞吧！哇，这里的蛋糕*好弹*呀！', 'happy')],
  [picture(STORY.staff), effect('115'), sound('zlvsd_24'), mood('tang', 'surprise'), say('peizheng', '亮了亮了！原来*跳上蛋糕*，法杖就有能量！', 'joy')],
  [picture(STORY.cakeTower), say('peizheng', '蛋糕来了就*点一下*，跳得高高的！', 'huanhu'), mood('tang', 'joy')],
);

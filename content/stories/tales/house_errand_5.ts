import { enter, say, sound, story } from '../language';

// biome-ignore format: one step a line
export default story(
  [enter('tang', 'left'), enter('wanjun', 'right'), say('tang', '救命！我的*泡泡浴*跑出来了！', 'surprise')],
  [say('wanjun', '你放了多少泡泡粉？', 'think')],
  [say('tang', '只有一点点……一*大桶*的一点点。', 'shy')],
  [sound('fx_vanish'), say('wanjun', '大家排好队，一人戳十个！啵、啵、啵！', 'huanhu')],
  [sound('zlvsd_24'), say('tang', '泡泡没有了，力气也没有了。该吃*点心*啦！', 'happy')],
);

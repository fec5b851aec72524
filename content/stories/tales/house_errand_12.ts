import { bubble, enter, say, sound, story } from '../language';

// biome-ignore format: one step a line
export default story(
  [enter('zhuoyun', 'left'), enter('ruiqiao', 'right'), say('zhuoyun', '小龙一打喷嚏，*灰尘*就到处飞！', 'surprise')],
  [say('ruiqiao', '灰尘一飞，小龙又打喷嚏！', 'surprise')],
  [say('zhuoyun', '那到底是*谁先开始*的？', 'think'), bubble('ruiqiao', '阿嚏！')],
  [sound('fx_whoosh'), say('ruiqiao', '不管啦，开窗，扫地，小龙来*吹风*！', 'huanhu')],
  [sound('zlvsd_24'), say('zhuoyun', '干净了！小龙说它现在只闻到*饭香*！', 'happy')],
);

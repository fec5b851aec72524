import { bubble, enter, say, sound, story } from '../language';

// biome-ignore format: one step a line
export default story(
  [enter('tang', 'left'), enter('ruiqiao', 'right'), say('tang', '芮荞！我一走路，地板就*沙沙沙*地响！', 'surprise')],
  [say('ruiqiao', '因为满地都是*糖纸*呀。昨天谁吃了一百颗糖？', 'think')],
  [say('tang', '是……是地板自己吃的！', 'shy'), bubble('ruiqiao', '嘻嘻～')],
  [sound('fx_whoosh'), say('ruiqiao', '大家一起扫，三二一——好啦，亮得能照镜子！', 'joy')],
  [sound('zlvsd_24'), say('tang', '扫完地好饿呀……快给小伙伴们送*点心*吧！', 'happy')],
);

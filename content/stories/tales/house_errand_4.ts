import { bubble, enter, say, sound, story } from '../language';

// biome-ignore format: one step a line
export default story(
  [enter('peizheng', 'left'), enter('zhuoyun', 'right'), say('peizheng', '咦？屋子里怎么会下*落叶雨*？', 'surprise')],
  [say('zhuoyun', '因为大树伯伯在窗口*梳头发*呀！', 'think')],
  [bubble('peizheng', '他该剪头发啦'), say('zhuoyun', '先扫地！堆成小山，跳进去——哗！', 'huanhu')],
  [say('peizheng', '跳完又得扫一遍……不过*真好玩*！', 'joy')],
  [sound('zlvsd_24'), say('zhuoyun', '扫了两遍，肚子也叫了两遍。开饭啦！', 'happy')],
);

import { bubble, enter, say, sound, story } from '../language';

// biome-ignore format: one step a line
export default story(
  [enter('ruiqiao', 'left'), enter('peizheng', 'right'), say('ruiqiao', '昨晚的风把蘑菇们的*帽子*全吹乱了！', 'surprise')],
  [say('peizheng', '难怪小蘑菇戴着大帽子，撞到了门。', 'think')],
  [say('ruiqiao', '大帽子给大蘑菇，小帽子给……哎，这是*我的*！', 'shy')],
  [bubble('peizheng', '哈哈！'), say('ruiqiao', '好啦，每个蘑菇都找到了自己的帽子！', 'joy')],
  [sound('zlvsd_24'), say('peizheng', '帽子不能吃，可是我饿了。请大家吃*点心*吧！', 'happy')],
);

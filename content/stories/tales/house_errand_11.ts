import { bubble, enter, say, sound, story } from '../language';

// biome-ignore format: one step a line
export default story(
  [enter('yao', 'left'), enter('dairong', 'right'), say('yao', '月亮的脸上有*巧克力*！它昨天偷吃了！', 'surprise')],
  [say('dairong', '它说那是*影子*。', 'think')],
  [say('yao', '影子怎么会是甜的？我尝过了！', 'shy'), bubble('dairong', '你也……')],
  [sound('fx_whoosh'), say('dairong', '洗一洗，擦一擦，月亮又白又圆！', 'joy')],
  [sound('zlvsd_24'), say('yao', '洗月亮要爬很高很高，大家都*饿*啦！', 'happy')],
);

import { enter, say, sound, story } from '../language';

// biome-ignore format: one step a line
export default story(
  [enter('dairong', 'left'), enter('yao', 'right'), say('yao', '黛溶你看，星星*掉灰*了，落了我一头！', 'surprise')],
  [say('dairong', '阿、阿——嚏！我把灰吹到月亮上去了……', 'shy')],
  [say('yao', '没关系，月亮说它正好想换个颜色！', 'joy')],
  [sound('fx_whoosh'), say('dairong', '擦一擦，呼一呼，星星又*亮晶晶*啦！', 'happy')],
  [sound('zlvsd_24'), say('yao', '擦星星的小伙伴饿坏了，给他们送点心吧！', 'happy')],
);

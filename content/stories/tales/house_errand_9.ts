import { enter, say, sound, story } from '../language';

// biome-ignore format: one step a line
export default story(
  [enter('wanjun', 'left'), enter('tang', 'right'), say('wanjun', '棠公主，你在哪里？我只看见*彩带*！', 'surprise')],
  [say('tang', '我在彩带里面！生日会开完，我就*出不来*了！', 'sad')],
  [say('wanjun', '别动！你转圈圈，我来卷彩带！', 'huanhu')],
  [sound('fx_whoosh'), say('tang', '转、转、转……出来啦！房子怎么还在转？', 'surprise')],
  [sound('zlvsd_24'), say('wanjun', '转完圈圈最容易饿，大家快来吃*点心*！', 'happy')],
);

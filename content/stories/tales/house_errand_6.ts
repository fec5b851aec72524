import { bubble, enter, say, sound, story } from '../language';

// biome-ignore format: one step a line
export default story(
  [enter('yao', 'left'), enter('kecen', 'right'), say('yao', '贝壳们吵架了，都说自己该排*第一个*！', 'surprise')],
  [say('kecen', '那就请它们站成一个*圆圈*吧。', 'think')],
  [bubble('yao', '对呀！'), say('kecen', '圆圈里人人都是第一，也都是最后！', 'joy')],
  [sound('fx_whoosh'), say('yao', '排好啦！它们还唱起了*海浪歌*！', 'happy')],
  [sound('zlvsd_24'), say('kecen', '小帮手们也想排队——排队等*点心*！', 'happy')],
);

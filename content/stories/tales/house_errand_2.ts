import { enter, say, sound, story } from '../language';

// biome-ignore format: one step a line
export default story(
  [enter('kecen', 'left'), enter('che', 'right'), say('kecen', '澈王子，你怎么把*整片沙滩*穿回来了？', 'surprise')],
  [say('che', '我只是在沙子里打了一个滚……又打了九个。', 'shy')],
  [sound('fx_whoosh'), say('kecen', '那就一勺一勺搬回海边去！', 'huanhu')],
  [say('che', '报告！最后一粒沙也*回家*了！', 'joy')],
  [sound('zlvsd_24'), say('kecen', '搬沙子好累呀，请大家吃点*好吃的*吧！', 'happy')],
);

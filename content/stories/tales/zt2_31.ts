/** How the detective hears of the three great cases. It plays once, before the list of cases. */
import { backdrop, bubble, enter, mood, say, sound, story } from '../language';

// biome-ignore format: one step a line
export default story(
  [backdrop('palace'), enter('detective', 'left'), sound('fx_steps'), enter('tang', 'right'), say('tang', '不好啦不好啦！仙境里出了*三件怪事*！', 'surprise')],
  say('tang', '*玉如意*丢了宝石，*太阳权杖*掉了鳞片，戏台上的*锦绣戏服*也不见了！', 'cry'),
  [say('tang', '大家都说，只有最聪明的小侦探才能解开……', 'think'), bubble('detective', '交给我吧！')],
  [sound('zlvsd_24'), say('tang', '太好啦！每解开一个大谜案，*宝物*就送给你！', 'joy')],
  [mood('tang', 'happy'), say('tang', '先去花园吧！那里有人捡到了*一支玉簪*。', 'wave')],
);

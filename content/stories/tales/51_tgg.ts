/** Before the endless cakes: who jumps high enough finds a staff above the clouds. */
import { backdrop, bubble, choice, enter, goTo, label, mood, picture, say, sound, story } from '../language';

const STAFF = 'res/icon/part/26002.png';

// biome-ignore format: one step a line
export default story(
  [backdrop('bakery'), enter('peizheng', 'left'), say('peizheng', '快看，今天的蛋糕塔长到*云里*去了！', 'joy')],
  [enter('dairong', 'right'), say('dairong', '云上面住着一面镜子，镜子里睡着一根*法杖*。', 'talk')],
  [picture(STAFF), sound('zlvsd_11'), say('peizheng', '法杖？我跳得最高，我去叫醒它！', 'huanhu')],
  [say('dairong', '可是蛋糕滑过来的时候，你会不会*摔一跤*？', 'think'), choice({ 才不会: 'brave', 有一点怕: 'shy' })],
  [label('brave'), say('peizheng', '才不会！蛋糕软软的，摔倒了就*吃一口*！', 'laugh'), goTo('go')],
  [label('shy'), say('peizheng', '有一点怕……不过奶油会*接住*我的！', 'shy')],
  [label('go'), mood('peizheng', 'smile'), say('dairong', '那我在蛋糕上等你。累了就叫我，我们*一起跳*！', 'wave')],
  [mood('dairong', 'happy'), bubble('peizheng', '三，二，一，跳！', 'happy')],
);

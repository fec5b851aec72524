/** Music and sounds of the running games: skating, and the walk in summer. */
import type { Sounds } from '../catalogue';
import { parkour, running } from '../effects/running';
import { skating } from '../pieces/skating';
import { summerShore, summerWalk } from '../pieces/summer';

export default {
  hb_01: skating,
  cj: running.pickUp,

  bj_xzsj: summerShore,
  bj_xzsj_ks: summerWalk,
  xzsjsj: parkour.levelUp,
  gyfm: parkour.gate,
  cjb: running.coin,
  cml: running.butterfly,
  csk: running.stumble,
  mltc: parkour.gauge,
  ggcg: parkour.passed,
  ggsb: parkour.failed,
} satisfies Sounds;

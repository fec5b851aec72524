import { registry } from '../core/registry';

/** Files and sizes that all of the game uses. */
export const GConfig = {
  /** A cell of path finding: 64. */
  tile_width: 64,
  tile_height: 64,
  img_single_color: 'res/singleColor.png',
  img_alpha_mask: 'res/alpha_mask.png',
  bmf_score: 'res/font/num_score.fnt',
  bmf_rank: 'res/font/num_rank.fnt',
  bmf_laji: 'res/font/num_laji.fnt',
  bmf_over: 'res/font/num_over.fnt',
  bmf_class: 'res/font/num_class.fnt',
  bmf_math: 'res/font/num_math.fnt',
  bmf_tips1: 'res/font/num_tips1.fnt',
  bmf_tips2: 'res/font/num_tips2.fnt',
  bmf_card: 'res/font/num_card.fnt',
};

registry.GConfig = GConfig;
declare module '../core/registry' {
  interface Registry {
    GConfig: typeof GConfig;
  }
}

/** Effects that the whole game uses. */
import type { Sounds } from '../catalogue';
import { endings } from '../effects/endings';
import { magic } from '../effects/magic';
import { makeup } from '../effects/makeup';
import { stage } from '../effects/stage';
import { touch } from '../effects/touch';
import { treasure } from '../effects/treasure';
import { wardrobe } from '../effects/wardrobe';

export default {
  // All buttons and toggles.
  zlvsd_01: touch.tap,

  // Skincare: soap on the face, a clean face, all done, the mask is removed.
  zlvsd_04: makeup.lather,
  zlvsd_06: makeup.clean,
  zlvsd_07: endings.done,
  zlvsd_08: makeup.peel,

  // Something found, won or collected.
  zlvsd_02: treasure.star,
  zlvsd_11: treasure.gift,
  zlvsd_12: treasure.diamond,
  zlvsd_14: treasure.reward,
  zlvsd_21: treasure.coins,

  // The ends of levels, games and contests.
  zlvsd_17: endings.passed,
  zlvsd_19: endings.failed,
  zlvsd_20: stage.applause,
  zlvsd_22: endings.won,
  zlvsd_23: endings.lost,
  fx_feast: endings.feast,

  // Clapping hands; things that the audience throws at a dance.
  zlvsd_10: stage.clap,
  zlvsd_24: magic.appear,
  zlvsd_25: treasure.heart,
  zlvsd_26: magic.burst,

  // For talks, stories and other tables.
  fx_phone: stage.phone,
  fx_message: touch.message,
  fx_camera: stage.camera,
  fx_drumroll: stage.drumroll,
  fx_curtain: stage.curtain,
  fx_magic: magic.charge,
  fx_whoosh: magic.whoosh,
  fx_vanish: magic.vanish,
  fx_brush: makeup.brush,
  fx_powder: makeup.powder,
  fx_spray: makeup.spray,
  fx_comb: makeup.comb,
  fx_scissors: makeup.scissors,
  fx_water: makeup.water,
  fx_cloth: wardrobe.cloth,
  fx_zip: wardrobe.zip,
  fx_page: wardrobe.page,
  fx_drawer: wardrobe.drawer,
  fx_steps: wardrobe.steps,
} satisfies Sounds;

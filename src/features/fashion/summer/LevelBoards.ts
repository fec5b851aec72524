/*
 * Draws the charm and energy boards from the player's levels, once when the menu is built and
 * again after each raise that succeeds. No level is kept here: mgrSummerParkour holds it, and each
 * drawing reads it afresh and looks up the table row for it. The panel calls the raises, after
 * checking that the menu is open.
 */
import type { SoundId } from '../../../contracts/rows';
import { mgrSound } from '../../../core/sound/mgrSound';
import { db } from '../../../data/tables/db';
import { mgrSummerParkour } from './mgrSummerParkour';
import type { PanelSummerParkour } from './PanelSummerParkour';

const LEVEL_UP: SoundId = 'xzsjsj';

/** The two boards in the menu, where the player raises her charm for coins, and her energy for diamonds. */
export class LevelBoards {
  constructor(private readonly panel: PanelSummerParkour) {
    this.showCharm();
    this.showEnergy();
  }

  private showCharm() {
    const { panel } = this;
    const level = mgrSummerParkour.getCharmLevel();
    // A level without a row shows 0 as both charm and cost.
    const { charmNum = 0, lvUpCost = 0 } = db.get_summer_parkour_charm_level_db_map()[level] ?? {};
    const isHighest = level >= mgrSummerParkour.getMaxCharmLevel();
    panel.labelCharmLv.text = `魅力等级：${level}级`;
    panel.labelCharmAddition.text = `魅力：+${charmNum}`;
    panel.labelCharmLvUpCost.text = `${lvUpCost}`;
    panel.buttonCharmLvUp.node.visible = !isHighest;
    panel.labelCharmMax.visible = isHighest;
  }
  private showEnergy() {
    const { panel } = this;
    const level = mgrSummerParkour.getEnergyLevel();
    const { charmAddition = 0, lvUpCost = 0 } = db.get_summer_parkour_energy_level_db_map()[level] ?? {};
    const isHighest = level >= mgrSummerParkour.getMaxEnergyLevel();
    panel.labelEnergyLv.text = `能量等级：${level}级`;
    // The table holds a fraction. For 0.07 the product is 7.000000000000001, and rounding makes it
    // 7%.
    panel.labelEnergyAddition.text = `获得：+${Math.round(100 * charmAddition)}%`;
    panel.labelEnergyLvUpCost.text = `${lvUpCost}`;
    panel.buttonEnergyLvUp.node.visible = !isHighest;
    panel.labelEnergyMax.visible = isHighest;
  }

  raiseCharm() {
    // A refused raise leaves the board as it was and makes no sound.
    if (!mgrSummerParkour.tryLvUpCharm()) return;
    this.showCharm();
    mgrSound.playSound(LEVEL_UP);
  }
  raiseEnergy() {
    if (!mgrSummerParkour.tryLvUpEnergy()) return;
    this.showEnergy();
    mgrSound.playSound(LEVEL_UP);
  }
}

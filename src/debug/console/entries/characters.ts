/** What the console can do with characters and pets. */
import type { ContractIdx } from '../../../contracts/rows';
import { Logger } from '../../../core/Logger';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { PET_NAME } from '../../../data/constants/collectIds';
import { models } from '../../../data/models/models';
import { isCharacter } from '../../../data/tables/characters';
import { db } from '../../../data/tables/db';
import { ContractAnim } from '../../../features/collect/contracts/ContractAnim';
import { mgrPet } from '../../../features/collect/pets/mgrPet';
import { mgrGame } from '../../../hub/game/mgrGame';
import { type ConsoleEntry, choose, loading } from '../ConsoleEntry';

/**
 * Goes through all contract rows, without the `isCharacter` filter that the lists below use.
 */
export function unlockCharacters() {
  for (const { contractIdx } of Object.values(db.get_role_contract_db_map())) mgrGame.contractUnlock(contractIdx);
  Logger.log('解锁成功');
}

export function unlockPets() {
  // The pets are listed by hand, so one added to `PET_NAME` is not unlocked until it is added here
  // too.
  const { WYMX, DNDH, PYQ, TWD, TUZI } = PET_NAME;
  for (const pet of [WYMX, DNDH, PYQ, TWD, TUZI]) mgrPet.setPetAdUnlocked(pet);
  models.mItem.setItem('pet_bwcl_chip', 4);
}

/**
 * `run` is called for each character while the list is built and must only return the handler; the
 * handler itself runs once the developer has confirmed the row.
 */
const chooseCharacter = (run: (role: ContractIdx) => ConsoleEntry['run']) =>
  choose(() => {
    const characters = Object.values(db.get_role_contract_db_map()).filter(isCharacter);
    return characters.map(({ contractIdx, name }) => ({ caption: `${contractIdx}:${name}`, run: run(contractIdx) }));
  }, 3);

export const callCharacter = chooseCharacter((nextContract) => () => {
  // The callback refers to `ceremony` itself, so it must not be called before the constructor has
  // returned.
  const ceremony = new ContractAnim({ nextContract, finishCallback: () => ceremony.destroy() });
  mgrPanel.getLayerNode(PANEL_LAYER.DIALOG).addChild(ceremony).startAnim();
});

/**
 * Two lists in a row: confirming a character opens the list of dances, where a tap is enough. This
 * works because `choose` returns a function that fits as the `run` of an entry.
 */
export const letDance = chooseCharacter((contractIdx) =>
  choose(
    () =>
      Object.values(db.get_dance_anim_db_map()).map(({ id, name }) => ({
        caption: `${name}:${id}`,
        run: loading('PanelDanceDraw', { contractIdx, animId: id }),
      })),
    1,
    true,
  ),
);

/*
 * Lets the player choose a character from a list, then call the pet for her, send it away or watch
 * ads to earn it. The chosen index, her pet's state and the number of ads together decide which
 * buttons show. When the ads are complete, grantPet turns the count into an unlocked pet. That
 * happens when the player confirms the call, or at the latest on disposal, so a full count is not
 * left behind when the panel closes.
 */
import type { ContractIdx } from '../../../contracts/rows';
import { randomOne } from '../../../core/tools/picks';
import { PET_STATE, PETID_NAME_MAP } from '../../../data/constants/collectIds';
import { listedCharacters } from '../../../data/tables/characters';
import { db } from '../../../data/tables/db';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { placeRefusal } from '../../../services/ads/placeRefusal';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, numbered, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { openMagicCircle } from '../pets/magicCircle';
import { mgrPet } from '../pets/mgrPet';
import { callPet, sendPetAway } from '../pets/visits';
import { CALL_PET_ADV_COUNT } from './constants';
import { mgrWelfare } from './mgrWelfare';
import { WelfarePetRoleItem } from './WelfarePetRoleItem';

const AD = 'welfare_pet';
/** Seconds until the list appears. */
const LIST_COMES = 0.6;
/** How far the ad button moves to make room for the cancel button. */
const BESIDE_CANCEL = 110;

const NODES = {
  cc_nodeFaZheng: 'Sprite',
  ...numbered('cc_spriteDiamondBg', [1, 2, 3], 'Sprite'),
  cc_spriteRoleBg: 'Sprite',
  cc_spriteRole: 'Sprite',
  cc_scrollView: listOf<WelfarePetRoleItem>(),
  cc_buttonShow: 'UIButton',
  cc_labelCall: 'Label',
  cc_buttonHide: 'UIButton',
  cc_buttonAdvGet: 'UIButton',
  cc_labelAdProgress: 'Label',
  cc_buttonCancel: 'UIButton',
  cc_buttonClose: 'UIButton',
} as const;

/** Four ads give the deer to a character whom the player chooses. No way leads here yet. */
export class PanelWelfarePet extends withNodes(PanelBase<void>, NODES) {
  private selectedContractIdx: ContractIdx | null = null;
  private readonly ad = this.own(new AskedAd(AD, () => mgrWelfare.countAd('pet')));

  override buildUi() {
    const { scrollView } = this;
    const contractArr = listedCharacters();
    scrollView.onItemCreate = () =>
      fadeInEntry(new WelfarePetRoleItem({ choose: (idx) => this.select(idx) }), LIST_COMES);
    scrollView.onItemChange = (item, index) => {
      const idx = contractArr[index]!;
      item.refreshItem(idx, idx === this.selectedContractIdx);
    };
    scrollView.updateList(contractArr.length);
    // Starts with the character under contract, or else with the first in the list; 0 is left for
    // an empty list. `??` is needed because 0 can itself be an index.
    this.select(mgrGame.contractIndex ?? contractArr[0] ?? 0);
    const frames = [this.spriteDiamondBg1, this.spriteDiamondBg2, this.spriteDiamondBg3, this.spriteRoleBg];
    openMagicCircle(this.nodeFaZheng, frames, this.buttonClose.node);
    this.registerMsg({ WELFARE_ADV_COUNT_CHANGE: (gift) => gift === 'pet' && this.refreshBtns() });
  }
  private select(idx: ContractIdx) {
    // The field starts as null, so the first call from buildUi always passes and fills the picture
    // and the buttons.
    if (idx === this.selectedContractIdx) return;
    // Set before the items are updated, because onItemChange compares each index with this field
    // to place the focus.
    this.selectedContractIdx = idx;
    this.scrollView.updateItems();
    this.spriteRole.loadImage(db.get_role_contract_db_map()[idx]?.contractImage);
    this.refreshBtns();
  }
  private refreshBtns() {
    const idx = this.selectedContractIdx;
    if (idx === null) return;
    const isUnlocked = mgrGame.isContractUnlock(idx);
    const state = mgrPet.getPetState(idx);
    const count = mgrWelfare.getPetAdvCount();
    // Ads are offered only for an unlocked character, while some receiver still lacks a pet and
    // the count is below the goal. With 3 of 4 ads the button shows "3/4"; with 4 the offer ends
    // and the call button takes its place, unless her pet is already here.
    const isAdOffered = isUnlocked && !mgrWelfare.isAllUnlockRoleHasPet() && count < CALL_PET_ADV_COUNT;
    const isHere = isUnlocked && state === PET_STATE.SHOW;
    this.labelCall.text = isUnlocked ? '召唤' : '解锁角色';
    this.buttonShow.node.visible = !isAdOffered && !isHere;
    // This button and the ad button can show together: the chosen character's pet may be out while
    // the ads are still offered because not everyone has one.
    this.buttonHide.node.visible = isHere;
    this.buttonAdvGet.node.visible = isAdOffered;
    placeRefusal(this.buttonCancel, this.buttonAdvGet, { isOffered: isAdOffered, aside: BESIDE_CANCEL });
    if (!isAdOffered) return;
    this.labelAdProgress.text = `${count}/${CALL_PET_ADV_COUNT}`;
    mgrAdv.statisVideoShowOnce(this, AD);
  }

  on_click_buttonShow() {
    const idx = this.selectedContractIdx;
    const name = idx === null ? undefined : db.get_role_contract_db_map()[idx]?.name;
    if (idx === null || !name) return;
    if (mgrPet.getPetState(idx) === PET_STATE.SHOW) {
      return mgrAlert.alertDialog(`当前选中的角色【${name}】已经召唤了斑纹澄鹿，请给其他角色召唤吧。`);
    }
    const ask = (question: string) =>
      mgrAlert.alertDialog({
        desc: question,
        confirm: () => this.call(idx),
        confirmText: '立即召唤',
        cancelText: '我再想想',
      });
    // The character under contract is tested first, so she can be given the pet even if
    // isContractUnlock is false for her. Any other character must be unlocked, and the question
    // then says that she will also take the stage.
    if (idx === mgrGame.contractIndex) ask(`当前选中的角色是【${name}】，确定要给她召唤斑纹澄鹿吗？`);
    else if (mgrGame.isContractUnlock(idx)) ask(`确定让【${name}】登场，并召唤斑纹澄鹿吗？`);
    else mgrAlert.alertText('该角色尚未解锁');
  }
  private call(idx: ContractIdx) {
    // callPet receives the pet's id but no character, so the contract is switched and the earned
    // pet unlocked before it runs.
    mgrGame.contractIndex = idx;
    this.grantPet();
    callPet(PETID_NAME_MAP.BWCL, () => this.close(true));
  }
  on_click_buttonHide() {
    sendPetAway(PETID_NAME_MAP.BWCL, () => this.close(true));
  }
  /** A pet that the ads have paid for goes to the chosen character, or else to any character who can have one. */
  private grantPet() {
    // Both the call and the disposal come through here. With too few ads nothing happens, and the
    // count stays for the next visit.
    if (mgrWelfare.getPetAdvCount() < CALL_PET_ADV_COUNT) return;
    const lacksPet = mgrWelfare.receivers.filter((idx) => mgrPet.getPetState(idx) === PET_STATE.LOCKED);
    const { selectedContractIdx } = this;
    const isChosen = selectedContractIdx !== null && lacksPet.includes(selectedContractIdx);
    // If the chosen character already has a pet and characters 2 and 7 lack one, one of those two
    // gets it at random.
    const receiver = isChosen ? selectedContractIdx : randomOne(lacksPet);
    if (receiver !== null) mgrPet.unlock(receiver);
    // The count is reset even if nobody was left to receive a pet. After a confirmed call, this
    // also keeps the later disposal from granting a second pet for the same ads.
    mgrWelfare.resetPetAdvCount();
  }

  on_click_buttonAdvGet() {
    this.ad.play();
  }
  on_click_buttonCancel() {
    this.close();
  }
  override dispose() {
    // Messages stop first, so that one sent while the pet is granted cannot refresh the buttons of
    // a panel that is being taken down.
    this.stopProcMsg();
    this.grantPet();
    super.dispose();
  }
}

/*
 * Lists the pets of the current edition in a row and shows the details of the selected one. One
 * index ties everything together: it is the place in petIds, in items and on the scroll line, and
 * selectIndex holds the current one. buildUi makes the items, selects a pet and centres it; after
 * that, taps and messages about items, chips and unlocked pets all go through select, which
 * rewrites the whole detail area. The buttons act on whichever pet is selected at the moment of
 * the tap.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { PETID_NAME_MAP } from '../../../../data/constants/collectIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { isInEdition } from '../../../../data/tables/editions';
import { mgrJumpPanel } from '../../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../../ui/helper/taps';
import { chipsOfPet } from '../../chips';
import { mgrCollect } from '../../mgrCollect';
import { showChipCount, wordsOfEntry } from '../../showChipCount';
import { mgrPet, nameOfPet } from '../mgrPet';
import { isPetOwned } from '../ownedPets';
import { callPet, sendPetAway } from '../visits';
import { collectPetItem } from './collectPetItem';

/** Statistics event: the player goes to the picture scroll. */
const TO_SCROLL = 37020;
/** The list: the distance from one pet to the next, their place, and the height. */
const LINE = { step: 130, y: 7.5, height: 188 };

const NODES = {
  cc_labelPetName: 'Label',
  cc_imagePet: 'Sprite',
  cc_contractNode: 'ScrollView',
  cc_scrollContent: 'Sprite',
  cc_buttonCall: 'UIButton',
  cc_buttonCallBack: 'UIButton',
  cc_buttonEntry: 'UIButton',
  cc_labelEntry: 'Label',
  cc_imageEntryIcon: 'Sprite',
  cc_spriteProgress: 'Sprite',
  cc_barMask: 'UIBarMask',
  cc_labelProgress: 'Label',
  cc_buttonToPetEmaki: 'UIButton',
} as const;

/** The pets' page. An owned pet can be called or sent away here; the others show how they are won. */
export class PanelCollectPetDetail extends withNodes(
  PanelBase<PanelContexts['PanelCollectPetDetail'] | undefined>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /**
   * Sorted by id, so the row does not depend on the order of the table. The list is made once and
   * must keep its order while the panel lives, because indexes into it are kept.
   */
  private readonly petIds = Object.values(db.get_collect_pet_db_map())
    .filter(isInEdition)
    .map(({ petId }) => petId)
    .sort((one, other) => one - other);
  private items: readonly collectPetItem[] = [];
  private selectIndex = 0;
  /** The pet that is selected. */
  private get petId() {
    return this.petIds[this.selectIndex]!;
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addPrefab2D(collectPetItem.RESOURCE);
  }

  override buildUi() {
    const { petIds } = this;
    this.items = petIds.map((petId, index) => this.createItem(petId, index));
    this.scrollContent.width = LINE.step * petIds.length;
    this.scrollContent.height = LINE.height;
    this.barMask.progress = 0;
    // The caller's pet goes first, then the one mgrCollect names. Just null or undefined passes on
    // to the next choice.
    const wanted = this.context?.petId ?? mgrCollect.getCollectPetId() ?? 0;
    // A pet that is not in the list gives -1, which becomes 0, so the first pet is selected.
    this.select(Math.max(0, petIds.indexOf(wanted)));
    // The added half aims at the middle of the item: index 2 covers 260 to 390, and the list is
    // centred on 325.
    this.contractNode.centerOn({ x: LINE.step * (this.selectIndex + 0.5), y: 0 });
    // Has to follow select, since both the check and the button's handler read the selected pet.
    // For an owned pet doJump does nothing.
    if (this.context?.doJump && !isPetOwned(this.petId)) this.on_click_buttonEntry();
    // Selecting the same index again reads ownership, chips and presence afresh, and the player
    // keeps her place.
    const refresh = () => this.select(this.selectIndex);
    this.registerMsg({ ITEM_CHANGE: refresh, ITEM_CHIP_COUNT_CHANGE: refresh, PET_UNLOCK: refresh });
  }
  private createItem(petId: number, index: number) {
    const item = this.own(new collectPetItem(petId));
    item.setParent(this.scrollContent);
    item.setPosition(LINE.step * index, LINE.y);
    // The tap is attached once the item has loaded, as its node is needed for it.
    item.callIfLoaded(() => addScrollViewClick(item.node, () => this.select(index)));
    return item;
  }

  private select(index: number) {
    // Set before anything else, because the petId getter below reads it.
    this.selectIndex = index;
    const { petId } = this;
    // Goes over all items, so the focus leaves the old pet in the same pass that gives it to the
    // new one.
    for (const [place, item] of this.items.entries()) item.isFocus = place === index;
    const row = db.get_collect_pet_db(petId);
    this.labelPetName.text = row?.name ?? '';
    this.imagePet.loadImage(row?.petImage);
    this.imageEntryIcon.loadImage(row?.petChangeEntryIcon);
    const chips = chipsOfPet(petId);
    this.labelEntry.text = wordsOfEntry(chips);
    showChipCount(this.barMask, this.labelProgress, chips);

    const isOwned = isPetOwned(petId);
    const isHere = mgrPet.isShow(nameOfPet(petId));
    // Exactly one of the three buttons shows: entry for a pet not owned, call for an owned pet
    // that is away, call back for one that is here. The progress bar goes with the entry button.
    this.buttonEntry.node.visible = this.spriteProgress.visible = !isOwned;
    this.buttonCall.node.visible = isOwned && !isHere;
    this.buttonCallBack.node.visible = isOwned && isHere;
  }

  on_click_buttonEntry() {
    mgrJumpPanel.tryAlertJumpToUnlockPet(this.petId);
  }
  on_click_buttonCall() {
    callPet(this.petId, () => this.hide());
  }
  on_click_buttonCallBack() {
    const where = this.petId === PETID_NAME_MAP.BWCL ? '' : undefined;
    sendPetAway(this.petId, () => this.hide(), where);
  }

  override on_click_buttonClose() {
    mgrAlert.openInstead(this, 'PanelCollectMain');
  }
  on_click_buttonToPetEmaki() {
    GameStatistics.statisCommonEvent(TO_SCROLL);
    mgrAlert.openInstead(this, 'PanelCollectPetEmaki');
  }
}

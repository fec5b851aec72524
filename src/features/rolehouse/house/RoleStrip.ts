import { _G } from '../../../core/_G';
import { OPTION, tween } from '../../../core/motion/tween';
import { db } from '../../../data/tables/db';
import type { Sprite } from '../../../platform';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import type { ReuseScrollList } from '../../../ui/components/ReuseScrollList';
import { fadeBack, fadeOut } from '../../../ui/effects/entrances';
import { mgrRoleHouse } from '../mgrRoleHouse';
import { HouseCenter } from '../scene/HouseCenter';
import { HouseRoleItem } from './HouseRoleItem';

/** How far below its place the list waits. */
const DEPTH = 200;
/** The height of the lace at the top of the list. The house is visible through it. */
const LACE = 40;
const FADE_SECONDS = 0.2;
const SLIDE_SECONDS = 0.4;

interface Nodes {
  readonly strip: Sprite;
  /** Moves up while the list is open, because the friends land on the lowest floor. */
  readonly house: Sprite;
  readonly list: ReuseScrollList<HouseRoleItem>;
  readonly inviteButton: Sprite;
  readonly okButton: Sprite;
  /** The nodes next to the button that make room for the list. */
  readonly others: readonly Sprite[];
}

/** The list at the bottom of a house, with the friends whom the player can invite. */
export class RoleStrip {
  private roleIds: string[] = [];
  private restingY: number | null = null;
  private isOpen = false;
  private readonly ad = new AskedAd('house_role_unlock', (roleId) => mgrRoleHouse.letIn(roleId));

  constructor(
    private readonly houseId: string,
    private readonly nodes: Nodes,
  ) {
    const { list, okButton } = nodes;
    okButton.visible = false;
    list.onItemCreate = () => new HouseRoleItem((roleId) => this.call(roleId));
    list.onItemChange = (item, index) => item.setData(this.roleIds[index]!, houseId);
  }

  updateList() {
    const { houseId } = this;
    const canWatch = mgrAdv.checkActive('house_role_unlock');
    const canCome = (id: string) => {
      if (mgrRoleHouse.isRoleUnlock(id, houseId)) return true;
      if (mgrRoleHouse.isVideoUnlock(id, houseId)) return canWatch;
      return mgrRoleHouse.getUnlockQuestId(id, houseId) !== undefined;
    };
    /** Some friends are in the house from the start, as parts that are still locked. */
    const isLockedPart = (id: string) => {
      const quest = mgrRoleHouse.getUnlockQuestId(id, houseId);
      return !!quest && !mgrRoleHouse.isPartUnlock(quest) && !!HouseCenter.instance?.findRole(id);
    };
    this.roleIds = Object.keys(db.get_house_role_db_map())
      .sort((one, other) => Number(other) - Number(one))
      .filter((id) => canCome(id) && !isLockedPart(id));
    mgrRoleHouse.setroleList(this.roleIds, houseId);
    this.nodes.list.updateList(this.roleIds.length);
    this.nodes.inviteButton.visible = this.roleIds.length > 0 && !this.isOpen;
  }

  /** Plays the ad for a friend. It does not delay other ads. */
  private call(roleId: string) {
    this.ad.play(roleId);
    mgrAdv.resetVideoCd();
  }

  open() {
    this.isOpen = true;
    const { strip, okButton, inviteButton, others } = this.nodes;
    for (const node of [inviteButton, ...others]) fadeOut(node, FADE_SECONDS);
    fadeBack(okButton, FADE_SECONDS);
    this.restingY ??= strip.y;
    strip.visible = true;
    strip.y = this.restingY;
    this.liftHouse(_G.canvasHeight - strip.localToGlobal({ x: 0, y: LACE }).y);
    strip.y = this.restingY + DEPTH;
    tween(strip, true).to(SLIDE_SECONDS, { y: this.restingY }, OPTION.SINE_OUT).start();
  }
  close() {
    this.isOpen = false;
    const { strip, okButton, inviteButton, others } = this.nodes;
    fadeOut(okButton, FADE_SECONDS);
    for (const node of [inviteButton, ...others]) fadeBack(node, FADE_SECONDS);
    tween(strip, true)
      .to(SLIDE_SECONDS, { y: this.restingY! + DEPTH }, OPTION.SINE_IN)
      .hide()
      .start();
    this.liftHouse(0);
  }
  private liftHouse(height: number) {
    const { house } = this.nodes;
    const y = -house.height / 2 - height;
    tween(house, true).to(SLIDE_SECONDS, { y }, OPTION.SINE_OUT).start();
  }

  dispose() {
    this.ad.dispose();
  }
}

import type { ContractIdx } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { OPTION, tween } from '../../core/motion/tween';
import type { Sprite } from '../../platform';
import { AskedAd } from '../../services/ads/AskedAd';
import { mgrAdv } from '../../services/ads/mgrAdv';
import type { ReuseScrollList } from '../../ui/components/ReuseScrollList';
import { fadeInEntry } from '../../ui/effects/entrances';
import { mgrGame } from '../game/mgrGame';
import { mgrAlert } from '../mgrAlert';
import type { CastManager } from './CastManager';
import type { PerformerItem, TrialAd } from './PerformerItem';

/** How far below its place the list waits. */
const BELOW = 1024;
const SLIDE = 0.3;

/** The nodes of the list, in any panel. */
interface Nodes {
  readonly spriteRoleListBg: Sprite;
  readonly scrollView: ReuseScrollList<PerformerItem>;
  readonly boxSureButtons: Sprite;
}
interface Options {
  readonly roleIdxs: readonly ContractIdx[];
  readonly manager: typeof CastManager;
  readonly trialAd: TrialAd;
  readonly Item: new (context: PerformerItem['context']) => PerformerItem;
  /** Runs when the player wants the ad that lends a character. */
  readonly onTry?: (idx: ContractIdx) => void;
  /** Runs when the ad has lent a character. */
  readonly onLent?: Done;
}

/** The list in which the player chooses who performs in a show or dance. It slides in from below. */
export class CastList {
  /** The character highlighted in the list. */
  selectRoleIdx: ContractIdx | null = mgrGame.contractIndex;
  /** The character who was confirmed last. */
  private tempSelectRoleIdx = this.selectRoleIdx;
  private readonly y: number;
  private readonly trialAd: AskedAd<TrialAd>;

  constructor(
    private readonly nodes: Nodes,
    private readonly options: Options,
  ) {
    const { spriteRoleListBg, boxSureButtons } = nodes;
    this.y = spriteRoleListBg.y;
    spriteRoleListBg.y += BELOW;
    boxSureButtons.visible = false;
    this.trialAd = new AskedAd(options.trialAd, (params) => this.lend(params.roleIdx));
    this.fill();
  }
  private fill() {
    const { scrollView } = this.nodes;
    const { roleIdxs, manager, trialAd, Item } = this.options;
    const fOnClickItem = (idx: ContractIdx, hasTrial: boolean) => this.onClickItem(idx, hasTrial);
    scrollView.onItemCreate = () => fadeInEntry(new Item({ fOnClickItem, manager, trialAd }));
    scrollView.onItemChange = (item, i) => item.refreshItem(roleIdxs[i]!, roleIdxs[i] === this.selectRoleIdx);
    scrollView.updateList(roleIdxs.length);
  }
  private onClickItem(idx: ContractIdx, hasTrial: boolean) {
    if (this.options.manager.canPerform(idx)) this.select(idx);
    else if (hasTrial) {
      this.options.onTry?.(idx);
      this.trialAd.play({ roleIdx: idx });
    } else mgrAlert.alertDialog('该角色只有缔结契约后才能登场');
  }
  private select(idx: ContractIdx | null) {
    this.selectRoleIdx = idx;
    this.nodes.scrollView.updateItems();
  }
  /** If the player has closed the list or left the screen meanwhile, the character waits in the list. */
  private lend(idx: ContractIdx) {
    this.options.manager.addTrialedRoleId(idx);
    if (this.trialAd.isOver) return;
    this.options.onLent?.();
    if (this.nodes.boxSureButtons.visible) this.select(idx);
  }

  open() {
    const { roleIdxs, trialAd } = this.options;
    // The player may have won somebody since the list was filled.
    this.nodes.scrollView.updateItems();
    this.nodes.boxSureButtons.visible = true;
    this.slide(this.y);
    const isOffered = (idx: ContractIdx) => !mgrGame.isContractUnlock(idx) && mgrAdv.checkActive(trialAd);
    if (roleIdxs.some(isOffered)) mgrAdv.statisVideoShow(trialAd);
  }
  cancel() {
    this.select(this.tempSelectRoleIdx);
    this.hide();
  }
  /** Confirms the highlighted character: `chosen` runs, and the list closes. */
  confirm(chosen: Done) {
    if (this.selectRoleIdx === null) return mgrAlert.alertDialog('还未选择角色哦！');
    this.tempSelectRoleIdx = this.selectRoleIdx;
    chosen();
    this.hide();
  }
  /** Chooses the player's own character again. */
  reset() {
    this.tempSelectRoleIdx = mgrGame.contractIndex;
    this.select(this.tempSelectRoleIdx);
  }
  private hide() {
    this.nodes.boxSureButtons.visible = false;
    this.slide(this.y + BELOW);
  }
  private slide(y: number) {
    tween(this.nodes.spriteRoleListBg, true).to(SLIDE, { y }, OPTION.BACK_OUT).start();
  }

  dispose() {
    this.trialAd.dispose();
  }
}

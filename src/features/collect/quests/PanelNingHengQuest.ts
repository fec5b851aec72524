/*
 * Shows the chips the player has as pieces of one picture, beside the open quests of the chip
 * type. The chip count is read again at every redraw, so the page keeps no copy of it. A reward
 * takes two messages: the first redraws the board, moves the new pieces to the waiting place and
 * queues their flights, and the second starts them. Each finished flight redraws the board, now
 * with the glow if the picture is full. A full picture also swaps the quest list for the contract
 * button.
 */
import type { QuestId } from '../../../contracts/rows';
import type { ItemInfo } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { isDeveloper } from '../../../core/isDeveloper';
import { KEY } from '../../../core/KEY';
import { bezierFromTo, OPTION, PROP, scaleTo, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { byOrderIn } from '../../../core/tools/lists';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { askBeforeContract, callCharacter } from '../../../hub/game/callCharacter';
import { mgrAlert } from '../../../hub/mgrAlert';
import { WayOn } from '../../../hub/wayBack/WayOn';
import { type KeyInput, type Sprite, stage, type XY } from '../../../platform';
import type { Particle } from '../../../render/models/Particle';
import { QUEST_TYPE } from '../../../tables/progress';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, numbered, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { playBreathe } from '../../../ui/effects/loops';
import { middleOf } from '../../../ui/helper/places';
import { stress } from '../../../ui/widgets/inks';
import { SimpleRichText } from '../../../ui/widgets/SimpleRichText';
import { chipsOnSecondBoard } from '../chips';
import { NingHengQuestItem } from './NingHengQuestItem';

const ROLE = ROLEIDX_NAME_MAP.NH;
const CHIPS = 16;
/**
 * Pieces are numbered from 1, so piece n is visible once the player has at least n chips.
 */
const PIECES = Array.from({ length: CHIPS }, (_, index) => index + 1);
/** Statistics event: the player confirms the contract. */
const CONTRACTS = 2730;

/** The light around the full picture. */
const GLOW = { effect: '197', scale: 0.9 } as const;
/** Where new pieces wait, in the picture, until the player has seen their reward. */
const WAITS_AT = { x: 200, y: 200 };

const NODES = Object.assign(numbered('cc_spriteChip', PIECES, 'Sprite'), {
  cc_spriteChip: 'Sprite',
  cc_spriteChipMask: 'Sprite',
  cc_barMaskChips: 'UIBarMask',
  cc_layoutChipCount: 'Sprite',
  cc_scrollView: listOf<NingHengQuestItem>(),
  cc_spriteContract: 'Sprite',
  cc_buttonContract: 'UIButton',
} as const);

/** The board of character 12: quests give the pieces of her picture, and when it is full she can be called. */
export class PanelNingHengQuest extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private questIds: readonly QuestId[] = [];
  /** The flights of new pieces, in the order in which they were won. */
  private readonly flights: { start(): unknown }[] = [];
  /** The final places of the flying pieces. A piece may start another flight before it has arrived. */
  private readonly places = new Map<Sprite, XY>();
  private readonly count = new SimpleRichText('', { align: 'center', strokeColor: '#ffffff' });
  private glow: Particle | null = null;

  private get chips() {
    return chipsOnSecondBoard('ningheng_chip')[0];
  }
  /**
   * Gives undefined for a number outside 1 to 16, such as 0 when there are no chips yet. Callers
   * test the result instead of the range.
   */
  private pieceOf(number: number): Sprite | undefined {
    return this[`spriteChip${number}`];
  }

  override buildUi() {
    this.layoutChipCount.addChild(this.count);
    this.spriteChip.mask = this.spriteChipMask;
    this.spriteChipMask.visible = false;
    // Both list callbacks are set before refreshQuests below first fills the list.
    this.scrollView.onItemCreate = () => fadeInEntry(new NingHengQuestItem());
    this.scrollView.onItemChange = (item, index) => item.refreshItem(this.questIds[index]!);
    this.refreshQuests();
    this.refreshChips();
    playBreathe(this.spriteContract, 0.95, 1.1, 1.2);

    const wayOn = new WayOn(this);
    this.registerMsg({
      START_CONTRACT: () => {
        wayOn.isOpen = false;
      },
      JUMP_PANEL: () => this.close(),
      QUEST_STATE_CHANGE: ({ questDb }) => {
        if (questDb.type === QUEST_TYPE.chips) this.refreshQuests();
      },
      NINGHENG_CLICKGET_SHOW: ({ count }) => this.prepareFlights(count),
      NINGHENG_CLICKGET_ANIM: ({ count }) => {
        // Taking the flights out of the queue makes each start once. If rewards of 2 and then 1
        // pieces are waiting, the first message starts two flights and leaves the third for the
        // next message.
        for (const flight of this.flights.splice(0, count)) flight.start();
      },
    });
    stage.on('keydown', this, this.onKeyDown);
    registry.mgrPowerTest.activePanel('PanelNingHengQuest');
  }

  private refreshQuests() {
    const { mQuest } = models;
    // The filter makes a new array, so the sort does not reorder the model's list. questIds is
    // replaced before updateList because the items read their quest from it by index.
    const open = mQuest.getQuestByType(QUEST_TYPE.chips).filter((id) => !mQuest.isFinish(id));
    this.questIds = open.sort(byOrderIn(db.get_quest_db_map()));
    this.scrollView.updateList(this.questIds.length);
  }
  /**
   * Pass false while new pieces still wait, to hold back the glow until a flight ends. The count,
   * the bar and the contract button change at once either way.
   */
  private refreshChips(withGlow = true) {
    const { chips } = this;
    const isFull = chips >= CHIPS;
    for (const number of PIECES) {
      const piece = this.pieceOf(number);
      piece?.setVisible(chips >= number);
      this.showLight(piece, false);
    }
    // Every finished flight comes through here, so the check for an existing glow prevents a
    // second one.
    if (isFull && withGlow && !this.glow) {
      this.glow = mgrAlert.playParticleForever(GLOW.effect, middleOf(this.spriteChipMask), GLOW.scale);
    }
    // With 12 chips the bar is set to 12 / 16 = 0.75.
    this.barMaskChips.progress = chips / CHIPS;
    this.count.text = stress(20, '', `${chips}`, `/${CHIPS}`);
    this.buttonContract.node.visible = isFull;
    this.scrollView.node.visible = !isFull;
  }
  private showLight(piece: Sprite | undefined, isShown: boolean) {
    piece?.getChildByName('light')?.setVisible(isShown);
  }

  // New pieces fly to their places.

  private prepareFlights(count: ItemInfo['count']) {
    // This must precede the loop: it makes the new pieces visible but also turns off every light,
    // including the one that the loop switches on for a single piece.
    this.refreshChips(false);
    const newest = this.chips;
    // Relies on the reward being counted already. With 9 chips and a count of 2, it prepares
    // pieces 9 and 8.
    for (let number = newest; number > newest - count; number--) {
      const piece = this.pieceOf(number);
      if (!piece) continue;
      if (count === 1) this.showLight(piece, true);
      this.flights.push(this.prepareFlight(piece));
    }
  }
  private prepareFlight(piece: Sprite) {
    // The stored place wins over the current position, which may be the waiting place or a point
    // on the way if an earlier flight has not ended.
    const place = this.places.get(piece) ?? { x: piece.x, y: piece.y };
    this.places.set(piece, place);
    piece.pos(WAITS_AT.x, WAITS_AT.y);
    // The tween is only built here; the caller starts it. The longer parallel branch decides the
    // length: 0.1 + 0.3 + (0.5 + 0.05 + 0.2 + 0.2) = 1.35.
    return tween(piece, true)
      .delay(0.1)
      .to(0.3, scaleTo(1.4), OPTION.BACK_OUT)
      .parallel(
        tween<Sprite>().to(0.2, PROP.SCALE1),
        tween<Sprite>()
          .then(bezierFromTo(0.5, WAITS_AT, place))
          .call(() => this.showLight(piece, false))
          .delay(0.05)
          .to(0.2, PROP.SCALE1_2, OPTION.BACK_OUT)
          .to(0.2, PROP.SCALE1),
      )
      .call(() => this.refreshChips());
  }
  /** Shows the flight of the newest piece again. */
  private onKeyDown({ keyCode }: KeyInput) {
    const piece = keyCode === KEY.F1 && isDeveloper() && this.pieceOf(this.chips);
    if (piece) this.prepareFlight(piece).start();
  }

  on_click_buttonContract() {
    askBeforeContract(ROLE, () => {
      GameStatistics.statisCommonEvent(CONTRACTS, 1);
      callCharacter(this, ROLE);
    });
  }

  override onFocus(isFocused: boolean) {
    super.onFocus(isFocused);
    // There is no glow until the picture has been full, so both calls may do nothing.
    if (isFocused) this.glow?.play();
    else this.glow?.stop();
  }
  override dispose() {
    if (this.glow) _G.poolManager.put(this.glow);
    super.dispose();
  }
}

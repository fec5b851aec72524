/*
 * Adds fan pieces and magnets to the chase. A touched magnet switches bHaveMagnet on for a
 * configured time, and gather then also pulls nearby prizes to the skater by a tween. The flags
 * isTouched and beMagneted on a prize make it count once, whether she touches it or it arrives
 * first. At the finish the count is added to mgrSkating.fansDue, from which payOut opens the
 * reward panel.
 */
import type { EffectId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { OPTION, tween } from '../../../../core/motion/tween';
import { randomOne } from '../../../../core/tools/picks';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { withNodes } from '../../../../ui/base/withNodes';
import { SKATING_PHASE, SKATING_STATISTICS } from '../../constants';
import type { TrackThing } from '../../track/TrackThing';
import { mgrSkating } from '../mgrSkating';
import { ChasePanel } from './ChasePanel';
import { flyRequest } from './flyRequest';
import type { PrizeKind } from './Track';

/** How near things along the track must be to be touched, and to be pulled by a magnet. */
const TOUCHED = 6;
const PULLED = 4;
const PULL_SECONDS = 0.3;
const MAGNET: EffectId = '83_e_loop_wave_01';

const NODES = {
  cc_spriteRequest: 'Sprite',
  cc_spriteFanFan: 'Sprite',
  cc_labelFanFanNum: 'Label',
} as const;

/**
 * The third phase of skating: the skater flees from the same chaser and collects pieces of fans, with the help of
 * magnets.
 */
export class PanelFashionSkating3rdPhase extends withNodes(ChasePanel, NODES) {
  protected override readonly offers = { share: 51, cat: 49 };

  private fanFanNum = 0;
  private bHaveMagnet = false;

  protected override get stageData() {
    return db.get_skating_stage_3rd_phase_db(this.stageId)!;
  }
  override addPreloadRes(loader: ResLoader) {
    super.addPreloadRes(loader);
    loader.addParticleId(MAGNET);
  }
  override buildUi() {
    super.buildUi();
    this.registerMsg({ CALL_JHWS_SUCCESS: () => this.close() });
  }

  protected override playUiIn(done: Done) {
    this.popIn('buttonClose', 0.3);
    this.dropIn(this.boxTop);
    flyRequest(this.spriteRequest, this.spriteFanFan, () => this.doCountDown(done));
  }

  protected override checkIsCollide(thing: TrackThing) {
    // The distance along the track is tested first, so the check of the base class is skipped for
    // things more than 6 units away.
    return this.isWithin(thing, TOUCHED) && super.checkIsCollide(thing);
  }
  private isWithin(thing: TrackThing, distance: number) {
    return Math.abs(thing.z - this.skater.z) <= distance;
  }

  protected override checkTreasures() {
    super.checkTreasures();
    // Magnets come before fan pieces, so one picked up now already pulls pieces in this same call.
    for (const magnet of this.touchedOf('magnet')) this.collect(magnet, () => this.useMagnet());
    this.gather('fanFan', () => {
      this.fanFanNum += 1;
      this.labelFanFanNum.text = `${this.fanFanNum}`;
    });
  }
  protected override gather(kind: PrizeKind, gathered: Done) {
    super.gather(kind, gathered);
    // The pull works on whichever kind is being gathered, not just on fan pieces. Touched prizes
    // are handled first, and checkMagnetFunc passes over those marked isTouched.
    if (this.bHaveMagnet) for (const prize of this.track.prizesOf(kind)) this.checkMagnetFunc(prize, gathered);
  }

  private useMagnet() {
    this.bHaveMagnet = true;
    this.skater.effects.show('magnet', MAGNET);
    this.scheduleOnce(db.get_skating_config_db(1).magnetLastTime, this.endMagnet);
  }
  private endMagnet() {
    this.bHaveMagnet = false;
    this.skater.effects.hide('magnet');
  }
  /**
   * Pulls a prize to the place where the skater is now. It counts when it arrives there, or when she touches it on its
   * way.
   */
  private checkMagnetFunc(prize: TrackThing, gathered: Done) {
    if (prize.isTouched || prize.beMagneted || !this.isWithin(prize, PULLED)) return;
    // Set before the tween starts, so that a prize gets one tween although gather runs again
    // during the pull.
    prize.beMagneted = true;
    const { x, z } = this.skater;
    tween(prize.node.transform)
      .to(PULL_SECONDS, { localPositionX: x, localPositionZ: z }, OPTION.SINE_OUT)
      .call(() => {
        // During the 0.3 seconds she may have touched the prize, or the panel may have been
        // disposed. In both cases it must not be collected here. The end of the magnet does not
        // stop a pull.
        if (!prize.isTouched && !this.isDisposed) this.collect(prize, gathered);
      })
      .start();
  }
  protected override playGetDaoJuParticle() {
    if (!this.bHaveMagnet) super.playGetDaoJuParticle();
  }

  protected override enterFinish() {
    // Added, not set, so pieces still due from before are paid together with these: 3 due and 5
    // collected give 8.
    mgrSkating.fansDue += this.fanFanNum;
    super.enterFinish();
  }
  protected override payOut() {
    const fanNum = mgrSkating.fansDue;
    if (fanNum > 0) {
      this.spriteFanFan.visible = false;
      whenInFront(this, () => mgrAlert.openPanelLoading('PanelSkating3rdPhaseReward', { fanNum }));
    }
    // These calls do not wait for the reward panel, and run even when no fans are due.
    this.showEarned();
    this.offerMore();
  }
  /** Leads to the same track again, or after a win to a random one. */
  override on_click_buttonAgain() {
    const drawn = this.bWin ? randomOne(Object.values(db.get_skating_stage_3rd_phase_db_map())) : null;
    // A win draws from all stages of this phase, the present one included. After a loss drawn is
    // null, and the id stays the same.
    const stageId = drawn?.id ?? this.stageId;
    mgrAlert.openPanelLoading('PanelSkatingSuit', { stageId, skatingPhase: SKATING_PHASE.third_phase }, () =>
      this.close(),
    );
  }

  override dispose() {
    GameStatistics.statisOnStageEnd(SKATING_STATISTICS[SKATING_PHASE.third_phase]);
    super.dispose();
  }
}

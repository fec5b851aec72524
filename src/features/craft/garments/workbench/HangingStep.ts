/*
 * Runs the step in which ornaments are chosen: entering it fills the list and brings the stand
 * closer, and each accepted choice is noted before it is hung on the garment.
 */
import { mgrSound } from '../../../../core/sound/mgrSound';
import type { PaintHangingsRow } from '../../../../tables/make-clothes';
import { hangOrnament } from '../garmentModels';
import { CustomDIYPartHangings } from './CustomDIYPartHangings';
import type { PanelDIYOperationMain } from './PanelDIYOperationMain';

/** Where the stand is while the player chooses ornaments: closer, so that they are easy to see. */
const NEAR = { x: -0.03, y: -0.55, z: 1.86 };

/** The player hangs an ornament on the garment. */
export class HangingStep {
  constructor(private readonly bench: PanelDIYOperationMain) {}

  enter() {
    const { bench } = this;
    const { hangings, slides } = bench;
    bench.showWish('hanging');
    for (const slide of ['next', 'hard', 'soft'] as const) slides[slide].slideOut();
    slides.submit.slideIn();
    slides.hangings.slideIn();
    hangings.openForAds();
    hangings.fill(bench.listHangings, () => new CustomDIYPartHangings((row) => this.choose(row)), bench.wishes.hanging);
    bench.stand?.moveTo(NEAR, 0.8);
  }
  leave() {
    const { bench } = this;
    // From here on mayTake refuses taps, which can still arrive while the list slides out.
    bench.hangings.isOut = true;
    bench.refreshGou();
    bench.slides.hangings.slideOut();
    bench.slides.submit.slideOut();
  }

  choose(row: Readonly<PaintHangingsRow>) {
    const { bench } = this;
    const { hangings, partModel } = bench;
    // A refusal may start an ad; once it has unlocked the row, the panel calls this method again.
    if (!partModel || !bench.mayTake(hangings, row, true)) return;
    hangings.select(row);
    // The order matters: an unfinished garment gets back the last id, so after 5, 7, 5 it wears 5.
    hangings.used.push(row.id);
    bench.refreshGou();
    hangOrnament(partModel, row.id);
    mgrSound.playSound('toy_ding');
  }
}

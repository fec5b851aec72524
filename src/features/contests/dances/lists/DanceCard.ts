import type { DanceRow } from '../../../../tables/dance';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { setStars } from '../../../../ui/effects/stars';

const NODES = {
  cc_labelName: 'Label',
  cc_spriteBg: 'Sprite',
  cc_spriteIcon: 'Sprite',
  cc_stars: 'UIHVLayout',
  cc_spriteNew: 'Sprite',
  cc_buttonShow: 'UIButton',
  cc_buttonAdv: 'UIButton',
} as const;

/** What the save record says about the dances of a ball. */
export interface DanceRecords {
  checkDanceIsTested(danceId: string): boolean;
  getRecordAdDanceAnswer(danceId: string): boolean;
  addRecordAdDanceAnswer(danceId: string): void;
}
interface Context {
  readonly records: DanceRecords;
  /** Shows where to draw a dance, or plays the ad for it. */
  readonly fOnClickShow: (danceId: string) => void;
  readonly fOnClickAdv: (danceId: string) => void;
}

/** A dance in the list. A player who has danced it once can look up how to call it. */
export abstract class DanceCard extends withNodes(ViewBase<Context>, NODES) {
  private danceId!: string;

  /** `isOffered` says whether an ad can show how the dance is called. */
  refreshItem(row: Readonly<DanceRow>, isOffered: boolean) {
    this.callIfLoaded(() => {
      const { records } = this.context;
      this.danceId = row.id;
      const isTested = records.checkDanceIsTested(row.id);
      const isKnown = isTested || records.getRecordAdDanceAnswer(row.id);
      this.labelName.text = row.name;
      this.spriteBg.loadImage(row.bgTexture);
      this.spriteIcon.loadImage(row.iconTexture);
      this.spriteIcon.gray = !isTested;
      this.spriteNew.visible = !isTested;
      setStars(this.stars, row.star);
      this.buttonShow.node.visible = isKnown;
      this.buttonAdv.node.visible = !isKnown && isOffered;
    });
  }

  on_click_buttonShow() {
    this.context.fOnClickShow(this.danceId);
  }
  on_click_buttonAdv() {
    this.context.fOnClickAdv(this.danceId);
  }
}

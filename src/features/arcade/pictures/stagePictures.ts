/*
 * Maps each stage number from 1 to 8 to a picture class that differs in its prefab. Stage 1 also
 * hands an area to the guide.
 */
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { StagePicture } from './StagePicture';

const pictureOf = (stageId: number) =>
  class extends StagePicture {
    override resourceName = `res/prefab/AnsweringGameStage${stageId}.json`;
  };

class AnsweringGameStage1 extends pictureOf(1) {
  override onCreateComplete() {
    super.onCreateComplete();
    // The areas are collected by the inherited method, so it has to run first.
    mgrGuide.registerGuideNode('ANSWERING_GAME_STAGE_NODE', this.getArea(0)!);
  }
}

/** The picture of each stage. */
export const ANSWERING_STAGE: Readonly<Record<string, ReturnType<typeof pictureOf>>> = {
  1: AnsweringGameStage1,
  2: pictureOf(2),
  3: pictureOf(3),
  4: pictureOf(4),
  5: pictureOf(5),
  6: pictureOf(6),
  7: pictureOf(7),
  8: pictureOf(8),
};

import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { StagePicture } from './StagePicture';

const pictureOf = (stageId: number) =>
  class extends StagePicture {
    override resourceName = `res/prefab/AnsweringGameStage${stageId}.json`;
  };

class AnsweringGameStage1 extends pictureOf(1) {
  override onCreateComplete() {
    super.onCreateComplete();
    mgrGuide.registerGuideNode('ANSWERING_GAME_STAGE_NODE', this.getArea(0)!);
  }
}
const AnsweringGameStage2 = pictureOf(2);
const AnsweringGameStage3 = pictureOf(3);
const AnsweringGameStage4 = pictureOf(4);
const AnsweringGameStage5 = pictureOf(5);
const AnsweringGameStage6 = pictureOf(6);
const AnsweringGameStage7 = pictureOf(7);
const AnsweringGameStage8 = pictureOf(8);

/** The picture of each stage. */
export const ANSWERING_STAGE: Readonly<Record<string, ReturnType<typeof pictureOf>>> = {
  1: AnsweringGameStage1,
  2: AnsweringGameStage2,
  3: AnsweringGameStage3,
  4: AnsweringGameStage4,
  5: AnsweringGameStage5,
  6: AnsweringGameStage6,
  7: AnsweringGameStage7,
  8: AnsweringGameStage8,
};

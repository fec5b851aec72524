import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import type { StagePictureContext } from './StagePicture';
import { StagePicture } from './StagePicture';

class AnsweringGameStage1 extends StagePicture {
  override resourceName = 'res/prefab/AnsweringGameStage1.json';

  override onCreateComplete() {
    super.onCreateComplete();
    mgrGuide.registerGuideNode('ANSWERING_GAME_STAGE_NODE', this.getArea(0)!);
  }
}
class AnsweringGameStage2 extends StagePicture {
  override resourceName = 'res/prefab/AnsweringGameStage2.json';
}
class AnsweringGameStage3 extends StagePicture {
  override resourceName = 'res/prefab/AnsweringGameStage3.json';
}
class AnsweringGameStage4 extends StagePicture {
  override resourceName = 'res/prefab/AnsweringGameStage4.json';
}
class AnsweringGameStage5 extends StagePicture {
  override resourceName = 'res/prefab/AnsweringGameStage5.json';
}
class AnsweringGameStage6 extends StagePicture {
  override resourceName = 'res/prefab/AnsweringGameStage6.json';
}
class AnsweringGameStage7 extends StagePicture {
  override resourceName = 'res/prefab/AnsweringGameStage7.json';
}
class AnsweringGameStage8 extends StagePicture {
  override resourceName = 'res/prefab/AnsweringGameStage8.json';
}

/** The picture of each stage. */
export const ANSWERING_STAGE: Readonly<Record<string, new (context: StagePictureContext) => StagePicture>> = {
  1: AnsweringGameStage1,
  2: AnsweringGameStage2,
  3: AnsweringGameStage3,
  4: AnsweringGameStage4,
  5: AnsweringGameStage5,
  6: AnsweringGameStage6,
  7: AnsweringGameStage7,
  8: AnsweringGameStage8,
};

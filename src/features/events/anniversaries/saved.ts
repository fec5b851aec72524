/** What the two anniversaries keep in the save record. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

/** Both anniversaries keep how far the player has come in the review. */
const review = {
  _recordTime: shape.past(),
  /** The list is always empty; earlier records have it. */
  _questionnaireData: shape.listOf(shape.number()),
  _playerQuestionnaireData: shape.listOf(shape.entry({ time: shape.text(), desc: shape.text() })),
  _curQuestionnaireId: shape.index(1),
  _curPge: shape.index(0),
  _anniversaryEnd: shape.flag(false),
  _bAnniversaryReward: shape.flag(false),
};

const onlineDay = shape.entry({ dayId: shape.index(), rewardIdxs: shape.listOf(shape.number()) });

export const SAVED = saveKeys({
  RECORD_ANNIVERSARY: shape.fields({
    ...review,
    /** All seconds of play since the first start. No day begins them anew. */
    _curDayOnlineTime: shape.number(0),
    /** Today, with the marks of the rewards that were taken. */
    _onlineData: shape.startingAs(onlineDay, () => ({ dayId: 1, rewardIdxs: [] })),
    /** The days that are over, and those whose rewards were taken ahead. */
    _allOnlineData: shape.listOf(onlineDay),
  }),
  RECORD_ANNIVERSARY_2: shape.fields({
    ...review,
    /** The gift of the review, once it was taken. */
    _rewardItemInfo: shape.startingAs(
      shape.entry({ itemId: shape.optional(shape.text()), count: shape.optional(shape.number()) }),
      () => ({}),
    ),
    /** The start that has last moved the day. */
    _onloadInGameTime: shape.past(0),
    /** The quests that were done and those that were paid, by day. */
    _signDatas: shape.mapOf(
      shape.entry({ endQuestIds: shape.listOf(shape.number()), rewardEndIds: shape.listOf(shape.number()) }),
    ),
    _signDay: shape.oneOf([1, 2, 3], 1),
  }),
});

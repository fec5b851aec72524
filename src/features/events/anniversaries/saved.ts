/** What the two anniversaries keep in the save record. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

/** What both anniversaries save about the review. */
const review = {
  _recordTime: shape.past(),
  /** Always empty, but old records have this list. */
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
    /** The seconds of play since the first start. They are never reset. */
    _curDayOnlineTime: shape.number(0),
    /** The current day, with the marks of the rewards that were taken. */
    _onlineData: shape.startingAs(onlineDay, () => ({ dayId: 1, rewardIdxs: [] })),
    /** The past days, and those whose rewards were taken early. */
    _allOnlineData: shape.listOf(onlineDay),
  }),
  RECORD_ANNIVERSARY_2: shape.fields({
    ...review,
    /** The gift of the review; empty until it is taken. */
    _rewardItemInfo: shape.startingAs(
      shape.entry({ itemId: shape.optional(shape.text()), count: shape.optional(shape.number()) }),
      () => ({}),
    ),
    /** The time of the first start on the latest day. */
    _onloadInGameTime: shape.past(0),
    /** The finished quests and the rewarded ones, by day. */
    _signDatas: shape.mapOf(
      shape.entry({ endQuestIds: shape.listOf(shape.number()), rewardEndIds: shape.listOf(shape.number()) }),
    ),
    _signDay: shape.oneOf([1, 2, 3], 1),
  }),
});

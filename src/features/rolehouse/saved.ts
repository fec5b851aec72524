/** What the houses keep in the save record, apart from their scenes. */
import { PLAIN_TEXT, saveKeys, sideItem } from '../../core/save/keys';
import * as shape from '../../core/save/shape';
import { db } from '../../data/tables/db';
import { mergeTime } from './constants';

const merging = shape.entry({
  /** The materials in the two slots. */
  materialIds: shape.listOf(shape.text()),
  finishTime: shape.moment(mergeTime),
});
export type Merging = shape.ValueOf<typeof merging>;

const specialEvent = shape.fields({
  /** The quest that was last offered, with its story and its reward. */
  curQuestId: shape.optional(shape.text()),
  curCinemaId: shape.optional(shape.text()),
  curRewardId: shape.optional(shape.text()),
  /** The current level, from 1 to 3; 4 when all are done. */
  curLevel: shape.index(1),
  /** How often each quest was offered. */
  questTriggeredCount: shape.counts(),
  /** No quest is offered before this time. */
  nextTime: shape.moment(() => db.get_role_house_special_event_config_db(1).nextCd, 0),
  /** How many rewards are left today. */
  dailyCount: shape.index(0),
});

export const SAVED = saveKeys({
  role_house_data: shape.fields({
    /** Parts and unlocking quests, by name. False means locked again. */
    unlockPart: shape.mapOf(shape.flag()),
    /** The changes that wait for the next visit to each house. */
    eventList: shape.mapOf(shape.listOf(shape.text())),
  }),
  /** How many ads were watched for each house, and for each part. */
  role_house_adv_data: shape.counts(),
  role_house_part_adv_data: shape.counts(),
  role_house_trigger_stage_event_data: shape.marks(),
  role_house_event_stage_count: shape.number(0),
  role_house_unlocked_merge_materials: shape.marks(),
  role_house_merging_data: shape.nullable(merging),
  /** When a house last offered a stage. */
  alert_event_time: shape.past(0),
  /** The houses that have announced their special parts. */
  showHouseTipsIds: shape.listOf(shape.text()),

  /** Missing before the first start. */
  mgrRoleHouseSpecialEvent: shape.optional(specialEvent),
  /** How many seconds in houses count towards the first special event. */
  ROLE_HOUSE_ONLINE_TIME: shape.number(0),
});

/** The player's own drawing: its pixels, packed and in Base64. */
export const FILE_DRAWING = sideItem('role_house_draw_tex', shape.text(''), PLAIN_TEXT);

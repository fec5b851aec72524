/** The hub has this many slots for promotions. */
const SLOTS = 78;
const NEWEST = 5;
/** The chance of each promotion, in percent, at a return to the hub: together, one opens about every tenth time. */
const CHANCE = 2;
const PAUSE_SECONDS = 600;

/** Writes a list parameter with this value for the newest promotions, and 0 for all others. */
function forNewest(value: number) {
  return new Array<number>(SLOTS).fill(0).fill(value, -NEWEST).join(';');
}

/** All numbers that activities can have, the newest first. The list skips those that are not used yet. */
const MOST_ACTIVITIES = 99;
const allActivities = Array.from({ length: MOST_ACTIVITIES }, (_, index) => MOST_ACTIVITIES - index);

/**
 * The online parameters of the demo channel, where no server sends any. Sometimes one of the newest promotions opens,
 * and otherwise the daily presents open automatically. The suit of the part lottery is offered from time to time, not
 * whenever a room or a shop opens.
 */
export const DEMO_PARAMETERS = {
  alert_hud_prompt_ratios_v2: forNewest(CHANCE),
  alert_hud_prompt_cds_v2: forNewest(PAUSE_SECONDS),
  ad_video_cds: `${PAUSE_SECONDS}`,
  hot_activity_list_v2: allActivities.join(';'),
};

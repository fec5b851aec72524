/** The hub has this many slots for promotions. */
const SLOTS = 78;
const NEWEST = 5;
/** The chance of each, in percent, at a return to the hub: some promotion opens at about every tenth. */
const CHANCE = 2;
const PAUSE_SECONDS = 600;

/** Writes a list parameter with this value for the newest promotions, and 0 for all others. */
function forNewest(value: number) {
  return new Array<number>(SLOTS).fill(0).fill(value, -NEWEST).join(';');
}

/**
 * The online parameters of the demo channel, where no server sends any. Now and then one of the newest promotions opens,
 * and the daily presents come by themselves at all other times. The suit of the part lottery is offered once in a while,
 * not whenever a room or a shop opens.
 */
export const DEMO_PARAMETERS = {
  alert_hud_prompt_ratios_v2: forNewest(CHANCE),
  alert_hud_prompt_cds_v2: forNewest(PAUSE_SECONDS),
  ad_video_cds: `${PAUSE_SECONDS}`,
};

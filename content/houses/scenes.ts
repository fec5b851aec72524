/** All houses and stages, built from content/houses/scenes/ID.ts. */
import type { HouseEventData } from '../../src/features/rolehouse/events/eventFile';
import type { NodeRecord } from '../../src/features/rolehouse/scene/NodeRecord';
import { fault, sourcesIn } from '../pipeline/sources';
import { Cast } from './build/cast';
import { buildEventFile } from './build/eventFile';
import { buildNodes } from './build/nodes';
import { buildChecks, buildTriggers, type TriggerTable } from './build/rows';
import { buildHints, countGoals, type Hints } from './build/solution';
import type { Scene } from './scene';

/**
 * What one scene turns into: buildScene makes all five parts at once, and the exports at the end
 * of the module regroup them by kind, each keyed by or named after the scene's id.
 */
export interface BuiltScene {
  readonly record: NodeRecord;
  readonly triggers: TriggerTable;
  /**
   * Typed from buildChecks itself, so a change to what that function returns reaches this field
   * and the exported tables without a second edit here.
   */
  readonly checks: ReturnType<typeof buildChecks>;
  /**
   * Null when the scene does not set hasEvents, and eventFiles then has no entry for that id.
   */
  readonly events: HouseEventData | null;
  /** The columns of a stage's row that show how it is solved. */
  readonly hints: Hints;
}

/**
 * Works in two passes, because the final cast needs a number of goals that can be counted only
 * once a cast exists. The first cast is made from the scene alone and handed to countGoals; the
 * second takes that result and feeds the nodes, triggers, checks and events. The hints go back to
 * the first cast, so the two must not be swapped or merged. An error thrown by any builder leaves
 * this function, and the loop below catches it.
 */
export function buildScene(id: string, scene: Scene): BuiltScene {
  const withoutGoals = new Cast(scene);
  const cast = new Cast(scene, countGoals(withoutGoals));
  return {
    record: buildNodes(id, cast),
    triggers: buildTriggers(cast),
    checks: buildChecks(cast),
    events: scene.hasEvents ? buildEventFile(cast) : null,
    hints: buildHints(withoutGoals),
  };
}

/**
 * The await stands at the top level of the module, so a module that imports this one waits until
 * the sources are loaded and the scenes below are built.
 */
export const sceneSources = await sourcesIn<Scene>('content/houses/scenes');

const built: Record<string, BuiltScene> = {};
// Each scene has its own try, so an error names the file it came from. The assignment happens
// after buildScene returns, so a scene that fails leaves no half-built entry in the record.
for (const [id, scene] of Object.entries(sceneSources)) {
  try {
    built[id] = buildScene(id, scene);
  } catch (error) {
    // The id is also the file name: an error in House_KC is reported under
    // content/houses/scenes/House_KC.ts. A thrown value that is not an Error is put into the text
    // as it is.
    fault(`content/houses/scenes/${id}.ts: ${error instanceof Error ? error.message : error}`);
  }
}
/**
 * The same object as built, under a read-only type. The loop has to run first, since the exports
 * below read its entries as soon as they are evaluated.
 */
export const scenes: Readonly<Record<string, BuiltScene>> = built;

/** The nodes of all scenes, as the game loads them. */
export const sceneRecords = Object.fromEntries(Object.entries(scenes).map(([id, { record }]) => [id, record]));
/**
 * Each scene gives two entries, so House_KC yields House_KC_event_trigger_db and
 * House_KC_event_check_db. Code that looks a table up has to use these exact suffixes.
 */
export const sceneTables = Object.fromEntries(
  Object.entries(scenes).flatMap(([id, { triggers, checks }]) => [
    [`${id}_event_trigger_db`, triggers],
    [`${id}_event_check_db`, checks],
  ]),
);
/**
 * A scene without events returns an empty list here, which flatMap drops, so its id is absent
 * instead of being present with null.
 */
export const eventFiles = Object.fromEntries(
  Object.entries(scenes).flatMap(([id, { events }]) => (events ? [[id, events]] : [])),
);

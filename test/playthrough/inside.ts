/** The low classes that playthroughs look at and the registry does not hold. Each start of the game has its own. */
export { _G } from '../../src/core/_G';
export { MsgHandler } from '../../src/core/MsgHandler';
export { FileRecord } from '../../src/core/save/FileRecord';
export { Timer } from '../../src/core/Timer';
export { models } from '../../src/data/models/models';
export { GameStatistics } from '../../src/data/statistics/GameStatistics';
export { db } from '../../src/data/tables/db';
export { allInChips } from '../../src/features/collect/chips';
export { PanelDialogCat } from '../../src/hub/cat/PanelDialogCat';
export { host, loader, Sprite, stage, Text } from '../../src/platform';
export * as GUD from '../../src/scripts/guide/GUD';
export { GuideScript, TAG_END } from '../../src/scripts/guide/GuideScript';
export { PanelGuide } from '../../src/scripts/guide/PanelGuide';
export { CVConfig } from '../../src/sdk/settings/CVConfig';
export { GuideFinger } from '../../src/ui/effects/GuideFinger';
export { Spine } from '../../src/ui/spine/Spine';

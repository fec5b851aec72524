/** The low classes that playthroughs look at and the registry does not hold. Each start of the game has its own. */
export { _G } from '../../src/core/_G';
export { FileRecord } from '../../src/core/save/FileRecord';
export { Timer } from '../../src/core/Timer';
export { BaseFacade } from '../../src/data/models/BaseFacade';
export { host, loader, stage } from '../../src/platform';
export { CVConfig } from '../../src/sdk/settings/CVConfig';
export { Spine } from '../../src/ui/spine/Spine';

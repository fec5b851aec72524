/**
 * What playthroughs use of the running game, in addition to its registry. Each start of the game has its own classes,
 * so importing one from elsewhere gives a different one.
 */
export { RoleAvatar } from '../../src/avatar/doll/RoleAvatar';
export { mgrPart } from '../../src/avatar/parts/mgrPart';
export { _G } from '../../src/core/_G';
export { KeptFiles } from '../../src/core/load/KeptFiles';
export { ResLoader } from '../../src/core/load/ResLoader';
export { MsgHandler } from '../../src/core/MsgHandler';
export { registry } from '../../src/core/registry';
export { FileRecord } from '../../src/core/save/FileRecord';
export { read } from '../../src/core/save/shape';
export { Timer } from '../../src/core/Timer';
export { findChild } from '../../src/core/tools/nodes';
export { DailyCount } from '../../src/data/models/DailyCount';
export { models } from '../../src/data/models/models';
export { GameStatistics } from '../../src/data/statistics/GameStatistics';
export { db } from '../../src/data/tables/db';
export { cardEntries, showEntries } from '../../src/debug/console/entries/cards';
export { featureEntries } from '../../src/debug/console/entries/features';
export { films } from '../../src/debug/console/entries/films';
export { moduleEntries } from '../../src/debug/console/entries/modules';
export { oldFeatures } from '../../src/debug/console/entries/oldFeatures';
export { systemEntries } from '../../src/debug/console/entries/system';
export { allInChips } from '../../src/features/collect/chips';
export { GPet } from '../../src/features/collect/pets/GPet';
export { PetCallAnim } from '../../src/features/collect/pets/scenes/PetCallAnim';
export { bookDance } from '../../src/features/contests/dances/ball/danceRewards';
export { ManicureAvatar } from '../../src/features/craft/manicure/hand/ManicureAvatar';
export { sManicureAvatar } from '../../src/features/craft/manicure/hand/sManicureAvatar';
export { drawHerPart } from '../../src/features/craft/manicure/shop/offerKeyAndPart';
export { drawSuitPart } from '../../src/features/craft/tailor/extraReward';
export { takeGifts as takeDreamGifts } from '../../src/features/quizzes/dream/gifts';
export { takeGift as takeFateGift } from '../../src/features/quizzes/fate/gift';
export { takeGift as takeStarGift } from '../../src/features/quizzes/signs/gift';
export { PanelDialogCat } from '../../src/hub/cat/PanelDialogCat';
export { tryGetSharePartAward } from '../../src/hub/game/channelRewards';
export {
  host,
  loader,
  Prefab,
  Resource,
  Sprite,
  sound,
  stage,
  storage,
  Text,
  timer,
  Vector3,
} from '../../src/platform';
export * as testing from '../../src/platform/testing';
export { GModel } from '../../src/render/models/GModel';
export { Model } from '../../src/render/models/Model';
export { Particle } from '../../src/render/models/Particle';
export { OperateBase } from '../../src/render/paint/OperateBase';
export { Curve } from '../../src/render/tools/Curve';
export * as GUD from '../../src/scripts/guide/GUD';
export { GuideScript, TAG_END } from '../../src/scripts/guide/GuideScript';
export { PanelGuide } from '../../src/scripts/guide/PanelGuide';
export { TestFilm } from '../../src/scripts/timeline/testing';
export { CVConfig } from '../../src/sdk/settings/CVConfig';
export { WidgetNativeAdv } from '../../src/services/ads/native/WidgetNativeAdv';
export { Playtest } from '../../src/start/playtest';
export { takeLotterySuits } from '../../src/start/takeLotterySuits';
export { watchErrors } from '../../src/start/watchErrors';
export { CoverScene } from '../../src/ui/base/CoverScene';
export { ScrollView } from '../../src/ui/components/ScrollView';
export { UIHVLayout } from '../../src/ui/components/UIHVLayout';
export { GuideFinger } from '../../src/ui/effects/GuideFinger';
export { findAllMeshRenderers } from '../../src/ui/helper/nodes';
export { isInside, isShown, worldToScreen } from '../../src/ui/helper/places';
export { PanelGameLoading1 } from '../../src/ui/loading/PanelGameLoading1';
export { Spine } from '../../src/ui/spine/Spine';
export { KEYS, withLongestWaits, withNumbers } from './strangeRecord';

/** Runs the entry of the page. */
export const startPage = () => import('../../src/start/main');

/** The chapters of puzzle stages. Those of the detectives give their reward with the last of their cases. */
import type { TableContent } from '../../src/tables/registry';
import { STAGE_GROUP } from '../../src/tables/role-house';
import { chapterPictures } from '../houses/cases';

/**
 * Both ends are included, and the ids are strings: stages(7, 12) has a length of 12 - 7 + 1 = 6
 * and gives '7' to '12'.
 */
const stages = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => `${first + i}`);

/**
 * The order counts within a gid and not through the whole table, so it starts again at 1 for each
 * group. Chapters 3 and 4 reward an item with a count, 5 and 6 a suit. The args of chapter 6 are
 * the keys of the three chapters before it and must follow if those are renumbered.
 */
export default {
  1: { id: '1', gid: STAGE_GROUP.plain, order: 1, name: '阳光下的小秘密', stageIds: stages(1, 6), textureUrls: [] },
  2: { id: '2', gid: STAGE_GROUP.plain, order: 2, name: '小动物的大烦恼', stageIds: stages(7, 12), textureUrls: [] },
  3: {
    id: '3',
    gid: STAGE_GROUP.role,
    order: 1,
    name: '玉如意之谜',
    stageIds: stages(31, 40),
    textureUrls: chapterPictures('jade'),
    rewardId: '26004',
    rewardCount: 1,
  },
  4: {
    id: '4',
    gid: STAGE_GROUP.role,
    order: 2,
    name: '泽衍权之谜',
    stageIds: stages(41, 50),
    textureUrls: chapterPictures('sun'),
    rewardId: '26003',
    rewardCount: 1,
  },
  5: {
    id: '5',
    gid: STAGE_GROUP.role,
    order: 3,
    name: '锦绣戏台之谜',
    stageIds: stages(51, 55),
    textureUrls: chapterPictures('theatre'),
    suitId: '44',
  },
  // A player who has solved all cases finds one more.
  6: {
    id: '6',
    gid: STAGE_GROUP.role,
    order: 4,
    name: '最后的秘密',
    stageIds: ['101'],
    textureUrls: [],
    suitId: '20',
    checkFunc: 'isAllStageFinished',
    args: ['3', '4', '5'],
  },
  7: {
    id: '7',
    gid: STAGE_GROUP.class,
    order: 1,
    name: '解谜课堂',
    stageIds: [...stages(61, 65), ...stages(71, 73)],
    textureUrls: [],
  },
} satisfies TableContent<'role_house_chapter_db'>;

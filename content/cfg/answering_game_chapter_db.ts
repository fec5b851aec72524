/*
 * Puts all stages of the picture quiz into one chapter, numbered from 1.
 */
import type { TableContent } from '../../src/tables/registry';
import { stages } from '../hidden/stages';

export default {
  1: { chapterId: '1', stageIds: stages.map((_, index) => `${index + 1}`) },
} satisfies TableContent<'answering_game_chapter_db'>;

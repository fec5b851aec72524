/** Who speaks in each voice of content/audio. */
import type { TableContent } from '../../src/tables/registry';
import { voices } from '../audio/catalogue';

export default Object.fromEntries(
  Object.entries(voices).map(([id, { speaker }]) => [id, { id, speaker }]),
) satisfies TableContent<'voice_db'>;

import type { Samples } from '../Sample';

export default {
  // This one only opens the list of stories.
  DebugCinema: { isComplete: (playtest) => playtest.isOpen('DebugList') },
} satisfies Samples;

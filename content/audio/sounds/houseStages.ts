/** The sounds when a puzzle stage opens: somebody asks for help. */
import type { Sounds } from '../catalogue';
import { doll, fairy } from '../voice/lines';

export default {
  stage_look: fairy('wonder', 'Oh, what happened here?'),
  stage_help: doll('ask', 'Can you help them?'),
  stage_play: fairy('invite', 'Come, let us find out!'),
} satisfies Sounds;

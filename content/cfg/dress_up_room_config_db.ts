import type { TableContent } from '../../src/tables/registry';
import { firstRoom } from '../furniture/catalogue';

export default {
  '1': {
    id: 1,
    initLotteryTicketCount: 5,
    // With those of the daily quests, a day's tickets buy about two pieces.
    dailyRecoveryLotteryTicketCount: 3,
    defaultWallPartId: firstRoom.wall,
    defaultFloorPartId: firstRoom.floor,
    maxWallHangingsCount: 10,
    maxFurnitureCount: 12,
  },
} satisfies TableContent<'dress_up_room_config_db'>;

/** Diamonds for inviting friends. */
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';

export default byId([
  { id: 1, desc: '邀请1位好友来玩', count: 1, rewardCount: 20 },
  { id: 2, desc: '邀请3位好友来玩', count: 3, rewardCount: 40 },
  { id: 3, desc: '邀请5位好友来玩', count: 5, rewardCount: 60 },
  { id: 4, desc: '邀请10位好友来玩', count: 10, rewardCount: 100 },
]) satisfies TableContent<'share_reward_db'>;

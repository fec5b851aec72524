import { _G } from '../../core/_G';
import { guarded } from '../../core/guarded';
import { MsgHandler } from '../../core/MsgHandler';
import { registry } from '../../core/registry';
import { TRACK_KIND } from '../../tables/items';
import { db } from '../tables/db';
import { mAutoIncreaseItem } from './mAutoIncreaseItem';
import { mDrop } from './mDrop';
import { mGoal } from './mGoal';
import { mItem } from './mItem';
import { models } from './models';
import { mQuest } from './mQuest';
import { mSwitch } from './mSwitch';
import { mUp } from './mUp';

/** Creates the data models, once. Other code reaches them through `models`. */
export class BaseFacade {
  static isLoaded = false;

  /**
   * Creates the models, loads them all, then starts them all. They receive messages in the order of their creation. If
   * a model fails, the others still work.
   */
  static onLoad() {
    models.mGoal = new mGoal(new MsgHandler());
    models.mUp = new mUp(new MsgHandler());
    models.mItem = new mItem(new MsgHandler());
    models.mAutoIncreaseItem = new mAutoIncreaseItem(new MsgHandler());
    models.mDrop = new mDrop(new MsgHandler());
    models.mSwitch = new mSwitch(new MsgHandler());
    models.mQuest = new mQuest(new MsgHandler());
    models.mPay = new registry.mPay(new MsgHandler());
    models.mUp.setDbs(TRACK_KIND.attribute, db.get_attr_up_db_map());
    models.mUp.setDbs(TRACK_KIND.role, db.get_role_up_db_map());
    const all = Object.entries(models);
    for (const [name, model] of all) guarded(`BaseFacade ${name}.onload`, () => model.onload());
    for (const [name, model] of all) guarded(`BaseFacade ${name}.start`, () => model.start());
    BaseFacade.isLoaded = true;
    _G.sendMsg('BASE_MGR_LOADED');
  }
}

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

/** Makes the data models, once. All others reach them as `models`. */
export class BaseFacade {
  private static _isLoaded = false;

  static get isLoaded() {
    return BaseFacade._isLoaded;
  }

  /**
   * Makes the models, loads them all, then starts them all. They hear of messages in the order in which they are made.
   * A model that fails does not take the others with it.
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
    BaseFacade._isLoaded = true;
    _G.sendMsg('BASE_MGR_LOADED');
  }
}

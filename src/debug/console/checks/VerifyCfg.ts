/*
 * Runs a series of independent checks over the configuration, which must be loaded before. Each
 * check reads whole tables through `db`, reports a mistake with `wrong` and carries on, then logs
 * that it has finished, so one run shows as many mistakes as possible. The checks correct nothing
 * and return nothing; the console output is the result. The models requested by `itemDb` are still
 * loading when `verifyAll` logs its end.
 */
import { mgrPart } from '../../../avatar/parts/mgrPart';
import { isPart } from '../../../avatar/parts/outfits';
import { PART_SOURCE } from '../../../avatar/sources/PART_SOURCE';
import { PartGetter } from '../../../avatar/sources/PartGetter';
import type { ItemRow, TalkId } from '../../../contracts/rows';
import { Logger } from '../../../core/Logger';
import { ResLoader } from '../../../core/load/ResLoader';
import { Timer } from '../../../core/Timer';
import { splitToNumber } from '../../../core/tools/texts';
import { PART_TYPE } from '../../../data/constants/PART_TYPE';
import { DbExt } from '../../../data/tables/DbExt';
import { db } from '../../../data/tables/db';
import { mgrWordFilter } from '../../../hub/game/mgrWordFilter';
import { mgrMaterial } from '../../../render/materials/mgrMaterial';
import { SWITCH_TYPE } from '../../../tables/progress';

const wrong = (...values: unknown[]) => Logger.console_error(...values);
const done = (text: string) => Logger.console_log(text);

const getParts = () => Object.values(db.get_item_db_map()).filter(isPart);

/** For developers: looks for mistakes in the loaded tables and reports them in the console. */
export class VerifyCfg {
  static verifyAll() {
    done('------ 验证开始 ------');
    VerifyCfg.questDb();
    VerifyCfg.nameDb();
    VerifyCfg.itemDb();
    VerifyCfg.testJump();
    VerifyCfg.suitDb();
    VerifyCfg.talkDb();
    VerifyCfg.switchDb();
    VerifyCfg.matConfig();
    VerifyCfg.testOrder();
    VerifyCfg.testPaintData();
    VerifyCfg.testShoeConfig();
    done('------ 证完结束 ------');
  }

  /** A description may contain no number, or take it from the goal ("%d"). */
  static questDb() {
    for (const [id, { goals, desc }] of Object.entries(db.get_quest_db_map())) {
      // Only the first goal is compared. Quests without a goal or a description are passed over.
      const goal = goals[0] && desc ? db.get_goal_db(goals[0]) : undefined;
      const numbers = desc?.match(/\d+/g);
      // One matching number is enough: with a goal of 5, "3 of 5" passes and "3 times" is
      // reported. Without digits, as with "%d", `numbers` is null and nothing is compared.
      if (goal && numbers && !numbers.includes(`${goal.value}`)) wrong(`任务描述[${id}]可能与目标值不相等.`);
    }
    done('验证任务配置表结束!!!');
  }

  static nameDb() {
    // Both columns are checked as separate names, not as the full name they may form.
    const names = db.get_name_db_arr().flatMap(({ name, name1 }) => [name, name1]);
    for (const name of names) if (!mgrWordFilter.checkStr(name)) wrong('非法名字:', name);
    done('验证名字配置表结束!!!');
  }

  /** Checks the items, and loads all models of all parts. */
  static itemDb() {
    const models = db.get_model_db_map();
    const parts = getParts();
    for (const { id, viewList = [] } of parts) {
      // Looks into the map itself, so that the report can name the part as well as the missing
      // model.
      for (const model of viewList) if (!models[model]) wrong(`部件[${id}]外观[${model}]丢失.`);
    }
    const loader = new ResLoader('VerifyCfg');
    const ids = parts.map(({ id }) => id);
    mgrPart.addPartResList(ids, loader);
    loader.setLoadingCallback(() => done('加载所有模型完成!!!'));
    // Loading starts half a second later, after the other checks have run, and its own message
    // follows when all models are there.
    Timer.callLater(0.5, () => loader.loadAll());
    done('验证物品配置表结束!!!');
  }

  /** Checks that the player can get every part. */
  static testJump() {
    for (const { id } of getParts()) {
      if (PartGetter.getPartJumpType(id) === PART_SOURCE.none) wrong('部件跳转异常', id);
    }
    done('部件跳转验证结束!!!');
  }

  static suitDb() {
    const items = db.get_item_db_map();
    for (const [id, { parts }] of Object.entries(db.get_suit_db_map())) {
      // A suit refers to its parts by item id, so each must have a row in the item table.
      for (const part of parts) if (!items[part]) wrong(`套装[${id}]部件[${part}]丢失.`);
    }
    done('验证套装配置表结束!!!');
  }

  static talkDb() {
    const talks = db.get_talk_db_map();
    // Takes pairs of id and row, which fits both `Object.entries` of a map and `entries()` of an
    // array; for levels the id is thus the position in the array. Rows without a `talkId` are
    // fine.
    const check = (kind: string, rows: Iterable<[string | number, { readonly talkId?: TalkId }]>) => {
      for (const [id, { talkId }] of rows) {
        if (talkId && !talks[talkId]) wrong(`${kind}[${id}]对话[${talkId}]丢失.`);
      }
    };
    check('套装', Object.entries(db.get_suit_db_map()));
    check('关卡', db.get_level_db_arr().entries());
    done('验证对话配置表结束!!!');
  }

  static switchDb() {
    // A missing `delta` counts as 0 and is therefore reported for a cycle.
    for (const { type, params = '', delta = 0, duration = 0 } of Object.values(db.get_switch_db_map())) {
      if (type !== SWITCH_TYPE.cycle) continue;
      // The start must consist of two or five numbers, as in "0:0".
      if (![2, 5].includes(splitToNumber(params, ':').length)) wrong('周期开关起始时间有问题:', params);
      if (delta <= 0) wrong('周期开关间隔有问题:', delta);
      // The switch may be open for the whole cycle, as with 24 and 24, but not for longer: a cycle
      // of 24 with a duration of 36 is reported.
      if (delta < duration) wrong('周期开关间隔小于有效时间:', delta);
    }
    done('验证开关配置表结束!!!');
  }

  /** Checks that no swinging bone is attached to another one. */
  static matConfig() {
    for (const [model, infos] of Object.entries(mgrMaterial.dynamicBoneInfos)) {
      // With the shortest route first, a route can only begin with one that stands before it, so
      // each pair needs one comparison. `map` has made a new array, so sorting leaves the
      // configuration in its order.
      const routes = infos.map(({ route }) => route).sort((one, other) => one.length - other.length);
      for (const [i, short] of routes.entries()) {
        for (const [j, long] of routes.entries()) {
          if (j > i && long.startsWith(short)) wrong(`模型[${model}]动态骨骼[${i}:${long}]包含[${j}:${short}]!`);
        }
      }
    }
    done('验证动态骨骼配置结束!!!');
  }

  /** Reports how many parts can be served to customers, by part type and style. */
  static testOrder() {
    const parts = getParts();
    for (const type of Object.values(PART_TYPE)) {
      const rows = parts.filter(({ gid }) => gid === type);
      const counts = db.get_tag_type_db_arr().map((_, index) => {
        // Styles are numbered from 1, hence `index + 1`. Each style is counted by itself, so a
        // part that matches two of them appears in both counts.
        const isMatch = (row: ItemRow) => mgrPart.isMatchTag(index + 1, DbExt.getTag1(row), DbExt.getTag2(row));
        return rows.filter(isMatch).length;
      });
      done(`type:${type}  match count:${counts.join(', ')}`);
    }
    done('验证订单匹配结束!!!');
  }

  static testPaintData() {
    for (const { id, gid = 0, viewList = [] } of getParts()) {
      // Part types that cannot be painted need no paint data.
      if (!db.get_part_type_db(gid)?.paintable) continue;
      for (const model of viewList) {
        const path = db.get_model_db(model)?.resPath;
        // A model without a row has no path and is passed over here; `itemDb` reports it.
        if (path && !mgrPart.getPaintData(path)) {
          wrong(`找不到部件[${id}][${model}]的涂抹区域数据，请重新执行脚本[npm run content]`);
        }
      }
    }
    done('验证模型涂抹区域数据结束!!!');
  }

  /** Reads the rows that the shoe puzzles refer to; `db` reports missing ones. */
  static testShoeConfig() {
    for (const id of Object.keys(db.get_shoe_part_db_map())) db.get_shoe_config_data(id);
    done('验证水晶鞋部件配置!!!');
  }
}

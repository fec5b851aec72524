/*
 * Checks how a failed ad becomes a text for the player, from the outside in. The first two tables
 * go through `trimErrMessage`, with the switch for custom texts left alone and then turned on. The
 * last table calls `ruleOf` directly, for the rule syntax that picks those texts.
 */
import { afterEach, expect, test } from 'vitest';
import { CVConfig } from '../settings/CVConfig';
import { type Key, ruleOf } from './errorRules';
import { trimErrMessage } from './failures';

// The second table turns the switch on in shared settings, so they are initialised again after
// every test.
afterEach(() => void CVConfig.init({}));

const AGAIN = '暂时无法播放广告，请稍后再试';
// In the fourth row `code` is 0 and therefore skipped, and '30.7' is cut to 30. The last row has
// no number, so the text ends without a trailing space.
test.each([
  ['', undefined, `${AGAIN} -105`],
  ['没有网络', undefined, '没有网络'],
  ['没有网络', { code: 1004 }, `${AGAIN} 1004`],
  ['', { code: 0, errCode: '30.7' }, `${AGAIN} 30`],
  ['', { reason: 'none' }, AGAIN],
])('without its own texts, the player reads for %j and %j: %s', (text, error, message) => {
  expect(trimErrMessage(text, error, 'vivo')).toBe(message);
});

// Both oppoqg rows have `suCode` 11002, so only `code` can account for their different texts.
test.each([
  ['vivo', { errCode: 30010 }, '广告播放失败了，可能是由于您经常关闭广告造成的，稍等一会儿再试吧。 30010'],
  ['vivo', { errCode: -100 }, '您的网络好像不够流畅，请更换到良好的网络环境再播放广告。 -100'],
  ['oppoqg', { code: 1004, suCode: 11002 }, '这个广告只能在OPPO手机上播放，请确认您的机型。 1004'],
  ['oppoqg', { code: 1002, suCode: 11002 }, '广告播放失败了，重新试试看吧！ 1002'],
  ['weixin', { code: '1004' }, '暂时没有适合您观看的广告，请稍等一会儿再试吧！ 1004'],
  ['new', { code: 7 }, '广告播放失败了，重新试试看吧！ 7'],
])('the texts tell players of %s what %j means', (channel, error, message) => {
  CVConfig.init({ i_sdk_trim_adv_err_switch: 1 });
  expect(trimErrMessage('', error, channel)).toBe(message);
});

// Number keys compare by value and text keys by spelling, so '1.0' does not match '1'. The pattern
// `/(/` does not compile and matches only its own text. A missing field becomes NaN, which makes
// `!=` true and `<` false.
test.each<[string, Key, object, boolean]>([
  ['*', 'any', {}, true],
  ['', '', {}, false],
  ['a || b', 'b', {}, true],
  ['a||b&&c', 'a', {}, false],
  ['((a||b))&&(*)', 'b', {}, true],
  ['(a)||(b)', 'b', {}, true],
  ['-100||101', -100, {}, true],
  ['-100||101', '-100', {}, true],
  ['1.0', '1', {}, false],
  ['/^err_\\d+$/', 'err_12', {}, true],
  ['/(/', '/(/', {}, true],
  ['this.code>=1000&&this.code<2000', 'any', { code: '1500' }, true],
  ['this.code>=1000&&this.code<2000', 'any', { code: 2000 }, false],
  ['this.sub.name=="x"', 'any', { sub: { name: 'x' } }, true],
  ['this.code!=1', 'any', {}, true],
  ['this.code<1', 'any', {}, false],
  ['this.code==1||x', 'x', {}, true],
])('the rule %j on %j of %j is %s', (rule, key, data, isTrue) => {
  expect(ruleOf(rule)(key, data)).toBe(isTrue);
});

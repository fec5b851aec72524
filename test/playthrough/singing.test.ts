/** A singing lesson: the song, three singers with their marks, and the offer of a piece of a character. */
import { expect, test } from 'vitest';
import type { Sprite } from '../../src/platform';
import { handInTestChannel } from '../../src/sdk/testing';
import { requestsAt } from './channel';
import type { Game } from './Game';
import { shownBelow } from './onScreen';
import { hesitate, press } from './presses';
import { chooseCourse, chooseSong } from './school';
import { enterHub, offerAds } from './services';
import { wildTaps } from './wildTaps';

/** The singers who stand behind the sign of an ad that belongs to somebody else. */
function mistaken(game: Game): Sprite[] {
  const nodes = shownBelow(game.find('PanelCourseMusic')!);
  const signs = nodes.filter(({ name }) => name === 'cc_spriteAdFlag');
  const singers = nodes.filter(({ name }) => name === 'cc_bg');
  return singers.filter((singer) =>
    signs.some((sign) => {
      const { x, y } = singer.globalToLocal(game.placeOf(sign)!);
      return sign.parent !== singer.parent && x > 0 && y > 0 && x < singer.width && y < singer.height;
    }),
  );
}

/** Starts a lesson whose first singer offers to sing once more, for an ad. */
function beginLesson(game: Game) {
  offerAds(game, 'course_music_super_sing');
  game.openSample('PanelCourseMusic');
  chooseSong(game);
  game.waitToTap('PanelCourseMusic/cc_buttonStart');
  const lesson = game.view<{
    superRoleId: string;
    readonly selected: { getRoleId(): string };
  }>('PanelCourseMusic');
  lesson.superRoleId = lesson.selected.getRoleId();
  press(game, 'PanelCourseMusic/cc_buttonStart');
}

test('three classmates sing the chosen song, and the lesson costs a course', async () => {
  const game = await enterHub();
  // A player who has the singer is offered no pieces of hers.
  game.registry.mgrGame.isContractUnlock = () => false;
  const { mgrClassRoom, mgrCourseMusic, mgrSound } = game.registry;
  // The first in the queue costs an ad.
  const line = Object.keys(game.registry.db.get_course_music_role_db_map()).slice(0, 3);
  mgrCourseMusic.randomRoles = () => line;
  mgrCourseMusic.isRoleUnlock = (roleId) => roleId !== line[0];
  chooseCourse(game, 'Music');
  game.waitFor('PanelCourseMusicSongSelect', 30);
  const music = mgrSound.getPlayingMusicSoundId();
  chooseSong(game);

  const buttons = ['Start', 'StartAd', 'ScoreSure', 'Good'].map((name) => `PanelCourseMusic/cc_button${name}`);
  const heard = new Set<string | undefined>();
  let marked = 0;
  game.until(() => {
    game.run(0.5);
    heard.add(mgrSound.getPlayingMusicSoundId());
    // The greatest performance is offered separately: the offer is declined.
    const next = [...buttons, 'PanelCourseMusicSuperSing/cc_buttonCancel'].find((path) => game.playtest.canTap(path));
    if (next) {
      expect(mistaken(game), 'behind the sign of another').toEqual([]);
      game.tap(next);
      if (next.endsWith('Good')) marked += 1;
    }
    // The player starts to leave, and hesitates until the lesson is over.
    if (marked === line.length) hesitate(game, 'PanelCourseMusic', 'PanelCollectOverRole');
    return game.playtest.isOpen('PanelCollectOverRole');
  }, 120);
  expect([...heard].some((id) => id?.startsWith('song_'))).toBe(true);
  expect([mgrSound.getPlayingMusicSoundId(), mgrClassRoom.getDailyCourseCount()]).toEqual([music, 0]);
});

test.each([
  [false, '奖励'],
  [true, '没有唱完'],
])('who leaves early is only warned of a loss that there is; has the singer: %s', async (hasSinger, words) => {
  const game = await enterHub();
  game.registry.mgrGame.isContractUnlock = () => hasSinger;
  game.openSample('PanelCourseMusic');
  press(game, 'PanelCourseMusicSongSelect/cc_buttonClose');
  game.waitFor('PanelDialog');
  expect(game.textOf('PanelDialog/cc_descLabel')).toContain(words);
});

test('with a slow connection the song is there when the singer starts', async () => {
  const game = await enterHub();
  game.setConnection((url) => ({ delay: url.includes('song_') ? 2 : 0 }));
  game.openSample('PanelCourseMusic');
  chooseSong(game);
  const { mgrSound, mgrCourseMusic } = game.registry;
  mgrCourseMusic.isRoleUnlock = () => true;
  game.waitToTap('PanelCourseMusic/cc_buttonStart');
  // The song loads while she looks at the singer.
  game.run(1);
  game.tap('PanelCourseMusic/cc_buttonStart');
  game.until(() => !!mgrSound.getPlayingMusicSoundId()?.startsWith('song_'));
  expect(game.inside.loader.getRes(mgrSound.getUrl(mgrSound.getPlayingMusicSoundId()!))).not.toBeNull();
});

test('a great performance whose ad ends after the lesson is free in the next one', async () => {
  const channel = handInTestChannel();
  const game = await enterHub();
  const asked = () => requestsAt(channel, 'super_sing');
  channel.answer('/c/openAdv', () => null);
  beginLesson(game);
  press(game, 'PanelCourseMusicSuperSing/cc_buttonSure', 'PanelCourseMusicSuperSing/cc_buttonCancel');
  game.run(1);
  game.playtest.close('PanelCourseMusic');
  channel.endAd(asked()[0]);
  beginLesson(game);
  press(game, 'PanelCourseMusicSuperSing/cc_buttonSure');
  game.until(() => game.find('PanelCourseMusic/cc_spriteSupperSing') !== null);
  expect(asked()).toHaveLength(1);
});

test('the offer to sing once more waits while the player is asked whether she wants to leave', async () => {
  const game = await enterHub();
  beginLesson(game);
  hesitate(game, 'PanelCourseMusic', 'PanelCourseMusicSuperSing');
});

wildTaps('PanelCourseMusic');

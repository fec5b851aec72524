import { ResourceType, TALK_STYLE } from '../../src/scripts/cinema/constants';
import config from '../cfg/cinema_module_config_db';
import { type Actor, type ActorName, cast } from './cast';
import type { Word } from './language';
import { breakLines, IN_BOX, IN_BUBBLE, lengthOf, toRichText } from './lines';
import { ANCHORS, type Anchor, BUBBLE_HEIGHT, LAYOUTS, type Layout, type Place, type Side } from './stage';
import { voiceOfLine } from './voices';

/** Everything that stays on the stage from one step to the next. */
export interface Scene {
  backdrop?: string;
  picture?: string;
  readonly places: Partial<Record<ActorName, Place>>;
}

/** Something that a story needs from the rest of the content. A motion is named "FIGURE MOTION". */
export interface Need {
  readonly kind: 'sound' | 'effect' | 'file' | 'motion';
  readonly id: string;
}

/** A clip is the second at which it starts, its command, and the command's arguments. */
export type ClipRow = readonly [time: number, command: string, ...texts: (string | number | boolean)[]];

type Spot = Place | 'offLeft' | 'offRight';

const OFF_STAGE = { left: 'offLeft', right: 'offRight' } as const;
const ORDER = { backdrop: 0, actor: 10, picture: 20 };
/** How many answers of a choice fit below the face of an actor in front of a backdrop. */
const ANSWERS_BELOW_FACES = 2;

/** Actors walk this many pixels per second. */
const WALKING_SPEED = 400;
const FADE_SECONDS = 0.3;
const POP_SECONDS = 0.35;
/** A step without a line stays for this many seconds after everything has happened. */
const PAUSE_SECONDS = 1.2;
/** A bubble that is followed by a line is alone on the stage for this many seconds. */
const BUBBLE_SECONDS = 0.8;
/** The talk box takes this long for one character, which is 28 pixels wide. */
const SIGN_SECONDS = 28 / config[1].defaultTalkSpeed;

const sideOf = (spot: Spot): Side => (ANCHORS[spot].x > 0 ? 'right' : 'left');
/** Figures are drawn facing right. A standing figure faces the middle. */
const facingAt = (spot: Spot) => (sideOf(spot) === 'right' ? -1 : 1);

/**
 * Turns the words of one step into clips. Every step sets up its whole stage again, because a skip leaves out all but
 * the last load of each node, and because a story may start at any step.
 */
export class StepWriter {
  /** The stage at the end of the step. */
  readonly scene: Scene;
  readonly needs: Need[] = [];

  private readonly clips: ClipRow[] = [];
  /** The actors who get a pose from a word at the very start. */
  private readonly posed = new Set<ActorName>();
  private readonly linesUsed = new Set<'box' | 'bubble'>();
  /** The second at which the next word happens, and those at which the walks and the line are over. */
  private time = 0;
  private walksEnd = 0;
  private lineEnd = 0;

  constructor(
    private readonly before: Scene,
    private readonly layout: Layout,
    private readonly isFirst: boolean,
  ) {
    this.scene = { backdrop: before.backdrop, places: { ...before.places } };
  }

  /** The second at which everything in the step has happened. */
  get endTime() {
    return Math.max(this.time, this.walksEnd, this.lineEnd);
  }

  write(word: Word) {
    if ('actor' in word && !Object.hasOwn(cast, word.actor)) throw new Error(`"${word.actor}" is not in the cast`);
    const isWalk = word.is === 'enter' || word.is === 'move' || word.is === 'leave';
    if (!isWalk) this.time = Math.max(this.time, this.walksEnd);
    switch (word.is) {
      case 'backdrop':
        return this.setBackdrop(`res/ui/scene/${word.scene}.jpg`);
      case 'enter':
        if (this.scene.places[word.actor]) throw new Error(`${word.actor} is already on the stage`);
        return this.walkTo(word.actor, OFF_STAGE[sideOf(word.place)], word.place);
      case 'move':
        return this.walkTo(word.actor, this.placeOf(word.actor), word.place);
      case 'leave':
        return this.leave(word.actor);
      case 'mood':
        return this.pose(this.time, word.actor, word.motion);
      case 'say':
        return this.say(word.actor, word.text, word.motion);
      case 'bubble':
        return this.bubble(word.actor, word.text, word.motion);
      case 'tell':
        return this.fillBox('', word.text, '');
      case 'call':
        this.playSound(voiceOfLine(word.voice, 'talk', word.text));
        return this.fillBox(word.name, word.text, 'nameLeft');
      case 'picture':
        return this.showPicture(word.path);
      case 'sound':
        return this.playSound(word.id);
      case 'effect':
        this.needs.push({ kind: 'effect', id: word.id });
        this.add(this.time, 'playParticleOnce', word.id, this.layout.pictureAt);
    }
  }

  /** Returns all clips of the step. If there are answers, the step ends with a choice. */
  finish(answers: readonly string[] = []): ClipRow[] {
    const places = Object.values(this.scene.places);
    if (new Set(places).size < places.length) throw new Error('two actors have the same place');
    if (answers.length > 0) this.checkRoomFor(answers);
    else if (this.linesUsed.size === 0) this.add(this.endTime + PAUSE_SECONDS, 'skipWaitClick');

    const written = this.clips.splice(0);
    // From here on, clips set up the stage for the step.
    const { backdrop, picture } = this.scene;
    this.add(0, 'endTalk');
    if (!picture || picture !== this.before.picture) this.add(0, 'unloadRes', 'picture');
    if (backdrop) this.add(0, 'loadRes', 'backdrop', ResourceType.sprite, backdrop, 'center', ORDER.backdrop);
    for (const [actor, place] of Object.entries(this.before.places) as [ActorName, Place][]) {
      if (!this.posed.has(actor)) this.pose(0, actor, 'idle', place);
    }
    return [...this.clips, ...written].sort(([one], [other]) => one - other);
  }

  /** The answers are in the middle, on top of the talk box. */
  private checkRoomFor(answers: readonly string[]) {
    const isOverScreen = this.layout === LAYOUTS.overScreen;
    if (isOverScreen && this.scene.picture) throw new Error('without a backdrop a choice would cover the picture');
    const reachesFaces = isOverScreen || answers.length > ANSWERS_BELOW_FACES;
    if (reachesFaces && Object.values(this.scene.places).includes('middle')) {
      throw new Error('the choice would cover the face of the actor in the middle');
    }
  }

  private add(...clip: ClipRow) {
    this.clips.push(clip);
  }
  private placeOf(actor: ActorName): Place {
    const place = this.scene.places[actor];
    if (!place) throw new Error(`${actor} is not on the stage`);
    return place;
  }
  /** Returns the position, as scripts write it, for a point this far from an actor's feet. */
  private at(spot: Spot, x = 0, y = 0) {
    return [spot, Math.round(Math.sign(ANCHORS[spot].x) * this.layout.aside + x), Math.round(y)].join();
  }

  private setBackdrop(path: string) {
    this.needs.push({ kind: 'file', id: path });
    this.scene.backdrop = path;
    if (this.before.backdrop) return;
    this.add(0, 'alphaRes', 'backdrop', 0, 0);
    this.add(0, 'alphaRes', 'backdrop', FADE_SECONDS, 1);
  }

  private pose(
    time: number,
    actor: ActorName,
    motion: string,
    spot: Spot = this.placeOf(actor),
    facing = facingAt(spot),
  ) {
    const { figure, isChosen }: Actor = cast[actor];
    if (isChosen && !this.isFirst) return;
    const { scale } = this.layout;
    this.needs.push({ kind: 'motion', id: `${figure} ${motion}` });
    if (time === 0) this.posed.add(actor);
    this.add(time, 'loadRes', actor, ResourceType.spine, `${figure},${motion},true`, this.at(spot), ORDER.actor);
    this.add(time, 'scaleRes', actor, 0, `${facing * scale},${scale}`);
  }

  /** Returns the second at which the actor arrives. */
  private walk(actor: ActorName, from: Spot, to: Spot): number {
    const distance = ANCHORS[to].x - ANCHORS[from].x;
    if (distance === 0) throw new Error(`${actor} is already there`);
    const seconds = Math.abs(distance) / WALKING_SPEED;
    this.pose(this.time, actor, 'walk', from, Math.sign(distance));
    this.add(this.time, 'moveRes', actor, seconds, this.at(to));
    this.walksEnd = Math.max(this.walksEnd, this.time + seconds);
    return this.time + seconds;
  }
  private walkTo(actor: ActorName, from: Spot, to: Place) {
    const arrival = this.walk(actor, from, to);
    this.scene.places[actor] = to;
    this.pose(arrival, actor, 'idle');
  }
  private leave(actor: ActorName) {
    const place = this.placeOf(actor);
    this.add(this.walk(actor, place, OFF_STAGE[sideOf(place)]), 'unloadRes', actor);
    delete this.scene.places[actor];
  }

  private useLine(kind: 'box' | 'bubble') {
    if (this.linesUsed.has(kind)) throw new Error(`a step has room for one line in the ${kind}`);
    this.linesUsed.add(kind);
  }
  private fillBox(name: string, text: string, nameAnchor: Anchor | '') {
    this.useLine('box');
    this.add(this.time, 'talk', name, toRichText(breakLines(text, IN_BOX)), '', nameAnchor, TALK_STYLE.box);
    this.lineEnd = this.time + lengthOf(text) * SIGN_SECONDS;
  }
  /** The mouth stops with the line; any other motion continues. */
  private say(actor: ActorName, text: string, motion: string) {
    const { name, voice } = cast[actor];
    this.pose(this.time, actor, motion);
    this.playSound(voiceOfLine(voice, motion, text));
    this.fillBox(name, text, sideOf(this.placeOf(actor)) === 'right' ? 'nameRight' : 'nameLeft');
    if (motion === 'talk') this.pose(this.lineEnd, actor, 'idle');
  }
  /** A bubble that follows a line is a reaction to it, so it waits for the end of the line. */
  private bubble(actor: ActorName, text: string, motion: string) {
    if (text.includes('*')) throw new Error('words in a bubble cannot be highlighted');
    this.useLine('bubble');
    this.time = this.endTime;
    const place = this.placeOf(actor);
    const tip = this.at(place, 0, -BUBBLE_HEIGHT * this.layout.scale);
    this.pose(this.time, actor, motion);
    this.playSound(voiceOfLine(cast[actor].voice, motion, text));
    this.add(this.time, 'talk', '', breakLines(text, IN_BUBBLE), '', tip, TALK_STYLE.bubble, facingAt(place) < 0);
    this.time += BUBBLE_SECONDS;
  }

  private showPicture(path: string) {
    this.needs.push({ kind: 'file', id: path });
    const isNew = path !== (this.scene.picture ?? this.before.picture);
    this.scene.picture = path;
    this.add(this.time, 'loadRes', 'picture', ResourceType.sprite, path, this.layout.pictureAt, ORDER.picture);
    if (isNew) this.add(this.time, 'scaleRes', 'picture', 0, 0);
    this.add(this.time, 'scaleRes', 'picture', isNew ? POP_SECONDS : 0, this.layout.pictureScale, 'backOut');
  }
  private playSound(id: string) {
    this.needs.push({ kind: 'sound', id });
    this.add(this.time, 'playSound', id);
  }
}

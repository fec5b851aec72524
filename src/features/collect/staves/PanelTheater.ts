/*
 * Replays story films from a list of buttons without adding items. A film of a staff the player
 * does not own may first ask for an ad; watching it marks the film, so that later visits offer the
 * plain play button. Tap and ad meet in replay, which closes the panel before the film starts and
 * offers to share the staff after it. The rescue scene goes a longer way: it closes the panel,
 * plays on the dialog layer, and then reopens the panel with isRescueSeen, which brings up an
 * offer to share.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { isMarked, mark } from '../../../core/save/marks';
import { PETID_NAME_MAP, ROLEIDX_NAME_MAP, STAFFID_NAME_MAP } from '../../../data/constants/collectIds';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { whenHome, whenInFront } from '../../../hub/game/afterGame';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { JUMP_PANEL } from '../../../tables/codes';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { RoleContractLockAnim } from '../contracts/locks/RoleContractLockAnim';
import { isPetOwned } from '../pets/ownedPets';
import { callPet } from '../pets/visits';
import { playStaffFilm, shareStaff } from './callStaff';
import { SAVED } from './saved';

const AD_POINT = 'unlock_staves_anim';
/** Statistics events. The values of those for the two staff films say whether an ad was watched. */
const OPENS = 20555;
const RESCUES = 20556;
const CALLS_PET = 20559;

/**
 * The keys also serve as marks in the save data and as the role passed to the ad, so a renamed key
 * would no longer match marks already saved.
 */
const FILMS = {
  kc: { staffId: STAFFID_NAME_MAP.KCFZ, event: 20557 },
  pz: { staffId: STAFFID_NAME_MAP.PZFZ, event: 20558 },
} as const;
type FilmKey = keyof typeof FILMS;

const RESCUE_SHARE = 17;

const NODES = {
  cc_scrollView: 'ScrollView',
  cc_buttonSaveKecen: 'UIButton',
  cc_buttonStavesKC: 'UIButton',
  cc_buttonStavesKCAd: 'UIButton',
  cc_buttonStavesPZ: 'UIButton',
  cc_buttonStavesPZAd: 'UIButton',
  cc_buttonPetCall: 'UIButton',
} as const;

/** Shows films of the story again. There are no rewards here. */
export class PanelTheater extends withNodes(PanelBase<PanelContexts['PanelTheater'] | undefined>, NODES) {
  override panelLayer = PANEL_LAYER.DIALOG;
  override panelStyle = PANEL_STYLE.overlay;

  /**
   * The role given to play in watchAd comes back here in params, and tells which of the two films
   * the ad was for.
   */
  private readonly ad = this.own(new AskedAd(AD_POINT, (params) => this.onWatched(params.role)));

  private get buttons() {
    return {
      kc: { play: this.buttonStavesKC.node, watch: this.buttonStavesKCAd.node },
      pz: { play: this.buttonStavesPZ.node, watch: this.buttonStavesPZAd.node },
    };
  }

  override buildUi() {
    const hasAd = mgrAdv.checkActive(AD_POINT);
    // An ad is asked for only while ads are active for this point, the film is not yet marked, and
    // the staff is not owned. If one of these fails, the film plays freely.
    const asksForAd = (key: FilmKey) =>
      hasAd && !isMarked(SAVED.unlock_staves_anim_data, key) && !models.mItem.isOwned(FILMS[key].staffId);
    const showButtons = () => {
      this.showAdButton('kc', asksForAd('kc'));
      this.showAdButton('pz', asksForAd('pz'));
    };
    showButtons();
    // Marks and ownership are read again at this message, so a film that has just been unlocked
    // can change to its play button. Whether ads are active is read once, when the panel is built.
    this.registerMsg({ ADV_SHOW_SUC: showButtons });
    // Counts one display even if both films show their ad buttons.
    if (asksForAd('kc') || asksForAd('pz')) mgrAdv.statisVideoShow(AD_POINT);
    GameStatistics.statisCommonEvent(OPENS);
    if (this.context?.isRescueSeen) this.offerShare();
  }
  private offerShare() {
    const news = '伊珂芙阻止你召唤柯岑！';
    // The text without sharing keeps the news but drops the call to go and ask for help.
    const context = { shareIdx: RESCUE_SHARE, desc: `${news}快去寻求帮助吧！`, descWithoutShare: news };
    mgrAlert.offerShare(context, this);
  }
  private showAdButton(key: FilmKey, isShown: boolean) {
    const { play, watch } = this.buttons[key];
    // The two buttons of a film take turns: exactly one of them is visible.
    watch.visible = isShown;
    play.visible = !isShown;
  }

  private onWatched(key: FilmKey) {
    // The mark is set before the check on closing, so an ad that ends while the panel goes away
    // still unlocks the film for the next visit.
    mark(SAVED.unlock_staves_anim_data, key);
    if (!this.isClosing) whenInFront(this, () => this.replay(key));
  }
  private replay(key: FilmKey) {
    const { staffId } = FILMS[key];
    // The film waits for the panel to close, and the offer to share waits for the film to end.
    this.closeWith(() => playStaffFilm(staffId, () => shareStaff(staffId)));
  }

  on_click_buttonStavesKC() {
    this.play('kc');
  }
  on_click_buttonStavesPZ() {
    this.play('pz');
  }
  private play(key: FilmKey) {
    // Value 0 means without an ad, and watchAd sends 1. After an ad, onWatched calls replay and
    // not this method, so one showing is not counted twice.
    GameStatistics.statisCommonEvent(FILMS[key].event, 0);
    this.replay(key);
  }
  on_click_buttonStavesKCAd() {
    this.watchAd('kc');
  }
  on_click_buttonStavesPZAd() {
    this.watchAd('pz');
  }
  private watchAd(role: FilmKey) {
    GameStatistics.statisCommonEvent(FILMS[role].event, 1);
    this.ad.play({ role });
  }

  on_click_buttonSaveKecen() {
    this.closeWith(() => {
      GameStatistics.statisCommonEvent(RESCUES);
      const scene = new RoleContractLockAnim({
        contractIdx: ROLEIDX_NAME_MAP.KC,
        bTheater: true,
        // The callback uses scene, which is assigned only after the constructor returns. It must
        // therefore run later, as it would throw if called during construction.
        finishCallback: () => {
          scene.destroy();
          whenHome(() => mgrAlert.openUnasked('PanelTheater', { isRescueSeen: true }));
        },
      });
      // The scene has to be on the dialog layer before startAnim is called on it.
      mgrPanel.getLayerNode(PANEL_LAYER.DIALOG).addChild(scene).startAnim();
    });
  }

  on_click_buttonPetCall() {
    this.closeWith(() => {
      GameStatistics.statisCommonEvent(CALLS_PET);
      // Without the pet, the player gets a message and is taken to the preview instead; callPet is
      // not reached.
      if (!isPetOwned(PETID_NAME_MAP.BWCL)) {
        mgrAlert.alertText('尚未拥有澄鹿哦，快去获取吧~');
        return mgrJumpPanel.jumpTo(JUMP_PANEL.ROLE_TEST_PREVIEW);
      }
      callPet(PETID_NAME_MAP.BWCL, () => {});
    });
  }
}

/*
 * Fills the candidate's panel and decides what its buttons do. Init makes the small figure,
 * prepares the letter for a favorite and calls DisplayUpdateAnime for the figure and DisplayUpdate
 * for numbers and buttons; the voting half of the class calls both again after a vote. What is
 * shown follows from Data: the section of the vote, the points given and the points still held.
 * Dialogs are made on first use and kept in their fields.
 */
using System.Collections;
using static K7.Game.AppSceneEventVoteChrMain;
using static K7.Game.EventVoteChrMainBase.Button.ButtonType;
using Icon = K7.Game.UIDialog.Icon;

namespace K7.Game;

/// <summary>The panel of a candidate's page: the small figure, what the player has given, and the buttons.</summary>
public sealed partial class EventVoteChrMainProfile : EventVoteChrMainBase
{
    /// <summary>
    /// Stands in for record and rank while the player hasn't cheered.
    /// </summary>
    private const string Nothing = "-";

    [Authored] private AnimeMain m_animeMain = null!;
    [Authored] private FullName m_ctrlFullName = null!;
    [Authored] private Record m_ctrlRecord = null!;
    [Authored] private Ranking m_ctrlRanking = null!;
    [Authored] private NextTitle m_ctrlNextTitle = null!;
    [Authored] private BtnEvSendYell m_btnEvSendYell = null!;
    [Authored] private BtnEvConfirmMsg m_btnEvConfirmMsg = null!;
    [Authored] private SceneObject m_linkSdChr = null!;
    private SdChr m_sdChr = null!;
    private ItemEventInfoObject titlEventInfo = null!;
    private UIDialog? m_dialogSimpleNextReward;
    private UIDialogEventPtRewardMain? m_eventPtRewardMain;
    private UIDialogSimple? m_dialogSimpleNextRewardAlready;
    private UIDialogSimple? m_dialogSimplePtUnowne;

    public override IEnumerator Init()
    {
        m_ctrlFullName.labelTitle.SetFixedString(Words.CharaNameTitle);
        // The figure has to exist before DisplayUpdateAnime below, which uses it unchecked.
        m_sdChr = new SdChr(m_linkSdChr, App.UI.Footer);
        m_sdChr.SetTexture(Load(Page.Path.PathSdTexture));
        // The choice is made at the tap, not here, so a title earned during this visit leads to
        // the right dialog.
        m_ctrlNextTitle.button.SetDelegate(() => (Data.TitleAlreadyGet ? (Action)inNextRewardAlready : inNextReward)(), Click);
        titlEventInfo = new() { type = (int)Sys.ItemType.Title, option_id = Page.SceneData.CheerPlaceObject.title_id };
        m_eventCueSheetInfo ??= new EventCueSheetInfo(Page.SceneData.CharaId);
        // The prefab is downloaded only for an ended vote, so this section test has to stay; a
        // player who gave nothing sees the figure without it.
        if (Data is { VoteSection: Sys.VoteSection.End, CheerPoint: > 0 })
            m_sdChr.SetBody(PathData.Path_Tool_Megaphone);
        // Without a letter this is true from the start and the wait at the end passes at once;
        // with one, the letter's Init sets it.
        var isReady = !Data.IsEventVoteFavorite;
        if (!isReady)
            OfferThanks(() => isReady = true);
        DisplayUpdateAnime();
        DisplayUpdate();
        yield return Wait.Until(() => isReady);
    }

    public override void In(GameObjectDelegate? finishDel = null) => m_animeMain.In(finishDel);

    public override void Out(GameObjectDelegate? finishDel = null) => m_animeMain.Out(finishDel);

    public void DisplayUpdateAnime()
    {
        // The heart is added once and found again on later calls, since SetEff01 keeps the first
        // effect.
        if (Data.EventStatus == EventData.EnumEventStatus.VoteAfter)
            m_sdChr.SetEff01(PathData.Path_EffHeart).GetComponent<EtudeEffHeart>()?.EmptyAnimator();
        m_sdChr.In();
    }

    public override void DisplayUpdate()
    {
        var hasCheered = Data.CheerPoint >= 1;
        // 0 points give "-", while 1234 gives "1,234" where the culture groups by commas.
        m_ctrlRecord.labelNum.SetFixedString(hasCheered ? $"{Data.CheerPoint:#,0}" : Nothing);
        m_ctrlRanking.labelNum.SetFixedString(hasCheered ? $"{Data.YellRanking:#,0}" : Nothing);
        // Voting counts as open in Normal and BeforeEnd. In other sections the update time, the
        // next title and the vote button are hidden, and DisplayVoting is skipped.
        var isOpen = Data.VoteSection is Sys.VoteSection.Normal or Sys.VoteSection.BeforeEnd;
        m_ctrlRanking.m_ctrlUpdate.SetActive(isOpen);
        m_ctrlNextTitle.m_nextTitle.SetActive(isOpen);
        m_btnEvSendYell.m_btnEvSendYell.SetActive(isOpen);
        if (isOpen)
            DisplayVoting();
        EventStaticMenu.Instance?.VoteInfoPtUpdate();
        SetUpNextReward();
    }

    private void DisplayVoting()
    {
        // A default date means there is no time to show, so the label is emptied instead of
        // formatting a meaningless one.
        if (Data.RankingDate is var counted && counted == default)
            m_ctrlRanking.labelTime.SetLabel("");
        else
            m_ctrlRanking.labelTime.SetFixedString(
                Comm.Utils.ToLocalString(counted, "MM/dd"), Comm.Utils.ToLocalString(counted, "HH:mm"));
        m_ctrlNextTitle.labelNum.SetFixedString(Data.UpToTitleEarn);
        m_ctrlNextTitle.gauge.FillAmount = Data.TitleProgress;
        var hasPoints = Data.HaveCheerPoint >= 1;
        // Greyed out at 0 points but still tappable, for the tap then opens the dialog about
        // missing points instead of the input.
        m_btnEvSendYell.button.SetLabelColor(hasPoints ? CommonButtonBase.OnColorIndex : CommonButtonBase.OffColorIndex);
        m_btnEvSendYell.button.SetDelegate(hasPoints ? inInputPt : inInputPtUnowned, Ok);
        // Null until the input dialog has been opened once; after that it has to follow the
        // changed points.
        m_eventVoteInputPt?.DisplayUpdate();
    }

    private void OfferThanks(Action ready)
    {
        var letter = AppUIManager.CreateInstancePanel(PathData.Path_Event_Vote_ChrMain_Msg, Tag)
            .GetComponent<EventVoteChrMainMsg>()!;
        // The order matters: the letter goes to its Off state first, then Init fills it and calls
        // ready, which lets the panel's Init finish.
        letter.Off(_ => letter.Init(ready));
        m_btnEvConfirmMsg.m_btnEvConfirmMsg.SetActive(true);
        m_btnEvConfirmMsg.button.SetDelegate(() => letter.In(), Click);
    }

    private void inNextReward()
    {
        if (m_dialogSimpleNextReward is null)
        {
            m_dialogSimpleNextReward = Named("DialogNextReward", UIDialogManager.Create(
                UIDialog.Window.Small, Icon.Reward, Words.DialogNextRewardTitle, PathData.Path_DialogContS_NextReward,
                UIDialog.Button.L_Po, UIDialog.ButtonLabel.Ok, _ => m_dialogSimpleNextReward!.Out(), App.UI.Front, Tag));
            m_eventPtRewardMain = m_dialogSimpleNextReward.ui!.GetComponent<UIDialogEventPtRewardMain>()!;
            m_eventPtRewardMain.IsPromise = true;
        }
        // Repeated on each opening, since the points still needed may have changed since the
        // dialog was made.
        SetUpNextReward();
        m_dialogSimpleNextReward.In();
    }

    /// <summary>
    /// Does nothing before the dialog exists, so DisplayUpdate can call it at any time.
    /// </summary>
    private void SetUpNextReward() =>
        m_eventPtRewardMain?.Setup(Words.DialogNextRewardText(Data.UpToTitleEarn), titlEventInfo, Tag);

    private void inNextRewardAlready() => (m_dialogSimpleNextRewardAlready ??= Named("DialogNextRewardAlready",
        UIDialogManager.CreateSimple_Ok(Icon.Reward, Words.DialogNextRewardTitle, Words.DialogNextRewardAlreadyText,
            _ => m_dialogSimpleNextRewardAlready!.Out(), App.UI.Front, Tag))).In();

    private void inInputPtUnowned() => (m_dialogSimplePtUnowne ??= Named("DialogPtUnowne",
        UIDialogManager.CreateSimple_Close(Icon.Caution, Words.DialogInputPtUnownedTitle, Words.DialogInputPtUnownedText,
            _ => m_dialogSimplePtUnowne!.Out(), App.UI.Front, Tag))).In();

    /// <summary>
    /// Names the dialog's object and hands the dialog back with its own type, so that the call fits
    /// inside an assignment.
    /// </summary>
    private static T Named<T>(string name, T dialog) where T : UIDialog
    {
        dialog.Object.Name = name;
        return dialog;
    }

    public sealed class SdChr(SceneObject parent, App.UI ui) : SdChrBase(parent, ui)
    {
        /// <summary>
        /// Angle and shadow are the same for all; act and face come from the current Data, so
        /// calling In again after a vote can change them.
        /// </summary>
        public override void In() =>
            Play(EventData.EventAnimeNameAngle, EventData.EventAnimeNameShadow, Data.EventAnimeNameAct, Data.EventAnimeNameFace);
    }

    [Authored]
    public sealed class AnimeMain : Anime;

    [Authored]
    public sealed class FullName
    {
        public Label labelTitle = null!;
    }

    [Authored]
    public sealed class Record
    {
        public Label labelNum = null!;
    }

    [Authored]
    public sealed class Ranking
    {
        public Label labelNum = null!;
        public Label labelTime = null!;
        /// <summary>
        /// Shown only while voting is open, like the next title and the vote button.
        /// </summary>
        public SceneObject m_ctrlUpdate = null!;
    }

    [Authored]
    public sealed class NextTitle
    {
        public SceneObject m_nextTitle = null!;
        public Label labelNum = null!;
        public Sprite gauge = null!;
        public Button button = null!;
    }

    [Authored]
    public sealed class BtnEvSendYell
    {
        public SceneObject m_btnEvSendYell = null!;
        public Button button = null!;
    }

    [Authored]
    public sealed class BtnEvConfirmMsg
    {
        public SceneObject m_btnEvConfirmMsg = null!;
        public Button button = null!;
    }
}

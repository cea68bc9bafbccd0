/*
 * Drives the ranking screen by sending searches to the page manager and showing what the data
 * manager made of the reply. Prepare gives both managers the event and must run first. OnStart
 * searches for the top page, and only when its rows are there does SetUpList start the list, wire
 * the buttons and play the entrance. Later searches end in Refill, which scrolls and recounts the
 * list that already exists. Both paths go through Search, which refreshes the player's own place
 * and the text for an empty list before anything else.
 */
using TovarLib;
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>The screen of the ranking: the player's own place beside the list, and the buttons that turn its pages.</summary>
public sealed class EventRankingMain : Component
{
    /// <summary>
    /// Stands in for a share or a number of points that can't be given. The space at its end
    /// separates it from the unit or sign that follows.
    /// </summary>
    private const string Nothing = "- ";

    [Authored] private UI m_ui = null!;
    private AppSceneEventRanking m_scene = null!;
    private Dictionary<SearchType, Action<Action>> m_searchEvent = [];
    /// <summary>
    /// The last search asked for. Refill reads it to choose where the list is scrolled to.
    /// </summary>
    private SearchType m_type;

    public enum SearchType { Top, Mine, Prev, Next }

    private static EventRankingManager Pages => EventRankingManager.Instance!;

    private static EventRankingDataManager Data => EventRankingDataManager.Instance!;

    private static EventRankingItemManager Items => EventRankingItemManager.Instance!;

    /// <summary>Among how many in a hundred a place is, without the sign; a hyphen where that can't be said.</summary>
    public static string Share(uint ranking, uint? participants) =>
        ranking == 0 || participants is not (> 0 and var all) ? Nothing : EventWords.Tenths(EventWords.TopPercent(ranking, all));

    public void Prepare(AppSceneEventRanking scene)
    {
        m_scene = scene;
        // Also puts the page number back to the first.
        Pages.SetEvent(scene.SceneData.eventId);
        Data.SetEvent(scene.SceneData.eventId);
        m_ui.myRank.pointTitle.Write(scene.StringData.UnitTitle);
        m_ui.reward.btnPoint.SetLabel(scene.StringData.UnitTitle);
        // The delegates share one shape, so Search can start any kind of page in the same way.
        m_searchEvent = new()
        {
            [SearchType.Top] = rankTop,
            [SearchType.Mine] = rankMine,
            [SearchType.Prev] = rankPrev,
            [SearchType.Next] = rankNext,
        };
    }

    /// <summary>
    /// The list is set up inside the callback because it takes its row count as it starts. The
    /// callback named opened runs when the entrance has been played.
    /// </summary>
    public void OnStart() =>
        AppUICollider.While(this, opened => Search(SearchType.Top, () => SetUpList(opened)));

    public void Out(Action next)
    {
        AppUICollider.UntilNextScreen(this);
        Play("Out", next);
    }

    private static void rankTop(Action success) => Pages.ConnectRankingTop(success, null);

    private static void rankMine(Action success) => Pages.ConnectRankingMine(success, null);

    private static void rankPrev(Action success) => Pages.ConnectRankingPrev(success, null);

    private static void rankNext(Action success) => Pages.ConnectRankingNext(success, null);

    private void Search(SearchType type, Action finish)
    {
        m_type = type;
        // Runs after the data manager has swapped in the new rows and the player's own numbers, so
        // all reads in here see the new page.
        m_searchEvent[type](() =>
        {
            ShowMyRank();
            m_ui.list.blankText.SetActive(Items.GetListCount() == 0);
            finish();
        });
    }

    private void SetUpList(Action opened)
    {
        Items.CreateItemList(
            m_scene.SceneData.eventId, AppSceneEventRanking.RankingItemPath, m_ui.list.camera, AppSceneEventRanking.TagName);
        // Wired only now, because Refill needs a list that has been started.
        m_ui.rankChange.btnMine.SetDelegate(_ => Search(SearchType.Mine, Refill));
        m_ui.rankChange.btnNext.SetDelegate(_ => Search(SearchType.Next, Refill));
        m_ui.rankChange.btnPrev.SetDelegate(_ => Search(SearchType.Prev, Refill));
        m_ui.reward.btnRank.SetDelegate(_ => m_scene.DialogRewardRankingIn());
        m_ui.reward.btnPoint.SetDelegate(_ => m_scene.DialogRewardPointIn());
        Play("In", opened);
    }

    private void Refill()
    {
        // The player's own page scrolls to their row, and the others go to the top. An index of
        // -1, when the player isn't on the page, becomes 0.
        m_ui.list.camera.OnSetPos(m_type == SearchType.Mine ? Math.Max(0, Data.GetMyRankIdx()) : 0);
        m_ui.list.camera.OnFilter(Items.GetListCount(), true);
    }

    private void ShowMyRank()
    {
        var (own, words, hasEnded, time) = (Data.MyRank, m_scene.StringData, m_scene.IsEventEnd(), Data.UpdateTime.time);
        m_ui.myRank.rankTitle.Write(SysString.GetEvent(hasEnded ? Ev_FinalRanking : Ev_CurrentRanking));
        // Place 3 among 2000 is 0.15 percent, rounded up to a tenth and written as 0.2%. Place 0
        // or an unknown number of participants gives a hyphen before the sign.
        m_ui.myRank.rank.Text = $"{Share(own.ranking, own.maxparticipants)}%";
        // Colour 1 marks a player without points.
        m_ui.myRank.rank.GetComponent<UILabelColorContainer>()!.ApplyColorIndex = own.point < 1 ? 1 : 0;
        // With 1234 points this writes 1,234 and the unit that fits that number. Below 1 it writes
        // the hyphen and the unit for 0.
        m_ui.myRank.point.Text = own.point < 1 ? Nothing + words.UnitName : $"{own.point:#,0} {words.UnitNameOf(own.point)}";

        // The time stays at its default until a reply has been taken in, and there is no message
        // before that or after the event's end.
        m_ui.upMessage.obj.SetActive(own.point >= 0 && !hasEnded && time != default);
        m_ui.upMessage.time.Text = SysString.Format(
            SysString.GetEvent(Ev_InfoSet03), Comm.Utils.ToLocalString(time, "MM/dd"), Comm.Utils.ToLocalString(time, "HH:mm"));
        m_ui.upMessage.message.Text = SysString.Format(SysString.GetEvent(Ev_Text04), words.Unit);

        // This bound and the next are the same for whole numbers: with 1 point the button is grey
        // and can't be pressed, with 2 it works.
        m_ui.rankChange.btnMine.SetGreyedOut(own.point < 2);
        m_ui.rankChange.btnMine.EnableCollider(own.point > 1);
    }

    /// <summary>
    /// All four parts play together, but only the list's animation reports the end.
    /// </summary>
    private void Play(string state, Action finished)
    {
        m_ui.myRank.Play(state);
        m_ui.reward.Play(state);
        m_ui.rankChange.Play(state);
        m_ui.list.Play(state, finished);
    }

    [Authored]
    public sealed class UI
    {
        public MyRanking myRank = null!;
        public RankingList list = null!;
        public Reward reward = null!;
        public UpdateMessage upMessage = null!;
        public RankChange rankChange = null!;

        [Authored]
        public class AnimatorObject
        {
            public Animator anime = null!;

            /// <summary>
            /// Parts that pass no callback end silently.
            /// </summary>
            public void Play(string state, Action? finished = null) =>
                AnimatorHelper.Get(anime)!.PlayInstead(state, _ => finished?.Invoke());
        }

        [Authored]
        public sealed class MyRanking : AnimatorObject
        {
            public Label rankTitle = null!;
            public Label rank = null!;
            public Label pointTitle = null!;
            public Label point = null!;
        }

        [Authored]
        public sealed class RankingList : AnimatorObject
        {
            public SceneObject itemLink = null!;
            public UIScrollViewCamera camera = null!;
            public SceneObject blankText = null!;
        }

        [Authored]
        public sealed class Reward : AnimatorObject
        {
            public EventRankingCommonButton btnRank = null!;
            public EventRankingCommonButton btnPoint = null!;
        }

        [Authored]
        public sealed class UpdateMessage
        {
            public SceneObject obj = null!;
            public Label message = null!;
            public Label time = null!;
            public SceneObject pop = null!;
        }

        [Authored]
        public sealed class RankChange : AnimatorObject
        {
            public CommonButton btnMine = null!;
            public CommonButton btnPrev = null!;
            public CommonButton btnNext = null!;
        }
    }
}

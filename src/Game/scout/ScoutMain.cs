using System.Collections;
using System.Globalization;
using K7.Engine.Input;
using Period = K7.Game.Sys.kScoutlimitedPeriodType;
using Sc = K7.Game.FixedStringAppStringScout.ID;

namespace K7.Game;

/// <summary>The tryouts' top screen: a page for each scout that is on offer, the history, and the letters.</summary>
public sealed partial class ScoutMain : Component
{
    /// <summary>The scout that takes the premium ones' place during the tutorial.</summary>
    public const int TutorialPremiumId = 1;

    [Authored] private Animator anchorTCtrlLetterBtnAnimation = null!;
    [Authored] private BoxCollider anchorTCtrlLetterBtnBtn = null!;
    [Authored] private Animator anchorTCtrlHistoryBtnAnimation = null!;
    [Authored] private BoxCollider anchorTCtrlHistoryBtnBtnHistory = null!;
    [Authored] private Animator anchorCCtrlBaseAnimation = null!;
    [Authored] private Grid anchorCCtrlBaseCamScrollViewLinkItem = null!;
    [Authored] private UIScrollViewCamera anchorCCamera = null!;

    private List<ScoutList> _sortScoutTypeList = [];
    private ScoutManager _manager = null!;

    private static AppSceneScout Scene => AppSceneScout.Instance!;

    public static bool checkChoiceActive(int scoutId) => !ScoutLimits.IsUsed(scoutId, Period.Trade);

    public static bool checkBdRevivalActive(int scoutId) => !ScoutLimits.IsUsed(scoutId, Period.Trade) && IsInTerm(scoutId);

    public static bool checkFreeMedalActive(int scoutId) =>
        !ScoutLimits.IsUsed(scoutId, Period.PurchaseContinuous) && IsInTerm(scoutId);

    public IEnumerator OnStart()
    {
        StaticMenu.Instance?.SetTitleBarText(ScoutTexts.Of(Sc.Sc_Title01), ScoutTexts.Of(Sc.Sc_Title01_FlowText01),
            ScoutTexts.Of(Sc.Sc_Title01_FlowText02), ScoutTexts.Of(Sc.Sc_Title01_FlowText03));
        var pages = anchorCCtrlBaseCamScrollViewLinkItem.Object;
        pages.SetLayerChildren(Layers.Find(UIScrollViewCameraBase.LayerName), false);
        _sortScoutTypeList = [.. Entries().OrderBy(entry => entry.sortNo).Where(IsOffered)];
        for (var i = 0; i < _sortScoutTypeList.Count; i++)
        {
            yield return null;
            CreatePanel(_sortScoutTypeList[i], i, pages);
        }
        anchorCCamera.Reposition();

        anchorTCtrlLetterBtnBtn.Object.OnTap(() =>
            _manager.HaveScoutLetterDialog(() => Leave(() => AppSceneExchange.Next(AppSceneExchange.TabType_Ex.Card))));
        anchorTCtrlHistoryBtnBtnHistory.Object.OnTap(OpenHistory);
        StaticMenu.Instance?.SetBeginDelegate(() => Leave(null));
        StaticMenu.Instance?.SetPageTop(() => { });
        Run(startAnimation());
    }

    public IEnumerator startAnimation()
    {
        jumpScrollNum(_sortScoutTypeList);
        yield return null;
        Play("In", () =>
        {
            AppUICollider.Off(Scene);
            GoOnWithTutorial();
        });
    }

    /// <summary>Goes out, and takes no more touches.</summary>
    public void setBeginDelegate(Action? finish)
    {
        AppUICollider.On(Scene);
        Play("Out", finish);
    }

    public void jumpScrollNum(List<ScoutList> list)
    {
        var pages = list.FindAll(entry => Scene.TemplateOf((Sys.ScoutType)entry.scoutType) is not null);
        anchorCCamera.Refresh(Math.Max(0, pages.FindIndex(entry => entry.scoutId == Scene._nextScoutId)) + 1);
    }

    protected override void Wake()
    {
        Object.AddComponent<ScoutDialogManager>();
        _manager = Object.AddComponent<ScoutManager>();
        _manager.OnStart();
    }

    private static IEnumerable<ScoutList> Entries()
    {
        var all = Array.ConvertAll(SysMaster.Instance.m_scout ?? [],
            row => new ScoutList(row.scout_id, row.sort_no, row.scout_type));
        var tutorial = all.LastOrDefault(entry => entry.scoutId == TutorialPremiumId);
        return all.Where(entry => entry.scoutId != TutorialPremiumId)
            .Select(entry => !SysUser.TutorialClear && entry.scoutType == (int)Sys.ScoutType.Premium ? tutorial : entry);
    }

    private static bool IsOffered(ScoutList entry) => (Sys.ScoutType)entry.scoutType switch
    {
        Sys.ScoutType.StartDush => ScoutManager.CheckStartDashActive(entry.scoutId),
        Sys.ScoutType.Choice => checkChoiceActive(entry.scoutId),
        Sys.ScoutType.RevivalBD => checkBdRevivalActive(entry.scoutId),
        Sys.ScoutType.FreeMedal => checkFreeMedalActive(entry.scoutId),
        _ => true,
    };

    /// <summary>Before its early end, or extended for this player. One without a date has no early end.</summary>
    private static bool IsInTerm(int scoutId) =>
        !DateTime.TryParse(SysMaster.GetScoutObject(scoutId)?.early_ed_date, CultureInfo.InvariantCulture, out var end)
        || AppUser.Date <= end
        || Array.Exists(SysUser.Instance.u_scout_extend ?? [], row => row.scout_id == scoutId);

    private void CreatePanel(ScoutList entry, int index, SceneObject pages)
    {
        if (Scene.TemplateOf((Sys.ScoutType)entry.scoutType) is not { } template)
            return;
        var panel = AppUIManager.CreateInstance(template, pages, AppSceneScout.TagName).GetComponent<ScoutItemBase>()!;
        if (panel is ScoutItemStartDash startDash)
            startDash.OnStart(entry.scoutId, index, ScoutManager.GetStarDashTermDate());
        else
            panel.OnStart(entry.scoutId, index);
        if (panel is ScoutItemNormal or ScoutItemStartDash or ScoutItemEvent or ScoutItemContinuity or ScoutItemChoice)
            _manager.purchaseDiaLabels.Add(panel.DiamondPurchaseLabel());
    }

    private void OpenHistory()
    {
        if (_manager.scoutHistoryObject is { } held)
            Run(_manager.ScoutHistory(held));
        else
            SysRequestScout.History(ScoutAPIManager.Route(
                () => Run(_manager.ScoutHistory(SysRequest.Store.ScoutHistory?.body?.u_scout_history ?? [])), null));
    }

    private void Leave(Action? next) => setBeginDelegate(() =>
    {
        StaticMenu.Instance?.Finish();
        next?.Invoke();
    });

    private void Play(string state, Action? finish)
    {
        anchorTCtrlLetterBtnAnimation.Move(state);
        anchorTCtrlHistoryBtnAnimation.Move(state);
        AnimatorHelper.Get(anchorCCtrlBaseAnimation)!.PlayInstead(state, _ => finish?.Invoke());
    }
}

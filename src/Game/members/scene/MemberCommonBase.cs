using Jump = K7.Game.AppSceneMember.Jump;
using OrderType = K7.Game.SortFilterCommon.OrderType;
using SortType = K7.Game.SortFilterCommon.SortType;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>
/// Base of the sub-screens: how one comes in, names itself in the title bar and is left. One level of the touch blocker passes
/// from each screen that goes out to the next, which gives it back when it stands.
/// </summary>
public abstract partial class MemberCommonBase : MonoAutoHierarchy
{
    protected MemberCommonBase() => IsResting = true;

    // Each list keeps how it is sorted under keys of its own, for the run.
    public static string SortKey => KeyOf("Sort");

    public static string OrderKey => KeyOf("Order");

    public static string FilterKey => KeyOf("Filter");

    public static SortType DefaultSortType => (Scene.CurrentJumpType, Scene.listType) switch
    {
        (Jump.ParamUp, _) => SortType.SpecialTrainingLevel,
        (Jump.Evolution, _) or (Jump.List, AppSceneMember.ListType.Evolution) => SortType.BloomCount,
        (Jump.None or Jump.Top or Jump.Unit, _) => SortType.None,
        _ => SortType.Rarity,
    };

    public static OrderType DefaultOrderType => Scene.CurrentJumpType == Jump.Sale ? OrderType.Ascending : OrderType.Descending;

    // The scene and its managers, which are there for as long as any sub-screen is.
    protected static AppSceneMember Scene => AppSceneMember.Instance!;

    protected static MemberManager Manager => MemberManager.Instance!;

    protected static MemberDialogManager Dialogs => MemberDialogManager.Instance!;

    protected static MemberAPIManager Requests => MemberAPIManager.Instance!;

    protected static MemberCardDataManager CardData => MemberCardDataManager.Instance!;

    protected static CardIconManager Icons => CardIconManager.Instance!;

    /// <summary>Starts the sub-screen, each time it is shown. It ends with <see cref="AnimInAll"/>.</summary>
    public abstract void Init();

    /// <summary>What the title bar's way back does.</summary>
    public virtual void back() => JumpTo(Jump.Top);

    /// <summary>Names the screen, and has the way back, the footer and its lit button leave it properly.</summary>
    protected void staticMenuSet(Text title, Text info1, Text info2, Text info3)
    {
        if (StaticMenu.Instance is not { } menu)
            return;
        SetTitle(title, info1, info2, info3);
        menu.ClearDelegate(); // of a screen that was left forwards
        menu.AddDelegate(back);
        menu.SetBeginDelegate(() => onEndScreen(menu.Finish));
        menu.SetPageTop(() => JumpTo(Jump.Top));
    }

    protected static void SetTitle(Text title, Text info1, Text info2, Text info3) =>
        StaticMenu.Instance?.SetTitleBarText(Say(title), Say(info1), Say(info2), Say(info3));

    /// <summary>Lets the parts come in, and then frees the input.</summary>
    protected void AnimInAll(Action? finishDel = null) => MoveParts("In", () =>
    {
        AppUICollider.Off(Scene);
        finishDel?.Invoke();
    });

    /// <summary>Blocks the input and lets the parts go out.</summary>
    protected void AnimOutAll(Action finishDel)
    {
        AppUICollider.On(Scene); // the next sub-screen frees it
        MoveParts("Out", finishDel);
    }

    /// <summary>Goes out, lets go of everything, hides, and then goes on.</summary>
    protected virtual void onEndScreen(Action next) => AnimOutAll(() =>
    {
        outAnimFinishDel();
        next();
    });

    protected void outAnimFinishDel()
    {
        release();
        SetActive(false);
    }

    protected void JumpTo(Jump screen) => onEndScreen(() => Scene.JumpScene(screen));

    protected void JumpToList(AppSceneMember.ListType type) => onEndScreen(() =>
    {
        Scene.listType = type;
        Scene.JumpScene(Jump.List);
    });

    /// <summary>Lets go of what the sub-screens share.</summary>
    protected virtual void release()
    {
        Dialogs.ProfileUpdateDelRemove();
        Icons.OnEnd();
    }

    /// <summary>Says what is missing, and offers the way to the programs, where it can be earned.</summary>
    protected static void ShortageDialogOpen(Text title, Text text, Action<Action> onEndScreenDel) =>
        Dialogs.SimpleMiYesDialogOpen(
            Say(title), Say(text), SysString.GetCommon(FixedStringAppStringCmn.ID.ToActing), UIDialog.Icon.Caution,
            () => onEndScreenDel(() => AppSceneManager.Next(AppScreen.ScreenType.Acting_Main)));

    protected static string Say(Text text) => SysString.GetMember(text);

    private static string KeyOf(string setting) => (Scene.CurrentJumpType, Scene.listType) switch
    {
        (Jump.LevelUp, _) => "LevelUpPartner",
        (Jump.List, AppSceneMember.ListType.LevelUp) => "LevelUpBase",
        (Jump.List, AppSceneMember.ListType.Evolution) => "BloomBase",
        (Jump.TabList, _) => "List",
        (Jump.ParamUp or Jump.Sale or Jump.Storage or Jump.EvolutionUltimate, _) => Scene.CurrentJumpType.ToString(),
        _ => null,
    } is { } list ? $"Member_{list}_{setting}Index" : "";

    /// <summary>The parts are the template's uppermost objects that can move. One that is switched off stays out of it.</summary>
    private void MoveParts(string state, Action finished) => AnimatorHelper.PlayAll(
        state, finished,
        [
            .. from part in Object.Children
               where part.ActiveSelf
               let mover = AnimatorHelper.Get(part.Find("Ctrl_Anime"))
               where mover is not null
               select Stopped(mover),
        ]);

    private static AnimatorHelper Stopped(AnimatorHelper mover)
    {
        mover.Stop();
        return mover;
    }
}

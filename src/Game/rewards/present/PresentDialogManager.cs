/*
 * Builds the notices that tell what became of the presents: taken, expired or refused. In each
 * class Create makes the window with its title and buttons, and Set writes the text into it.
 * PresentMain picks a notice from the server's answer, gives it its body or its moves, and shows
 * it. The base class follows from what the notice needs: a body of text from outside, buttons that
 * lead to another screen, or neither.
 */
using static K7.Game.FixedStringAppStringPresent.ID;
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using Icon = K7.Game.UIDialog.Icon;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>The eight notices of the present box.</summary>
public sealed class PresentDialogManager
{
    /// <summary>
    /// One object of each kind serves the whole visit, so the body and the moves have to be given
    /// again before each showing.
    /// </summary>
    public PresentDialogRewardGet RewardGet { get; } = new();
    public PresentDialogRewardAll RewardAll { get; } = new();
    public PresentDialogExpired Expired { get; } = new();
    public PresentDialogLimitAll LimitAll { get; } = new();
    public PresentDialogLimitDiamond LimitDiamond { get; } = new();
    public PresentDialogLimitFriendPoint LimitFriendPoint { get; } = new();
    public PresentDialogLimitCard LimitCard { get; } = new();
    public PresentDialogLimitCardStock LimitCardStock { get; } = new();
}

/// <summary>
/// For a single present. The body is the whole text, with no fixed line above it.
/// </summary>
public sealed class PresentDialogRewardGet : PresentDialogBaseBody
{
    protected override UIDialog Create(GameObjectDelegate close) =>
        CreateNotice(Window.Small, Icon.Reward, Pr_Dialog_Title01, TextM, close);

    protected override void Set(UIDialog dialog)
    {
        // The content is made for a wider window.
        dialog.ui!.GetComponent<UIDialogText>()!.label!.Size = new Vector2(520, 150);
        Write(dialog, m_body);
    }
}

/// <summary>
/// For presents taken together: a fixed line, then the body that lists them.
/// </summary>
public sealed class PresentDialogRewardAll : PresentDialogBaseBody
{
    protected override UIDialog Create(GameObjectDelegate close) =>
        CreateNotice(Window.Middle, Icon.Reward, Pr_Dialog_Title01, TextM, close);

    protected override void Set(UIDialog dialog) => Write(dialog, $"{PresentString.Get(Pr_Dialog_Text02)}\n{m_body}");
}

/// <summary>
/// Used both when the screen opens and after an attempt to take presents, whenever the server names
/// some that ran out.
/// </summary>
public sealed class PresentDialogExpired : PresentDialogBaseBody
{
    protected override UIDialog Create(GameObjectDelegate close) =>
        CreateNotice(Window.Middle, Icon.Caution, Pr_Dialog_Title06, TextM, close);

    protected override void Set(UIDialog dialog) => Write(dialog, $"{PresentString.Get(Pr_Dialog_Text8)}\n{m_body}");
}

/// <summary>
/// The general refusal, for presents taken together and for single ones whose type has no notice of
/// its own. It leads nowhere, so it needs no move.
/// </summary>
public sealed class PresentDialogLimitAll : PresentDialogBase
{
    protected override UIDialog Create(GameObjectDelegate close) =>
        CreateNotice(Window.Small, Icon.Caution, Pr_Dialog_Title05, TextS, close);

    protected override void Set(UIDialog dialog) => Write(dialog, PresentString.Get(Pr_Dialog_Text7));
}

public sealed class PresentDialogLimitDiamond : PresentDialogBaseMove
{
    protected override UIDialog Create(GameObjectDelegate close) =>
        CreateRefusal(Pr_Dialog_Title04, PresentString.Get(Pr_Scout), close);

    protected override void Set(UIDialog dialog) => Write(dialog, PresentString.Get(Pr_Dialog_Text6));
}

public sealed class PresentDialogLimitFriendPoint : PresentDialogBaseMove
{
    protected override UIDialog Create(GameObjectDelegate close) =>
        CreateRefusal(Pr_Dialog_Title03, PresentString.Get(Pr_Scout), close);

    protected override void Set(UIDialog dialog) => Write(dialog, PresentString.Get(Pr_Dialog_Text5));
}

/// <summary>
/// For cards whose character type is ExpOthers or SkillOthers. It offers only the way to the
/// members, while PresentDialogLimitCard also offers an extension.
/// </summary>
public sealed class PresentDialogLimitCardStock : PresentDialogBaseMove
{
    protected override UIDialog Create(GameObjectDelegate close) =>
        CreateRefusal(Pr_Dialog_Title02, SysString.GetCommon(CommonId.ToMember), close);

    protected override void Set(UIDialog dialog) => Write(dialog, PresentString.Get(Pr_Dialog_Text10));
}

public sealed class PresentDialogLimitCard : PresentDialogBaseMove
{
    /// <summary>
    /// Built directly with UIDialogManager because it has two moves. The lambdas read the delegates
    /// when a button is pressed, and a delegate that wasn't given does nothing.
    /// </summary>
    protected override UIDialog Create(GameObjectDelegate close) => UIDialogManager.Create(
        Window.Small, Icon.Caution, PresentString.Get(Pr_Dialog_Title02), TextS, UIDialog.Button.S_Mi_Po_Po, SysString.Close,
        close, SysString.GetCommon(CommonId.ToMember), bar => m_moveDel?.Invoke(bar),
        SysString.GetCommon(CommonId.ToExtend), bar => m_moveDel2?.Invoke(bar), App.UI.Front, AppScenePresent.TagName);

    protected override void Set(UIDialog dialog)
    {
        Write(dialog, PresentString.Get(Pr_Dialog_Text4));
        // Has to follow the creation of the dialog, whose button it changes. Once the player's
        // card limit has reached the highest one, the comparison is false and the right button is
        // disabled.
        dialog.button.EnableRight(SysUser.CardCountMax < Sys.CardListCountMax);
    }
}

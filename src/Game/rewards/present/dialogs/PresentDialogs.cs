using static K7.Game.FixedStringAppStringPresent.ID;
using Icon = K7.Game.UIDialog.Icon;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>Tells of the one present that was taken.</summary>
public sealed class PresentDialogRewardGet() : PresentDialogBaseBody(Window.Small, Icon.Reward, Pr_Dialog_Title01, null)
{
    /// <summary>The content is made for a wider window.</summary>
    protected override void Init(UIDialog dialog) =>
        dialog.ui!.GetComponent<UIDialogText>()!.label!.Size = new Vector2(520, 150);
}

/// <summary>Sums up the presents that were taken together.</summary>
public sealed class PresentDialogRewardAll()
    : PresentDialogBaseBody(Window.Middle, Icon.Reward, Pr_Dialog_Title01, Pr_Dialog_Text02);

/// <summary>Sums up the presents that were left for too long.</summary>
public sealed class PresentDialogExpired()
    : PresentDialogBaseBody(Window.Middle, Icon.Caution, Pr_Dialog_Title06, Pr_Dialog_Text8);

/// <summary>Says that something stays in the box for want of room.</summary>
public sealed class PresentDialogLimitAll() : PresentDialogBase(Window.Small, Icon.Caution, Pr_Dialog_Title05, Pr_Dialog_Text7);

/// <summary>Refuses gems, and leads to where they are spent.</summary>
public sealed class PresentDialogLimitDiamond() : PresentDialogBaseMove(Pr_Dialog_Title04, Pr_Dialog_Text6, ToScout);

/// <summary>Refuses friend points, and leads to where they are spent.</summary>
public sealed class PresentDialogLimitFriendPoint() : PresentDialogBaseMove(Pr_Dialog_Title03, Pr_Dialog_Text5, ToScout);

/// <summary>Refuses a practice card, and leads to the actors.</summary>
public sealed class PresentDialogLimitCardStock() : PresentDialogBaseMove(Pr_Dialog_Title02, Pr_Dialog_Text10, ToMember);

/// <summary>Refuses an actor, and leads to the actors or to more room for them.</summary>
public sealed class PresentDialogLimitCard() : PresentDialogBaseMove(Pr_Dialog_Title02, Pr_Dialog_Text4, ToMember, ToExtend)
{
    protected override void Set(UIDialog dialog)
    {
        base.Set(dialog);
        dialog.button.EnableRight(SysUser.CardCountMax < Sys.CardListCountMax);
    }
}

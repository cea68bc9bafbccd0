/*
 * Runs the profile screen's way in and out, and joins the tabs to the panel. OnStart gives
 * EnableSetting to the tabs, which call it at once, so the first page is already chosen when the
 * animations start.
 */
using TextId = K7.Game.FixedStringAppStringProfile.ID;

namespace K7.Game;

/// <summary>The profile screen: two tabs over one panel.</summary>
public sealed class MenuProfileMain : Component
{
    [Authored] private Animator ctrlTabR = null!;
    [Authored] private Animator ctrlProfile = null!;

    public void OnStart()
    {
        StaticMenu.Instance?.SetTitleBarText(
            SysString.GetProfile(TextId.Pf_Title01), SysString.GetProfile(TextId.Pf_Title01_FlowText01),
            SysString.GetProfile(TextId.Pf_Title01_FlowText02), SysString.GetProfile(TextId.Pf_Title01_FlowText03));
        MenuScreen.SetLeaving(outAnimation, backToHub: true);
        ctrlTabR.GetComponent<MenuProfileTab>()!.OnStart(EnableSetting);
        ctrlTabR.Move("In");
        AppUICollider.While(this, done => ctrlProfile.Move("In", done));
    }

    public void EnableSetting(bool userInfo, bool playData) =>
        ctrlProfile.GetComponent<MenuProfileDeliveryProfile>()!.EnableData(userInfo, playData);

    private void outAnimation(Action next)
    {
        AppUICollider.UntilNextScreen(this);
        // Only the panel's animation gets next; giving it to both would ask for the next screen
        // twice.
        ctrlTabR.Move("Out");
        ctrlProfile.Move("Out", next);
    }
}

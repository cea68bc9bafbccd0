using Jump = K7.Game.AppSceneMember.Jump;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>The troupe's top menu: seven ways on, the help, and a balloon for the campaigns that are on.</summary>
public sealed class MemberTop : MemberCommonBase
{
    private MemberCampaignPop m_ctrlPop = null!;

    public override void Init()
    {
        m_ctrlPop.popInit();
        staticMenuSet(Text.Mb_Title01, Text.Mb_Title01_FlowText01, Text.Mb_Title01_FlowText02, Text.Mb_Title01_FlowText03);
        // This is the first page: the lit button has nowhere to lead, and the way back leaves the area.
        StaticMenu.Instance?.SetPageTop(null);
        StaticMenu.Instance?.ClearDelegate();
        StaticMenu.Instance?.HeaderIn(AppScreen.HeaderType.Coin);
        AnimInAll(() => Scene.ShowHelp(TutorialSubDef.ScreenType.Member_Top));
    }

    public void onUnit() => JumpTo(Jump.Unit);

    public void onLevelUp() => JumpToList(AppSceneMember.ListType.LevelUp);

    public void onParamUp() => JumpTo(Jump.ParamUp);

    public void onEvolution() => JumpToList(AppSceneMember.ListType.Evolution);

    public void onList() => JumpTo(Jump.TabList);

    public void onSale() => JumpTo(Jump.Sale);

    public void onStorage() => JumpTo(Jump.Storage);

    public void onHelp() => Dialogs.MemberTopHelpDialogOpen();

    protected override void Wake()
    {
        m_ctrlPop = Object.Part<MemberCampaignPop>("Ctrl_PopInfo");
        Bind("Btn_Unit", onUnit);
        Bind("Btn_LevelUp", onLevelUp);
        Bind("Btn_ParamUp", onParamUp);
        Bind("Btn_Evolution", onEvolution);
        Bind("Btn_List", onList);
        Bind("Btn_Sale", onSale);
        Bind("Btn_Storage", onStorage);
        Bind("Btn_Help", onHelp);

        void Bind(string button, Action action) => new ButtonBase(Object.Part(button)).Set(action);
    }

    protected override void onEndScreen(Action next)
    {
        StaticMenu.Instance?.HeaderOff();
        base.onEndScreen(next);
    }
}

using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>Training: the player chooses a card and one to three steps, and pays for them with items and coins.</summary>
public sealed partial class MemberParamUp : MemberSortBtn
{
    private ParamUpScrollViewCtrl m_paramUpScrollViewCtrl = null!;

    public override void Init()
    {
        staticMenuSet(Text.Mb_Title05, Text.Mb_Title05_FlowText01, Text.Mb_Title05_FlowText02, Text.Mb_Title05_FlowText03);
        m_paramUpScrollViewCtrl.Init(onEndScreen, () => AnimInAll(() => Scene.ShowHelp(TutorialSubDef.ScreenType.Training)));
    }

    protected override void Wake() => m_paramUpScrollViewCtrl = new(Object);

    protected override void release()
    {
        m_paramUpScrollViewCtrl.Release();
        base.release();
    }
}

using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>Bloom: the player chooses one or two partners for a card among the others of its kind.</summary>
public sealed partial class MemberEvolution : MemberCommonBase
{
    private EvolusionScrollViewCtrl m_evolutionScrollViewCtrl = null!;

    public override void Init()
    {
        staticMenuSet(Text.Mb_Title07, Text.Mb_Title07_FlowText01, Text.Mb_Title07_FlowText02, Text.Mb_Title07_FlowText03);
        m_evolutionScrollViewCtrl.Init(onEndScreen, () => AnimInAll());
    }

    public override void back() => JumpToList(AppSceneMember.ListType.Evolution);

    protected override void Wake()
    {
        m_evolutionScrollViewCtrl = new(Object);
        m_evolutionScrollViewCtrl.OnAwake();
    }

    protected override void release()
    {
        m_evolutionScrollViewCtrl.clearPartners();
        base.release();
    }
}

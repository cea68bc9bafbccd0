namespace K7.Game;

/// <summary>What the result of a practice tells of the card: its picture and name, and the three blocks that count up.</summary>
public sealed class CardDataGroup : MonoAutoHierarchy
{
    /// <summary>How far the other blocks move down for a card that has no lead skill.</summary>
    private const float WithoutSkill = 80;

    [Part] private StagingCharaTexture m_charaTexture = null!;
    [Part("Label_Name")] private Label m_name = null!;
    [Part] private StagingLevel m_level = null!;
    [Part] private StagingAttribute m_attribute = null!;
    [Part] private StagingStarSkill m_starSkill = null!;

    public void Init(long cardNum)
    {
        var scene = MemberStagingFrame.Scene;
        var (before, after) = (new BeforCardData(scene), new AfterCardData(cardNum));
        m_charaTexture.Init(after);
        m_name.Write(SysString.Format(
            SysString.GetMember(FixedStringAppStringMember.ID.Mb_InfoSet07), after.CardName, after.CharaName));
        m_level.Init(before, after, isGreat: scene.m_successDecision != 0);
        m_attribute.Init(before, after);
        m_starSkill.Init(before, after);
        if (after.StarSkillId is null)
            m_level.Object.Parent!.LocalPosition -= new Vector3(0, WithoutSkill, 0);
    }

    /// <summary>A frame of both counts. Tells whether both are over.</summary>
    public bool AnimStart() => m_level.LevelAnim(m_attribute.AttributeCallBack) & m_starSkill.AnimStart();

    public void Fina()
    {
        m_level.Fina();
        m_attribute.Fina();
        m_starSkill.Fina();
    }
}

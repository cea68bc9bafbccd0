using System.Collections;

namespace K7.Game;

/// <summary>The result of a practice. Level, acting and lead skill count up from what they were; a tap ends the count.</summary>
public sealed class MemberStagingResultLevelUp : MonoAutoHierarchy
{
    /// <summary>How far the other blocks move down for a card that has no lead skill.</summary>
    private const float WithoutSkill = 80;

    [Authored] private StagingCharaTexture m_charaTexture = null!;
    [Authored] private Label m_labelName = null!;
    [Authored] private StagingLevel m_level = null!;
    [Authored] private StagingAttribute m_attribute = null!;
    [Authored] private StagingStarSkill m_starSkill = null!;
    private bool m_isAborted;

    public override void Reset()
    {
        setHierarchy(ref m_charaTexture!);
        setHierarchy(ref m_labelName!, "Label_Name", true);
        setHierarchy(ref m_level!);
        setHierarchy(ref m_attribute!);
        setHierarchy(ref m_starSkill!);
    }

    /// <summary>A level has been gained: its number jumps, and is heard.</summary>
    public static void Celebrate(Label level)
    {
        level.GetComponent<Animator>()?.Play("Land");
        AppCueSheetManager.addCueSheetList(SysSound.GeResultSe())?.playVoice("3");
    }

    public void Init(long cardNum)
    {
        var scene = MemberStagingFrame.Scene;
        var (before, after) = (new BeforCardData(scene), new AfterCardData(cardNum));
        m_charaTexture.Init(after);
        m_labelName.Write(SysString.Format(
            SysString.GetMember(FixedStringAppStringMember.ID.Mb_InfoSet07), after.CardName, after.CharaName));
        m_level.Init(before, after, isGreat: scene.m_successDecision != 0);
        m_attribute.Init(before, after);
        m_starSkill.Init(before, after);
        if (after.StarSkillId is null)
            m_level.Object.Parent!.LocalPosition -= new Vector3(0, WithoutSkill, 0);
        MemberStagingFrame.OnTap(Abort);
    }

    public void OnInFInish() => Run(animStart());

    public IEnumerator animStart()
    {
        while (!m_isAborted && !AnimStart())
            yield return null;
        MemberStagingFrame.HideTapArea();
    }

    /// <summary>A frame of both counts. Tells whether both are over.</summary>
    private bool AnimStart() => m_level.LevelAnim(m_attribute.AttributeCallBack) & m_starSkill.AnimStart();

    private void Abort()
    {
        m_isAborted = true;
        m_level.Fina();
        m_attribute.Fina();
        m_starSkill.Fina();
        MemberStagingFrame.HideTapArea();
    }
}

namespace K7.Game;

/// <summary>Content that sums up many rewards, with a notice when there are points of an event among them.</summary>
public sealed class UIDialogReceiveMany : MonoAutoHierarchy
{
    [Authored] private SceneObject? m_Ctrl01;
    [Authored] private SceneObject? m_Ctrl02;
    [Authored] private Label? m_Label1;
    [Authored] private Label? m_Label2;
    [Authored] private CommonLabelObject? m_labelEventPtInfo;

    public override void Reset()
    {
        m_Ctrl01 = Object.FindDeep("Ctrl_01");
        m_Ctrl02 = Object.FindDeep("Ctrl_02");
        setHierarchy(ref m_Label1, "Label_Text01", true);
        setHierarchy(ref m_Label2, "Label_Text02", true);
        setHierarchy(ref m_labelEventPtInfo);
    }

    public void Setup(string rewardText, bool isSupportPointExists)
    {
        m_Ctrl01?.SetActive(!isSupportPointExists);
        m_Ctrl02?.SetActive(isSupportPointExists);
        (isSupportPointExists ? m_Label2 : m_Label1)?.Write(rewardText);
        if (isSupportPointExists)
            m_labelEventPtInfo?.SetFixedString(SysString.GetCommon(FixedStringAppStringCmn.ID.TrackPt));
    }
}

namespace K7.Game;

/// <summary>Content that sums up many rewards, with a notice when there are points of an event among them.</summary>
public sealed class UIDialogReceiveMany : MonoAutoHierarchy
{
    [Part("Ctrl_01")] private SceneObject? m_Ctrl01;
    [Part("Ctrl_02")] private SceneObject? m_Ctrl02;
    [Part("Label_Text01")] private Label? m_Label1;
    [Part("Label_Text02")] private Label? m_Label2;
    [Part] private CommonLabelObject? m_labelEventPtInfo;

    public void Setup(string rewardText, bool isSupportPointExists)
    {
        m_Ctrl01?.SetActive(!isSupportPointExists);
        m_Ctrl02?.SetActive(isSupportPointExists);
        (isSupportPointExists ? m_Label2 : m_Label1)?.Write(rewardText);
        if (isSupportPointExists)
            m_labelEventPtInfo?.SetFixedString(SysString.GetCommon(FixedStringAppStringCmn.ID.TrackPt));
    }
}

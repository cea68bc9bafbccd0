namespace K7.Game;

/// <summary>Asks how many of the anniversary's points a member is to get. It stays open until whoever asked closes it.</summary>
public sealed class UIDialogInputPt : UIDialog
{
    public const string PathContent = "Prefab/UI/Event/DialogContL_InputPt.prefab";

    private UIDialogInputPtMain m_main = null!;

    public static void Download(string tagName)
    {
        SysDownload.Download(PathContent, tagName);
        UIDialogUIInput.Download(tagName);
    }

    public void Init(int eventId, string? tagName)
    {
        m_main = ui!.GetComponent<UIDialogInputPtMain>()!;
        m_main.Init(eventId, isGreyedOut => button.EnableRight(!isGreyedOut), tagName);
    }

    public void In(Action<uint> onOk, long havePoint, long charaPoint)
    {
        base.In();
        m_main.OnIn(havePoint, charaPoint);
        button.SetDelegate(CommonDialogButton.Position.Right, () => onOk(m_main.inputPoint));
    }
}

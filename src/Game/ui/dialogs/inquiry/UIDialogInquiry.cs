using System.Globalization;

namespace K7.Game;

/// <summary>
/// Prepares a letter to those who run the game: the player picks a subject and confirms, then the mail program opens with a
/// text that tells who writes, from which device.
/// </summary>
public sealed class UIDialogInquiry : UIDialog
{
    private static readonly FixedStringAppStringSupport.ID[] Subjects =
    [
        FixedStringAppStringSupport.ID.Su_Subject01, FixedStringAppStringSupport.ID.Su_Subject02,
        FixedStringAppStringSupport.ID.Su_Subject03, FixedStringAppStringSupport.ID.Su_Subject04,
        FixedStringAppStringSupport.ID.Su_Subject05,
    ];

    private UIDialogSupportContact? m_contact;
    private string? m_currentTitle;
    private bool _checkFlag;

    /// <summary>Whether there is a subject and the player has confirmed.</summary>
    private bool CanSend => m_currentTitle is not null && _checkFlag;

    public void Additional(string? tagname)
    {
        m_contact = ui?.GetComponent<UIDialogSupportContact>();
        m_contact?.SetDelegates(Choose, Confirm, Send);
        m_contact?.EnableSend(false);
    }

    public override void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        m_contact?.LayOut();
        base.In(finishDel, updateDel);
    }

    private void Choose(int subject)
    {
        m_currentTitle = SysString.GetSupport(Subjects[subject]);
        m_contact!.Choose(subject);
        m_contact.EnableSend(CanSend);
    }

    private void Confirm()
    {
        _checkFlag = !_checkFlag;
        m_contact!.Confirm(_checkFlag);
        m_contact.EnableSend(CanSend);
    }

    private void Send()
    {
        if (!CanSend)
            return;
        var player = SysUser.Instance;
        var body = SysString.GetSupport(FixedStringAppStringSupport.ID.Su_Mail_Text01) + SysString.Format(
            SysString.GetSupport(FixedStringAppStringSupport.ID.Su_Mail_Text02), player.player_name,
            player.public_id.ToString(CultureInfo.InvariantCulture), PluginManager.DeviceModel,
            Environment.OSVersion.VersionString);
        PluginManager.OpenUrl($"mailto:?subject={Uri.EscapeDataString(m_currentTitle!)}&body={Uri.EscapeDataString(body)}");
    }
}

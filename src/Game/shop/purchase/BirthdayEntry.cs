using DialogId = K7.Game.FixedStringAppStringDialog.ID;

namespace K7.Game;

/// <summary>Nothing is sold before the player has told their birthday: asks for it, has it confirmed, and saves it.</summary>
public sealed class BirthdayEntry
{
    private readonly KeptDialog<UIDialog> m_dialogBirthDay;
    private readonly ShopQuestion m_dialogSimpleNePo;
    private readonly ShopNotice m_dialogSimpleMi;
    private Action? _next;

    public BirthdayEntry(string? tagName)
    {
        m_dialogSimpleNePo = new(() => tagName, isCancelOk: true, UIDialog.Icon.None);
        m_dialogSimpleMi = new(() => tagName, icon: UIDialog.Icon.None);
        m_dialogBirthDay = new(() => UIDialogManager.CreateBirthDay(Confirm, App.UI.Fore, tagName, () =>
            m_dialogSimpleMi.In(DialogId.Di_Dialog_BirthTitle01, DialogId.Di_Dialog_BirthText01)));
    }

    /// <summary>Goes on at once if the birthday is known, and not at all if the player keeps it to themselves.</summary>
    public void Require(Action next)
    {
        _next = next;
        if (string.IsNullOrEmpty(SysUser.Instance.birthday))
            m_dialogBirthDay.In();
        else
            next();
    }

    private static string Of(DialogId text, TutorialBirthdayMain.Birthday date) =>
        ShopText.Of(text, date.year, date.month, date.day);

    private void Confirm(TutorialBirthdayMain.Birthday date) => m_dialogSimpleNePo.In(
        DialogId.Tu_Dialog_Title04, Of(DialogId.Tu_Dialog_Text04, date),
        yes: () => Save(date), no: () => m_dialogBirthDay.In());

    private void Save(TutorialBirthdayMain.Birthday date) =>
        SysRequestMenuProfile.UpdateBirthday($"{date.year}-{date.month}-{date.day}", DialogNetworkError.OrTop(() =>
            m_dialogSimpleNePo.Out(() => m_dialogSimpleMi.In(
                ShopText.Of(DialogId.Di_Dialog_BirthTitle02), Of(DialogId.Di_Dialog_BirthText02, date), _next))));
}

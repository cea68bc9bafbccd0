/*
 * Shows a gem list whose opening is handed to BirthdayEntry as a callback, so it opens only when
 * that calls back; Additional must run before In, which uses the fields it sets.
 */
namespace K7.Game;

/// <summary>The plain list of gems, without sets.</summary>
public sealed class UIDialogBuy : UIDialog
{
    private GemList _gems = null!;
    private BirthdayEntry _birthday = null!;

    public void Additional()
    {
        UIDialogBuyManager.Of(TagName).UIDialogBuy = this;
        _gems = new(ui!.GetComponent<UIDialogBuyMain>()!.uiScrollViewCamera, TagName);
        _birthday = new(TagName);
        Object.SetActive(false);
    }

    public override void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) => _birthday.Require(() =>
    {
        UIDialogBuyManager.Of(TagName).UIDialogBuy = this;
        _gems.Reset();
        base.In(finishDel, updateDel);
    });

    public void OnFilter()
    {
        // A closed list is skipped, since In resets it anyway.
        if (IsActive)
            _gems.Reset();
    }
}

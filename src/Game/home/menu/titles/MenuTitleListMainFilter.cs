namespace K7.Game;

/// <summary>Hides the titles that the player hasn't earned, or shows them again.</summary>
public sealed class MenuTitleListMainFilter : CommonAnimatorObject
{
    [Authored] private CommonButton btn = null!;

    public bool IsFilter { get; private set; }

    public bool effect => IsFilter;

    public void Init() => Show(false);

    public void OnChange(Action changed) => btn.SetDelegate(_ =>
    {
        Show(!IsFilter);
        changed();
    });

    private void Show(bool isOn) => btn.SetSprite(MenuScreen.OwnedOnlySprite(IsFilter = isOn));
}

namespace K7.Game;

/// <summary>
/// A button that is on or off, for sorting and filtering. It doesn't switch itself: whoever has several of them knows
/// which may be on together.
/// </summary>
public class CommonSortButton : CommonButtonBase
{
    public const string SelectOffSpriteName = "SortSelBtn_0";
    public const string SelectOnSpriteName = "SortSelBtn_1";
    public const int Label_SelectOffColorIndex = 0;
    public const int Label_SelectOnColorIndex = 1;
    public const int Label_GreyedOutColorIndex = 2;
    public const int Sprite_NonGreyedOutColorIndex = 0;
    public const int Sprite_GreyedOutColorIndex = 1;

    private Action<State>? onPress;

    public enum State
    {
        SelectOn,
        SelectOff,
        GreyedOut,
    }

    /// <summary>For the owner, to know which button this is.</summary>
    public virtual int Value { get; set; }

    public State CurrentState => m_labelCC?.ApplyColorIndex switch
    {
        Label_GreyedOutColorIndex => State.GreyedOut,
        Label_SelectOnColorIndex => State.SelectOn,
        _ => State.SelectOff,
    };

    /// <summary>Takes the place of everything that a press did. The callback is told how the button was before.</summary>
    public virtual void SetDelegate(Action<State>? onPress)
    {
        if (Listener is not { } listener)
            return;
        this.onPress = onPress;
        listener.Clicked = OnClick;
    }

    public virtual void AddDelegate(Action<State>? onPress)
    {
        if (m_collider is not null)
            this.onPress += onPress;
    }

    /// <summary>Shows the button as on or off.</summary>
    public void EnableButtonColor(bool enabled)
    {
        SetSprite(enabled ? SelectOnSpriteName : SelectOffSpriteName);
        if (m_labelCC is not null)
            m_labelCC.ApplyColorIndex = enabled ? Label_SelectOnColorIndex : Label_SelectOffColorIndex;
    }

    public override void SetGreyedOut(bool isGreyedOut)
    {
        var isOn = m_sprite?.SpriteName == SelectOnSpriteName;
        if (m_labelCC is not null)
            m_labelCC.ApplyColorIndex =
                isGreyedOut ? Label_GreyedOutColorIndex : isOn ? Label_SelectOnColorIndex : Label_SelectOffColorIndex;
        foreach (var colors in m_widgetCC)
            colors.ApplyColorIndex = isGreyedOut ? Sprite_GreyedOutColorIndex : Sprite_NonGreyedOutColorIndex;
    }

    private void OnClick(SceneObject touched)
    {
        AppBasicCueSheet.ClickPlay();
        onPress?.Invoke(CurrentState);
    }
}

namespace K7.Game;

/// <summary>One number on a drum of the birthday dialog.</summary>
public sealed class TutorialBirthdayItemMain : Component
{
    public string Label
    {
        get => GetComponent<Label>()!.Text;
        set => GetComponent<Label>()!.Text = value;
    }
}

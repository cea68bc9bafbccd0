namespace K7.Game;

/// <summary>One volume: a slider, and a text that follows it in percent.</summary>
public sealed class SoundOptionItem : Component
{
    [Authored] private Slider slider = null!;
    [Authored] private Label labelNum = null!;

    /// <param name="moved">Is told every volume on the way.</param>
    /// <param name="left">Is told the one at which the player lets go.</param>
    public void Bind(Action<float>? moved, Action<float> left)
    {
        slider.Changed = moved + Write;
        slider.Released = left + Write;
    }

    public void Show(float volume) => Write(slider.Value = volume);

    private void Write(float volume) => labelNum.Fill((int)(volume * 100));
}

namespace K7.Game;

/// <summary>Plays the sounds that an outing's map and act share when a motion tells it to.</summary>
public sealed class AppAnimationSoundHelperOutingSe : Component
{
    /// <param name="number">Of the cue, from 1.</param>
    public void PlaySeOutingSe(int number) =>
        AppCueSheetManager.getCueSheet(SysSound.GetOutingSe().cueSheetName)?.playSe($"se_Outing{number:00}");
}

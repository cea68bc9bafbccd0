namespace K7.Game;

/// <summary>Plays the numbered cues of a sheet that the screen has loaded, when a motion says "tell 0.2 PlaySe 3".</summary>
public sealed class MotionSounds : Component
{
    [Authored] private string m_sheet = "";

    public void PlaySe(int cue) => AppCueSheetManager.getCueSheet(m_sheet)?.playSe($"{cue}");
}

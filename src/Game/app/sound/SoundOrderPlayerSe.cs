namespace K7.Game;

/// <summary>Plays any cue as an effect.</summary>
public sealed class SoundOrderPlayerSe : SoundOrderPlayer
{
    public void PlayOrderSe(string cueSheetCode) => play(cueSheetCode);

    public void StopOrderSe(string cueSheetCode) => stop(cueSheetCode);

    protected override void play(AppCueSheet cueSheet, string cueName) => cueSheet.playSe(cueName);
}

/*
 * Registers the cue sheet of the chance bonus and plays its card and point sounds. Regist must
 * come first: it wraps the added sheet in a new SEData, and until then SE is null.
 */
namespace K7.Game;

/// <summary>The sounds of the chance bonus.</summary>
public sealed class EtudeChanceSoundManager : MonoSingleton<EtudeChanceSoundManager>
{
    public const string EtudeSheet = "Sound012_013_001", EtudeSheetPath = "Sound012/" + EtudeSheet;
    public const string EtudeAcbPath = $"Sound/{EtudeSheetPath}.acb", EtudeAwbPath = $"Sound/{EtudeSheetPath}.awb";

    public SEData? SE { get; private set; }

    public static string[] DownloadPaths() => [EtudeAcbPath, EtudeAwbPath];

    public void Regist() => SE = new(AppCueSheetManager.addCueSheetList(EtudeSheet, false, EtudeSheetPath, null));

    public new void Remove() => AppCueSheetManager.removeCueSheet(EtudeSheet);

    public sealed class SEData(AppCueSheet? sheet)
    {
        public void CardMove() => Play("se_Etude14");

        public void CardOpen() => Play("se_Etude15");

        public void Point() => Play(AppSceneEtudeMain.SeEtude05);

        private void Play(string cue)
        {
            // Both fades are set to zero before each cue, so that a fade set on the sheet earlier
            // doesn't soften it. With a null sheet the three calls are skipped.
            sheet?.setFadeInTime(0);
            sheet?.setFadeOutTime(0);
            sheet?.playSe(cue);
        }
    }
}

using System.Globalization;

namespace K7.Game;

/// <summary>The music and applause of an act, which begin and end by the clock, whatever sequence is playing.</summary>
public sealed class DigestSoundSchedule
{
    private const string MusicFolder = "Sound007";

    private readonly (DigestSoundData Row, AppCueSheet Sheet, float Start, float End)[] _cues;
    private readonly HashSet<string> _played = [];
    private readonly Action<AppCueSheet, DigestSoundData> _play;
    private float _timer;

    /// <param name="play">How a row is played; usually as music or as an effect, by its folder.</param>
    public DigestSoundSchedule(
        IEnumerable<DigestSoundData> rows, Dictionary<string, AppCueSheet> sheets,
        Action<AppCueSheet, DigestSoundData>? play = null)
    {
        _cues =
        [
            .. rows.Where(row => sheets.ContainsKey(row.mSeq))
                .Select(row => (row, sheets[row.mSeq], Number(row.mStartSecond), Number(row.mEndSecond))),
        ];
        _play = play ?? PlayByFolder;
    }

    /// <summary>Adds the sheet of each row, under the row's number.</summary>
    public static void Register(IEnumerable<DigestSoundData> rows, Dictionary<string, AppCueSheet> sheets)
    {
        foreach (var row in rows)
            if (AppCueSheetManager.addCueSheetList(row.mCueSheet, false, $"{row.mType}/{row.mCueSheet}", null) is { } sheet)
                Prepare(sheets[row.mSeq] = sheet, row);
    }

    /// <summary>Once in every frame.</summary>
    public void Step()
    {
        _timer += AppTime.deltaTime;
        foreach (var (row, sheet, start, end) in _cues)
        {
            if (start <= _timer && _played.Add(row.mSeq))
            {
                // Rows on one sheet share its settings.
                Prepare(sheet, row);
                _play(sheet, row);
            }
            if (end <= _timer)
                sheet.stop(row.mCueName, false);
        }
    }

    private static void PlayByFolder(AppCueSheet sheet, DigestSoundData row) =>
        _ = row.mType == MusicFolder ? sheet.playBgm(row.mCueName) : sheet.playSe(row.mCueName);

    private static void Prepare(AppCueSheet sheet, DigestSoundData row)
    {
        sheet.SetStatus(Number(row.mVolume), false, Number(row.mFadeInTime), Number(row.mFadeOutTime));
        sheet.setSeek(Number(row.mSeekSecond));
    }

    private static float Number(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0;
}

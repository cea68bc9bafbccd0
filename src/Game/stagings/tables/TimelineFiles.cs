using System.Globalization;

namespace K7.Game;

/// <summary>The files that the tables of a timeline name, for a screen to fetch. The table itself must be here.</summary>
public static class TimelineFiles
{
    /// <param name="path">A sheet of sounds, without an ending.</param>
    public static string[] OfSheet(string path, bool streaming) => streaming ? [path + ".acb", path + ".awb"] : [path + ".acb"];

    public static IEnumerable<string> OfSounds(string table, string tag) =>
        (AppResourceManager.Load<TimelineSoundScriptableObject>(table, tag)?.Records ?? [])
        .SelectMany(cue => OfSheet("Sound/" + cue.cueSheet, cue.streaming));

    /// <param name="charaIds">Who plays the figures. Lines of a figure that nobody plays are left out.</param>
    public static IEnumerable<string> OfVoices(string table, int[] charaIds, string tag) =>
        from line in AppResourceManager.Load<TimelineVoiceScriptableObject>(table, tag)?.Records ?? []
        where line.charaNumber >= 1 && line.charaNumber <= charaIds.Length
        let sheet = string.Format(CultureInfo.InvariantCulture, line.cueSheet, charaIds[line.charaNumber - 1])
        from file in OfSheet("Sound/" + sheet, line.streaming)
        select file;

    public static IEnumerable<string> OfBalloons(string table, string tag) =>
        AppResourceManager.Load<TimelineMessageInfoScriptableObject>(table, tag)?.Records.Select(row => row.filePath) ?? [];

    public static IEnumerable<string> OfIcons(string table, string tag) =>
        AppResourceManager.Load<TimelineEmoIconScriptableObject>(table, tag)?.Records.Select(row => row.filePath) ?? [];

    public static IEnumerable<string> OfLabels(string table, string tag) =>
        AppResourceManager.Load<TimelineShowLabelInfoScriptableObject>(table, tag)?.Records.Select(row => row.filePath) ?? [];
}

/*
 * Adds the sound jobs in two steps: each recording is played once and stored as a draft, then each
 * cue sheet is packed from the drafts, its effects and its voices. The digests follow the same
 * path, as a sheet's digest contains those of its recordings. Nothing is added without a file of
 * instruments.
 */
using System.Text.RegularExpressions;
using K7.Packer.Sound;
using K7.Packer.Voices;

namespace K7.Packer.Packing;

/// <summary>Music, effects and voices: a job for each piece of music and for each cue sheet.</summary>
public static partial class ContentJobs
{
    private const string Instruments = "sound/instruments.txt";

    private static void AddSound(List<Job> jobs, ContentFolder content, ContentPacker packer, VoiceBook voices)
    {
        if (!content.Files.Contains(Instruments))
            return;
        var banks = new SoundBanks(content.FullPath("sound"));
        var code = CodeDigest.OfPackages("OggVorbisEncoder") + CodeDigest.Of("Packer/Sound");
        var instruments = Instrument().Matches(content.Text(Instruments));
        var sheets = SheetSource.All(content.FullPath("sound")).ToArray();

        var pieces = new Dictionary<string, string>();
        // Cues that share a recording share its job, also across sheets.
        foreach (var cue in sheets.SelectMany(sheet => sheet.Pieces).DistinctBy(cue => cue.Recording))
        {
            pieces[cue.Recording] = Digest(content.Text($"sound/music/{cue.Piece}.txt"), cue.Recording);
            jobs.Add(new Job($"music {cue.Recording}", pieces[cue.Recording],
                () => [new PackedFile(Draft(cue), banks.RecordPiece(cue))])
            { IsFirst = true });
        }
        foreach (var sheet in sheets)
        {
            // A changed recording changes its sheets as well. The voices count only for a sheet in
            // which some cue speaks.
            var digest = Digest(sheet.Text, CodeDigest.Of("Engine/Audio/SoundBank.cs")
                + string.Concat(sheet.Pieces.Select(cue => pieces[cue.Recording]))
                + (sheet.Cues.Exists(cue => cue.Says != null) ? voices.Digest : ""));
            // A sheet with music reads drafts that the music jobs write, so it has to come after
            // them.
            jobs.Add(new Job($"sound {sheet.Name}", digest, () => banks.Pack(sheet, voices, cue => packer.ReadDraft(Draft(cue))))
            { IsLast = sheet.Pieces.Any() });
        }

        // Of the instruments only those count that a score names, so a new one plays nothing again.
        string Digest(string score, string more) => content.Digest([], code, score, more,
            string.Concat(instruments.Where(match => score.Contains(match.Groups[1].Value)).Select(match => match.Value.Trim())));

        static string Draft(CueSource cue) => PackedFile.DraftPath("music", cue.Recording);
    }

    /// <summary>
    /// Matches an instrument with all its lines, up to the next line that starts with "instrument "
    /// or "#". The first group is its name.
    /// </summary>
    [GeneratedRegex(@"^instrument +(\S+).*(\n(?!instrument |#).*)*", RegexOptions.Multiline)]
    private static partial Regex Instrument();
}

/*
 * Stages the acts: for each it makes a record of texts, pictures and sounds, and it lists the
 * posters to be painted for them. All work happens in the constructor, which runs Add for each
 * written digest and then checks that no act was forgotten; afterwards Sheets and Posters can be
 * read. Add looks up songs in the master's music table and Cast enters texts in the world, so the
 * music has to be filled before an instance is made. Calls stands apart and only needs the world.
 */
using System.Globalization;
using K7.Engine.Templates;
using K7.Packer.Voices;
using K7.Packer.World.Pictures;

namespace K7.Packer.World;

/// <summary>How acts are staged: a record for each, which the game loads as an asset, and the pictures that those name.</summary>
public sealed class DigestTables
{
    private const int Parts = 6;
    private const int FirstPartText = 100_000; // above those of shows
    /// <summary>
    /// Music with a number below this is marked as streaming, both in the act and while waiting.
    /// </summary>
    private const int FirstUnstreamed = 901;
    private const string MusicFolder = "Sound007", FlyerBack = "Img/Digest/Flyer_Back", Mask = "Img/3D/Scout/Wipe";

    /// <summary>From the opening of the curtain to the last bow, as content/stagings/digest plays it.</summary>
    private const double Seconds = 28;

    private readonly WorldDraft _world;

    public DigestTables(WorldDraft world)
    {
        _world = world;
        Posters.Add(new(FlyerBack, PosterForm.Bill, "theatre", "night", "spring", [], world.Source.The("bills").Text));
        foreach (var digest in world.Source.All("digest"))
            Add(digest, world.Source.Find(digest, "program", digest.Name));
        // Acts whose id differs from the number of their own lines are passed over. The check must
        // come after the loop above, which fills Sheets.
        foreach (var act in WrittenAct.All(world.Source).Where(act => act.Id == act.Lines.Number))
            if (!Sheets.ContainsKey(PathOf(act.Program, act.Id)))
                throw act.Lines.Error("How is this act staged? That belongs into digests.txt.");
    }

    /// <summary>Records by their paths.</summary>
    public Dictionary<string, TemplateField[]> Sheets { get; } = [];

    public List<Poster> Posters { get; } = [];

    /// <summary>What whoever can stand in a unit calls out in an act. They are only heard, so all have the same words.</summary>
    public static IEnumerable<SpokenLine> Calls(WorldDraft world) =>
        from call in world.Source.The("act-calls").Everything
        from member in world.Source.All("member")
        where VoiceTables.LinesOf(member, "wrap-up") is not []
        select new SpokenLine(member.Number, $"Sound008_008_{member.Number:000}", call.Kind, call.Text);

    private static string PathOf(Thing program, int act) => $"ScriptableObject/Digest/{program.Number:000}_{act:000}.asset";

    /// <summary>
    /// Both arguments are stored as text, whatever comes in; a missing second one becomes an empty
    /// string.
    /// </summary>
    private static TemplateValue Row(string column, object first, object? second = null) =>
        ClientSheets.Record(("mColumn", column), ("mArg1", $"{first}"), ("mArg2", $"{second}"));

    private static TemplateValue Picture(string column, string path) =>
        ClientSheets.Record(("mColumn", column), ("mType", "Texture"), ("mPath", path + ".png"));

    private static string SheetOf(Thing music) => $"{MusicFolder}_001_{music.Number:000}";

    /// <summary>
    /// The music ends at 26.8 of the 28 seconds, which leaves just the 1.2 seconds given as
    /// fade-out time. The second sound sets in at 23.8, while the music still plays, and lasts to
    /// the end.
    /// </summary>
    private static TemplateValue[] Sounds(Thing music) =>
    [
        Sound(1, MusicFolder, SheetOf(music), $"jukebox{music.Number}_1", 0, Seconds - 1.2, music.Number < FirstUnstreamed),
        Sound(2, "Sound012", "Sound012_009_001", "se_sc14", Seconds - 4.2, Seconds, streams: true),
    ];

    /// <summary>
    /// Times are written with at most two decimals and always with a point, whatever the culture of
    /// the machine, so 28 - 1.2 reads "26.8".
    /// </summary>
    private static TemplateValue Sound(
        int number, string folder, string sheet, string cue, double start, double end, bool streams) =>
        ClientSheets.Record(
            ("mSeq", $"{number}"), ("mType", folder), ("mCueSheet", sheet), ("mCueName", cue), ("mSeekSecond", "0"),
            ("mStartSecond", start.ToString("0.##", CultureInfo.InvariantCulture)),
            ("mEndSecond", end.ToString("0.##", CultureInfo.InvariantCulture)),
            ("mVolume", "1"), ("mFadeInTime", "0"), ("mFadeOutTime", "1.2"), ("mStreaming", streams));

    private void Add(Thing digest, Thing program)
    {
        var waiting = Music(digest.Get("waiting"));
        var unitMusic = new TemplateField("digestUnitBgmData", ClientSheets.Record(
            ("mType", MusicFolder), ("mCueSheet", SheetOf(waiting)), ("mStreaming", waiting.Number < FirstUnstreamed)));
        // A digest without acts of its own covers the whole program: each act gets a record with
        // the waiting music and nothing else.
        if (digest.Find("act") is null)
        {
            // These acts have a staging of another kind.
            foreach (var act in program.All("act"))
                Sheets.Add(PathOf(program, act.Number), [unitMusic]);
            return;
        }

        var music = Music(digest.Get("music"));
        // First throws when the master has no row for this music.
        var song = _world.Master.m_music!.First(row => row.music_id == music.Number);
        TemplateValue[] rows =
            [Row("music", song.music_name_id), Row("musicDetail", song.music_detail_id), .. Cast(digest, program)];
        // Pictures adds to Posters while it is enumerated. Storing the result in an array runs it
        // once for the program; enumerating it for each act would list the same posters again. The
        // rows above are kept for the same reason, as Cast enters texts.
        TemplateValue[] pictures = [.. Pictures(digest, program)];
        // Only the line and the words of the bill differ from act to act; cast, pictures and
        // sounds are shared. An act staged twice makes Sheets.Add throw.
        foreach (var act in digest.All("act"))
            Sheets.Add(PathOf(program, act.Number),
            [
                ClientSheets.List("digestBasicDataList",
                    [.. rows, Row("serif", act.Get("line").Text), Row("catchCopy", act.Get("bill").Text)]),
                ClientSheets.List("digestMaterialDataList", pictures),
                ClientSheets.List("digestSoundDataList", Sounds(music)),
                unitMusic,
            ]);
    }

    private Thing Music(Thing line) => _world.Source.Find(line, "music", line.Text);

    /// <summary>A play has the parts of its show. The title of one reads: its rank, and on a second line its name.</summary>
    private IEnumerable<TemplateValue> Cast(Thing digest, Thing program)
    {
        // The parts come from the program's show if it has one, otherwise they must stand in the
        // digest itself.
        var parts = (program.Find("show") ?? digest).All("part").ToArray();
        if (parts.Length != Parts)
            throw digest.Error($"It takes {Parts} parts: five for the unit, and the last for the guest.");
        // The number of the texts joins program and place: the fourth part of program 12 is 100123
        // and goes into the column chr04. One digit is enough for the place, as there are six
        // parts.
        return parts.Select((part, i) => (part, i, Row: FirstPartText + program.Number * 10 + i)).Select(one => Row(
            $"chr{one.i + 1:00}", _world.Texts.Add("D_CastTitle", one.Row, $"{one.part.Word(0)}\n{one.part.Name}", one.part),
            _world.Texts.Add("D_CastText", one.Row, one.part.Get("about").Text, one.part)));
    }

    private IEnumerable<TemplateValue> Pictures(Thing digest, Thing program)
    {
        if (digest.Get("scene").Words is not [var place, var time, var season])
            throw digest.Error("A scene is a place, a time of day and a season.");
        yield return Picture("flyerF", $"Img/Flyer01/Flyer01_{program.Number:000}");
        yield return Picture("flyerB", FlyerBack);
        yield return Picture("bg", Paint(time));
        // Stops before the sixth part: the guest gets no costume here.
        for (var part = 1; part < Parts; part++)
            yield return Picture($"costume{part}", Looks.CostumeOf(program.Find("show") is null ? digest : program, part));
        // Without "until" the act keeps one background. With it, a second is painted for the later
        // hour, at the same place and season, along with the mask.
        if (digest.Find("until") is not { } later)
            yield break;
        yield return Picture("bg02", Paint(later.Text));
        yield return Picture("bg02Mask", Mask);

        string Paint(string hour)
        {
            // The hour is part of the path, which keeps the two backgrounds of a program apart, as
            // in Bg_012_night.
            Posters.Add(new($"Img/Digest/Bg_{program.Number:000}_{hour}", PosterForm.Whole, place, hour, season, [], ""));
            return Posters[^1].Path;
        }
    }
}

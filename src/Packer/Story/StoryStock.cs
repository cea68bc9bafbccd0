using System.Globalization;
using K7.Packer.Art;
using K7.Packer.Packing;
using K7.Packer.Text;
using K7.Packer.World;
using K7.Packer.World.Pictures;

namespace K7.Packer.Story;

/// <summary>All that a script may name: people, places, faces, props, music. Most of it is found where it is made.</summary>
public sealed class StoryStock
{
    public const string File = "story/stock.txt", PropFolder = "art/story", EffectFolder = "Prefab/Effect/Story";

    /// <summary>The face after those of the moods.</summary>
    public const string EyesClosed = "asleep";

    private const string MusicSheets = "sound/Sound003/Sound003_002_", SoundSheets = "sound/Sound012/Sound012_010_";

    public StoryStock(ContentFolder content, WorldContent world)
    {
        var art = new ArtFolder(content.FullPath("art"));
        var (members, scenes) = (new MemberArt(art), new SceneArt(art));
        var lines = SourceLine.Read(content.FullPath(File), content.Text(File), isProse: true)
            .ToLookup(line => line.Kind, line => line.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        var names = lines["name"].ToDictionary(words => words[0], words => string.Join(' ', words[1..]));
        Looks = world.Looks;
        People = world.Source.All("member").ToDictionary(member => member.Name, member => PersonOf(member, names));
        Layers = lines["place"].Concat(lines["layer"]).ToDictionary(words => words[0], words => words[1..]);
        Places = [.. lines["place"].Select(words => words[0])];
        (Sceneries, Times, Seasons) = ([.. scenes.Places], [.. scenes.Times], [.. scenes.Seasons]);
        (Faces, Poses, Things) = ([.. members.Moods, EyesClosed], [.. members.Poses], [.. members.Things]);
        Accessories = [.. members.Accessories];
        HoldingPoses = [.. Pose.Read(art.Text("members/poses.txt")).Where(pose => pose.Value.Arms.Any(arm => arm.Holds != ""))
            .Select(pose => pose.Key)];
        Props = [.. content.Under(PropFolder).Select(file => Path.GetFileNameWithoutExtension(file))];
        Effects = [.. content.Under(EffectFolder).Select(file => Path.GetFileNameWithoutExtension(file))];
        (Music, Sounds) = (CuesOf(content, MusicSheets), CuesOf(content, SoundSheets));
        Album = world.Source.All("picture").ToDictionary(picture => picture.Name, picture => picture.Number);
        Listed = ListedEpisode.All(world).ToDictionary(episode => episode.Key);
    }

    public Looks Looks { get; }

    public Dictionary<string, Person> People { get; }

    /// <summary>Three numbers for each name; smaller z lies in front.</summary>
    public Dictionary<string, string[]> Layers { get; }

    /// <summary>The layers on which people stand.</summary>
    public string[] Places { get; }

    public string[] Sceneries { get; }

    public string[] Times { get; }

    public string[] Seasons { get; }

    /// <summary>In the order of their numbers, from 1 on.</summary>
    public string[] Faces { get; }

    public string[] Poses { get; }

    /// <summary>What a head can wear.</summary>
    public string[] Accessories { get; }

    /// <summary>What a hand can hold.</summary>
    public string[] Things { get; }

    /// <summary>The poses in which it does.</summary>
    public string[] HoldingPoses { get; }

    public string[] Props { get; }

    public string[] Effects { get; }

    /// <summary>The sheet of each cue.</summary>
    public Dictionary<string, string> Music { get; }

    public Dictionary<string, string> Sounds { get; }

    public Dictionary<string, int> Album { get; }

    public Dictionary<string, ListedEpisode> Listed { get; }

    private Person PersonOf(Thing member, Dictionary<string, string> names)
    {
        var look = Looks.Of(member.Number);
        // Whose height is no number is very small.
        var height = int.TryParse(member.Get("height").Word(0), CultureInfo.InvariantCulture, out var cm) ? cm : 120;
        return new(member.Number, member.Name, names.GetValueOrDefault(member.Name, member.Get("name").Word(0)),
            PlateColour(look.Cloth[0]), (int)Math.Clamp((186 - height) * 1.8, 0, 100), look);
    }

    /// <summary>The colour of what somebody wears, dark enough for white letters.</summary>
    private static string PlateColour(string cloth)
    {
        const double brightest = 118;
        var rgb = Convert.FromHexString(cloth[1..]).Select(value => (double)value).ToArray();
        // Taking from the weaker parts deepens a colour where dimming alone would make it grey.
        while (0.3 * rgb[0] + 0.59 * rgb[1] + 0.11 * rgb[2] > brightest)
        {
            var strongest = rgb.Max();
            rgb = Array.ConvertAll(rgb, value => value * (0.99 - 0.05 * (1 - value / strongest)));
        }
        return Convert.ToHexString(Array.ConvertAll(rgb, value => (byte)value));
    }

    private static Dictionary<string, string> CuesOf(ContentFolder content, string sheets) => content.Files
        .Where(file => file.StartsWith(sheets, StringComparison.Ordinal))
        .SelectMany(file => content.Text(file).Split('\n').Where(line => line.StartsWith("cue ", StringComparison.Ordinal))
            .Select(line => (Cue: line.Split(' ', StringSplitOptions.RemoveEmptyEntries)[1].Trim(), File: file)))
        .ToDictionary(cue => cue.Cue, cue => Path.GetFileNameWithoutExtension(cue.File));
}

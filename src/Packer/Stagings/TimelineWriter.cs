using K7.Engine.Staging;
using K7.Packer.Packing;

namespace K7.Packer.Stagings;

/// <summary>Writes a scene as a timeline: its tracks, and for each the path of what it is bound to.</summary>
internal static class TimelineWriter
{
    /// <summary>The switches that a clip calls otherwise than an event.</summary>
    private static readonly Dictionary<string, string> ClipNames = new()
    {
        ["fadeIn"] = "isFadeIn",
        ["fadeOut"] = "isFadeOut",
        ["finish"] = "isFinish",
    };

    public static PackedFile Pack(Scene scene)
    {
        // Things change hands, then move; only then is anything shown on them.
        var outputs = new List<(string Path, Record Track)>();
        AddClips(kind => kind == Happening.Kinds.Parent);
        foreach (var part in scene.Parts)
        {
            // A role without directions is bound, too: what moves by itself below it follows pause and speed.
            outputs.Add((part.Role.Path, new(("is", nameof(PosingTrack)), ("tracks", PoseWriter.Moves(part)))));
            foreach (var (animator, acts) in part.Acts)
                outputs.Add((animator == "" ? part.Role.Path : $"{part.Role.Path}//{animator}",
                    new(("is", nameof(AnimationTrack)), ("tracks", new[] { PoseWriter.Acts(acts, "") }))));
        }
        AddClips(kind => kind != Happening.Kinds.Parent);
        var timeline = new Record(("name", scene.Name), ("duration", scene.Length),
            ("paths", outputs.Select(output => output.Path)), ("outputs", outputs.Select(output => output.Track)));
        var motions = scene.Parts.SelectMany(part => part.Acts.Values).SelectMany(acts => acts.InTurn())
            .Select(turn => turn.Act.Set);
        return ContentJobs.Pack(scene.Path + ".asset", timeline.Fields) with { Needs = motions.ToHashSet() };

        void AddClips(Func<Happening.Kinds, bool> isWanted)
        {
            foreach (var part in scene.Parts)
                foreach (var track in part.Happenings.Where(one => isWanted(one.Kind)).OrderBy(one => one.Start)
                    .GroupBy(one => one.Kind))
                    outputs.Add((part.Role.Path,
                        new(("is", $"{TypeOf(track.Key)}Track"), ("clips", track.Select(one => ClipOf(one, scene))))));
        }
    }

    private static Record ClipOf(Happening happening, Scene scene)
    {
        var behaviour = happening.Kind switch
        {
            Happening.Kinds.Position or Happening.Kinds.Rotation or Happening.Kinds.Scale => happening.Data,
            Happening.Kinds.Clock => new(),
            Happening.Kinds.Parent =>
                new(("data", happening.Data), ("parentPath", happening.Parent), ("isKeep", happening.Keeps)),
            _ => new(("data", happening.Data.Renamed(ClipNames))),
        };
        // Directors that wait for their turn stand at their first frame, where nobody must speak and nothing sound.
        var start = happening.Kind is >= Happening.Kinds.Balloon and <= Happening.Kinds.Voice
            ? Math.Max(happening.Start, 0.001)
            : happening.Start;
        return new(("start", start), ("end", Math.Max(start, scene.EndOf(happening))), ("easeIn", happening.EaseIn),
            ("easeOut", happening.EaseOut),
            ("asset", new Record(("is", $"{TypeOf(happening.Kind)}Asset"), ("behaviour", behaviour))));
    }

    private static string TypeOf(Happening.Kinds kind) => "Custom" + kind switch
    {
        Happening.Kinds.Position or Happening.Kinds.Rotation or Happening.Kinds.Scale => $"Tween{kind}",
        Happening.Kinds.Label => "ShowLabel",
        Happening.Kinds.Balloon => "MessageComment",
        Happening.Kinds.Icon => "EmotionIcon",
        Happening.Kinds.Sound or Happening.Kinds.Voice => $"CRI{kind}",
        Happening.Kinds.Clock => "PerformanceTime",
        _ => $"{kind}",
    };
}

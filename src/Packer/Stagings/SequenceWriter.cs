/*
 * Turns a filled scene into a packed prefab whose root node carries one Sequence component. Pack
 * nests one timeline for each part, with its tracks and events, in a single container; EventOf
 * writes a happening and TypeOf names its event. The times written here leave as whole frames
 * through Scene.FrameOf, so that starts, ends and the length round alike.
 */
using K7.Engine.Staging;
using K7.Engine.Templates;
using K7.Packer.Packing;

namespace K7.Packer.Stagings;

/// <summary>Writes a scene as a template with a sequence at its root: a timeline for each role.</summary>
internal static class SequenceWriter
{
    public static PackedFile Pack(Scene scene)
    {
        var timelines = scene.Parts.Select(part => new Record(("ownerPath", part.Role.Path),
            ("tracks", PoseWriter.Moves(part).Concat(part.Acts.Select(acts => PoseWriter.Acts(acts.Value, acts.Key)))),
            ("events", part.Happenings.Select(happening => EventOf(happening, scene)))));
        // Without a loop, loopFrom is still written, as 0; only "loop" tells this from a loop that
        // begins at the first frame.
        var sequence = new Record(("length", Scene.FrameOf(scene.Length)), ("playOnStart", scene.PlaysOnStart),
            ("loop", scene.LoopFrom is not null), ("loopFrom", Scene.FrameOf(scene.LoopFrom ?? 0)),
            ("containers", new[] { new Record(("timelines", timelines)) }));
        var component = new TemplateComponent
        {
            Type = nameof(Sequence),
            Fields = [.. sequence.Fields],
        };
        return ContentJobs.Pack(scene.Path + ".prefab", new TemplateNode
        {
            Name = scene.Name,
            Components = { component },
            Children = scene.Brought,
        });
    }

    private static Record EventOf(Happening happening, Scene scene)
    {
        // EndOf cuts an event off at the scene's length, but lets what stays reach one second
        // beyond it.
        var written = new Record(("is", TypeOf(happening.Kind)), ("start", Scene.FrameOf(happening.Start)),
            ("end", Scene.FrameOf(scene.EndOf(happening))));
        if (happening.Kind != Happening.Kinds.Clock)
            written["data"] = happening.Data;
        if (happening.Kind == Happening.Kinds.Parent)
            (written["path"], written["keep"]) = (happening.Parent, happening.Keeps);
        // Array.Find gives a default when no field is called "texture"; asking for a name turns
        // that away.
        if (Array.Find(happening.Data.Fields, field => field.Name == "texture") is { Name: not null } sheet)
            written["textureName"] = Path.GetFileName(sheet.Value.Text);
        return written;
    }

    /// <summary>
    /// Kinds without a case become scene events, so a new kind with an event of its own must be
    /// listed here.
    /// </summary>
    private static string TypeOf(Happening.Kinds kind) => kind switch
    {
        Happening.Kinds.Parent => "FParentEvent",
        Happening.Kinds.Costume => "FTextureChrSdEvent",
        Happening.Kinds.Label => "FShowLabelEvent",
        Happening.Kinds.Balloon => "FMessageEvent",
        Happening.Kinds.Icon => "FEmotionIconEvent",
        Happening.Kinds.Narration => "FNarrationEvent",
        Happening.Kinds.Sound => "FCRISoundEvent",
        Happening.Kinds.Voice => "FCRIVoiceEvent",
        Happening.Kinds.Clock => "FPerformanceTimeEvent",
        _ => "FPerformanceSceneEvent",
    };
}

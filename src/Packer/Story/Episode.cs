using K7.Engine.Templates;
using K7.Packer.Voices;

namespace K7.Packer.Story;

/// <summary>What a script comes to: its rows, the labels that they use, and the pictures and voices that must be made.</summary>
public sealed class Episode(string key)
{
    public const string MasterPath = "ScriptableObject/Story/Master_Basic.asset";

    public string Key => key;

    /// <summary>"main", "back", "event", "mini", "cross", "camp", or "test" for those that no list shows.</summary>
    public string Kind { get; } = key.StartsWith("StoryMini", StringComparison.Ordinal) ? "mini" : key.Split('_')[0];

    public List<StoryRow> Rows { get; } = [];

    /// <summary>By label: name, colour, body or icon, faces.</summary>
    public Dictionary<string, string[]> Charas { get; } = [];

    /// <summary>By label: type and path.</summary>
    public Dictionary<string, string[]> Textures { get; } = [];

    /// <summary>By label: type, sheet and cue; nothing for those that the master knows.</summary>
    public Dictionary<string, string[]> Sounds { get; } = [];

    /// <summary>By label: x, y and z; nothing for those that the master knows.</summary>
    public Dictionary<string, string[]> Layers { get; } = [];

    public List<SpokenLine> Lines { get; } = [];

    public List<StoryPicture> Pictures { get; } = [];

    /// <summary>Who is seen with which face.</summary>
    public List<(Figure Figure, string Face)> Faces { get; } = [];

    /// <summary>Main and event stories can be read without their voices, which lie in a folder of their own.</summary>
    public string VoiceType => Kind is "main" or "event" ? "Sound004" : "Sound006";

    public string VoiceSheet => $"{VoiceType}_{Kind}_{key.Replace(Kind + "_", "")}";

    /// <summary>The two records that the player loads, by their paths.</summary>
    public (string Path, TemplateField[] Record)[] Records =>
    [
        ($"ScriptableObject/Story/{Kind}/{key}_Basic.asset", Basic),
        ($"ScriptableObject/Story/{Kind}/{key}_Scenario.asset", Scenario),
    ];

    private TemplateField[] Basic =>
    [
        Table("storyCharaDataList", Charas, "mNameText", "mNameBoxColor", "mFileName", "mFaceFileName"),
        Table("storyTextureDataList", Textures, "mType", "mFileName"),
        new("storySoundDataList", TemplateValue.Of([.. Table("", Sounds, "mType", "mCueSheet", "mCueName").Value.Items
            .Select(row => TemplateValue.Of([.. row.Fields, new TemplateField("mStreaming", TemplateValue.Of(true))]))])),
        Table("storyLayerDataList", Layers, "mX", "mY", "mZ"),
    ];

    private TemplateField[] Scenario =>
    [
        new("storyScenarioDataList", TemplateValue.Of([TemplateValue.Of(
        [
            new TemplateField("mSheetName", TemplateValue.Of("Scenario")),
            new TemplateField("mScenarioDataList", TemplateValue.Of([.. Rows.Select((row, i) => Record(
                ["mSeq", "mCommand", "mArg1", "mArg2", "mArg3", "mArg4", "mArg5", "mArg6", "mArg7", "mText", "mPageCtrl",
                    "mVoice"],
                [
                    $"{i + 1}", row.Command, row.Arg1, row.Arg2, row.Arg3, row.Arg4, row.Arg5, row.Arg6, row.Arg7, row.Text,
                    row.PageCtrl, row.Voice,
                ]))])),
        ])])),
    ];

    /// <summary>What all episodes share: the layers, the music and the sounds.</summary>
    public static TemplateField[] Master(StoryStock stock)
    {
        var master = new Episode("master");
        foreach (var (label, place) in stock.Layers)
            master.Layers.Add(label, place);
        foreach (var (cue, sheet) in stock.Music.Concat(stock.Sounds))
            master.Sounds.Add(cue, [sheet.Split('_')[0], sheet, cue]);
        return master.Basic;
    }

    private static TemplateField Table(string name, Dictionary<string, string[]> rows, params string[] columns) => new(name,
        TemplateValue.Of([.. rows.Select((row, i) =>
            Record(["mSeq", "mLabel", .. columns], [$"{i + 1}", row.Key, .. row.Value]))]));

    private static TemplateValue Record(string[] names, string[] values) => TemplateValue.Of(
        [.. names.Zip(values)
            .Where(cell => cell.Second != "").Select(cell => new TemplateField(cell.First, TemplateValue.Of(cell.Second)))]);
}

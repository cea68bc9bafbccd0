using System.Collections;

namespace K7.Game;

// Which sequences the stage and each usher play for the cards of a draw.
public sealed partial class AppSceneScoutMain
{
    /// <summary>How the ushers of a ten come on, in the order of their slots.</summary>
    private static readonly string[] Entrances = ["020", "021", "021", "020", "020", "021", "022", "022", "021", "020"];

    private readonly Dictionary<string, Sequence> m_sequences = [];

    public SceneObject ScoutSequence { get; private set; } = null!;

    public SceneObject ScoutSequenceClone { get; private set; } = null!;

    public StageSet Stage00 { get; private set; } = null!;

    public StageSet Stage01 { get; set; } = null!;

    public StageSet Stage02 { get; private set; } = null!;

    public StageSet Stage03 { get; private set; } = null!;

    public StageSet Stage04 { get; private set; } = null!;

    /// <summary>Hands the timelines of one figure to another. Hidden ones are found, too.</summary>
    public static IEnumerator SequenceReplaceOwner(Sequence sequence, string oldValue, string newValue)
    {
        sequence.ReplaceInOwnerPaths(oldValue, newValue);
        yield return null;
    }

    /// <summary>The one instance of a template. It is made on first use, and serves all draws of the visit.</summary>
    public Sequence SequenceOf(string template, string? name = null) =>
        m_sequences.TryGetValue(template, out var made) && Alive(made)
            ? made
            : m_sequences[template] = createFSequence(ScoutProps.Sequence(template), name);

    public Sequence createFSequence(string path, string? name)
    {
        var instance = AppUIManager.CreateInstance(path, ScoutSequence, TagName);
        instance.Name = name ?? instance.Name;
        return instance.GetOrAddComponent<Sequence>();
    }

    public Sequence instantiateFSequence(Sequence sequence, string name)
    {
        var copy = sequence.Object.Copy(ScoutSequenceClone);
        copy.Name = name;
        return copy.GetComponent<Sequence>()!;
    }

    public void makeScoutSequenceClone() => ScoutSequenceClone = new SceneObject("ScoutSequenceClone", Object);

    /// <summary>Among friends an R card is already something to show off.</summary>
    public Sequence getStage03Sequence(int rarity)
    {
        var number = m_isConsume ? rarity >= 3 ? "030" : "031" : rarity >= 2 ? "032" : "033";
        return SequenceOf("Scout_Stage_" + number, "Scout_Stage" + number);
    }

    public Sequence getSdChr03Sequence(int rarity, bool isFront) => SequenceOf("Scout_SdChr_" + (rarity, m_isConsume) switch
    {
        (3 or 4, true) => IsSingle ? "038" : isFront ? "031" : "030",
        (3 or 4, false) => isFront ? "03A" : "039",
        (2, true) => isFront ? "033" : "032",
        (2, false) => isFront ? "035" : "034",
        _ => isFront ? "037" : "036",
    });

    public Sequence getSdChr04Sequence(int rarity, bool isFront) => SequenceOf("Scout_SdChr_" + rarity switch
    {
        3 or 4 => isFront ? "041" : "040",
        2 => isFront ? "042" : "043",
        _ => isFront ? "044" : "045",
    });

    private IEnumerator CreateStageSets()
    {
        // An usher for whom there is no card comes in the plainest livery.
        var ushers = (IsSingle ? [ScoutStage.Center] : ScoutStage.Slots)
            .Select((slot, i) => new Usher(slot, i, resultCardInfoList.ElementAtOrDefault(i)?.rarity ?? 1)).ToArray();
        Stage00 = new(SequenceOf("Scout_Stage_000"));
        yield return Cast(Stage00, "Scout_SdChr_000", _ => SequenceOf("Scout_SdChr_000"));
        Stage02 = new(SequenceOf(IsSingle ? "Scout_Stage_021" : "Scout_Stage_020"));
        yield return Cast(Stage02, "Scout_SdChr_02", usher => SequenceOf("Scout_SdChr_" + Entrances[usher.Index]));
        Stage03 = new(getStage03Sequence(ushers.Max(usher => usher.Rarity)));
        yield return Cast(Stage03, "Scout_SdChr03", usher => getSdChr03Sequence(usher.Rarity, usher.IsFront));
        Stage04 = new(SequenceOf(IsSingle ? "Scout_Stage_041" : "Scout_Stage_040"));
        yield return Cast(Stage04, "Scout_SdChr_04", usher => getSdChr04Sequence(usher.Rarity, usher.IsFront));

        IEnumerator Cast(StageSet set, string name, Func<Usher, Sequence> templateOf)
        {
            foreach (var usher in ushers)
            {
                var clone = instantiateFSequence(templateOf(usher), $"{name}_{usher.Slot:00}");
                set.sequenceList.Add(clone);
                yield return SequenceReplaceOwner(clone, ScoutProps.PrevOwnerPath, ScoutProps.OwnerPath(usher.Slot));
            }
        }
    }

    /// <summary>The sequences of one step: the one that leads, and those that play with it.</summary>
    public sealed record StageSet(Sequence stageSequence)
    {
        public List<Sequence> sequenceList { get; init; } = [];
    }

    private readonly record struct Usher(int Slot, int Index, int Rarity)
    {
        public bool IsFront => Slot <= 5;
    }
}

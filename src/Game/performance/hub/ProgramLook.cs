using System.Collections.Frozen;
using static K7.Game.FixedStringAppStringActing.ID;
using TextId = K7.Game.FixedStringAppStringActing.ID;

namespace K7.Game;

/// <summary>How a program of a kind is announced; what it is like stands in <see cref="ProgramTraits"/>.</summary>
/// <param name="Title">What the title bar says, with up to three hints; {0} is what the event's points are called.</param>
/// <param name="Flyer">The flyer that all of its programs share. Others have one each.</param>
public sealed record ProgramLook(TextId Title, TextId First, TextId Second, TextId Third, string? Flyer = null)
{
    private static readonly FrozenDictionary<ProgramKind, ProgramLook> Each =
        Enum.GetValues<ProgramKind>().ToFrozenDictionary(kind => kind, Describe);

    /// <summary>A program that nobody knows is announced like a play.</summary>
    public static ProgramLook Of(int program_id) =>
        Each.GetValueOrDefault((ProgramKind)ActingUtil.TypeOf(program_id), Each[ProgramKind.Normal]);

    private static ProgramLook Describe(ProgramKind kind) => kind switch
    {
        ProgramKind.Normal => new(Ac_Title02, Ac_Title02_FlowText01, Ac_Title02_FlowText02, Ac_Title02_FlowText03),
        ProgramKind.Week => new(Ac_Title08, Ac_Title08_FlowText01, Ac_Title08_FlowText02, Ac_Title08_FlowText03),
        ProgramKind.Event => OfEvent(Ac_Title05_FlowText03),
        ProgramKind.Season => OfEvent(Ac_Title09_FlowText03),
        ProgramKind.Etude => new(Ac_Title05, Ac_Title10_FlowText01, Ac_Title10_FlowText02, Ac_Title10_FlowText03),
        ProgramKind.Vote or ProgramKind.Anniversary => OfEvent(Ac_Title05_FlowText04),
        ProgramKind.Camp => OfEvent(Ac_Title05_FlowText05),
        ProgramKind.Outing => Describe(ProgramKind.Normal) with { Flyer = AppSceneActing.Path_Flyer_Outing },
        ProgramKind.Revival => OfEvent(0) with { Flyer = AppSceneActing.Path_Flyer_Revival },
    };

    private static ProgramLook OfEvent(TextId third) => new(Ac_Title05, Ac_Title05_FlowText01, Ac_Title05_FlowText02, third);
}

using System.Collections.Frozen;
using static K7.Rules.EventBadge;

namespace K7.Rules;

/// <summary>What game, server and packer must know alike of all events of a kind.</summary>
/// <param name="Program">What its lessons and acts are like. Without a program, the player's experience is what counts.</param>
/// <param name="Badge">What the cards are good for that it favours.</param>
/// <param name="IsRanked">Whether its players are ranked by their points.</param>
/// <param name="HasKeepsakes">Whether its points are things, with a picture of one.</param>
/// <param name="Gift">What its acts bring besides, to be given to members. Then no team brings more than another.</param>
public sealed record EventTraits(ProgramKind? Program, EventBadge Badge, bool IsRanked, bool HasKeepsakes, ItemType? Gift)
{
    private static readonly FrozenDictionary<EventKind, EventTraits> Each =
        Enum.GetValues<EventKind>().ToFrozenDictionary(kind => kind, Describe);

    /// <summary>Whether it has a show. Its play stays when the event is over, as a play like any other.</summary>
    public bool HasShow => Play is { HasShow: true };

    /// <summary>Whether a card of its own trains in it. The event's own link skills count first, too.</summary>
    public bool HasTrainee => Play is { Company: LessonCompany.Trainee };

    /// <summary>Whether points are counted spot by spot, on a map that stays open when the event is over.</summary>
    public bool HasMap => Play is { Acts: ActForm.Outing };

    public bool IsRevival => Program == ProgramKind.Revival;

    public bool CountsExperience => Program is null;

    /// <summary>What its program is like, if it has one.</summary>
    public ProgramTraits? Play => Program is { } kind ? ProgramTraits.Of(kind) : null;

    /// <summary>A kind that this version doesn't know yet counts as a normal one.</summary>
    public static EventTraits Of(EventKind kind) => Each.GetValueOrDefault(kind, Each[EventKind.Normal]);

    private static EventTraits Describe(EventKind kind) => kind switch
    {
        EventKind.Normal => new(ProgramKind.Event, Acts, IsRanked: true, HasKeepsakes: false, Gift: null),
        EventKind.Season => new(ProgramKind.Season, Acts, IsRanked: true, HasKeepsakes: true, Gift: null),
        EventKind.Etude => new(ProgramKind.Etude, Acts, IsRanked: false, HasKeepsakes: false, Gift: null),
        EventKind.Vote => new(ProgramKind.Vote, Acts, IsRanked: true, HasKeepsakes: false, ItemType.VotePoint),
        EventKind.Petit => new(Program: null, Lessons, IsRanked: false, HasKeepsakes: false, Gift: null),
        EventKind.Camp => new(ProgramKind.Camp, Acts, IsRanked: true, HasKeepsakes: false, Gift: null),
        EventKind.Outing => new(ProgramKind.Outing, Acts, IsRanked: true, HasKeepsakes: false, Gift: null),
        EventKind.Anniversary => new(ProgramKind.Anniversary, Acts, IsRanked: true, HasKeepsakes: false, ItemType.TrackPoint),
        EventKind.RevivalNormal => new(ProgramKind.Revival, Revival, IsRanked: false, HasKeepsakes: false, Gift: null),
        EventKind.RevivalSeason => new(ProgramKind.Revival, Revival, IsRanked: false, HasKeepsakes: true, Gift: null),
        EventKind.RevivalEtude => new(ProgramKind.Revival, Revival, IsRanked: false, HasKeepsakes: false, Gift: null),
    };
}

using System.Collections.Frozen;

namespace K7.Game;

/// <summary>
/// How the game shows events. Each kind has a class that answers all of this; what the server has to know of a kind as well
/// stands in <see cref="EventTraits"/>.
/// </summary>
public abstract class EventLook
{
    private static readonly FrozenDictionary<EventKind, EventLook> Each =
        Enum.GetValues<EventKind>().ToFrozenDictionary(kind => kind, Make);

    /// <summary>The screen on which its page is shown.</summary>
    public abstract AppScreen.ScreenType Screen { get; }

    /// <summary>What explains it on the first visit, and whenever the player asks.</summary>
    public abstract TutorialSubDef.ScreenType Help { get; }

    public abstract EventBackground Background { get; }

    public abstract EventActs Acts { get; }

    public abstract SubSceneEventTopBase Page(MEventObject row);

    public abstract RankingWords Ranking(MEventObject row);

    /// <summary>An event that nobody knows looks like a normal one.</summary>
    public static EventLook Of(MEventObject? row) => Of(row?.Kind ?? EventKind.Normal);

    /// <inheritdoc cref="Of(MEventObject?)"/>
    public static EventLook Of(EventKind kind) => Each.GetValueOrDefault(kind, Each[EventKind.Normal]);

    private static EventLook Make(EventKind kind) => kind switch
    {
        EventKind.Normal => new NormalEvent(),
        EventKind.Season => new SeasonEvent(),
        EventKind.Etude => new EtudeEvent(),
        EventKind.Vote => new VoteEvent(),
        EventKind.Petit => new PetitEvent(),
        EventKind.Camp => new CampEvent(),
        EventKind.Outing => new OutingEvent(),
        EventKind.Anniversary => new AnniversaryEvent(),
        EventKind.RevivalNormal => new RevivalNormalEvent(),
        EventKind.RevivalSeason => new RevivalSeasonEvent(),
        EventKind.RevivalEtude => new RevivalEtudeEvent(),
    };
}

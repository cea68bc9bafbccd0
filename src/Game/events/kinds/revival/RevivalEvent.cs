namespace K7.Game;

/// <summary>An event of the past that comes back, for those who choose it.</summary>
internal abstract class RevivalEvent : EventLook
{
    /// <summary>The kind of its first run.</summary>
    public abstract EventKind FirstRun { get; }

    /// <summary>What a filter calls that kind.</summary>
    public abstract string Name { get; }

    /// <summary>Whether its acts are others than in its first run, which the player is told first.</summary>
    public abstract bool HasOtherActs { get; }

    public sealed override AppScreen.ScreenType Screen => AppScreen.ScreenType.Mypage_EventTop;

    public sealed override EventBackground Background => EventBackground.Play;

    public sealed override RankingWords Ranking(MEventObject row) => RankingWords.Usual(row);
}

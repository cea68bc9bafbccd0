namespace K7.Game;

/// <summary>
/// The town, come to see something. Motions and stagings say how full the house is and what it does ("Audience.fullness",
/// "Audience.mood"); everybody comes, joins in and goes at a time of their own.
/// </summary>
public sealed class Audience : MonoAutoHierarchy
{
    [Part("Spectator")] private Sprite[] m_pictures = [];

    /// <summary>From where they come to their places.</summary>
    [Authored] private Vector2 m_from = new(0, -150);

    [Authored] private float m_fullness = 1;
    [Authored] private AudienceMood m_mood;

    /// <summary>Fills the house, if there is one. A full house cheers.</summary>
    [Authored] private BrightGauge? m_gauge;

    private Spectator[] m_spectators = [];

    /// <summary>How many of the places are taken, from 0 to 1.</summary>
    public float Fullness
    {
        get => m_fullness;
        set => m_fullness = value;
    }

    public AudienceMood Mood
    {
        get => m_mood;
        set => m_mood = value;
    }

    protected override void Wake()
    {
        m_spectators = [.. m_pictures.Select((picture, i) => new Spectator(picture, i, m_from))];
        // A whole house that jumps up is no time to unpack pictures.
        foreach (var mood in m_gauge is null ? Enum.GetValues<AudienceMood>() : [AudienceMood.Watch, AudienceMood.Cheer])
            Array.ForEach(m_spectators, spectator => spectator.Fetch(mood));
    }

    protected override void Tick()
    {
        base.Tick();
        if (m_gauge is not null)
            (Fullness, Mood) = (m_gauge.Amount, m_gauge.Amount < 1 ? AudienceMood.Watch : AudienceMood.Cheer);
        var seconds = World.Current.Time.Delta * Object.WorldPace;
        foreach (var spectator in m_spectators)
            spectator.Update(seconds, Fullness, Mood);
    }
}

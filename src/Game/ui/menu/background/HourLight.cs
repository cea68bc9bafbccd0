using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// Gives all that hangs below its object the light of the player's hour: morning, day, evening or night. A picture of its own
/// object can change with it, as the sky does.
/// </summary>
public sealed class HourLight : Component, IBindable
{
    private readonly List<(Widget Widget, Color Plain)> m_lit = [];

    /// <summary>One for each of the four; lamps shine the other way round.</summary>
    [Authored] private Color[] m_tints = [];
    [Authored] private Texture[] m_pictures = [];
    private int m_shown = -1;

    private static int TimeOfDay => Comm.Utils.Now.Hour switch
    {
        >= 5 and < 10 => 0,
        >= 10 and < 16 => 1,
        >= 16 and < 20 => 2,
        _ => 3,
    };

    /// <summary>The other hours' pictures stay in their files.</summary>
    void IBindable.Reset()
    {
        if (m_pictures.Length == 0)
            return;
        Array.ForEach(m_pictures, picture => picture.PutAway());
        GetComponent<Picture>()!.Texture = m_pictures[TimeOfDay];
    }

    protected override void Wake()
    {
        if (m_tints.Length > 0)
            Gather(Object);
        Light();
    }

    protected override void Shown() => Light();

    protected override void Tick() => Light();

    private void Gather(SceneObject at)
    {
        foreach (var widget in at.Components.OfType<Widget>())
            m_lit.Add((widget, widget.Color));
        foreach (var child in at.Children)
            if (child.GetComponent<HourLight>() is null)
                Gather(child);
    }

    private void Light()
    {
        var time = TimeOfDay;
        if (m_shown == time)
            return;
        m_shown = time;
        if (m_pictures.Length > 0 && GetComponent<Picture>() is { } picture)
            picture.Texture = m_pictures[time];
        foreach (var (widget, plain) in m_lit)
            widget.Color = plain * m_tints[time];
    }
}

using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Lies in the set of a show or an outing until somebody comes to play the part, and is put on.</summary>
public sealed class Costume : Component
{
    [Authored] private Texture? m_picture;

    /// <summary>The part, from 1.</summary>
    [Authored] private int m_part;

    /// <summary>For each figure the part that it plays. Without it each plays the part of its own number.</summary>
    [Authored] private int[] m_order = [];

    protected override void Tick()
    {
        var slot = m_order.Length == 0 ? m_part : Array.IndexOf(m_order, m_part) + 1;
        if (FigureAt($"SdChr{slot:00}") is not { } figure)
            return;
        figure.GetComponent<CharactorSdScript>()!.Wear(m_picture);
        Enabled = false;
    }

    private SceneObject? FigureAt(string name)
    {
        if (Object.GetComponentInSelfOrParent<PerformanceStageAllMain>() is { } show)
            return show.linkSdChrObj.Find(name);
        for (var place = Object.Parent; place is not null; place = place.Parent)
            if (place.Find($"Link_SdChr/{name}") is { } figure)
                return figure;
        return null;
    }
}

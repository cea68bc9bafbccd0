using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Lies in a show's set until somebody comes to play the part, and is put on.</summary>
public sealed class Costume : Component
{
    [Authored] private Texture? m_picture;

    /// <summary>The part, from 1.</summary>
    [Authored] private int m_part;

    /// <summary>For each figure the part that it plays.</summary>
    [Authored] private int[] m_order = [];

    protected override void Tick()
    {
        var stage = Object.GetComponentInSelfOrParent<PerformanceStageAllMain>();
        if (stage?.linkSdChrObj.Find($"SdChr{Array.IndexOf(m_order, m_part) + 1:00}") is not { } figure)
            return;
        figure.GetComponent<CharactorSdScript>()!.Wear(m_picture);
        Enabled = false;
    }
}

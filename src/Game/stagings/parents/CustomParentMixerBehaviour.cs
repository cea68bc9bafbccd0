namespace K7.Game;

/// <summary>In every frame the clip that started last decides what the object hangs on. A clip's end changes nothing.</summary>
public sealed class CustomParentMixerBehaviour : CustomBaseMixerBehaviour
{
    public override void ProcessFrame(Playable playable, SceneObject? bound)
    {
        base.ProcessFrame(playable, bound);
        CustomParentBehaviour? current = null;
        for (var i = 0; i < m_behaviours.Count && m_behaviours[i].clip.Start <= director.Time; i++)
            current = (CustomParentBehaviour)m_behaviours[i];
        current?.SetParent();
    }
}

namespace K7.Game;

/// <summary>Puts its object and all below it on a layer, on its first frame, and goes.</summary>
public sealed class LayerSetter : Component
{
    [Authored] private App.UI m_layer;

    protected override void Begin()
    {
        Object.SetLayerChildren(AppUIManager.GetLayer(m_layer), true);
        Remove();
    }
}

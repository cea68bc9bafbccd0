namespace K7.Game;

/// <summary>Shows on its object's picture what the camera of a layer draws into a texture, as soon as there is one.</summary>
public sealed class UIRenderTexture : Component
{
    [Authored] public string cameraLayerName = "";

    protected override void Wake() => Bind();

    protected override void Tick() => Bind();

    private void Bind()
    {
        var layer = Layers.Find(cameraLayerName == "" ? nameof(App.UI.RenderTex) : cameraLayerName);
        if (Stage.Current.CameraOf(layer)?.Target is not { } target || GetComponent<Picture>() is not { } picture)
            return;
        picture.Texture = target.Texture;
        Enabled = false;
    }
}

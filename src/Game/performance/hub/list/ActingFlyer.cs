using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>The bill of the program that is looked at.</summary>
public sealed class ActingFlyer : CommonAnimatorObject
{
    [Part] private Picture m_uiTexture = null!;

    public void OnAwake() => LoadTexture(AppSceneActing.Path_FlyerDefault);

    public void LoadTexture(string path) => m_uiTexture.Texture = AppResourceManager.Load<Texture>(path, AppSceneActing.TagName);
}

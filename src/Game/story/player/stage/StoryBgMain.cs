namespace K7.Game;

/// <summary>A background. It holds its large picture only while it is shown.</summary>
public sealed class StoryBgMain : StoryPictureView
{
    public string BgPath { get; set; } = "";

    public void SetTextrue() =>
        spriteTexture.Texture = BgPath == "" ? null : spriteTexture.Texture ?? StoryEngine.GetTexture(BgPath);

    public override void Release()
    {
        AppResourceManager.Release(spriteTexture.Texture, AppSceneStoryMain.TagName);
        spriteTexture.Texture = null;
    }
}

namespace K7.Game;

/// <summary>Who stands beside the unit: the face of the act, or the leader of the rivals.</summary>
public sealed class DigestUnitSelCtrlChr : CommonAnimatorObject
{
    [Authored] private CommonTextureObject m_texture = null!;

    public void SetTexture(string path) => m_texture.SetTexture(path, AppSceneDigest.TagName);
}

using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>A figure changes its costume. A stop leaves it in the new one.</summary>
public sealed class FTextureChrSdEvent : SequenceEvent
{
    [Authored] public FTextureChrSdData m_data = new();

    /// <summary>The path that the record's sheet came from; a picture doesn't know its own.</summary>
    [Authored] public string m_textureName = "";

    /// <summary>What anybody may put on over their own sheet is called so.</summary>
    private const string Costume = "Costume_";

    private Texture? defaultTexture;

    public override string Text => m_data.m_texture is null ? $"{m_data.m_idx} " : $"{m_data.m_idx} : {m_textureName}";

    private int idx => m_data.m_idx - 1;

    private bool isCostume => m_textureName.StartsWith(Costume, StringComparison.Ordinal);

    protected override void OnTrigger(float timeSinceTrigger)
    {
        var texture = getTexture();
        if (isCostume)
        {
            getCharactorSdScript()?.Wear(texture);
            return;
        }
        // After a run that was cut short the figure still wears the costume, which is nothing to change back to.
        if (Owner?.GetComponent<CharactorSdScript>() is { } own && (defaultTexture is null || own.GetTexture() != texture))
            defaultTexture = own.GetTexture();
        if (texture is not null)
            getCharactorSdScript()?.SetTexture(texture);
    }

    protected override void OnFinish()
    {
        if (m_data.m_finishDefault && isCostume)
            getCharactorSdScript()?.Wear(null);
        if (m_data.m_finishDefault && defaultTexture is not null)
            getCharactorSdScript()?.SetTexture(defaultTexture);
        defaultTexture = null;
    }

    private CharactorSdScript? getCharactorSdScript() =>
        Owner?.GetComponent<CharactorSdScript>() ?? FluxManager.Instance?.GetChrSdScript(idx);

    private Texture? getTexture() => m_data.m_texture ?? FluxManager.Instance?.GetTexture(idx);
}

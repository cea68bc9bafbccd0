using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Colours a picture by a mask: what is light there stays longest while the cutoff rises from 0 to 1.</summary>
public sealed class MaskedMaterial
{
    public const string ShaderPath = "Shader/SpriteAlphaTransition.shader";
    public const string WidgetShaderPath = "Shader/TransparentColoredAlpha.shader";

    private readonly Material _material;

    public MaskedMaterial(Picture target, string shaderPath = ShaderPath) => target.Material = _material =
        new Material(AppResourceManager.Load<Shader>(shaderPath, AppTag.GetParentTagName(target.Object)));

    public Material Material => _material;

    public void Set(Texture? mask, float cutoff, bool invert, Color addColor)
    {
        _material.SecondTexture = mask;
        _material.SetFloat("_Cutoff", cutoff);
        _material.SetFloat("_Invert", invert ? 1 : 0);
        _material.SetColor("_AddColor", addColor);
    }
}

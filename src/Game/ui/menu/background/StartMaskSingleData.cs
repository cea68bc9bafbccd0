namespace K7.Game;

/// <summary>The sprites that one belt is made of.</summary>
[Authored]
public sealed class StartMaskSingleData
{
    public string spriteBase = "";
    public string spriteMark = "";
    public string spriteMark2 = "";
}

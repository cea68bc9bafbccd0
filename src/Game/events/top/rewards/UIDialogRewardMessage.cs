using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>A dialog with one good and a text, whose parts are set one by one. Setting nothing changes nothing.</summary>
public sealed class UIDialogRewardMessage : UIDialog
{
    public Texture? Texture
    {
        get => Item.textureItem.Texture;
        set => Item.textureItem.Texture = value ?? Texture;
    }

    public string? ItemText
    {
        get => Item.labelItem.Text;
        set => Item.labelItem.Write(value ?? ItemText);
    }

    public string? Text
    {
        get => Item.label?.Text;
        set => Item.label?.Write(value ?? Text);
    }

    private UIDialogRewardItem Item => ui!.GetComponent<UIDialogRewardItem>()!;

    public void Additional(int itemNum)
    {
    }
}

/*
 * Passes picture and description straight through to the authored parts, keeping no copy of its
 * own, while setItemNum puts the fixed words "You have" in nameLabel and the count, such as "x
 * 12", in numLabel.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>The same for the items of jobs, whose screen writes all of it itself.</summary>
public sealed class UIDialogItemInfo : Component
{
    [Authored] public Picture iconTexture = null!;
    [Authored] public Label bodyLabel = null!;
    [Authored] public Label nameLabel = null!;
    [Authored] public Label numLabel = null!;

    public enum SuffixType
    {
        Number,
        Sheet,
    }

    public Texture? Texture
    {
        get => iconTexture.Texture;
        set => iconTexture.Texture = value;
    }

    public string BodyText
    {
        get => bodyLabel.Text;
        set => bodyLabel.Write(value);
    }

    public void setItemNum(int num_, SuffixType type)
    {
        nameLabel.Write("You have");
        numLabel.Write($"x {num_}");
    }
}

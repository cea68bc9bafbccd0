using ShopId = K7.Game.FixedStringAppStringShop.ID;

namespace K7.Game;

/// <summary>The room that was bought and the gems that it took, in the words of the question before.</summary>
public sealed class ShopExtendResult : Component
{
    [Authored] private Label labelText = null!;
    [Authored] private Label labelJewel = null!;
    [Authored] private Label labelExtend = null!;

    public void Init(string extendText, string jewelText)
    {
        labelText.Write(SysString.GetShop(ShopId.Sp_Dialog_Text13));
        labelExtend.Write(extendText);
        labelJewel.Write(jewelText);
    }
}

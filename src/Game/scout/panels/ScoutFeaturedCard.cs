/*
 * Shows a single card with its picture and, from bloom 2 up, a plus mark, at a size set through
 * Scale.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>One of the cards that go round on a panel.</summary>
public sealed class ScoutFeaturedCard : Component
{
    [Authored] public SceneObject ctrlCard = null!;
    [Authored] public Picture imgCard = null!;
    [Authored] public Sprite plusMark = null!;

    public float Scale
    {
        get => ctrlCard.LocalScale.X;
        // X and Y are set alike, which is why the getter can read X alone.
        set => ctrlCard.LocalScale = new Vector3(value, value, 1);
    }

    public void Show(MCardObject card)
    {
        plusMark.Object.SetActive(card.bloom > 1);
        // Outside rarity 1 to 4 the mark keeps the sprite it had.
        if (card is { bloom: > 1, rarity: >= 1 and <= 4 })
            plusMark.SpriteName = "Plus02_Rarity0" + ScoutTexts.Number(card.rarity);
        imgCard.Texture = AppResourceManager.Load<Texture>(SysPath.GetCard02(card.card_id), AppSceneScout.TagName);
    }
}

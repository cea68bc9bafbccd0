using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>The card in a result, with the marks of its second bloom and of its full bloom.</summary>
public sealed class StagingCharaTexture : MonoAutoHierarchy
{
    public const string PlusSpriteName = "Plus02_Rarity0";

    [Part] private Picture m_imgCard = null!;
    [Part("PlusMark")] private Sprite m_plusMark = null!;
    [Part] private CommonSpriteObject m_plusFrame = null!;

    public void Init(AfterCardData card)
    {
        m_imgCard.Texture = AppResourceManager.Load<Texture>(SysPath.GetCard02(card.CardId), AppSceneMemberStaging.TagName);
        m_plusMark.SpriteName = PlusSpriteName + card.Rarity;
        m_plusMark.Object.SetActive(card.Bloom >= Sys.BloomCountMax);
        m_plusFrame.SetActive(card.Ultimate > 0);
        if (card.Rarity > (int)Sys.Rarity.N)
            m_plusFrame.SetSpriteInt(card.Rarity);
    }
}

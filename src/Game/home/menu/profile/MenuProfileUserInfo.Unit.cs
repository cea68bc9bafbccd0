/*
 * Shows the favourite cards as one large picture and a row of icons. Unit keeps the list in deck
 * order, the lead first; its Init builds the icons empty and then calls onTap with the lead, and a
 * tap on an icon calls onTap again, which lays out the whole group anew. CardData draws the large
 * card and CardIconData a small one, both by way of CardOf and DetailOf.
 */
using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// The favourites on the profile: one large, five small. A tap makes one the large one, holding shows their card.
/// </summary>
public sealed partial class MenuProfileUserInfo
{
    /// <summary>
    /// An empty slot is looked up as -1. The pair exists only when both the player's card and its
    /// master row are found; otherwise the result is null.
    /// </summary>
    private static (UCardObject Own, MCardObject Kind)? CardOf(long? cardNum) =>
        SysUser.GetCardObject(cardNum ?? -1) is { } own && SysMaster.GetCardObject(own.card_id) is { } kind ? (own, kind) : null;

    private static Action? DetailOf(long? cardNum) => cardNum is { } number ? () => Dialogs.ProfileDialogOpen(number) : null;

    [Authored]
    public sealed class Unit
    {
        public CardData m_cardData = new();

        /// <summary>Holds a place for each icon.</summary>
        public SceneObject m_links = null!;

        private CardIconData[] m_cardIconDatas = [];
        private long?[] m_favoriteDataList = [];

        /// <summary>
        /// The list needs at least one entry, the lead, which may itself be null.
        /// </summary>
        public void Init(long?[] favorites)
        {
            m_favoriteDataList = favorites;
            m_cardIconDatas = [.. m_links.Children.Select(link => new CardIconData(link))];
            // Each icon must be created before onTap runs, because SetCard draws on the instance
            // that Init makes.
            foreach (var icon in m_cardIconDatas)
                icon.Init(null, false);
            onTap(favorites[0]);
        }

        /// <summary>The others keep the order of the deck, which itself doesn't change.</summary>
        public void onTap(long? cardNum)
        {
            var (others, lead) = (m_favoriteDataList.ToList(), m_favoriteDataList[0]);
            // Remove takes out the first match only. From [7, 3, null, 5, null, null] a tap on 3
            // leaves 7, null, 5, null, null for the icons, and a tap on any empty slot leaves 7,
            // 3, 5, null, null.
            others.Remove(cardNum);
            m_cardData.SetCard(cardNum, cardNum == lead);
            foreach (var (icon, number) in m_cardIconDatas.Zip(others))
            {
                icon.SetCard(number, number == lead);
                icon.DelSet(onTap);
            }
        }
    }

    [Authored]
    public sealed class CardData
    {
        public Sprite m_plusMark = null!;
        public CommonSpriteObject m_plusFrame = null!;
        public Picture m_uiTexture = null!;
        public SceneObject m_ribbon = null!;

        public void SetCard(long? cardNum, bool isLead)
        {
            // Set for an empty slot too, where null replaces the action of the card shown before.
            LongTapHelper.Get(m_uiTexture.Object).OnLongTap = DetailOf(cardNum);
            var card = CardOf(cardNum);
            m_plusMark.Object.SetActive(card is { Kind.bloom: >= Sys.BloomCountMax });
            m_plusFrame.SetActive(card is { Own.ultimate: > 0 });
            // Rarity 3 gives the mark Plus02_Rarity03 and frame 3, while rarity 1 has a mark but
            // leaves the frame's sprite alone. With no card, or a rarity outside 1 to 4, neither
            // sprite changes.
            if (card is { Kind.rarity: >= 1 and <= 4 and var rarity })
            {
                m_plusMark.SpriteName = $"Plus02_Rarity0{rarity}";
                if (rarity > 1)
                    m_plusFrame.SetSpriteInt(rarity);
            }
            // When the lead slot is empty, null equals the lead and isLead is true, so the card
            // itself is checked as well.
            m_ribbon.SetActive(isLead && card is not null);
            m_uiTexture.Texture = Load(SysPath.GetCard02(card?.Kind.card_id ?? -1));
        }
    }

    public class ButtonBase
    {
        protected BoxCollider? col;

        /// <summary>
        /// Does nothing while col is null, which it is until CardIconData.Init has run.
        /// </summary>
        public void Set(Action? del) => col?.Object.OnTap(del);
    }

    public sealed class CardIconData(SceneObject linkIcon) : ButtonBase
    {
        private UICardIcon m_uiCardIcon = null!;
        private long? m_cardNum;

        public void Init(long? cardNum, bool isLead)
        {
            var icon = AppUIManager.CreateInstance(SysPath.Card.Prefab.Icon, linkIcon, AppSceneMenuProfile.TagName);
            m_uiCardIcon = icon.GetComponent<UICardIcon>()!;
            col = m_uiCardIcon.col;
            SetCard(cardNum, isLead);
        }

        public void SetCard(long? cardNum, bool isLead)
        {
            m_cardNum = cardNum;
            m_uiCardIcon.SetLongTap(DetailOf(cardNum));
            // Comes before the early return for an empty slot, which would otherwise keep the
            // marks of the card shown before.
            m_uiCardIcon.DisableAll();
            var card = CardOf(cardNum);
            m_uiCardIcon.SetTexture(card?.Kind.card_id ?? -1, false, AppSceneMenuProfile.TagName);
            if (card is not var (own, kind))
                return;
            m_uiCardIcon.EnableGroup(true);
            m_uiCardIcon.SetGroup((Sys.AttrType)kind.attr_type);
            if (SysMaster.GetCharaObject(kind.chara_id) is { } chara)
            {
                m_uiCardIcon.EnableClass(true);
                m_uiCardIcon.SetClass((Sys.TeamType)chara.team_type);
            }
            m_uiCardIcon.SetUltimateFrame(kind.rarity, own.ultimate);
            m_uiCardIcon.EnableUltimateFrame(own.ultimate >= 1);
            m_uiCardIcon.SetRibbon(UICardIcon.Ribbon.Lead);
            m_uiCardIcon.EnableRibbon(isLead);
        }

        /// <summary>
        /// m_cardNum is read at the tap, so the icon reports the card it shows at that moment.
        /// </summary>
        public void DelSet(Action<long?> del) => Set(() => del(m_cardNum));
    }
}

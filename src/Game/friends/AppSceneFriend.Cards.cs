/*
 * Draws another player's card as an icon, alone or with name, rank and last login beside it. Init
 * has to come before Setup: it takes the tag and the action for a long press, and creates the icon
 * under m_linkIcon. Setup then fills that icon and can be called again for another card. CardInfo
 * hands the leader of a FriendData to the same Setup.
 */
namespace K7.Game;

// What rows and dialogs show of another player's card. None of it needs the scene.
public sealed partial class AppSceneFriend
{
    /// <summary>The icon of another player's card. Held, it opens the card.</summary>
    [Authored]
    public class CardIcon
    {
        private const string IconPath = "Prefab/UI/CardIcon/CardIcon";

        public SceneObject m_linkIcon = null!;

        private string m_tagName = TagName;
        private Action<FriendData.Card> m_openProfileDel = OpenDialogProfile;

        public UICardIcon Icon { get; private set; } = null!;

        public void Init(bool isLeader, string tagName, Action<FriendData.Card>? openProfileDel)
        {
            (m_tagName, m_openProfileDel) = (tagName, openProfileDel ?? OpenDialogProfile);
            // Kept over repeated calls: a second Init changes the tag and the action, but makes no
            // second icon.
            Icon ??= create();
            if (!isLeader)
                return;
            Icon.EnableRibbon(true);
            Icon.SetRibbon(UICardIcon.Ribbon.Lead);
        }

        public void Setup(FriendData.Card? card, bool isLv)
        {
            // An empty place and a card that the tables don't have look the same. The long press
            // has to go as well, or a reused icon would still open its former card.
            if (card is null || SysMaster.GetCardObject(card.id) is not { } kind)
            {
                Icon.SetTexture(-1, false, m_tagName);
                Icon.DisableAll();
                Icon.SetLongTap(null);
                return;
            }
            Icon.SetTexture(card.id, true, m_tagName);
            Icon.EnableGroup(true);
            Icon.SetGroup((Sys.AttrType)card.attr);
            Icon.EnableClass(true);
            Icon.SetClass((Sys.TeamType)card.team);
            Icon.EnableRarity(true);
            Icon.SetRarity((Sys.Rarity)kind.rarity, kind.bloom, card.ultimate);
            Icon.EnableUltimateFrame(card.ultimate == 1);
            Icon.SetUltimateFrame(kind.rarity, card.ultimate);
            if (isLv)
            {
                Icon.EnableLevel(true);
                Icon.SetLevel(card.lv);
                // The highest level is looked up with ultimate, too, not by the card alone.
                Icon.EnableLevelMax(card.lv >= SysMaster.GetCardMaxLevel(card.id, card.ultimate));
            }
            // The field is read at the press, so an action given by a later Init counts without a
            // new Setup.
            Icon.SetLongTap(() => m_openProfileDel(card));
        }

        /// <summary>In a list it lies on the list's layer, and the list can be dragged by it.</summary>
        private UICardIcon create()
        {
            var icon = AppUIManager.CreateInstance(IconPath, m_linkIcon, m_tagName);
            icon.SetLayerChildren(m_linkIcon.Layer, true);
            if (m_linkIcon.GetComponentInSelfOrParent<UIDragCamera>() is { } row)
                icon.GetOrAddComponent<UIDragCamera>().draggableCamera = row.draggableCamera;
            return icon.GetComponent<UICardIcon>()!;
        }
    }

    /// <summary>A player's leader, with their name, their rank and when they were last here.</summary>
    [Authored]
    public class CardInfo : CardIcon
    {
        public Label m_labelName = null!;
        public Label m_labelRank = null!;
        public Label m_labelTime = null!;

        public virtual void Setup(FriendData data)
        {
            // Without a leader this clears the icon; name, rank and time are written all the same.
            Setup(data.favorite.CardLeader, true);
            (m_labelName.Text, m_labelRank.Text) = (data.name, $"{data.rank}");
            SetLoginTimeLabel(m_labelTime, data.dateLogin);
        }
    }
}

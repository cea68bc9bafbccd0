/*
 * Fills the profile page of FriendDialogInfo. Init prepares the card icons once and has to come
 * before Setup, which runs for each player shown and so overwrites what the last one left.
 */
namespace K7.Game;

/// <summary>The leader's card, the player's own words, and the rest of their favourite unit.</summary>
public sealed class FriendProfilePage : Component
{
    [Authored] private Picture m_texture = null!;
    [Authored] private Sprite m_plus = null!;
    [Authored] private CommonSpriteObject m_plusFrame = null!;
    [Authored] private Label m_labelName = null!;
    [Authored] private Label m_labelRank = null!;
    [Authored] private Label m_labelTime = null!;
    [Authored] private Label m_labelProfile = null!;
    [Authored] private Picture m_textureFavorite = null!;
    [Authored] private Picture m_textureFavorite2 = null!;
    [Authored] private AppSceneFriend.CardIcon[] m_icons = [];

    public FriendProfilePage() => IsResting = true;

    public void Init() => Array.ForEach(m_icons, icon => icon.Init(false, AppSceneFriend.TagName, null));

    public void Setup(FriendData data)
    {
        var (unit, leader) = (data.favorite, data.favorite.CardLeader);
        m_texture.Show(leader is null ? null : SysPath.GetCard02(leader.id), AppSceneFriend.TagName);
        // Without a leader the picture and the tap both get null, in place of the last player's.
        m_texture.Object.OnTapOrHold(leader is null ? null : () => AppSceneFriend.OpenDialogProfile(leader));
        m_plus.Object.SetActive(unit.bloom >= 2);
        // A missing leader makes the comparison false, which hides the frame.
        m_plusFrame.SetActive(leader?.ultimate > 0);
        // Sprites are chosen for rarities 1 to 4 only, such as Plus02_Rarity03 for 3; for others
        // the names stay unchanged.
        if (unit.rarity is >= 1 and <= 4)
        {
            m_plus.SpriteName = $"Plus02_Rarity0{unit.rarity}";
            m_plusFrame.SetSpriteInt(unit.rarity);
        }

        (m_labelName.Text, m_labelRank.Text, m_labelProfile.Text) = (data.name, $"{data.rank}", data.profile);
        AppSceneFriend.SetLoginTimeLabel(m_labelTime, data.dateLogin);
        m_textureFavorite.Show(FriendData.TitlePath(data.titleId), AppSceneFriend.TagName);
        m_textureFavorite2.Show(FriendData.TitlePath(data.titleId2), AppSceneFriend.TagName);
        // Skips the unit's card at index 0: the first icon gets card 1. Past the end of the unit
        // an icon gets null.
        foreach (var (i, icon) in m_icons.Index())
            icon.Setup(unit.cards.ElementAtOrDefault(i + 1), false);
    }
}

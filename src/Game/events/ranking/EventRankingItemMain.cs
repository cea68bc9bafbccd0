/*
 * Fills one row of the list with a player's icon, titles, profile, place and points. SetEventName
 * runs once before the list starts and stores the event's words in static fields that all rows
 * share. The item manager then calls Set whenever a row comes into view, and Set passes the data
 * on to the leader's icon, the basic part and the ranking part. A row object can be filled again
 * for another player, so each Set has to overwrite or hide what the last one left.
 */
using System.Globalization;
using K7.Engine.Graphics;
using TovarLib;

namespace K7.Game;

/// <summary>A row of the ranking.</summary>
public sealed class EventRankingItemMain : Component
{
    private const int Medals = 3;

    /// <summary>
    /// Gives an empty unit until SetEventName has run. It is a function because the unit's wording
    /// can depend on the number before it.
    /// </summary>
    private static readonly PerGame<Func<long, string>> m_unitName = new(() => _ => "");
    private static readonly PerGame<string> m_pointName = new(() => "");

    [Authored] private UI m_ui = null!;
    private UICardIcon? m_icon;

    /// <summary>Gives all rows the event's words for its points.</summary>
    public static void SetEventName(int eventId)
    {
        // A separate copy of the words, held on to by the delegate stored below, so the rows don't
        // depend on the scene's own.
        var words = new AppSceneEventRanking.EventString();
        words.Change(eventId);
        (m_unitName.Value, m_pointName.Value) = (words.UnitNameOf, words.UnitTitle);
    }

    public void Set(EventRankingData data, string tagName)
    {
        SetLeader(data.favorite.leader, tagName);
        m_ui.basic.Set(data, tagName);
        m_ui.ranking.Set(data);
    }

    private void SetLeader(EventRankingData.Leader? leader, string tagName)
    {
        // The icon is made at the first filling and only gets new textures after that.
        m_icon ??= CreateIcon(tagName);
        m_icon.SetTexture(leader?.id ?? -1, true, tagName);
        // Without a leader, or with ultimate 0, the frame is switched off, which also clears it
        // from a row used before.
        m_icon.EnableUltimateFrame(leader is { ultimate: > 0 });
        // The frame's look needs the card's rarity, so a card that the master data doesn't know
        // gets none set.
        if (leader is not null && SysMaster.GetCardObject(leader.id) is { } card)
            m_icon.SetUltimateFrame(card.rarity, leader.ultimate);
    }

    private UICardIcon CreateIcon(string tagName)
    {
        var link = m_ui.basic.linkIcon;
        var icon = AppUIManager.CreateInstance(AppSceneEventRanking.PathCardIcon, link, tagName).GetComponent<UICardIcon>()!;
        // The new icon takes over the layer of its link, along with its children.
        icon.Object.SetLayerChildren(link.Layer, true);
        icon.DisableAll();
        // The list is dragged by the row behind it.
        icon.col?.Enabled = false;
        return icon;
    }

    [Authored]
    public sealed class UI
    {
        public BasicInfo basic = null!;
        public RankingInfo ranking = null!;

        [Authored]
        public sealed class BasicInfo
        {
            /// <summary>
            /// The limit includes the ellipsis: 20 letters stay whole, while 21 become the first 19
            /// and the ellipsis.
            /// </summary>
            public const int ProfileWordMax = 20;
            public const string ProfileWordOver = "…";

            public SceneObject linkIcon = null!;
            public Picture titleMain = null!;
            public Picture titleSub = null!;
            public Label name = null!;
            public Label rankName = null!;
            public Label rankNum = null!;
            public Label profile = null!;
            public Sprite frameBase = null!;

            /// <summary>Letters are counted as they are seen, so that none is cut in half.</summary>
            public static string Shortened(string words) =>
                new StringInfo(words) is { LengthInTextElements: > ProfileWordMax } all
                    ? all.SubstringByTextElements(0, ProfileWordMax - 1) + ProfileWordOver
                    : words;

            public void Set(EventRankingData data, string tagName)
            {
                (name.Text, rankNum.Text, profile.Text) = (data.name, $"{data.rank}", Shortened(data.profile));
                titleMain.Texture = AppResourceManager.Load<Texture>(data.PathTitleMain, tagName);
                // Null removes the second title of the player shown before. The path is empty in
                // that case, so it must not be loaded.
                titleSub.Texture = data.title.sub is null ? null : AppResourceManager.Load<Texture>(data.PathTitleSub, tagName);
                frameBase.SpriteName = data.myself ? "Plate06_01" : "Plate06";
            }
        }

        [Authored]
        public sealed class RankingInfo
        {
            public Label pointTitle = null!;
            public Label point = null!;
            public Label rankNum = null!;
            public Label rankUnit = null!;
            public SceneObject crown = null!;
            public Sprite eventrank = null!;
            public WidgetColorContainerMaster color = null!;

            public void Set(EventRankingData data)
            {
                // Place 0 means no place, so it gets no medal; 1, 2 and 3 do.
                var hasMedal = data.ranking is >= 1 and <= Medals;
                // Shows a share and not the place itself, without a percent sign: place 12 among
                // 5000 is 0.24 percent, rounded up to 0.3.
                rankNum.Text =
                    EventRankingMain.Share(Math.Min(data.ranking, AppSceneEventRanking.MaxRanking), data.maxparticipants);
                // Colours 1 to 3 belong to the medals, and 0 to everybody else.
                color.ApplyColorIndex = hasMedal ? (int)data.ranking : 0;
                crown.SetActive(hasMedal);
                eventrank.Object.SetActive(hasMedal);
                // The sprite's name is built from the place, so it is only set for 1 to 3;
                // otherwise the sprite is hidden.
                if (hasMedal)
                    eventrank.SpriteName = $"Ev_rank{data.ranking}";
                (pointTitle.Text, point.Text) = (m_pointName.Value, $"{data.point:#,0} {m_unitName.Value(data.point)}");
            }
        }
    }
}

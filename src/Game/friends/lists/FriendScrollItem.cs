/*
 * Shows one player as a row of a friend list and reports taps on its buttons. The list first calls
 * SetItemDelegate, then Setup with the entry, which draws the card, greeting, favourite titles and
 * new mark. Taps hand over the entry held at that moment together with the row, so the receiver
 * can change the row directly, as the friends list does when points rise. The second button, the
 * new mark and the points may be absent from a row, and calls to them are then skipped.
 */
using System.Globalization;
using DataDelegate = K7.Game.AppSceneFriend.DataDelegate;

namespace K7.Game;

/// <summary>Another player in a list, with the buttons of that list.</summary>
public sealed class FriendScrollItem : Component
{
    public const string TagName = AppSceneFriend.TagName;
    public const int ProfileWordMax = 15;
    public const string ProfileWordOver = "…";

    [Authored] private AppSceneFriend.CardInfo m_proflie = null!;
    [Authored] private Label m_labelProfile = null!;
    [Authored] private SceneObject m_balloon = null!;
    [Authored] private Picture m_textureFavorite = null!;
    [Authored] private Picture m_textureFavorite2 = null!;
    [Authored] private CommonButton m_buttonDetail = null!;
    [Authored] private CommonButton m_buttonMain = null!;
    [Authored] private CommonButton? m_buttonSub;
    [Authored] private SceneObject? m_new;
    [Authored] private Animator? m_animePoint;
    [Authored] private Label? m_labelPoint;

    private FriendData m_data = null!;

    public FriendScrollItem() => IsResting = true;

    public bool Hide
    {
        get => GetComponent<UIScrollViewItem>()!.Hide;
        set => GetComponent<UIScrollViewItem>()!.Hide = value;
    }

    /// <summary>The beginning of a greeting, cut between whole characters.</summary>
    public static string Shorten(string greeting)
    {
        if (greeting.Length <= ProfileWordMax)
            return greeting;
        // The limit counts UTF-16 units, and the cut falls on the last character start at or below
        // 15. Twenty plain letters keep 15 and gain the ellipsis; if an emoji fills places 14 and
        // 15, the starts are 14 and 16, so only 14 units stay. Index 0 is always a start, so Last
        // finds one.
        return greeting[..StringInfo.ParseCombiningCharacters(greeting).Last(start => start <= ProfileWordMax)] + ProfileWordOver;
    }

    /// <summary>
    /// A null delegate leaves its button without effect.
    /// </summary>
    public void SetItemDelegate(DataDelegate? self, DataDelegate? detail, DataDelegate? main, DataDelegate? sub)
    {
        Object.OnSilentTap(() => self?.Invoke(m_data, this));
        m_buttonDetail.SetDelegate(_ => detail?.Invoke(m_data, this));
        m_buttonMain.SetDelegate(_ => main?.Invoke(m_data, this));
        m_buttonSub?.SetDelegate(_ => sub?.Invoke(m_data, this));
    }

    public void Setup(FriendData data)
    {
        m_data = data;
        m_proflie.Init(false, TagName, null);
        m_proflie.Setup(data);
        // Shortened first, so a line break counts toward the limit at its original length.
        m_labelProfile.Text = Shorten(data.profile).ReplaceLineEndings(" ");
        m_balloon.SetActive(m_labelProfile.Text != "");
        m_textureFavorite.Show(FriendData.TitlePath(data.titleId), TagName);
        m_textureFavorite2.Show(FriendData.TitlePath(data.titleId2), TagName);
        EnableNew(data.isNew);
        // Hides points that may still show from the entry this row held before.
        SetPoint(false, 0);
        Object.SetActive(true);
    }

    public void EnableButtonSub(bool enable)
    {
        m_buttonSub?.SetGreyedOut(!enable);
        m_buttonSub?.EnableCollider(enable);
    }

    public void EnableNew(bool enable) => m_new?.SetActive(enable);

    /// <summary>Lets the points of a flower rise from its button.</summary>
    public void SetPoint(bool isOn, int points)
    {
        // The object is switched on before its animation is played. When isOn is false the points
        // are not used.
        m_animePoint?.Object.SetActive(isOn);
        if (!isOn)
            return;
        m_labelPoint?.Text = $"{points}";
        m_animePoint?.Play("InOut");
    }
}

/*
 * Fills one row of the scroll view; MenuVoiceMainList calls SetUp from the callback that it gives
 * to the view. A row can be handed another line later, so each pass sets everything anew: icon,
 * new mark, texts, tap and animation. Taps go back to the list as voice ids, through one of two
 * callbacks, depending on whether the line is owned.
 */
using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// A line in a member's list: its kind, its year, how it begins, and a button that plays it or tells why it can't.
/// </summary>
public sealed class MenuVoiceListItemMain : Component
{
    public const string TypeSeason = "Mn_VoiceType01";
    public const string TypeBirthday = "Mn_VoiceType02";
    public const string TypeCast = "Mn_VoiceType03";

    private const int ShownLetters = 10;

    [Authored] private SceneObject m_new = null!;
    [Authored] private Sprite m_voiceType = null!;
    [Authored] private Label m_title = null!;
    [Authored] private Label m_year = null!;
    [Authored] private Label m_text = null!;
    [Authored] private Btn m_btn = null!;
    private MenuVoiceDataList m_menuVoiceDataList = null!;
    private MenuVoiceDataList.ItemData m_data = null!;
    private Action<int> m_click = null!;
    private Action<int> m_clickNotGet = null!;

    public void SetUp(MenuVoiceDataList list, MenuVoiceDataList.ItemData item, Action<int> click, Action<int> clickNotGet)
    {
        (m_menuVoiceDataList, m_data, m_click, m_clickNotGet) = (list, item, click, clickNotGet);
        setUp();
    }

    private void setUp()
    {
        icon();
        m_year.Text = SysString.Format(SysString.GetCommon(FixedStringAppStringCmn.ID.Year0), m_data.year);
        // RoleOf gives null for a line outside the cast, or one without an entry in the data set;
        // the title of its package is shown then.
        m_title.Text = m_menuVoiceDataList.RoleOf(m_data.voiceId)?.programName
            ?? SysString.GetVoicePackageTitleName(m_data.mPackage.voice_package_id);
        // Line breaks go before the letters are counted. A text of 10 letters then stays whole,
        // and one of 11 shows its first 10 and the ellipsis. Without a text the label is empty.
        var line = m_data.mVoice.serif?.Replace("\r", "").Replace("\n", "") ?? "";
        m_text.Text = line.Length > ShownLetters ? line[..ShownLetters] + "…" : line;
        btn();
    }

    private void icon()
    {
        // Kinds without a sprite of their own, such as Others, get null, which hides the icon.
        var sprite = m_data.Type switch
        {
            Sys.MypageVoiceType.Season => TypeSeason,
            Sys.MypageVoiceType.CharacterBirthday or Sys.MypageVoiceType.UserBirthday => TypeBirthday,
            Sys.MypageVoiceType.CastVoice => TypeCast,
            _ => null,
        };
        m_voiceType.Object.SetActive(sprite is not null);
        if (sprite is not null)
            m_voiceType.SpriteName = sprite;
        m_new.SetActive(m_data.newFlg);
    }

    private void btn()
    {
        m_btn.Have(m_data.getFlg);
        if (m_data.getFlg)
            m_btn.ClickEvent(click);
        else
            m_btn.ClickEventOff(clickNotGet);
        if (m_data.playFlg)
            m_btn.On();
        else
            m_btn.Off();
    }

    private void click() => m_click(m_data.voiceId);

    private void clickNotGet() => m_clickNotGet(m_data.voiceId);

    /// <summary>The two faces of the line: owned, and not.</summary>
    [Authored]
    private sealed class Btn
    {
        public BoxCollider have = null!;
        public BoxCollider not = null!;
        public Animator anim = null!;

        public void Have(bool isOwned)
        {
            have.Object.SetActive(isOwned);
            not.Object.SetActive(!isOwned);
        }

        public void ClickEvent(Action action) => Bind(have, not, action);

        public void ClickEventOff(Action action) => Bind(not, have, action);

        public void On() => anim.Play("On");

        public void Off() => anim.Play("Off");

        private static void Bind(BoxCollider live, BoxCollider other, Action action)
        {
            // Both colliders are set at each pass, since the row may have shown the other face
            // before; only the live one stays enabled.
            other.Object.OnSilentTap(null);
            (live.Enabled, other.Enabled) = (true, false);
            live.Object.OnTap(action);
        }
    }
}

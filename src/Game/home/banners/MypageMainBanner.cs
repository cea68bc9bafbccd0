/*
 * Fills the strip with the master data's banners that suit the player's rank, and adapts arrows
 * and dot frame to their number. Initialize hands the callbacks to the base, builds the items
 * through bannerInit and then wires the arrows, which move the strip as the timer does.
 */
using K7.Engine.Input;

namespace K7.Game;

/// <summary>The large banners of the home screen, which have arrows. Some are only for certain ranks.</summary>
public sealed class MypageMainBanner : MypageBannerBase
{
    private const int DisplayType = 1;
    private const int m_kBannerLengthMax = 5, m_kBannerFrameSize = 136, m_kBannerFrameSizeInterval = 40;

    [Authored] private Animator m_mainBannerAnimation = null!;
    [Authored] private BoxCollider m_mainBannerBtnArrowL = null!;
    [Authored] private BoxCollider m_mainBannerBtnArrowR = null!;
    [Authored] private Sprite m_mainBannerFrameTab = null!;

    public enum m_kBannerShowType
    {
        Nothing = 1,
        Greater,
        Less,
    }

    /// <summary>
    /// The rank limit in option_id is inclusive: with 20, Greater shows from rank 20 up and Less up
    /// to rank 20. An unknown show_type hides the banner.
    /// </summary>
    public static bool visibleBanner(MMypageBannerObject banner) =>
        banner.display_type == DisplayType && (m_kBannerShowType)banner.show_type switch
        {
            m_kBannerShowType.Nothing => true,
            m_kBannerShowType.Greater => AppUser.Rank >= banner.option_id,
            m_kBannerShowType.Less => AppUser.Rank <= banner.option_id,
            _ => false,
        };

    public override void Initialize(Action? tapBannerAction, Action? changeBannerAction)
    {
        base.Initialize(tapBannerAction, changeBannerAction);
        bannerInit();
        m_mainBannerBtnArrowL.Object.OnTap(() => BannerScrollDirection(Direction.Left));
        m_mainBannerBtnArrowR.Object.OnTap(() => BannerScrollDirection(Direction.Right));
    }

    public void bannerInit()
    {
        // Appends, so a second call would double the banners. The rank is judged only here; a
        // later change of rank doesn't alter the strip.
        bannerObjList.AddRange((SysMaster.Instance.m_mypage_banner ?? []).Where(visibleBanner));
        CreateBannerItem(AppSceneMypage.BANNER_ITEM_PATH, "mainBanner", 420);
        showArrow(bannerObjList.Count > 1);
        // Integer division makes the steps: 5 banners keep 136, 6 and 7 give 176, and 8 give 216.
        setSizeBannerFrameTab(bannerObjList.Count);
    }

    public void showArrow(bool isShow)
    {
        m_mainBannerBtnArrowL.Object.SetActive(isShow);
        m_mainBannerBtnArrowR.Object.SetActive(isShow);
    }

    /// <summary>The frame of the dots grows for every two that are too many.</summary>
    public void setSizeBannerFrameTab(int bannerLength) => m_mainBannerFrameTab.Width =
        m_kBannerFrameSize + m_kBannerFrameSizeInterval * (Math.Max(0, bannerLength - m_kBannerLengthMax + 1) / 2);

    public void In(Action? action) => m_mainBannerAnimation.Move("In", action);

    public void Out(Action? action) => m_mainBannerAnimation.Move("Out", action);
}

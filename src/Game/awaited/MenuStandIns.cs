namespace K7.Game
{
    // These stand where the menus, the title and the advertising will be: whoever brings a type of this name deletes its
    // stand-in here.

    public sealed class StaticMenu : MonoSingleton<StaticMenu>
    {
        private const string TagName = "StaticMenu";

        public bool CanBack => false;

        public void Back()
        {
        }

        public void FooterBadgeCheckStory(bool forceBadge)
        {
        }

        public void FooterBadgeCheckActing()
        {
        }

        public static void Download() => SysDownload.Download(
            [
                "Prefab/UI/Footer/CommonFooter.prefab",
                "Prefab/UI/Footer/CommonHeader.prefab",
                "Prefab/UI/Footer/CommonHeaderMypage.prefab",
                "Prefab/UI/Footer/CommonTitleBar.prefab",
                "Prefab/UI/Dialog/Mask_OutSide.prefab",
            ],
            TagName);
    }

    public sealed class TutorialMainManager : MonoSingleton<TutorialMainManager>
    {
        /// <summary>Whether the tutorial dims the screen.</summary>
        public bool IsFilter => false;
    }

    public static class FoxManager
    {
        public static void FoxTrackEvent(int ltvId_, int prodcutId_)
        {
        }
    }

    public static class AppsFlyerManager
    {
        public static void TrackEvent(int evenType_, int prodcutId_)
        {
        }
    }

    public sealed class TitleMain
    {
        public void GoMypage() => AppSceneManager.Next(AppScreen.ScreenType.Mypage_Top);
    }
}

namespace Pelora.Common
{
    public static class AdUtility
    {
        public static void Start()
        {
        }
    }
}

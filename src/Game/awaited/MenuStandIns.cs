namespace K7.Game
{
    // These stand where the menus, the title and the advertising will be: whoever brings a type of this name deletes its
    // stand-in here.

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

        public static void Rank10()
        {
        }

        public static void Rank50()
        {
        }

        public static void Rank100()
        {
        }

        public static void Rank200()
        {
        }
    }
}

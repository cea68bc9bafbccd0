namespace K7.Game
{
    // These stand where the menus, the title and the advertising will be: whoever brings a type of this name deletes its
    // stand-in here.

    public sealed class TutorialMainManager : MonoSingleton<TutorialMainManager>
    {
        /// <summary>Whether the tutorial dims the screen.</summary>
        public bool IsFilter => false;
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

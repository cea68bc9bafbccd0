namespace K7.Game;

// This stands where the title's controller will be: whoever brings a type of this name deletes its stand-in here.

public sealed class TitleMain
{
    public void GoMypage() => AppSceneManager.Next(AppScreen.ScreenType.Mypage_Top);
}

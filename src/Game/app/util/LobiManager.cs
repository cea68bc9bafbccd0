namespace K7.Game;

/// <summary>The community service. There is none behind it; what it keeps is that the title screen has greeted it.</summary>
public sealed class LobiManager : MonoSingleton<LobiManager>
{
    public const string KEYUPDATELOBIICON = "KEYUPDATELOBIICON";
    public const string KEYUPDATELOBINAME = "KEYUPDATELOBINAME";

    public static void UpdateLobiIcon()
    {
        if (AppSaveDataManager.GetInt(KEYUPDATELOBIICON) != 0)
            return;
        AppSaveDataManager.SetInt(KEYUPDATELOBIICON, 1);
        AppSaveDataManager.Save();
    }

    public void SignIn()
    {
    }

    public void UpdateUserName()
    {
    }

    public void UpdateFriendsList()
    {
    }

    public void OpenChat()
    {
    }
}

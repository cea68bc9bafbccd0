using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>Leads to the programs, all of whose lessons count.</summary>
public sealed class EventTopPetitButtonActing : CommonButton
{
    public void Init()
    {
    }

    protected override void Wake() =>
        SetDelegate(_ => AppSceneEventTop.Leave(() => AppSceneManager.Next(ScreenType.Acting_Main)));
}

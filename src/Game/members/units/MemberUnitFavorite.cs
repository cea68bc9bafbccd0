namespace K7.Game;

/// <summary>The six favourites, and the way to see them side by side.</summary>
public sealed class MemberUnitFavorite : MemberUnitCommon
{
    public override Sys.UnitType UnitType => Sys.UnitType.Favorite;

    protected override void Wake() => new MemberCommonBase.ButtonBase(Object.Part("Btn_Lineup")).Set(
        () => MemberAPIManager.Instance!.DeckFavorite(() => AppSceneManager.Next(AppScreen.ScreenType.Member_Viewer)));
}

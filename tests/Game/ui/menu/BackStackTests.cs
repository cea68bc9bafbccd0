using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game.Tests.ui.menu;

public sealed class BackStackTests
{
    /// <summary>Where the way back leads after these screens, up to the one that only home comes before.</summary>
    [Theory]
    [InlineData("Menu_Top Menu_Shop_Top", "Menu_Top")]
    [InlineData("Menu_Top Menu_Profile_User Menu_Shop_Top", "Menu_Profile_User Menu_Top")]
    [InlineData("Acting_Main Acting_Lesson_Top Acting_Digest_Top", "Acting_Main")] // two ways to choose a unit stand side by side
    [InlineData("Menu_Top Menu_Shop_Top Menu_Profile_User Menu_Shop_Top", "Menu_Top")] // been here before
    [InlineData("Acting_Main Acting_Lesson_Top Member_Top", "")] // another area
    [InlineData("Menu_Top Menu_Shop_Top Mypage_Top Menu_Top", "")]
    [InlineData("Mypage_Friend_List Mypage_EventTop", "Mypage_Friend_List")]
    [InlineData("Member_Top Member_Practice", "")] // one scene shows both
    [InlineData("Mypage_EventTop Mypage_EventAnnivTapeExchange Menu_Voice_Chara", "Mypage_EventAnnivTapeExchange Mypage_EventTop")]
    public void Leads_through_the_area_and_then_home(string screens, string expected)
    {
        var stack = new BackStack();
        var current = ScreenType.Mypage_Top;
        foreach (var screen in screens.Split(' '))
            Enter(Enum.Parse<ScreenType>(screen), (int)Enum.Parse<ScreenType>(screen));

        var way = new List<ScreenType>();
        while (stack.GoBack(current) is { } before)
        {
            Assert.Equal((int)before.screenType, before.enum_id);
            way.Add(before.screenType);
            Enter(before.screenType, before.enum_id);
        }
        Assert.Equal(expected, string.Join(' ', way));

        void Enter(ScreenType screen, int id)
        {
            stack.ChangeScene(current, screen);
            stack.Add(current = screen, id, screen);
        }
    }
}

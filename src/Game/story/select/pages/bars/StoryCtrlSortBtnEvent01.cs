namespace K7.Game;

/// <summary>Above the events: the year.</summary>
public sealed class StoryCtrlSortBtnEvent01 : StoryBtnBase
{
    [Part("Btn_Main")] public ButtonLabel main = null!;
}

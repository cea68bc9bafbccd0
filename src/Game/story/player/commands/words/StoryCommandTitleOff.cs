namespace K7.Game;

/// <summary>Takes a title card away. Window and menu come back, unless the row says "Out".</summary>
public sealed class StoryCommandTitleOff(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
        var card = m_engine.storyMain.CardOf(Row.mArg1);
        m_engine.animationManager.Play(Row.mPageCtrl, card, "Out", () =>
        {
            card.Object.LocalScale = Vector3.Zero;
            if (Row.mArg2 != StorySetting.Out)
                UI.BringControlsBack();
        });
    }

    public override sbyte Wait() => WaitForAnimations();
}

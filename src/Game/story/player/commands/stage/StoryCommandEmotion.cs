namespace K7.Game;

/// <summary>A sign of a feeling pops up beside somebody's head.</summary>
public sealed class StoryCommandEmotion(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
        if (Row.mArg2.AsInt() is { } sign)
            m_engine.GetCharactor(Row.mArg1).PlayEmotion(
                Row.mPageCtrl, sign, Row.mArg3 == StorySetting.ArgsEmotionRight, Row.mArg4 == StorySetting.ArgsEmotionReverse);
    }

    public override sbyte Wait() => WaitForAnimations();
}

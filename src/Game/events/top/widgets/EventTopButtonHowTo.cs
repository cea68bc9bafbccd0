namespace K7.Game;

/// <summary>Shows the help again.</summary>
public sealed class EventTopButtonHowTo : CommonButton
{
    public void Init(EventTopSubTutorial? subTutorial) => SetDelegate(_ => subTutorial?.In());
}

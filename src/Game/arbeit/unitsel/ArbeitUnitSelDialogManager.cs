namespace K7.Game;

/// <summary>The two dialogs of the choice of the pair.</summary>
public sealed class ArbeitUnitSelDialogManager(string tagName)
{
    public ArbeitUnitSelDialogMember Member { get; } = new(tagName);

    public ArbeitUnitSelDialogTalkComp TalkComp { get; } = new(tagName);
}

namespace K7.Game;

/// <summary>Lies over a staging and takes the tap that cuts it short.</summary>
public sealed class MemberStagingTapArea : Component
{
    [Authored] public SceneObject tapArea = null!;

    public static MemberStagingTapArea instance { get; private set; } = null!;

    protected override void Wake()
    {
        if (!Alive(instance))
            instance = this;
        IsResting = true;
    }
}

namespace K7.Game;

/// <summary>Lies over a staging and takes the tap that cuts it short.</summary>
public sealed class MemberStagingTapArea : Component
{
    private static readonly PerGame<MemberStagingTapArea?> s_instance = new();

    [Authored] public SceneObject tapArea = null!;

    public static MemberStagingTapArea instance { get => s_instance.Value!; private set => s_instance.Value = value; }

    protected override void Wake()
    {
        if (!Alive(instance))
            instance = this;
        IsResting = true;
    }
}

namespace K7.Game;

/// <summary>A box that falls onto the stage whenever it is shown. One that has no drop is never shown, and so not heard.</summary>
public sealed class DigestTreasure : Component
{
    protected override void Shown() => GetComponent<Animator>()!.Play("In");
}

namespace K7.Game;

/// <summary>A box that falls onto the stage whenever it is shown. One without a drop stays unseen and unheard.</summary>
public sealed class DigestTreasure : Component
{
    protected override void Shown() => GetComponent<Animator>()!.Play("In");
}

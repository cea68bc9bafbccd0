namespace K7.Rules;

/// <summary>Who plays an act.</summary>
/// <param name="Unit">The five of the deck, the lead first.</param>
/// <param name="Links">What each of the link skills that count multiplies by, in their order.</param>
/// <param name="IsCampMember">Whether the guest is the camp's own, whose lead skill works for every attribute.</param>
public sealed record ActCast(
    IReadOnlyList<Performer> Unit,
    Performer Guest,
    IReadOnlyList<Performer> Supporters,
    IReadOnlyList<double> Links,
    bool IsCampMember = false);

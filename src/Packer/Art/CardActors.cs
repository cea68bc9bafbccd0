namespace K7.Packer.Art;

/// <summary>Everybody on one card, ready to be put into all its pictures, each with the view that one has of them.</summary>
internal sealed class CardActors : IDisposable
{
    private readonly Lazy<Actor> _head;

    public CardActors(MemberArt members, Dictionary<string, CardView> views, CardLook card)
    {
        View = CardView.Sum(views, card.Seen);
        Member = new(members, card.Own.Member, View.Figure);
        _head = new(() => new(members, card.Own.Member, View.Figure with { IsHead = true }));
        Company = Array.ConvertAll(card.Company, other =>
        {
            var view = CardView.Sum(views, other.Seen);
            return (new Actor(members, other.Member, view.Figure), view);
        });
    }

    public Actor Member { get; }

    /// <summary>The member for a picture that is all head.</summary>
    public Actor Head => _head.Value;

    public CardView View { get; }

    public (Actor Actor, CardView View)[] Company { get; }

    public void Dispose()
    {
        Member.Dispose();
        if (_head.IsValueCreated)
            Head.Dispose();
        foreach (var (actor, _) in Company)
            actor.Dispose();
    }
}

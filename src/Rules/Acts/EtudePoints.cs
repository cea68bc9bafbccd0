namespace K7.Rules;

/// <summary>An etude's points without a boost: what is sure, and what each ad-lib adds and how often, in percent.</summary>
public readonly record struct EtudePoints(double Sure, double LeadAdds, double LeadRate, double GuestAdds, double GuestRate)
{
    public double With(int boost, bool leadAdlibs, bool guestAdlibs) =>
        (Sure + (leadAdlibs ? LeadAdds : 0) + (guestAdlibs ? GuestAdds : 0)) * ActPoints.Boosts[boost];

    /// <summary>Whether some way that the two ad-libs can fall comes to these points.</summary>
    public bool CanBe(long points, int boost)
    {
        for (var fall = 0; fall < 4; fall++)
        {
            var (lead, guest) = (fall % 2 == 1, fall >= 2);
            if ((!lead || LeadRate > 0) && (!guest || GuestRate > 0) && (long)With(boost, lead, guest) == points)
                return true;
        }
        return false;
    }
}

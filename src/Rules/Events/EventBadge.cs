namespace K7.Rules;

/// <summary>What an event's favoured cards bring more in. The best wear the badge of this number, the others the next.</summary>
public enum EventBadge
{
    Acts = 1,
    Lessons = 3,
    Revival = 5,
}

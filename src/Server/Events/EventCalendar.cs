using K7.Server.World;

namespace K7.Server.Events;

/// <summary>
/// When events run for one player. Slots of some days follow each other for ever, counted from the day of registration, so every
/// new game begins alike.
/// </summary>
internal readonly record struct EventCalendar(EventRules Rules, DateTime Registered, DateTime Now)
{
    /// <summary>Counted from 0.</summary>
    public int Day => Math.Max(0, (Now.Date - Registered.Date).Days);

    public int Slot => Day / Rules.slot_days;

    public EventRule RuleOf(int eventId) => Array.Find(Rules.each ?? [], rule => rule.event_id == eventId) ?? new();

    public EventRun RunAt(int slot) => new(slot, Registered.Date.AddDays(slot * Rules.slot_days), Rules.slot_days);

    /// <summary>The latest run that has begun. An event that is still to come has one long ago, which nobody can visit.</summary>
    public EventRun RunOf(int eventId)
    {
        var first = RuleOf(eventId).slot;
        return RunAt(Slot < first ? first - Rules.slots - 2 : Slot - (Slot - first) % Rules.slots);
    }

    public bool Runs(int eventId) => RunOf(eventId).Slot == Slot;

    public bool HasCampaign(int campaignId) =>
        Rules.campaign_slots?.GetValueOrDefault(campaignId)?.Contains(Slot % Rules.slots) ?? true;

    /// <summary>Whether it runs, or has ended and can still be visited.</summary>
    public bool IsOpen(int eventId) => Now <= RunOf(eventId).Close;
}

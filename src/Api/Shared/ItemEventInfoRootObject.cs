namespace K7.Api.Shared;

/// <summary>A bundle of items: what was granted, or what a master row gives or costs.</summary>
public sealed class ItemEventInfoRootObject
{
    public int over_flag; // 1 when the player's holding limit was exceeded
    public ItemEventInfoObject[]? item_event_info;
}

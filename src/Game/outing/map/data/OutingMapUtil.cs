namespace K7.Game;

/// <summary>How spots and difficulties are named, and the two numbers that the map keeps on the device.</summary>
public static class OutingMapUtil
{
    public const int EventIdShift = 100, DefaultEventSpotID = 0, DefaultEventID = 0;

    private const string KeySelectedSpot = "OutingMap_SelectedOutingSpot", KeyAccessedEvent = "OutingMap_AccessedOutingEvent";

    public static int GetEventSpotID(int eventId, int spotId) => eventId * EventIdShift + spotId;

    public static int GetEventIdFrom(int eventSpotId) => eventSpotId / EventIdShift;

    public static int GetSpotIdFrom(int eventSpotId) => eventSpotId % EventIdShift;

    /// <summary>Where the last lesson was begun.</summary>
    public static void SaveSelectedSpot(int eventId, int spotId) => Save(KeySelectedSpot, GetEventSpotID(eventId, spotId));

    public static int LoadSelectedSpot() => AppSaveDataManager.GetInt(KeySelectedSpot, DefaultEventSpotID);

    /// <summary>The last event in which the guide has spoken.</summary>
    public static void SaveAccessedEvent(int eventId) => Save(KeyAccessedEvent, eventId);

    public static int LoadAccessedEvent() => AppSaveDataManager.GetInt(KeyAccessedEvent, DefaultEventID);

    /// <summary>What the names of a spot's files end in: A to D.</summary>
    public static string LetterOf(Sys.OutingSpot spot) => Enum.IsDefined(spot) ? $"{(char)('A' + (int)spot - 1)}" : "";

    /// <summary>Nothing for the act that closes an event.</summary>
    public static string DifficultyOf(Sys.OutingType type) => type is >= Sys.OutingType.Easy and <= Sys.OutingType.VeryHard
        ? SysString.GetCommon(FixedStringAppStringCmn.ID.Easy + (type - Sys.OutingType.Easy))
        : "";

    private static void Save(string key, int value)
    {
        AppSaveDataManager.SetInt(key, value);
        AppSaveDataManager.Save();
    }
}

namespace K7.Game;

/// <summary>Between the members of an enumeration and their names.</summary>
public static class EnumUtil
{
    public static string GetEnumString<T>(T value) where T : struct, Enum => Enum.GetName(value) ?? value.ToString();

    public static T GetEnum<T>(string name) where T : struct, Enum => Enum.Parse<T>(name);
}

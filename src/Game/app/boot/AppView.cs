namespace K7.Game;

/// <summary>
/// The size and shape of the screen that the game is laid out on. On the desktop that screen has always the design's size,
/// whatever the window; the rest serves screens with other shapes.
/// </summary>
public sealed class AppView : MonoSingleton<AppView>
{
    public const float DefaultScreenX = 1136;
    public const float DefaultScreenY = 640;
    public const float IphoneXX = 2436;
    public const float IphoneXY = 1125;

    private static readonly HashSet<string> ExternScreenModels =
    [
        "iPhone10,3", "iPhone10,6", "iPhone11,2", "iPhone11,6", "iPhone11,8", "iPhone12,1",
        "iPhone12,3", "iPhone12,5", "iPhone13,1", "iPhone13,2", "iPhone13,3", "iPhone13,4",
    ];

    private Area safeArea;
    private Area localSafeArea;

    /// <summary>Insets from the four sides, then width and height.</summary>
    public record struct Area(float l, float r, float t, float b, float w, float h);

    public static float widthFull => Stage.Current.Screen.Width;

    public static float heightFull => Stage.Current.Screen.Height;

    public static Area SafeArea => Instance?.safeArea ?? getSafeArea();

    public static Area LocalSafeArea => Instance?.localSafeArea ?? getLocalSafeArea(getSafeArea());

    public static int width => (int)SafeArea.w;

    public static int height => (int)SafeArea.h;

    public static float DefaultAspect => aspect(DefaultScreenX, DefaultScreenY);

    public static float Aspect => aspect(width, height);

    public static float AspectFull => aspect(widthFull, heightFull);

    public static bool IsAspectOver => Stage.CurrentOrNone is not null && AspectFull > DefaultAspect;

    /// <summary>How much a picture grows that must cover a screen wider than the design.</summary>
    public static float FullScale =>
        IsAspectOver
            ? (LocalSafeArea.t + DefaultScreenY + LocalSafeArea.b) / DefaultScreenY * (AspectFull / DefaultAspect)
            : 1;

    public static float SafeZoneScale => IsAspectOver ? Aspect / DefaultAspect : 1;

    public static string CurrentDeviceModel => PluginManager.DeviceModel;

    public static bool Flag_ExternScreen => ExternScreenModels.Contains(CurrentDeviceModel);

    /// <summary>Width by height, rounded to two decimals, halves to the even neighbour.</summary>
    public static float aspect(float width, float height) => MathF.Round(width / height * 100) / 100;

    public static Area getLocalSafeArea(Area area)
    {
        float v = DefaultScreenY / area.h, k = DefaultScreenX / widthFull;
        return new Area(area.l * k, area.r * k, area.t * v, area.b * v, area.w * k, area.h * v);
    }

    public static void areaIphoneX(out float x, out float y, out float w, out float h)
    {
        x = widthFull / IphoneXX * 132;
        y = heightFull / IphoneXY * 63;
        w = widthFull - 2 * x;
        h = heightFull - y;
    }

    protected override void onAwake()
    {
        safeArea = getSafeArea();
        localSafeArea = getLocalSafeArea(safeArea);
    }

    private static Area getSafeArea() => new(0, 0, 0, 0, widthFull, heightFull);
}

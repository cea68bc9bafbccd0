using System.Collections.ObjectModel;
namespace K7.Game;
public static partial class SysPath
{
    public static class Prefab { public static class UI { public static class Dialog { public static readonly ReadOnlyCollection<string> Paths = new([]); } } }
    public static class Card { public static class Prefab { public const string Icon = ""; } }
    public static class SdChr { public static class Prefab { public const string SdChr = "", Dizoduzuz = "", Zorivar=""; }
 public static class Anime { public const string SdChr=""; } public static class Effect { public const string DizoduzuzSR="",DizoduzuzR="",EmoIcon04="",EmoIcon07="",EmoIcon10="",EmoIcon11="",EmoIcon12=""; }
 public static class Asset { public const string CardDetailSdChr=""; } }
    public static class Dialog { public static class Prefab { public const string DialogContM_ConfirmExchange="", DialogContM_Text=""; } }
    public static class Bg { public static class Prefab { public const string PrepBgPath=""; } public static class Img { public const string BgPath="",EventBgPath="",WeekBgPath=""; } }
}

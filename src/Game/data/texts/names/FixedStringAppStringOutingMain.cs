// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>An outing.</summary>
public static class FixedStringAppStringOutingMain
{
    public const int STRING_COUNT = 10;

    public enum ID
    {
        Otm_SharpNumTotal = 20557,
        Otm_Start = 30611,
        Otm_Crowd = 30612,
        Otm_Won = 30613,
        Otm_Lost = 30614,
        Otm_EventTotal = 30615,
        Otm_Drops = 30616,
        Otm_Emergency = 30617,
        Otm_SoldOut = 30618,
        Otm_Btn_Hide = 30619,
    }
}

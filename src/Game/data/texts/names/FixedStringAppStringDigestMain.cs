// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>An act on stage.</summary>
public static class FixedStringAppStringDigestMain
{
    /// <summary>
    /// 4 names from 957 to 960 and 16 from 29601 to 29616 make 20.
    /// </summary>
    public const int STRING_COUNT = 20;

    public enum ID
    {
        Dgm_Dialog_Title01 = 957,
        Dgm_Dialog_Text01 = 958,
        Dgm_Dialog_Title02 = 959,
        Dgm_Dialog_Text02 = 960,
        /// <summary>
        /// The numbers jump here from 960 to 29601. C# lets a cast such as (ID)961 through without
        /// an error, though no name has that value.
        /// </summary>
        Dgm_LinkSkill = 29601,
        Dgm_LinkSkill_Info = 29602,
        Dgm_Words = 29603,
        Dgm_Tune = 29604,
        Dgm_Setting = 29605,
        Dgm_Applause = 29606,
        Dgm_Percent = 29607,
        Dgm_Clear = 29608,
        Dgm_Failure = 29609,
        Dgm_Kept = 29610,
        Dgm_Drops = 29611,
        Dgm_Bonus = 29612,
        Dgm_Emergency = 29613,
        Dgm_Camp = 29614,
        Dgm_Camp_Level = 29615,
        Dgm_Camp_Skill = 29616,
    }
}

/*
 * Gives the asset paths that the job scene loads by, as fixed constants and as methods that put an
 * id into a file name. AppSceneArbeit downloads the whole Paths array first, then creates its
 * screens and the map from single constants out of it. Paths that hang on an area, character or
 * sequence can't stand in that array, since their ids are known only at run time. Within
 * AppSceneArbeit the plain name Path means this class and not System.IO.Path.
 */
namespace K7.Game;

public sealed partial class AppSceneArbeit
{
    /// <summary>Where all that a job is made of lies.</summary>
    public static class Path
    {
        public const string Main = "Prefab/UI/ArbeitMain/ArbeitMain.prefab";
        public const string MainStart = "Prefab/UI/ArbeitMain/ArbeitMain_Start.prefab";
        public const string MainFinish = "Prefab/UI/ArbeitMain/ArbeitMain_Finish.prefab";
        public const string MainResult = "Prefab/UI/ArbeitMain/ArbeitMain_Result.prefab";
        public const string MainTarget = "Prefab/UI/ArbeitMain/ArbeitMain_Target.prefab";
        public const string ArbeitSdChr = "Prefab/3D/ArbeitMain/Obj/Arbeit_SdChr01.prefab";
        public const string Emo07 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon07.prefab";
        public const string Emo12 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon12.prefab";
        public const string TouchScreen = "Prefab/UI/Dialog/TouchScreen.prefab";
        public const string BeltWindow = "Prefab/UI/Dialog/Belt.prefab";
        public const string Balloon = "Prefab/UI/ShowMain/ShowMain_Balloon.prefab";
        public const string Map = "Prefab/3D/ArbeitMain/Map/Map.prefab";
        public const string EffectCoin = "Prefab/Effect/ArbeitMain/Eff_Coin01.prefab";
        public const string EffectTBox = "Prefab/Effect/ArbeitMain/Eff_Tbox01.prefab";
        public const string AssetMaster = "ScriptableObject/Arbeit/master.asset";
        public const string AssetTalkMaster = "ScriptableObject/Arbeit/Talk/talk_master.asset";

        /// <summary>
        /// Fetched in one go at the start of DownloadResource. A new constant is not fetched there
        /// until it is entered here too.
        /// </summary>
        public static readonly string[] Paths =
        [
            Main, MainStart, MainFinish, MainResult, MainTarget, Emo07, Emo12, TouchScreen, BeltWindow, Balloon, Map,
            EffectCoin, EffectTBox, AssetMaster, AssetTalkMaster,
        ];

        /// <summary>
        /// Two digits at least: 7 gives SdChr07, while 112 stays SdChr112.
        /// </summary>
        public static string GetSdChr(int number) => $"Prefab/3D/ShowMain/SdChr/SdChr{number:00}.prefab";

        public static string GetArea(int areaId) => $"ScriptableObject/Arbeit/Area/area_{areaId:000}.asset";

        public static string GetTalkArea(int areaId) => $"ScriptableObject/Arbeit/Talk/talk_{areaId:000}.asset";

        public static string GetAreaEnv(int areaId) => OfArea(areaId, "AreaEnv");

        public static string GetAreaAudience(int areaId) => OfArea(areaId, "Audience");

        /// <summary>
        /// Area 3 with spot 2 gives Map/Map03/Map03_Area02.prefab.
        /// </summary>
        public static string GetAreaSpot(int areaId, int spot) => OfArea(areaId, $"Area{spot:00}");

        public static string GetSeqAct01(int sequenceId) => OfSet(sequenceId, 1);

        public static string GetSeqAct02(int sequenceId) => OfSet(sequenceId, 2);

        public static string GetSeqAct03(int sequenceId) => OfSet(sequenceId, 3);

        /// <summary>
        /// The id goes in twice, as folder and as file prefix, so both change together.
        /// </summary>
        private static string OfArea(int id, string part) => $"Prefab/3D/ArbeitMain/Map/Map{id:00}/Map{id:00}_{part}.prefab";

        /// <summary>
        /// The id is padded to three digits and the act to two: 12 and 1 give Arbeit_Act012_01.
        /// </summary>
        private static string OfSet(int id, int act) => $"Prefab/3D/ArbeitMain/Sequence/Arbeit_Act{id:000}_{act:00}.prefab";
    }
}

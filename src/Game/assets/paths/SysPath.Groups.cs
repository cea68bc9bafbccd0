namespace K7.Game;

/// <summary>The few templates and pictures that many screens share, by what they show.</summary>
public static partial class SysPath
{
    public static class Card
    {
        public static class Prefab
        {
            public const string Icon = "Prefab/UI/CardIcon/CardIcon.prefab";
        }

        public static class Png
        {
            public const string Deafault = "Img/Card01/Card01_000_000.png";
        }
    }

    /// <summary>The small figures, with what shines and floats about them.</summary>
    public static class SdChr
    {
        public static class Prefab
        {
            public const string SdChr = "Prefab/3D/ShowMain/SdChr/SdChr01.prefab";
            public const string Dizoduzuz = "Prefab/3D/ShowMain/SdChr/SdChr_Dizoduzuz.prefab";
            public const string Zorivar = "Prefab/3D/ShowMain/SdChr/SdChr_Zorivar.prefab";
        }

        public static class Anime
        {
            public const string SdChr = "Prefab/3D/Dialog/Dialog_Profile_SdChr01.prefab";
        }

        public static class Effect
        {
            public const string DizoduzuzSR = "Prefab/3D/ScoutMain/Stage/Eff_TurtleGold.prefab";
            public const string DizoduzuzR = "Prefab/3D/ScoutMain/Stage/Eff_TurtleSilver.prefab";
            public const string EmoIcon04 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon04.prefab";
            public const string EmoIcon07 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon07.prefab";
            public const string EmoIcon10 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon10.prefab";
            public const string EmoIcon11 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon11.prefab";
            public const string EmoIcon12 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon12.prefab";
        }

        public static class Asset
        {
            public const string CardDetailSdChr = "ScriptableObject/Dialog/CardDetailSdChr.asset";
        }
    }

    /// <summary>Backgrounds.</summary>
    public static class Bg
    {
        public static class Prefab
        {
            public const string PrepBgPath = "Prefab/3D/Mypage/Prep_Bg.prefab";
        }

        public static class Img
        {
            public const string BgPath = "Img/3D/Mypage/Prep_Bg.png";
            public const string EventBgPath = "Img/StoryBg01/StoryBg01_004_01.png";
            public const string WeekBgPath = "Img/StoryBg01/StoryBg01_028_01.png";
        }
    }
}

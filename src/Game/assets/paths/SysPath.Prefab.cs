// Made by the packer's verb "template-paths" from content/Prefab and templates.txt.
using System.Collections.ObjectModel;

namespace K7.Game;

public static partial class SysPath
{
    public static class Prefab
    {
        public static class _3D
        {
            public static class AnnivMain
            {
                public static class AnnivAll
                {
                    public const string Path_AnnivAll = "Prefab/3D/AnnivMain/AnnivAll/AnnivAll.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_AnnivAll,
                    ]);
                }

                public static class Effect
                {
                    public const string Path_Eff_Flash = "Prefab/3D/AnnivMain/Effect/Eff_Flash.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_Eff_Flash,
                    ]);
                }

                public static class Magic
                {
                    public const string Path_Effects = "Prefab/3D/AnnivMain/Magic/Effects.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_Effects,
                    ]);
                }

                public static class Room
                {
                    public const string Path_Room = "Prefab/3D/AnnivMain/Room/Room.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_Room,
                    ]);
                }

                public static class Tool
                {
                    public const string Path_Tool_0000_000_Book = "Prefab/3D/AnnivMain/Tool/Tool_0000_000_Book.prefab";
                    public const string Path_Tool_0000_001_Book = "Prefab/3D/AnnivMain/Tool/Tool_0000_001_Book.prefab";
                    public const string Path_Tool_1005_001_Sword_L = "Prefab/3D/AnnivMain/Tool/Tool_1005_001_Sword_L.prefab";
                    public const string Path_Tool_1005_001_Sword_R = "Prefab/3D/AnnivMain/Tool/Tool_1005_001_Sword_R.prefab";
                    public const string Path_Tool_1005_004_Sword_L = "Prefab/3D/AnnivMain/Tool/Tool_1005_004_Sword_L.prefab";
                    public const string Path_Tool_1005_004_Sword_R = "Prefab/3D/AnnivMain/Tool/Tool_1005_004_Sword_R.prefab";
                    public const string Path_Tool_2004_000_Ball = "Prefab/3D/AnnivMain/Tool/Tool_2004_000_Ball.prefab";
                    public const string Path_Tool_2004_000_Glove = "Prefab/3D/AnnivMain/Tool/Tool_2004_000_Glove.prefab";
                    public const string Path_Tool_3001_021_Gun = "Prefab/3D/AnnivMain/Tool/Tool_3001_021_Gun.prefab";
                    public const string Path_Tool_3001_022_Gun = "Prefab/3D/AnnivMain/Tool/Tool_3001_022_Gun.prefab";
                    public const string Path_Tool_3002_024_Gun = "Prefab/3D/AnnivMain/Tool/Tool_3002_024_Gun.prefab";
                    public const string Path_Tool_3003_025_Longdagger = "Prefab/3D/AnnivMain/Tool/Tool_3003_025_Longdagger.prefab";
                    public const string Path_Tool_3003_025_Longdagger_All = "Prefab/3D/AnnivMain/Tool/Tool_3003_025_Longdagger_All.prefab";
                    public const string Path_Tool_3003_025_Longdagger_Sheath = "Prefab/3D/AnnivMain/Tool/Tool_3003_025_Longdagger_Sheath.prefab";
                    public const string Path_Tool_4004_000_Music = "Prefab/3D/AnnivMain/Tool/Tool_4004_000_Music.prefab";
                    public const string Path_Tool_4005_032_Sword = "Prefab/3D/AnnivMain/Tool/Tool_4005_032_Sword.prefab";
                    public const string Path_Tool_4005_036_Sword = "Prefab/3D/AnnivMain/Tool/Tool_4005_036_Sword.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_Tool_0000_000_Book,
                        Path_Tool_0000_001_Book,
                        Path_Tool_1005_001_Sword_L,
                        Path_Tool_1005_001_Sword_R,
                        Path_Tool_1005_004_Sword_L,
                        Path_Tool_1005_004_Sword_R,
                        Path_Tool_2004_000_Ball,
                        Path_Tool_2004_000_Glove,
                        Path_Tool_3001_021_Gun,
                        Path_Tool_3001_022_Gun,
                        Path_Tool_3002_024_Gun,
                        Path_Tool_3003_025_Longdagger,
                        Path_Tool_3003_025_Longdagger_All,
                        Path_Tool_3003_025_Longdagger_Sheath,
                        Path_Tool_4004_000_Music,
                        Path_Tool_4005_032_Sword,
                        Path_Tool_4005_036_Sword,
                    ]);
                }
            }

            public static class ArbeitMain
            {
                public static class Map
                {
                    public const string Path_Map = "Prefab/3D/ArbeitMain/Map/Map.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_Map,
                    ]);

                    public static class Map01
                    {
                        public const string Path_Map01_Area01 = "Prefab/3D/ArbeitMain/Map/Map01/Map01_Area01.prefab";
                        public const string Path_Map01_Area02 = "Prefab/3D/ArbeitMain/Map/Map01/Map01_Area02.prefab";
                        public const string Path_Map01_Area03 = "Prefab/3D/ArbeitMain/Map/Map01/Map01_Area03.prefab";
                        public const string Path_Map01_Area04 = "Prefab/3D/ArbeitMain/Map/Map01/Map01_Area04.prefab";
                        public const string Path_Map01_AreaEnv = "Prefab/3D/ArbeitMain/Map/Map01/Map01_AreaEnv.prefab";
                        public const string Path_Map01_Audience = "Prefab/3D/ArbeitMain/Map/Map01/Map01_Audience.prefab";

                        public static readonly ReadOnlyCollection<string> Paths = new(
                        [
                            Path_Map01_Area01,
                            Path_Map01_Area02,
                            Path_Map01_Area03,
                            Path_Map01_Area04,
                            Path_Map01_AreaEnv,
                            Path_Map01_Audience,
                        ]);
                    }
                }

                public static class Obj
                {
                    public const string Path_Arbeit_SdChr01 = "Prefab/3D/ArbeitMain/Obj/Arbeit_SdChr01.prefab";
                    public const string Path_Books = "Prefab/3D/ArbeitMain/Obj/Books.prefab";
                    public const string Path_Cake = "Prefab/3D/ArbeitMain/Obj/Cake.prefab";
                    public const string Path_Cargo = "Prefab/3D/ArbeitMain/Obj/Cargo.prefab";
                    public const string Path_Loaves = "Prefab/3D/ArbeitMain/Obj/Loaves.prefab";
                    public const string Path_Sunflower = "Prefab/3D/ArbeitMain/Obj/Sunflower.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_Arbeit_SdChr01,
                        Path_Books,
                        Path_Cake,
                        Path_Cargo,
                        Path_Loaves,
                        Path_Sunflower,
                    ]);
                }
            }

            public static class Cmn
            {
                public const string Path_PlayableDirector = "Prefab/3D/Cmn/PlayableDirector.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_PlayableDirector,
                ]);
            }

            public static class Dialog
            {
                public const string Path_Dialog_Profile_SdChr01 = "Prefab/3D/Dialog/Dialog_Profile_SdChr01.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_Dialog_Profile_SdChr01,
                ]);
            }

            public static class DigestMain
            {
                public const string Path_3D_Digest_Bg = "Prefab/3D/DigestMain/3D_Digest_Bg.prefab";
                public const string Path_3D_Digest_Flyer = "Prefab/3D/DigestMain/3D_Digest_Flyer.prefab";
                public const string Path_3D_Digest_Stage = "Prefab/3D/DigestMain/3D_Digest_Stage.prefab";
                public const string Path_3D_SdChr_Link = "Prefab/3D/DigestMain/3D_SdChr_Link.prefab";
                public const string Path_RenderTex_Screen = "Prefab/3D/DigestMain/RenderTex_Screen.prefab";
                public const string Path_Render_SpotLight = "Prefab/3D/DigestMain/Render_SpotLight.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_3D_Digest_Bg,
                    Path_3D_Digest_Flyer,
                    Path_3D_Digest_Stage,
                    Path_3D_SdChr_Link,
                    Path_RenderTex_Screen,
                    Path_Render_SpotLight,
                ]);
            }

            public static class EtudeMain
            {
                public static class All
                {
                    public const string Path_All = "Prefab/3D/EtudeMain/All/All.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_All,
                    ]);
                }

                public static class Eff
                {
                    public const string Path_Eff_ChrActive = "Prefab/3D/EtudeMain/Eff/Eff_ChrActive.prefab";
                    public const string Path_Eff_ChrPassive = "Prefab/3D/EtudeMain/Eff/Eff_ChrPassive.prefab";
                    public const string Path_Eff_Heart = "Prefab/3D/EtudeMain/Eff/Eff_Heart.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_Eff_ChrActive,
                        Path_Eff_ChrPassive,
                        Path_Eff_Heart,
                    ]);
                }

                public static class RenderTex
                {
                    public const string Path_Etude_SpotLight = "Prefab/3D/EtudeMain/RenderTex/Etude_SpotLight.prefab";
                    public const string Path_UIRoot_RenderTex = "Prefab/3D/EtudeMain/RenderTex/UIRoot_RenderTex.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_Etude_SpotLight,
                        Path_UIRoot_RenderTex,
                    ]);
                }
            }

            public static class Event
            {
                public const string Path_Event_Anniv_Bg = "Prefab/3D/Event/Event_Anniv_Bg.prefab";
                public const string Path_Event_Bg = "Prefab/3D/Event/Event_Bg.prefab";
                public const string Path_Event_Petit_Bg = "Prefab/3D/Event/Event_Petit_Bg.prefab";
                public const string Path_Event_Vote_Bg = "Prefab/3D/Event/Event_Vote_Bg.prefab";
                public const string Path_Event_Vote_SdChr01 = "Prefab/3D/Event/Event_Vote_SdChr01.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_Event_Anniv_Bg,
                    Path_Event_Bg,
                    Path_Event_Petit_Bg,
                    Path_Event_Vote_Bg,
                    Path_Event_Vote_SdChr01,
                ]);
            }

            public static class Gacha
            {
                public const string Path_Gacha_Capsule = "Prefab/3D/Gacha/Gacha_Capsule.prefab";
                public const string Path_Gacha_CapsuleSet = "Prefab/3D/Gacha/Gacha_CapsuleSet.prefab";
                public const string Path_Gacha_Filter = "Prefab/3D/Gacha/Gacha_Filter.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_Gacha_Capsule,
                    Path_Gacha_CapsuleSet,
                    Path_Gacha_Filter,
                ]);
            }

            public static class LessonMain
            {
                public const string Path_Lesson_Bg = "Prefab/3D/LessonMain/Lesson_Bg.prefab";
                public const string Path_Lesson_Chr = "Prefab/3D/LessonMain/Lesson_Chr.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_Lesson_Bg,
                    Path_Lesson_Chr,
                ]);
            }

            public static class LoginBonus
            {
                public const string Path_LoginBonus_Bg01 = "Prefab/3D/LoginBonus/LoginBonus_Bg01.prefab";
                public const string Path_LoginBonus_Bg02 = "Prefab/3D/LoginBonus/LoginBonus_Bg02.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_LoginBonus_Bg01,
                    Path_LoginBonus_Bg02,
                ]);
            }

            public static class MemberEvolution
            {
                public const string Path_MemberEvolution = "Prefab/3D/MemberEvolution/MemberEvolution.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_MemberEvolution,
                ]);
            }

            public static class MemberEvolutionUltimate
            {
                public const string Path_MemberEvolutionUltimate = "Prefab/3D/MemberEvolutionUltimate/MemberEvolutionUltimate.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_MemberEvolutionUltimate,
                ]);
            }

            public static class MemberLevelUp
            {
                public const string Path_MemberLevelUp = "Prefab/3D/MemberLevelUp/MemberLevelUp.prefab";
                public const string Path_MemberLevelUp_Bg = "Prefab/3D/MemberLevelUp/MemberLevelUp_Bg.prefab";
                public const string Path_MemberLevelUp_Card01 = "Prefab/3D/MemberLevelUp/MemberLevelUp_Card01.prefab";
                public const string Path_MemberLevelUp_Card02 = "Prefab/3D/MemberLevelUp/MemberLevelUp_Card02.prefab";
                public const string Path_MemberLevelUp_Card03 = "Prefab/3D/MemberLevelUp/MemberLevelUp_Card03.prefab";
                public const string Path_MemberLevelUp_Card04 = "Prefab/3D/MemberLevelUp/MemberLevelUp_Card04.prefab";
                public const string Path_MemberLevelUp_Excellent = "Prefab/3D/MemberLevelUp/MemberLevelUp_Excellent.prefab";
                public const string Path_MemberLevelUp_SkillUp = "Prefab/3D/MemberLevelUp/MemberLevelUp_SkillUp.prefab";
                public const string Path_MemberLevelUp_Success = "Prefab/3D/MemberLevelUp/MemberLevelUp_Success.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_MemberLevelUp,
                    Path_MemberLevelUp_Bg,
                    Path_MemberLevelUp_Card01,
                    Path_MemberLevelUp_Card02,
                    Path_MemberLevelUp_Card03,
                    Path_MemberLevelUp_Card04,
                    Path_MemberLevelUp_Excellent,
                    Path_MemberLevelUp_SkillUp,
                    Path_MemberLevelUp_Success,
                ]);
            }

            public static class MemberParamUp
            {
                public const string Path_MemberParamUp = "Prefab/3D/MemberParamUp/MemberParamUp.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_MemberParamUp,
                ]);
            }

            public static class Movie
            {
                public const string Path_Movie_Screen = "Prefab/3D/Movie/Movie_Screen.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_Movie_Screen,
                ]);
            }

            public static class Mypage
            {
                public const string Path_Mypage_Bg = "Prefab/3D/Mypage/Mypage_Bg.prefab";
                public const string Path_Mypage_Bg_Simple = "Prefab/3D/Mypage/Mypage_Bg_Simple.prefab";
                public const string Path_Prep_Bg = "Prefab/3D/Mypage/Prep_Bg.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_Mypage_Bg,
                    Path_Mypage_Bg_Simple,
                    Path_Prep_Bg,
                ]);
            }

            public static class OptionParts
            {
                public const string Path_Tool_Megaphone = "Prefab/3D/OptionParts/Tool_Megaphone.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_Tool_Megaphone,
                ]);
            }

            public static class OutingMain
            {
                public const string Path_Stage = "Prefab/3D/OutingMain/Stage.prefab";
                public const string Path_Wagon = "Prefab/3D/OutingMain/Wagon.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_Stage,
                    Path_Wagon,
                ]);

                public static class Set
                {
                    public const string Path_Ferry = "Prefab/3D/OutingMain/Set/Ferry.prefab";
                    public const string Path_Market = "Prefab/3D/OutingMain/Set/Market.prefab";
                    public const string Path_Park = "Prefab/3D/OutingMain/Set/Park.prefab";
                    public const string Path_Steps = "Prefab/3D/OutingMain/Set/Steps.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_Ferry,
                        Path_Market,
                        Path_Park,
                        Path_Steps,
                    ]);
                }
            }

            public static class OutingSpotSel
            {
                public const string Path_OutingSpotSel_Map001 = "Prefab/3D/OutingSpotSel/OutingSpotSel_Map001.prefab";
                public const string Path_OutingSpotSel_Spot = "Prefab/3D/OutingSpotSel/OutingSpotSel_Spot.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_OutingSpotSel_Map001,
                    Path_OutingSpotSel_Spot,
                ]);
            }

            public static class ScoutMain
            {
                public static class All
                {
                    public const string Path_Scout_All = "Prefab/3D/ScoutMain/All/Scout_All.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_Scout_All,
                    ]);
                }

                public static class Cutin
                {
                    public const string Path_Scout_Cutin_N = "Prefab/3D/ScoutMain/Cutin/Scout_Cutin_N.prefab";
                    public const string Path_Scout_Cutin_R = "Prefab/3D/ScoutMain/Cutin/Scout_Cutin_R.prefab";
                    public const string Path_Scout_Cutin_SR = "Prefab/3D/ScoutMain/Cutin/Scout_Cutin_SR.prefab";
                    public const string Path_Scout_Cutin_SSR = "Prefab/3D/ScoutMain/Cutin/Scout_Cutin_SSR.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_Scout_Cutin_N,
                        Path_Scout_Cutin_R,
                        Path_Scout_Cutin_SR,
                        Path_Scout_Cutin_SSR,
                    ]);
                }

                public static class Hall
                {
                    public const string Path_Scout_Hall001 = "Prefab/3D/ScoutMain/Hall/Scout_Hall001.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_Scout_Hall001,
                    ]);
                }

                public static class Stage
                {
                    public const string Path_Eff_Glittergold = "Prefab/3D/ScoutMain/Stage/Eff_Glittergold.prefab";
                    public const string Path_Eff_Glittersilver = "Prefab/3D/ScoutMain/Stage/Eff_Glittersilver.prefab";
                    public const string Path_Eff_Tornado = "Prefab/3D/ScoutMain/Stage/Eff_Tornado.prefab";
                    public const string Path_Eff_Tornado_N = "Prefab/3D/ScoutMain/Stage/Eff_Tornado_N.prefab";
                    public const string Path_Eff_Tornado_R = "Prefab/3D/ScoutMain/Stage/Eff_Tornado_R.prefab";
                    public const string Path_Eff_Tornado_SR = "Prefab/3D/ScoutMain/Stage/Eff_Tornado_SR.prefab";
                    public const string Path_Eff_Tornado_SSR = "Prefab/3D/ScoutMain/Stage/Eff_Tornado_SSR.prefab";
                    public const string Path_Eff_TurtleGold = "Prefab/3D/ScoutMain/Stage/Eff_TurtleGold.prefab";
                    public const string Path_Eff_TurtleSilver = "Prefab/3D/ScoutMain/Stage/Eff_TurtleSilver.prefab";
                    public const string Path_Light_Spot01 = "Prefab/3D/ScoutMain/Stage/Light_Spot01.prefab";
                    public const string Path_Light_Spot02 = "Prefab/3D/ScoutMain/Stage/Light_Spot02.prefab";
                    public const string Path_Scout_Stage001 = "Prefab/3D/ScoutMain/Stage/Scout_Stage001.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_Eff_Glittergold,
                        Path_Eff_Glittersilver,
                        Path_Eff_Tornado,
                        Path_Eff_Tornado_N,
                        Path_Eff_Tornado_R,
                        Path_Eff_Tornado_SR,
                        Path_Eff_Tornado_SSR,
                        Path_Eff_TurtleGold,
                        Path_Eff_TurtleSilver,
                        Path_Light_Spot01,
                        Path_Light_Spot02,
                        Path_Scout_Stage001,
                    ]);
                }
            }

            public static class ShowMain
            {
                public static class All
                {
                    public const string Path_All = "Prefab/3D/ShowMain/All/All.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_All,
                    ]);
                }

                public static class EmoIcon
                {
                    public const string Path_EmoIcon01 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon01.prefab";
                    public const string Path_EmoIcon02 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon02.prefab";
                    public const string Path_EmoIcon03 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon03.prefab";
                    public const string Path_EmoIcon04 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon04.prefab";
                    public const string Path_EmoIcon05 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon05.prefab";
                    public const string Path_EmoIcon06 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon06.prefab";
                    public const string Path_EmoIcon07 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon07.prefab";
                    public const string Path_EmoIcon08 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon08.prefab";
                    public const string Path_EmoIcon09 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon09.prefab";
                    public const string Path_EmoIcon10 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon10.prefab";
                    public const string Path_EmoIcon11 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon11.prefab";
                    public const string Path_EmoIcon12 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon12.prefab";
                    public const string Path_EmoIcon13 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon13.prefab";
                    public const string Path_EmoIcon14 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon14.prefab";
                    public const string Path_EmoIcon15 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon15.prefab";
                    public const string Path_EmoIcon16 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon16.prefab";
                    public const string Path_EmoIcon17 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon17.prefab";
                    public const string Path_EmoIcon18 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon18.prefab";
                    public const string Path_EmoIcon19 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon19.prefab";
                    public const string Path_EmoIcon20 = "Prefab/3D/ShowMain/EmoIcon/EmoIcon20.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_EmoIcon01,
                        Path_EmoIcon02,
                        Path_EmoIcon03,
                        Path_EmoIcon04,
                        Path_EmoIcon05,
                        Path_EmoIcon06,
                        Path_EmoIcon07,
                        Path_EmoIcon08,
                        Path_EmoIcon09,
                        Path_EmoIcon10,
                        Path_EmoIcon11,
                        Path_EmoIcon12,
                        Path_EmoIcon13,
                        Path_EmoIcon14,
                        Path_EmoIcon15,
                        Path_EmoIcon16,
                        Path_EmoIcon17,
                        Path_EmoIcon18,
                        Path_EmoIcon19,
                        Path_EmoIcon20,
                    ]);
                }

                public static class Label
                {
                    public const string Path_Label_Board = "Prefab/3D/ShowMain/Label/Label_Board.prefab";
                    public const string Path_Label_Gold = "Prefab/3D/ShowMain/Label/Label_Gold.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_Label_Board,
                        Path_Label_Gold,
                    ]);
                }

                public static class Prop
                {
                    public const string Path_Bouquet = "Prefab/3D/ShowMain/Prop/Bouquet.prefab";
                    public const string Path_Ovation = "Prefab/3D/ShowMain/Prop/Ovation.prefab";
                    public const string Path_Snowfall = "Prefab/3D/ShowMain/Prop/Snowfall.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_Bouquet,
                        Path_Ovation,
                        Path_Snowfall,
                    ]);
                }

                public static class RenderTex
                {
                    public const string Path_ShowSpotLight = "Prefab/3D/ShowMain/RenderTex/ShowSpotLight.prefab";
                    public const string Path_UIRoot_RenderTex = "Prefab/3D/ShowMain/RenderTex/UIRoot_RenderTex.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_ShowSpotLight,
                        Path_UIRoot_RenderTex,
                    ]);
                }

                public static class SdChr
                {
                    public const string Path_SdChr00 = "Prefab/3D/ShowMain/SdChr/SdChr00.prefab";
                    public const string Path_SdChr01 = "Prefab/3D/ShowMain/SdChr/SdChr01.prefab";
                    public const string Path_SdChr02 = "Prefab/3D/ShowMain/SdChr/SdChr02.prefab";
                    public const string Path_SdChr03 = "Prefab/3D/ShowMain/SdChr/SdChr03.prefab";
                    public const string Path_SdChr04 = "Prefab/3D/ShowMain/SdChr/SdChr04.prefab";
                    public const string Path_SdChr05 = "Prefab/3D/ShowMain/SdChr/SdChr05.prefab";
                    public const string Path_SdChr06 = "Prefab/3D/ShowMain/SdChr/SdChr06.prefab";
                    public const string Path_SdChr07 = "Prefab/3D/ShowMain/SdChr/SdChr07.prefab";
                    public const string Path_SdChr08 = "Prefab/3D/ShowMain/SdChr/SdChr08.prefab";
                    public const string Path_SdChr09 = "Prefab/3D/ShowMain/SdChr/SdChr09.prefab";
                    public const string Path_SdChr10 = "Prefab/3D/ShowMain/SdChr/SdChr10.prefab";
                    public const string Path_SdChr_Dizoduzuz = "Prefab/3D/ShowMain/SdChr/SdChr_Dizoduzuz.prefab";
                    public const string Path_SdChr_Zorivar = "Prefab/3D/ShowMain/SdChr/SdChr_Zorivar.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_SdChr00,
                        Path_SdChr01,
                        Path_SdChr02,
                        Path_SdChr03,
                        Path_SdChr04,
                        Path_SdChr05,
                        Path_SdChr06,
                        Path_SdChr07,
                        Path_SdChr08,
                        Path_SdChr09,
                        Path_SdChr10,
                        Path_SdChr_Dizoduzuz,
                        Path_SdChr_Zorivar,
                    ]);
                }

                public static class Set
                {
                    public const string Path_Set_Admiral = "Prefab/3D/ShowMain/Set/Set_Admiral.prefab";
                    public const string Path_Set_Hours = "Prefab/3D/ShowMain/Set/Set_Hours.prefab";
                    public const string Path_Set_Lanterns = "Prefab/3D/ShowMain/Set/Set_Lanterns.prefab";
                    public const string Path_Set_Marguerite = "Prefab/3D/ShowMain/Set/Set_Marguerite.prefab";
                    public const string Path_Set_Umbrella = "Prefab/3D/ShowMain/Set/Set_Umbrella.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_Set_Admiral,
                        Path_Set_Hours,
                        Path_Set_Lanterns,
                        Path_Set_Marguerite,
                        Path_Set_Umbrella,
                    ]);
                }
            }

            public static class StoryMain
            {
                public const string Path_CornerFilter = "Prefab/3D/StoryMain/CornerFilter.prefab";
                public const string Path_SpeedLine = "Prefab/3D/StoryMain/SpeedLine.prefab";
                public const string Path_Story3DMain = "Prefab/3D/StoryMain/Story3DMain.prefab";
                public const string Path_Story_Bg01 = "Prefab/3D/StoryMain/Story_Bg01.prefab";
                public const string Path_Story_Bg02 = "Prefab/3D/StoryMain/Story_Bg02.prefab";
                public const string Path_Story_Chr = "Prefab/3D/StoryMain/Story_Chr.prefab";
                public const string Path_Story_Emo01 = "Prefab/3D/StoryMain/Story_Emo01.prefab";
                public const string Path_Story_Emo02 = "Prefab/3D/StoryMain/Story_Emo02.prefab";
                public const string Path_Story_Emo03 = "Prefab/3D/StoryMain/Story_Emo03.prefab";
                public const string Path_Story_Emo04 = "Prefab/3D/StoryMain/Story_Emo04.prefab";
                public const string Path_Story_Emo05 = "Prefab/3D/StoryMain/Story_Emo05.prefab";
                public const string Path_Story_Emo06 = "Prefab/3D/StoryMain/Story_Emo06.prefab";
                public const string Path_Story_Emo07 = "Prefab/3D/StoryMain/Story_Emo07.prefab";
                public const string Path_Story_Emo08 = "Prefab/3D/StoryMain/Story_Emo08.prefab";
                public const string Path_Story_Emo09 = "Prefab/3D/StoryMain/Story_Emo09.prefab";
                public const string Path_Story_Emo10 = "Prefab/3D/StoryMain/Story_Emo10.prefab";
                public const string Path_Story_Emo11 = "Prefab/3D/StoryMain/Story_Emo11.prefab";
                public const string Path_Story_Emo12 = "Prefab/3D/StoryMain/Story_Emo12.prefab";
                public const string Path_Story_Illust = "Prefab/3D/StoryMain/Story_Illust.prefab";
                public const string Path_Story_Obj01 = "Prefab/3D/StoryMain/Story_Obj01.prefab";
                public const string Path_Story_Obj02 = "Prefab/3D/StoryMain/Story_Obj02.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_CornerFilter,
                    Path_SpeedLine,
                    Path_Story3DMain,
                    Path_Story_Bg01,
                    Path_Story_Bg02,
                    Path_Story_Chr,
                    Path_Story_Emo01,
                    Path_Story_Emo02,
                    Path_Story_Emo03,
                    Path_Story_Emo04,
                    Path_Story_Emo05,
                    Path_Story_Emo06,
                    Path_Story_Emo07,
                    Path_Story_Emo08,
                    Path_Story_Emo09,
                    Path_Story_Emo10,
                    Path_Story_Emo11,
                    Path_Story_Emo12,
                    Path_Story_Illust,
                    Path_Story_Obj01,
                    Path_Story_Obj02,
                ]);
            }
        }

        public static class Effect
        {
            public static class ArbeitMain
            {
                public const string Path_Eff_Coin01 = "Prefab/Effect/ArbeitMain/Eff_Coin01.prefab";
                public const string Path_Eff_Tbox01 = "Prefab/Effect/ArbeitMain/Eff_Tbox01.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_Eff_Coin01,
                    Path_Eff_Tbox01,
                ]);
            }

            public static class Cmn
            {
                public const string Path_Eff_Flick = "Prefab/Effect/Cmn/Eff_Flick.prefab";
                public const string Path_Eff_Tap = "Prefab/Effect/Cmn/Eff_Tap.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_Eff_Flick,
                    Path_Eff_Tap,
                ]);
            }

            public static class LessonMain
            {
                public const string Path_Eff_Tension = "Prefab/Effect/LessonMain/Eff_Tension.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_Eff_Tension,
                ]);
            }

            public static class Mypage
            {
                public const string Path_Eff_Mypage_Bg01 = "Prefab/Effect/Mypage/Eff_Mypage_Bg01.prefab";
                public const string Path_Eff_Mypage_Bg02 = "Prefab/Effect/Mypage/Eff_Mypage_Bg02.prefab";
                public const string Path_Eff_Mypage_Bg03 = "Prefab/Effect/Mypage/Eff_Mypage_Bg03.prefab";
                public const string Path_Eff_Mypage_Bg04 = "Prefab/Effect/Mypage/Eff_Mypage_Bg04.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_Eff_Mypage_Bg01,
                    Path_Eff_Mypage_Bg02,
                    Path_Eff_Mypage_Bg03,
                    Path_Eff_Mypage_Bg04,
                ]);
            }

            public static class Story
            {
                public const string Path_confetti = "Prefab/Effect/Story/confetti.prefab";
                public const string Path_dust = "Prefab/Effect/Story/dust.prefab";
                public const string Path_flash = "Prefab/Effect/Story/flash.prefab";
                public const string Path_fog = "Prefab/Effect/Story/fog.prefab";
                public const string Path_lantern = "Prefab/Effect/Story/lantern.prefab";
                public const string Path_leaves = "Prefab/Effect/Story/leaves.prefab";
                public const string Path_petals = "Prefab/Effect/Story/petals.prefab";
                public const string Path_rain = "Prefab/Effect/Story/rain.prefab";
                public const string Path_snow = "Prefab/Effect/Story/snow.prefab";
                public const string Path_sparkles = "Prefab/Effect/Story/sparkles.prefab";
                public const string Path_spotlight = "Prefab/Effect/Story/spotlight.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_confetti,
                    Path_dust,
                    Path_flash,
                    Path_fog,
                    Path_lantern,
                    Path_leaves,
                    Path_petals,
                    Path_rain,
                    Path_snow,
                    Path_sparkles,
                    Path_spotlight,
                ]);
            }
        }

        public static class Gallery
        {
            public const string Path_Controls = "Prefab/Gallery/Controls.prefab";
            public const string Path_Explanation = "Prefab/Gallery/Explanation.prefab";
            public const string Path_MypageHeader = "Prefab/Gallery/MypageHeader.prefab";
            public const string Path_Result = "Prefab/Gallery/Result.prefab";
            public const string Path_Staging_Spots = "Prefab/Gallery/Staging_Spots.prefab";
            public const string Path_Staging_Stage = "Prefab/Gallery/Staging_Stage.prefab";
            public const string Path_Staging_Ui = "Prefab/Gallery/Staging_Ui.prefab";
            public const string Path_Units = "Prefab/Gallery/Units.prefab";

            public static readonly ReadOnlyCollection<string> Paths = new(
            [
                Path_Controls,
                Path_Explanation,
                Path_MypageHeader,
                Path_Result,
                Path_Staging_Spots,
                Path_Staging_Stage,
                Path_Staging_Ui,
                Path_Units,
            ]);
        }

        public static class UI
        {
            public static class Acting
            {
                public const string Path_Acting = "Prefab/UI/Acting/Acting.prefab";
                public const string Path_Acting_ActSel_Item = "Prefab/UI/Acting/Acting_ActSel_Item.prefab";
                public const string Path_Acting_ActSel_Item2 = "Prefab/UI/Acting/Acting_ActSel_Item2.prefab";
                public const string Path_Acting_ModeSel_Item = "Prefab/UI/Acting/Acting_ModeSel_Item.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_Acting,
                    Path_Acting_ActSel_Item,
                    Path_Acting_ActSel_Item2,
                    Path_Acting_ModeSel_Item,
                ]);
            }

            public static class AnnivMain
            {
                public const string Path_AnnivMain = "Prefab/UI/AnnivMain/AnnivMain.prefab";
                public const string Path_AnnivMain_TapArea = "Prefab/UI/AnnivMain/AnnivMain_TapArea.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_AnnivMain,
                    Path_AnnivMain_TapArea,
                ]);
            }

            public static class ArbeitMain
            {
                public const string Path_ArbeitMain = "Prefab/UI/ArbeitMain/ArbeitMain.prefab";
                public const string Path_ArbeitMain_Finish = "Prefab/UI/ArbeitMain/ArbeitMain_Finish.prefab";
                public const string Path_ArbeitMain_Result = "Prefab/UI/ArbeitMain/ArbeitMain_Result.prefab";
                public const string Path_ArbeitMain_Start = "Prefab/UI/ArbeitMain/ArbeitMain_Start.prefab";
                public const string Path_ArbeitMain_Target = "Prefab/UI/ArbeitMain/ArbeitMain_Target.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_ArbeitMain,
                    Path_ArbeitMain_Finish,
                    Path_ArbeitMain_Result,
                    Path_ArbeitMain_Start,
                    Path_ArbeitMain_Target,
                ]);
            }

            public static class ArbeitUnitSel
            {
                public const string Path_ArbeitUnitSel = "Prefab/UI/ArbeitUnitSel/ArbeitUnitSel.prefab";
                public const string Path_ArbeitUnitSel_SpotList_Item = "Prefab/UI/ArbeitUnitSel/ArbeitUnitSel_SpotList_Item.prefab";
                public const string Path_DialogContW_FilterBtn_ChrName = "Prefab/UI/ArbeitUnitSel/DialogContW_FilterBtn_ChrName.prefab";
                public const string Path_DialogContW_TalkComp_Item = "Prefab/UI/ArbeitUnitSel/DialogContW_TalkComp_Item.prefab";
                public const string Path_DialogContW_TalkComp_Scroll = "Prefab/UI/ArbeitUnitSel/DialogContW_TalkComp_Scroll.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_ArbeitUnitSel,
                    Path_ArbeitUnitSel_SpotList_Item,
                    Path_DialogContW_FilterBtn_ChrName,
                    Path_DialogContW_TalkComp_Item,
                    Path_DialogContW_TalkComp_Scroll,
                ]);
            }

            public static class CardIcon
            {
                public const string Path_CardIcon = "Prefab/UI/CardIcon/CardIcon.prefab";
                public const string Path_UnitCard = "Prefab/UI/CardIcon/UnitCard.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_CardIcon,
                    Path_UnitCard,
                ]);
            }

            public static class Challenge
            {
                public const string Path_Challenge = "Prefab/UI/Challenge/Challenge.prefab";
                public const string Path_Challenge_Item = "Prefab/UI/Challenge/Challenge_Item.prefab";
                public const string Path_Challenge_Item_Applovin = "Prefab/UI/Challenge/Challenge_Item_Applovin.prefab";
                public const string Path_Challenge_Rookie = "Prefab/UI/Challenge/Challenge_Rookie.prefab";
                public const string Path_Challenge_Rookie_SubPanel = "Prefab/UI/Challenge/Challenge_Rookie_SubPanel.prefab";
                public const string Path_DialogContM_ChallengeInfo = "Prefab/UI/Challenge/DialogContM_ChallengeInfo.prefab";
                public const string Path_DialogContM_ReceiveReward = "Prefab/UI/Challenge/DialogContM_ReceiveReward.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_Challenge,
                    Path_Challenge_Item,
                    Path_Challenge_Item_Applovin,
                    Path_Challenge_Rookie,
                    Path_Challenge_Rookie_SubPanel,
                    Path_DialogContM_ChallengeInfo,
                    Path_DialogContM_ReceiveReward,
                ]);
            }

            public static class Dialog
            {
                public const string Path_Belt = "Prefab/UI/Dialog/Belt.prefab";
                public const string Path_Blog = "Prefab/UI/Dialog/Blog.prefab";
                public const string Path_Blog_Item_Img = "Prefab/UI/Dialog/Blog_Item_Img.prefab";
                public const string Path_Blog_Item_Text = "Prefab/UI/Dialog/Blog_Item_Text.prefab";
                public const string Path_Blog_Item_Title = "Prefab/UI/Dialog/Blog_Item_Title.prefab";
                public const string Path_Blog_Zoom = "Prefab/UI/Dialog/Blog_Zoom.prefab";
                public const string Path_Collider = "Prefab/UI/Dialog/Collider.prefab";
                public const string Path_Connecting = "Prefab/UI/Dialog/Connecting.prefab";
                public const string Path_DialogBase_L = "Prefab/UI/Dialog/DialogBase_L.prefab";
                public const string Path_DialogBase_LL = "Prefab/UI/Dialog/DialogBase_LL.prefab";
                public const string Path_DialogBase_M = "Prefab/UI/Dialog/DialogBase_M.prefab";
                public const string Path_DialogBase_S = "Prefab/UI/Dialog/DialogBase_S.prefab";
                public const string Path_DialogBase_S_Error = "Prefab/UI/Dialog/DialogBase_S_Error.prefab";
                public const string Path_DialogBase_W = "Prefab/UI/Dialog/DialogBase_W.prefab";
                public const string Path_DialogBtnL_Mi = "Prefab/UI/Dialog/DialogBtnL_Mi.prefab";
                public const string Path_DialogBtnL_Mi_Mi = "Prefab/UI/Dialog/DialogBtnL_Mi_Mi.prefab";
                public const string Path_DialogBtnL_Mi_Ne = "Prefab/UI/Dialog/DialogBtnL_Mi_Ne.prefab";
                public const string Path_DialogBtnL_Mi_Po = "Prefab/UI/Dialog/DialogBtnL_Mi_Po.prefab";
                public const string Path_DialogBtnL_Ne_Po = "Prefab/UI/Dialog/DialogBtnL_Ne_Po.prefab";
                public const string Path_DialogBtnL_Po = "Prefab/UI/Dialog/DialogBtnL_Po.prefab";
                public const string Path_DialogBtnS_Mi = "Prefab/UI/Dialog/DialogBtnS_Mi.prefab";
                public const string Path_DialogBtnS_Mi_Mi = "Prefab/UI/Dialog/DialogBtnS_Mi_Mi.prefab";
                public const string Path_DialogBtnS_Mi_Mi_Mi = "Prefab/UI/Dialog/DialogBtnS_Mi_Mi_Mi.prefab";
                public const string Path_DialogBtnS_Mi_Mi_Po = "Prefab/UI/Dialog/DialogBtnS_Mi_Mi_Po.prefab";
                public const string Path_DialogBtnS_Mi_Ne = "Prefab/UI/Dialog/DialogBtnS_Mi_Ne.prefab";
                public const string Path_DialogBtnS_Mi_Ne_Po = "Prefab/UI/Dialog/DialogBtnS_Mi_Ne_Po.prefab";
                public const string Path_DialogBtnS_Mi_Po = "Prefab/UI/Dialog/DialogBtnS_Mi_Po.prefab";
                public const string Path_DialogBtnS_Mi_Po_Po = "Prefab/UI/Dialog/DialogBtnS_Mi_Po_Po.prefab";
                public const string Path_DialogBtnS_Ne_Po = "Prefab/UI/Dialog/DialogBtnS_Ne_Po.prefab";
                public const string Path_DialogBtnS_Po = "Prefab/UI/Dialog/DialogBtnS_Po.prefab";
                public const string Path_DialogContL_BuyJewel_Item = "Prefab/UI/Dialog/DialogContL_BuyJewel_Item.prefab";
                public const string Path_DialogContL_BuyJewel_Scroll = "Prefab/UI/Dialog/DialogContL_BuyJewel_Scroll.prefab";
                public const string Path_DialogContL_SellSetInfo = "Prefab/UI/Dialog/DialogContL_SellSetInfo.prefab";
                public const string Path_DialogContL_BuyJewel_Scroll_Pe = "Prefab/UI/Dialog/DialogContL_BuyJewel_Scroll_Pe.prefab";
                public const string Path_DialogContL_BuyJewel_Item_Pe = "Prefab/UI/Dialog/DialogContL_BuyJewel_Item_Pe.prefab";
                public const string Path_DialogContL_BuyJewel_Scroll_SetInfo = "Prefab/UI/Dialog/DialogContL_BuyJewel_Scroll_SetInfo.prefab";
                public const string Path_DialogContL_Scroll_RecoverLp = "Prefab/UI/Dialog/DialogContL_Scroll_RecoverLp.prefab";
                public const string Path_DialogContL_GetFreeJewel = "Prefab/UI/Dialog/DialogContL_GetFreeJewel.prefab";
                public const string Path_DialogContS_JewelResult_SellSet = "Prefab/UI/Dialog/DialogContS_JewelResult_SellSet.prefab";
                public const string Path_DialogContL_Filter_Item01 = "Prefab/UI/Dialog/DialogContL_Filter_Item01.prefab";
                public const string Path_DialogContL_Filter_Item02 = "Prefab/UI/Dialog/DialogContL_Filter_Item02.prefab";
                public const string Path_DialogContL_Filter_Scroll = "Prefab/UI/Dialog/DialogContL_Filter_Scroll.prefab";
                public const string Path_DialogContL_InputBirthday = "Prefab/UI/Dialog/DialogContL_InputBirthday.prefab";
                public const string Path_DialogContL_InputBirthday_Item = "Prefab/UI/Dialog/DialogContL_InputBirthday_Item.prefab";
                public const string Path_DialogContL_Item_RecoverLp = "Prefab/UI/Dialog/DialogContL_Item_RecoverLp.prefab";
                public const string Path_DialogContL_LinkSkill_Item = "Prefab/UI/Dialog/DialogContL_LinkSkill_Item.prefab";
                public const string Path_DialogContL_RewardStatus = "Prefab/UI/Dialog/DialogContL_RewardStatus.prefab";
                public const string Path_DialogContL_Scroll_RecoverSp = "Prefab/UI/Dialog/DialogContL_Scroll_RecoverSp.prefab";
                public const string Path_DialogContL_Scroll_V = "Prefab/UI/Dialog/DialogContL_Scroll_V.prefab";
                public const string Path_DialogContL_SortBtn8_FilterBtn8 = "Prefab/UI/Dialog/DialogContL_SortBtn8_FilterBtn8.prefab";
                public const string Path_DialogContL_Text = "Prefab/UI/Dialog/DialogContL_Text.prefab";
                public const string Path_DialogContL_Text_2Block = "Prefab/UI/Dialog/DialogContL_Text_2Block.prefab";
                public const string Path_DialogContL_WebView = "Prefab/UI/Dialog/DialogContL_WebView.prefab";
                public const string Path_DialogContM_ConfirmExchange = "Prefab/UI/Dialog/DialogContM_ConfirmExchange.prefab";
                public const string Path_DialogContM_ConfirmItem = "Prefab/UI/Dialog/DialogContM_ConfirmItem.prefab";
                public const string Path_DialogContM_ConfirmJewel = "Prefab/UI/Dialog/DialogContM_ConfirmJewel.prefab";
                public const string Path_DialogContM_FilterBtn6 = "Prefab/UI/Dialog/DialogContM_FilterBtn6.prefab";
                public const string Path_DialogContM_InputCount = "Prefab/UI/Dialog/DialogContM_InputCount.prefab";
                public const string Path_DialogContM_ItemInfo = "Prefab/UI/Dialog/DialogContM_ItemInfo.prefab";
                public const string Path_DialogContM_LpResult = "Prefab/UI/Dialog/DialogContM_LpResult.prefab";
                public const string Path_DialogContM_RankResult = "Prefab/UI/Dialog/DialogContM_RankResult.prefab";
                public const string Path_DialogContM_ReceiveReward_Item = "Prefab/UI/Dialog/DialogContM_ReceiveReward_Item.prefab";
                public const string Path_DialogContM_ReceiveReward_Scroll = "Prefab/UI/Dialog/DialogContM_ReceiveReward_Scroll.prefab";
                public const string Path_DialogContM_Reward_Msg = "Prefab/UI/Dialog/DialogContM_Reward_Msg.prefab";
                public const string Path_DialogContM_Text = "Prefab/UI/Dialog/DialogContM_Text.prefab";
                public const string Path_DialogContM_Text_2Block = "Prefab/UI/Dialog/DialogContM_Text_2Block.prefab";
                public const string Path_DialogContM_VoiceSet_Item = "Prefab/UI/Dialog/DialogContM_VoiceSet_Item.prefab";
                public const string Path_DialogContM_VoiceSet_Scroll = "Prefab/UI/Dialog/DialogContM_VoiceSet_Scroll.prefab";
                public const string Path_DialogContS_FilterBtn3 = "Prefab/UI/Dialog/DialogContS_FilterBtn3.prefab";
                public const string Path_DialogContS_JewelResult = "Prefab/UI/Dialog/DialogContS_JewelResult.prefab";
                public const string Path_DialogContS_Reward = "Prefab/UI/Dialog/DialogContS_Reward.prefab";
                public const string Path_DialogContS_Text = "Prefab/UI/Dialog/DialogContS_Text.prefab";
                public const string Path_DialogContS_ApvPop = "Prefab/UI/Dialog/DialogContS_ApplovinPop.prefab";
                public const string Path_DialogContS_Text_2Block = "Prefab/UI/Dialog/DialogContS_Text_2Block.prefab";
                public const string Path_DialogContW_CardInfo = "Prefab/UI/Dialog/DialogContW_CardInfo.prefab";
                public const string Path_DialogContW_CommonSortFilter = "Prefab/UI/Dialog/DialogContW_CommonSortFilter.prefab";
                public const string Path_DialogContW_Filter_Item01 = "Prefab/UI/Dialog/DialogContW_Filter_Item01.prefab";
                public const string Path_DialogContW_Filter_Item01_6 = "Prefab/UI/Dialog/DialogContW_Filter_Item01_6.prefab";
                public const string Path_DialogContW_Filter_Item02 = "Prefab/UI/Dialog/DialogContW_Filter_Item02.prefab";
                public const string Path_DialogContW_Filter_Scroll = "Prefab/UI/Dialog/DialogContW_Filter_Scroll.prefab";
                public const string Path_DialogContW_Item_GuestSel = "Prefab/UI/Dialog/DialogContW_Item_GuestSel.prefab";
                public const string Path_DialogContW_Notice = "Prefab/UI/Dialog/DialogContW_Notice.prefab";
                public const string Path_DialogContW_Scroll_Icon = "Prefab/UI/Dialog/DialogContW_Scroll_Icon.prefab";
                public const string Path_DialogContW_Scroll_Icon_Info = "Prefab/UI/Dialog/DialogContW_Scroll_Icon_Info.prefab";
                public const string Path_DialogContW_Scroll_V = "Prefab/UI/Dialog/DialogContW_Scroll_V.prefab";
                public const string Path_DialogContW_SortBtn10_FilterBtn10 = "Prefab/UI/Dialog/DialogContW_SortBtn10_FilterBtn10.prefab";
                public const string Path_DialogContW_Tab_Tos = "Prefab/UI/Dialog/DialogContW_Tab_Tos.prefab";
                public const string Path_DialogContW_WebView = "Prefab/UI/Dialog/DialogContW_WebView.prefab";
                public const string Path_DialogTitle = "Prefab/UI/Dialog/DialogTitle.prefab";
                public const string Path_DialogTitle_Icon = "Prefab/UI/Dialog/DialogTitle_Icon.prefab";
                public const string Path_Download_Middle = "Prefab/UI/Dialog/Download_Middle.prefab";
                public const string Path_Fade = "Prefab/UI/Dialog/Fade.prefab";
                public const string Path_Filter = "Prefab/UI/Dialog/Filter.prefab";
                public const string Path_InputPlate_10 = "Prefab/UI/Dialog/InputPlate_10.prefab";
                public const string Path_InputPlate_60 = "Prefab/UI/Dialog/InputPlate_60.prefab";
                public const string Path_Loading = "Prefab/UI/Dialog/Loading.prefab";
                public const string Path_Mask_OutSide = "Prefab/UI/Dialog/Mask_OutSide.prefab";
                public const string Path_Next = "Prefab/UI/Dialog/Next.prefab";
                public const string Path_Result_Petit = "Prefab/UI/Dialog/Result_Petit.prefab";
                public const string Path_TouchScreen = "Prefab/UI/Dialog/TouchScreen.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_Belt,
                    Path_Blog,
                    Path_Blog_Item_Img,
                    Path_Blog_Item_Text,
                    Path_Blog_Item_Title,
                    Path_Blog_Zoom,
                    Path_Collider,
                    Path_Connecting,
                    Path_DialogBase_L,
                    Path_DialogBase_LL,
                    Path_DialogBase_M,
                    Path_DialogBase_S,
                    Path_DialogBase_S_Error,
                    Path_DialogBase_W,
                    Path_DialogBtnL_Mi,
                    Path_DialogBtnL_Mi_Mi,
                    Path_DialogBtnL_Mi_Ne,
                    Path_DialogBtnL_Mi_Po,
                    Path_DialogBtnL_Ne_Po,
                    Path_DialogBtnL_Po,
                    Path_DialogBtnS_Mi,
                    Path_DialogBtnS_Mi_Mi,
                    Path_DialogBtnS_Mi_Mi_Mi,
                    Path_DialogBtnS_Mi_Mi_Po,
                    Path_DialogBtnS_Mi_Ne,
                    Path_DialogBtnS_Mi_Ne_Po,
                    Path_DialogBtnS_Mi_Po,
                    Path_DialogBtnS_Mi_Po_Po,
                    Path_DialogBtnS_Ne_Po,
                    Path_DialogBtnS_Po,
                    Path_DialogContL_BuyJewel_Item,
                    Path_DialogContL_BuyJewel_Scroll,
                    Path_DialogContL_SellSetInfo,
                    Path_DialogContL_BuyJewel_Scroll_Pe,
                    Path_DialogContL_BuyJewel_Item_Pe,
                    Path_DialogContL_BuyJewel_Scroll_SetInfo,
                    Path_DialogContL_Scroll_RecoverLp,
                    Path_DialogContL_GetFreeJewel,
                    Path_DialogContS_JewelResult_SellSet,
                    Path_DialogContL_Filter_Item01,
                    Path_DialogContL_Filter_Item02,
                    Path_DialogContL_Filter_Scroll,
                    Path_DialogContL_InputBirthday,
                    Path_DialogContL_InputBirthday_Item,
                    Path_DialogContL_Item_RecoverLp,
                    Path_DialogContL_LinkSkill_Item,
                    Path_DialogContL_RewardStatus,
                    Path_DialogContL_Scroll_RecoverSp,
                    Path_DialogContL_Scroll_V,
                    Path_DialogContL_SortBtn8_FilterBtn8,
                    Path_DialogContL_Text,
                    Path_DialogContL_Text_2Block,
                    Path_DialogContL_WebView,
                    Path_DialogContM_ConfirmExchange,
                    Path_DialogContM_ConfirmItem,
                    Path_DialogContM_ConfirmJewel,
                    Path_DialogContM_FilterBtn6,
                    Path_DialogContM_InputCount,
                    Path_DialogContM_ItemInfo,
                    Path_DialogContM_LpResult,
                    Path_DialogContM_RankResult,
                    Path_DialogContM_ReceiveReward_Item,
                    Path_DialogContM_ReceiveReward_Scroll,
                    Path_DialogContM_Reward_Msg,
                    Path_DialogContM_Text,
                    Path_DialogContM_Text_2Block,
                    Path_DialogContM_VoiceSet_Item,
                    Path_DialogContM_VoiceSet_Scroll,
                    Path_DialogContS_FilterBtn3,
                    Path_DialogContS_JewelResult,
                    Path_DialogContS_Reward,
                    Path_DialogContS_Text,
                    Path_DialogContS_ApvPop,
                    Path_DialogContS_Text_2Block,
                    Path_DialogContW_CardInfo,
                    Path_DialogContW_CommonSortFilter,
                    Path_DialogContW_Filter_Item01,
                    Path_DialogContW_Filter_Item01_6,
                    Path_DialogContW_Filter_Item02,
                    Path_DialogContW_Filter_Scroll,
                    Path_DialogContW_Item_GuestSel,
                    Path_DialogContW_Notice,
                    Path_DialogContW_Scroll_Icon,
                    Path_DialogContW_Scroll_Icon_Info,
                    Path_DialogContW_Scroll_V,
                    Path_DialogContW_SortBtn10_FilterBtn10,
                    Path_DialogContW_Tab_Tos,
                    Path_DialogContW_WebView,
                    Path_DialogTitle,
                    Path_DialogTitle_Icon,
                    Path_Download_Middle,
                    Path_Fade,
                    Path_Filter,
                    Path_InputPlate_10,
                    Path_InputPlate_60,
                    Path_Loading,
                    Path_Mask_OutSide,
                    Path_Next,
                    Path_Result_Petit,
                    Path_TouchScreen,
                ]);
            }

            public static class DigestMain
            {
                public const string Path_DigestMain = "Prefab/UI/DigestMain/DigestMain.prefab";
                public const string Path_DigestMain_CampResult = "Prefab/UI/DigestMain/DigestMain_CampResult.prefab";
                public const string Path_DigestMain_EvCutin = "Prefab/UI/DigestMain/DigestMain_EvCutin.prefab";
                public const string Path_DigestMain_Result = "Prefab/UI/DigestMain/DigestMain_Result.prefab";
                public const string Path_DigestMain_Result2 = "Prefab/UI/DigestMain/DigestMain_Result2.prefab";
                public const string Path_Digest_B_Chr01_Name = "Prefab/UI/DigestMain/Digest_B_Chr01_Name.prefab";
                public const string Path_Digest_B_Chr03_Name = "Prefab/UI/DigestMain/Digest_B_Chr03_Name.prefab";
                public const string Path_Digest_B_Chr04_Name = "Prefab/UI/DigestMain/Digest_B_Chr04_Name.prefab";
                public const string Path_Digest_B_Chr06_Name = "Prefab/UI/DigestMain/Digest_B_Chr06_Name.prefab";
                public const string Path_Digest_B_Chr_04 = "Prefab/UI/DigestMain/Digest_B_Chr_04.prefab";
                public const string Path_Digest_B_Friend = "Prefab/UI/DigestMain/Digest_B_Friend.prefab";
                public const string Path_Digest_B_Icon01 = "Prefab/UI/DigestMain/Digest_B_Icon01.prefab";
                public const string Path_Digest_B_Info = "Prefab/UI/DigestMain/Digest_B_Info.prefab";
                public const string Path_Digest_BottomMask = "Prefab/UI/DigestMain/Digest_BottomMask.prefab";
                public const string Path_Digest_C_AllChr = "Prefab/UI/DigestMain/Digest_C_AllChr.prefab";
                public const string Path_Digest_C_Chr01_Panel = "Prefab/UI/DigestMain/Digest_C_Chr01_Panel.prefab";
                public const string Path_Digest_C_Chr02_Name = "Prefab/UI/DigestMain/Digest_C_Chr02_Name.prefab";
                public const string Path_Digest_C_Chr05_Name = "Prefab/UI/DigestMain/Digest_C_Chr05_Name.prefab";
                public const string Path_Digest_C_Chr_01 = "Prefab/UI/DigestMain/Digest_C_Chr_01.prefab";
                public const string Path_Digest_C_Chr_02 = "Prefab/UI/DigestMain/Digest_C_Chr_02.prefab";
                public const string Path_Digest_C_Chr_03 = "Prefab/UI/DigestMain/Digest_C_Chr_03.prefab";
                public const string Path_Digest_C_Chr_05 = "Prefab/UI/DigestMain/Digest_C_Chr_05.prefab";
                public const string Path_Digest_C_Chr_06 = "Prefab/UI/DigestMain/Digest_C_Chr_06.prefab";
                public const string Path_Digest_C_LinkSkillTitle_Title = "Prefab/UI/DigestMain/Digest_C_LinkSkillTitle_Title.prefab";
                public const string Path_Digest_C_LinkSkill_Panel = "Prefab/UI/DigestMain/Digest_C_LinkSkill_Panel.prefab";
                public const string Path_Digest_C_Starring = "Prefab/UI/DigestMain/Digest_C_Starring.prefab";
                public const string Path_Digest_C_Supporter = "Prefab/UI/DigestMain/Digest_C_Supporter.prefab";
                public const string Path_Digest_C_SupporterName = "Prefab/UI/DigestMain/Digest_C_SupporterName.prefab";
                public const string Path_Digest_GetScore = "Prefab/UI/DigestMain/Digest_GetScore.prefab";
                public const string Path_Digest_Result = "Prefab/UI/DigestMain/Digest_Result.prefab";
                public const string Path_Digest_Result_Clear = "Prefab/UI/DigestMain/Digest_Result_Clear.prefab";
                public const string Path_Digest_Result_Failure = "Prefab/UI/DigestMain/Digest_Result_Failure.prefab";
                public const string Path_Digest_T_CatchCopy = "Prefab/UI/DigestMain/Digest_T_CatchCopy.prefab";
                public const string Path_Digest_T_Chr01_Cast = "Prefab/UI/DigestMain/Digest_T_Chr01_Cast.prefab";
                public const string Path_Digest_T_Chr01_Serif = "Prefab/UI/DigestMain/Digest_T_Chr01_Serif.prefab";
                public const string Path_Digest_TopMask = "Prefab/UI/DigestMain/Digest_TopMask.prefab";
                public const string Path_Digest_Treasure = "Prefab/UI/DigestMain/Digest_Treasure.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_DigestMain,
                    Path_DigestMain_CampResult,
                    Path_DigestMain_EvCutin,
                    Path_DigestMain_Result,
                    Path_DigestMain_Result2,
                    Path_Digest_B_Chr01_Name,
                    Path_Digest_B_Chr03_Name,
                    Path_Digest_B_Chr04_Name,
                    Path_Digest_B_Chr06_Name,
                    Path_Digest_B_Chr_04,
                    Path_Digest_B_Friend,
                    Path_Digest_B_Icon01,
                    Path_Digest_B_Info,
                    Path_Digest_BottomMask,
                    Path_Digest_C_AllChr,
                    Path_Digest_C_Chr01_Panel,
                    Path_Digest_C_Chr02_Name,
                    Path_Digest_C_Chr05_Name,
                    Path_Digest_C_Chr_01,
                    Path_Digest_C_Chr_02,
                    Path_Digest_C_Chr_03,
                    Path_Digest_C_Chr_05,
                    Path_Digest_C_Chr_06,
                    Path_Digest_C_LinkSkillTitle_Title,
                    Path_Digest_C_LinkSkill_Panel,
                    Path_Digest_C_Starring,
                    Path_Digest_C_Supporter,
                    Path_Digest_C_SupporterName,
                    Path_Digest_GetScore,
                    Path_Digest_Result,
                    Path_Digest_Result_Clear,
                    Path_Digest_Result_Failure,
                    Path_Digest_T_CatchCopy,
                    Path_Digest_T_Chr01_Cast,
                    Path_Digest_T_Chr01_Serif,
                    Path_Digest_TopMask,
                    Path_Digest_Treasure,
                ]);
            }

            public static class DigestUnitSel
            {
                public const string Path_DialogContL_SupportMember = "Prefab/UI/DigestUnitSel/DialogContL_SupportMember.prefab";
                public const string Path_DialogContW_Scroll_GuestSel = "Prefab/UI/DigestUnitSel/DialogContW_Scroll_GuestSel.prefab";
                public const string Path_DigestUnitSel = "Prefab/UI/DigestUnitSel/DigestUnitSel.prefab";
                public const string Path_DigestUnitSel_Unit_Item = "Prefab/UI/DigestUnitSel/DigestUnitSel_Unit_Item.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_DialogContL_SupportMember,
                    Path_DialogContW_Scroll_GuestSel,
                    Path_DigestUnitSel,
                    Path_DigestUnitSel_Unit_Item,
                ]);
            }

            public static class Download
            {
                public const string Path_Curtain = "Prefab/UI/Download/Curtain.prefab";
                public const string Path_Download = "Prefab/UI/Download/Download.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_Curtain,
                    Path_Download,
                ]);
            }

            public static class EtudeMain
            {
                public const string Path_EtudeMain = "Prefab/UI/EtudeMain/EtudeMain.prefab";
                public const string Path_EtudeMain_AdlibSkill_Guest = "Prefab/UI/EtudeMain/EtudeMain_AdlibSkill_Guest.prefab";
                public const string Path_EtudeMain_AdlibSkill_Lead = "Prefab/UI/EtudeMain/EtudeMain_AdlibSkill_Lead.prefab";
                public const string Path_EtudeMain_AdlibSkill_Set = "Prefab/UI/EtudeMain/EtudeMain_AdlibSkill_Set.prefab";
                public const string Path_EtudeMain_Bonus02 = "Prefab/UI/EtudeMain/EtudeMain_Bonus02.prefab";
                public const string Path_EtudeMain_Bonus03 = "Prefab/UI/EtudeMain/EtudeMain_Bonus03.prefab";
                public const string Path_EtudeMain_Bonus05 = "Prefab/UI/EtudeMain/EtudeMain_Bonus05.prefab";
                public const string Path_EtudeMain_Bonus06 = "Prefab/UI/EtudeMain/EtudeMain_Bonus06.prefab";
                public const string Path_EtudeMain_Bonus07 = "Prefab/UI/EtudeMain/EtudeMain_Bonus07.prefab";
                public const string Path_EtudeMain_BonusMax = "Prefab/UI/EtudeMain/EtudeMain_BonusMax.prefab";
                public const string Path_EtudeMain_Chance = "Prefab/UI/EtudeMain/EtudeMain_Chance.prefab";
                public const string Path_EtudeMain_ChanceCutin = "Prefab/UI/EtudeMain/EtudeMain_ChanceCutin.prefab";
                public const string Path_EtudeMain_Chance_Result = "Prefab/UI/EtudeMain/EtudeMain_Chance_Result.prefab";
                public const string Path_EtudeMain_Chance_Reward = "Prefab/UI/EtudeMain/EtudeMain_Chance_Reward.prefab";
                public const string Path_EtudeMain_LinkSkill = "Prefab/UI/EtudeMain/EtudeMain_LinkSkill.prefab";
                public const string Path_EtudeMain_LinkSkill_Title = "Prefab/UI/EtudeMain/EtudeMain_LinkSkill_Title.prefab";
                public const string Path_EtudeMain_Lose = "Prefab/UI/EtudeMain/EtudeMain_Lose.prefab";
                public const string Path_EtudeMain_Mob = "Prefab/UI/EtudeMain/EtudeMain_Mob.prefab";
                public const string Path_EtudeMain_Result = "Prefab/UI/EtudeMain/EtudeMain_Result.prefab";
                public const string Path_EtudeMain_Start = "Prefab/UI/EtudeMain/EtudeMain_Start.prefab";
                public const string Path_EtudeMain_TapArea = "Prefab/UI/EtudeMain/EtudeMain_TapArea.prefab";
                public const string Path_EtudeMain_Turn = "Prefab/UI/EtudeMain/EtudeMain_Turn.prefab";
                public const string Path_EtudeMain_Win = "Prefab/UI/EtudeMain/EtudeMain_Win.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_EtudeMain,
                    Path_EtudeMain_AdlibSkill_Guest,
                    Path_EtudeMain_AdlibSkill_Lead,
                    Path_EtudeMain_AdlibSkill_Set,
                    Path_EtudeMain_Bonus02,
                    Path_EtudeMain_Bonus03,
                    Path_EtudeMain_Bonus05,
                    Path_EtudeMain_Bonus06,
                    Path_EtudeMain_Bonus07,
                    Path_EtudeMain_BonusMax,
                    Path_EtudeMain_Chance,
                    Path_EtudeMain_ChanceCutin,
                    Path_EtudeMain_Chance_Result,
                    Path_EtudeMain_Chance_Reward,
                    Path_EtudeMain_LinkSkill,
                    Path_EtudeMain_LinkSkill_Title,
                    Path_EtudeMain_Lose,
                    Path_EtudeMain_Mob,
                    Path_EtudeMain_Result,
                    Path_EtudeMain_Start,
                    Path_EtudeMain_TapArea,
                    Path_EtudeMain_Turn,
                    Path_EtudeMain_Win,
                ]);
            }

            public static class Event
            {
                public const string Path_DialogContLL_Reward_Scroll_Pack = "Prefab/UI/Event/DialogContLL_Reward_Scroll_Pack.prefab";
                public const string Path_DialogContL_DigestLvConfirm = "Prefab/UI/Event/DialogContL_DigestLvConfirm.prefab";
                public const string Path_DialogContL_InputPt = "Prefab/UI/Event/DialogContL_InputPt.prefab";
                public const string Path_DialogContL_Reward_Item_Point = "Prefab/UI/Event/DialogContL_Reward_Item_Point.prefab";
                public const string Path_DialogContL_Reward_Item_Ranking02 = "Prefab/UI/Event/DialogContL_Reward_Item_Ranking02.prefab";
                public const string Path_DialogContL_Reward_Item_Ranking04 = "Prefab/UI/Event/DialogContL_Reward_Item_Ranking04.prefab";
                public const string Path_DialogContL_Reward_Item_Ranking06 = "Prefab/UI/Event/DialogContL_Reward_Item_Ranking06.prefab";
                public const string Path_DialogContL_Reward_Item_Ranking08 = "Prefab/UI/Event/DialogContL_Reward_Item_Ranking08.prefab";
                public const string Path_DialogContM_ConfirmTrackPt = "Prefab/UI/Event/DialogContM_ConfirmTrackPt.prefab";
                public const string Path_DialogContM_YellPtResult = "Prefab/UI/Event/DialogContM_YellPtResult.prefab";
                public const string Path_DialogContS_NextReward = "Prefab/UI/Event/DialogContS_NextReward.prefab";
                public const string Path_DialogContW_DigestLvSelect = "Prefab/UI/Event/DialogContW_DigestLvSelect.prefab";
                public const string Path_DialogContW_DigestLvSelect_Item = "Prefab/UI/Event/DialogContW_DigestLvSelect_Item.prefab";
                public const string Path_DialogContW_GachaResult = "Prefab/UI/Event/DialogContW_GachaResult.prefab";
                public const string Path_Event_Anniv = "Prefab/UI/Event/Event_Anniv.prefab";
                public const string Path_Event_Anniv_ChrSelect = "Prefab/UI/Event/Event_Anniv_ChrSelect.prefab";
                public const string Path_Event_Anniv_ChrSelect_Item = "Prefab/UI/Event/Event_Anniv_ChrSelect_Item.prefab";
                public const string Path_Event_Anniv_TapeExchange = "Prefab/UI/Event/Event_Anniv_TapeExchange.prefab";
                public const string Path_Event_Anniv_TapeExchange_Item = "Prefab/UI/Event/Event_Anniv_TapeExchange_Item.prefab";
                public const string Path_Event_Camp = "Prefab/UI/Event/Event_Camp.prefab";
                public const string Path_Event_Etude = "Prefab/UI/Event/Event_Etude.prefab";
                public const string Path_Event_Gacha = "Prefab/UI/Event/Event_Gacha.prefab";
                public const string Path_Event_Gacha_Item = "Prefab/UI/Event/Event_Gacha_Item.prefab";
                public const string Path_Event_Normal = "Prefab/UI/Event/Event_Normal.prefab";
                public const string Path_Event_Outing = "Prefab/UI/Event/Event_Outing.prefab";
                public const string Path_Event_Petit = "Prefab/UI/Event/Event_Petit.prefab";
                public const string Path_Event_Ranking = "Prefab/UI/Event/Event_Ranking.prefab";
                public const string Path_Event_Ranking_Item = "Prefab/UI/Event/Event_Ranking_Item.prefab";
                public const string Path_Event_Revival_Etude = "Prefab/UI/Event/Event_Revival_Etude.prefab";
                public const string Path_Event_Revival_Normal = "Prefab/UI/Event/Event_Revival_Normal.prefab";
                public const string Path_Event_Vote = "Prefab/UI/Event/Event_Vote.prefab";
                public const string Path_Event_Vote_ChrMain = "Prefab/UI/Event/Event_Vote_ChrMain.prefab";
                public const string Path_Event_Vote_ChrMain_Msg = "Prefab/UI/Event/Event_Vote_ChrMain_Msg.prefab";
                public const string Path_Event_Vote_ChrSelect = "Prefab/UI/Event/Event_Vote_ChrSelect.prefab";
                public const string Path_Event_Vote_ChrSelect_Item = "Prefab/UI/Event/Event_Vote_ChrSelect_Item.prefab";
                public const string Path_Event_Vote_Cutin = "Prefab/UI/Event/Event_Vote_Cutin.prefab";
                public const string Path_Event_Vote_InfoDate = "Prefab/UI/Event/Event_Vote_InfoDate.prefab";
                public const string Path_Event_Vote_InfoPt = "Prefab/UI/Event/Event_Vote_InfoPt.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_DialogContLL_Reward_Scroll_Pack,
                    Path_DialogContL_DigestLvConfirm,
                    Path_DialogContL_InputPt,
                    Path_DialogContL_Reward_Item_Point,
                    Path_DialogContL_Reward_Item_Ranking02,
                    Path_DialogContL_Reward_Item_Ranking04,
                    Path_DialogContL_Reward_Item_Ranking06,
                    Path_DialogContL_Reward_Item_Ranking08,
                    Path_DialogContM_ConfirmTrackPt,
                    Path_DialogContM_YellPtResult,
                    Path_DialogContS_NextReward,
                    Path_DialogContW_DigestLvSelect,
                    Path_DialogContW_DigestLvSelect_Item,
                    Path_DialogContW_GachaResult,
                    Path_Event_Anniv,
                    Path_Event_Anniv_ChrSelect,
                    Path_Event_Anniv_ChrSelect_Item,
                    Path_Event_Anniv_TapeExchange,
                    Path_Event_Anniv_TapeExchange_Item,
                    Path_Event_Camp,
                    Path_Event_Etude,
                    Path_Event_Gacha,
                    Path_Event_Gacha_Item,
                    Path_Event_Normal,
                    Path_Event_Outing,
                    Path_Event_Petit,
                    Path_Event_Ranking,
                    Path_Event_Ranking_Item,
                    Path_Event_Revival_Etude,
                    Path_Event_Revival_Normal,
                    Path_Event_Vote,
                    Path_Event_Vote_ChrMain,
                    Path_Event_Vote_ChrMain_Msg,
                    Path_Event_Vote_ChrSelect,
                    Path_Event_Vote_ChrSelect_Item,
                    Path_Event_Vote_Cutin,
                    Path_Event_Vote_InfoDate,
                    Path_Event_Vote_InfoPt,
                ]);
            }

            public static class Footer
            {
                public const string Path_CommonFooter = "Prefab/UI/Footer/CommonFooter.prefab";
                public const string Path_CommonHeader = "Prefab/UI/Footer/CommonHeader.prefab";
                public const string Path_CommonHeaderMypage = "Prefab/UI/Footer/CommonHeaderMypage.prefab";
                public const string Path_CommonTitleBar = "Prefab/UI/Footer/CommonTitleBar.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_CommonFooter,
                    Path_CommonHeader,
                    Path_CommonHeaderMypage,
                    Path_CommonTitleBar,
                ]);
            }

            public static class Friend
            {
                public const string Path_DialogContM_ConfirmFriend = "Prefab/UI/Friend/DialogContM_ConfirmFriend.prefab";
                public const string Path_DialogContS_InputId = "Prefab/UI/Friend/DialogContS_InputId.prefab";
                public const string Path_DialogContW_FriendInfo = "Prefab/UI/Friend/DialogContW_FriendInfo.prefab";
                public const string Path_DialogContW_FriendInfo_Item = "Prefab/UI/Friend/DialogContW_FriendInfo_Item.prefab";
                public const string Path_Friend = "Prefab/UI/Friend/Friend.prefab";
                public const string Path_Friend_Ask_Item = "Prefab/UI/Friend/Friend_Ask_Item.prefab";
                public const string Path_Friend_List_Item = "Prefab/UI/Friend/Friend_List_Item.prefab";
                public const string Path_Friend_Search_Item = "Prefab/UI/Friend/Friend_Search_Item.prefab";
                public const string Path_Friend_Wait_Item = "Prefab/UI/Friend/Friend_Wait_Item.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_DialogContM_ConfirmFriend,
                    Path_DialogContS_InputId,
                    Path_DialogContW_FriendInfo,
                    Path_DialogContW_FriendInfo_Item,
                    Path_Friend,
                    Path_Friend_Ask_Item,
                    Path_Friend_List_Item,
                    Path_Friend_Search_Item,
                    Path_Friend_Wait_Item,
                ]);
            }

            public static class LessonMain
            {
                public const string Path_DialogContL_Log_Item = "Prefab/UI/LessonMain/DialogContL_Log_Item.prefab";
                public const string Path_DialogContM_Menu = "Prefab/UI/LessonMain/DialogContM_Menu.prefab";
                public const string Path_LessonMain = "Prefab/UI/LessonMain/LessonMain.prefab";
                public const string Path_LessonMain_CampResult = "Prefab/UI/LessonMain/LessonMain_CampResult.prefab";
                public const string Path_LessonMain_EtudeCutin = "Prefab/UI/LessonMain/LessonMain_EtudeCutin.prefab";
                public const string Path_LessonMain_EvCutin = "Prefab/UI/LessonMain/LessonMain_EvCutin.prefab";
                public const string Path_LessonMain_OutingCutin = "Prefab/UI/LessonMain/LessonMain_OutingCutin.prefab";
                public const string Path_LessonMain_Result = "Prefab/UI/LessonMain/LessonMain_Result.prefab";
                public const string Path_LessonMain_Rival = "Prefab/UI/LessonMain/LessonMain_Rival.prefab";
                public const string Path_LessonMain_TapArea = "Prefab/UI/LessonMain/LessonMain_TapArea.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_DialogContL_Log_Item,
                    Path_DialogContM_Menu,
                    Path_LessonMain,
                    Path_LessonMain_CampResult,
                    Path_LessonMain_EtudeCutin,
                    Path_LessonMain_EvCutin,
                    Path_LessonMain_OutingCutin,
                    Path_LessonMain_Result,
                    Path_LessonMain_Rival,
                    Path_LessonMain_TapArea,
                ]);
            }

            public static class LessonUnitSel
            {
                public const string Path_DialogContL_MissionInfo = "Prefab/UI/LessonUnitSel/DialogContL_MissionInfo.prefab";
                public const string Path_LessonUnitSel = "Prefab/UI/LessonUnitSel/LessonUnitSel.prefab";
                public const string Path_LessonUnitSel_Unit_Item = "Prefab/UI/LessonUnitSel/LessonUnitSel_Unit_Item.prefab";
                public const string Path_LessonUnitSel_Unit_Item2 = "Prefab/UI/LessonUnitSel/LessonUnitSel_Unit_Item2.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_DialogContL_MissionInfo,
                    Path_LessonUnitSel,
                    Path_LessonUnitSel_Unit_Item,
                    Path_LessonUnitSel_Unit_Item2,
                ]);
            }

            public static class LoginBonus
            {
                public const string Path_LoginBonus_Dialog = "Prefab/UI/LoginBonus/LoginBonus_Dialog.prefab";
                public const string Path_LoginBonus_Item = "Prefab/UI/LoginBonus/LoginBonus_Item.prefab";
                public const string Path_LoginBonus_Normal = "Prefab/UI/LoginBonus/LoginBonus_Normal.prefab";
                public const string Path_LoginBonus_Rookie = "Prefab/UI/LoginBonus/LoginBonus_Rookie.prefab";
                public const string Path_LoginBonus_Special = "Prefab/UI/LoginBonus/LoginBonus_Special.prefab";
                public const string Path_LoginBonus_TapArea = "Prefab/UI/LoginBonus/LoginBonus_TapArea.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_LoginBonus_Dialog,
                    Path_LoginBonus_Item,
                    Path_LoginBonus_Normal,
                    Path_LoginBonus_Rookie,
                    Path_LoginBonus_Special,
                    Path_LoginBonus_TapArea,
                ]);
            }

            public static class Member
            {
                public const string Path_DialogContL_RecommendDigest = "Prefab/UI/Member/DialogContL_RecommendDigest.prefab";
                public const string Path_DialogContL_RecommendLesson = "Prefab/UI/Member/DialogContL_RecommendLesson.prefab";
                public const string Path_DialogContL_RecommendLevelUp = "Prefab/UI/Member/DialogContL_RecommendLevelUp.prefab";
                public const string Path_DialogContL_UltimateLimitChr_Item = "Prefab/UI/Member/DialogContL_UltimateLimitChr_Item.prefab";
                public const string Path_DialogContL_UltimateLimitChr_Scroll = "Prefab/UI/Member/DialogContL_UltimateLimitChr_Scroll.prefab";
                public const string Path_DialogContM_RecommendLesson = "Prefab/UI/Member/DialogContM_RecommendLesson.prefab";
                public const string Path_DialogContS_InputUnit = "Prefab/UI/Member/DialogContS_InputUnit.prefab";
                public const string Path_DialogContW_ConfirmMove = "Prefab/UI/Member/DialogContW_ConfirmMove.prefab";
                public const string Path_DialogContW_ConfirmPartner = "Prefab/UI/Member/DialogContW_ConfirmPartner.prefab";
                public const string Path_DialogContW_ConfirmSale = "Prefab/UI/Member/DialogContW_ConfirmSale.prefab";
                public const string Path_Member = "Prefab/UI/Member/Member.prefab";
                public const string Path_Member_Evolution = "Prefab/UI/Member/Member_Evolution.prefab";
                public const string Path_Member_EvolutionUltimate = "Prefab/UI/Member/Member_EvolutionUltimate.prefab";
                public const string Path_Member_LevelUp = "Prefab/UI/Member/Member_LevelUp.prefab";
                public const string Path_Member_LevelUp_Item = "Prefab/UI/Member/Member_LevelUp_Item.prefab";
                public const string Path_Member_List = "Prefab/UI/Member/Member_List.prefab";
                public const string Path_Member_List2 = "Prefab/UI/Member/Member_List2.prefab";
                public const string Path_Member_ParamUp = "Prefab/UI/Member/Member_ParamUp.prefab";
                public const string Path_Member_Sale = "Prefab/UI/Member/Member_Sale.prefab";
                public const string Path_Member_Storage = "Prefab/UI/Member/Member_Storage.prefab";
                public const string Path_Member_TapArea = "Prefab/UI/Member/Member_TapArea.prefab";
                public const string Path_Member_Unit = "Prefab/UI/Member/Member_Unit.prefab";
                public const string Path_Member_Unit_Item = "Prefab/UI/Member/Member_Unit_Item.prefab";
                public const string Path_Member_Unit_Item2 = "Prefab/UI/Member/Member_Unit_Item2.prefab";
                public const string Path_Member_Zoom = "Prefab/UI/Member/Member_Zoom.prefab";
                public const string Path_Member_Zoom_Item = "Prefab/UI/Member/Member_Zoom_Item.prefab";
                public const string Path_Member_Zoom_UI = "Prefab/UI/Member/Member_Zoom_UI.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_DialogContL_RecommendDigest,
                    Path_DialogContL_RecommendLesson,
                    Path_DialogContL_RecommendLevelUp,
                    Path_DialogContL_UltimateLimitChr_Item,
                    Path_DialogContL_UltimateLimitChr_Scroll,
                    Path_DialogContM_RecommendLesson,
                    Path_DialogContS_InputUnit,
                    Path_DialogContW_ConfirmMove,
                    Path_DialogContW_ConfirmPartner,
                    Path_DialogContW_ConfirmSale,
                    Path_Member,
                    Path_Member_Evolution,
                    Path_Member_EvolutionUltimate,
                    Path_Member_LevelUp,
                    Path_Member_LevelUp_Item,
                    Path_Member_List,
                    Path_Member_List2,
                    Path_Member_ParamUp,
                    Path_Member_Sale,
                    Path_Member_Storage,
                    Path_Member_TapArea,
                    Path_Member_Unit,
                    Path_Member_Unit_Item,
                    Path_Member_Unit_Item2,
                    Path_Member_Zoom,
                    Path_Member_Zoom_Item,
                    Path_Member_Zoom_UI,
                ]);
            }

            public static class MemberStaging
            {
                public const string Path_DialogContL_ResultParamUp = "Prefab/UI/MemberStaging/DialogContL_ResultParamUp.prefab";
                public const string Path_DialogContM_ResultEvolution = "Prefab/UI/MemberStaging/DialogContM_ResultEvolution.prefab";
                public const string Path_DialogContM_ResultEvolutionUltimate = "Prefab/UI/MemberStaging/DialogContM_ResultEvolutionUltimate.prefab";
                public const string Path_DialogContW_ResultLevelUp = "Prefab/UI/MemberStaging/DialogContW_ResultLevelUp.prefab";
                public const string Path_MemberStaging_TapArea = "Prefab/UI/MemberStaging/MemberStaging_TapArea.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_DialogContL_ResultParamUp,
                    Path_DialogContM_ResultEvolution,
                    Path_DialogContM_ResultEvolutionUltimate,
                    Path_DialogContW_ResultLevelUp,
                    Path_MemberStaging_TapArea,
                ]);
            }

            public static class Menu
            {
                public const string Path_DialogContL_Contact = "Prefab/UI/Menu/DialogContL_Contact.prefab";
                public const string Path_DialogContL_InputComment = "Prefab/UI/Menu/DialogContL_InputComment.prefab";
                public const string Path_DialogContL_SetMusic = "Prefab/UI/Menu/DialogContL_SetMusic.prefab";
                public const string Path_DialogContL_VoiceFilter = "Prefab/UI/Menu/DialogContL_VoiceFilter.prefab";
                public const string Path_DialogContM_ConfirmTitle = "Prefab/UI/Menu/DialogContM_ConfirmTitle.prefab";
                public const string Path_DialogContM_InputHeroineName = "Prefab/UI/Menu/DialogContM_InputHeroineName.prefab";
                public const string Path_DialogContM_InputUserName = "Prefab/UI/Menu/DialogContM_InputUserName.prefab";
                public const string Path_DialogContW_MusicInfo = "Prefab/UI/Menu/DialogContW_MusicInfo.prefab";
                public const string Path_DialogContW_MusicList_Item = "Prefab/UI/Menu/DialogContW_MusicList_Item.prefab";
                public const string Path_DialogContW_MusicList_Scroll = "Prefab/UI/Menu/DialogContW_MusicList_Scroll.prefab";
                public const string Path_DialogContW_Option = "Prefab/UI/Menu/DialogContW_Option.prefab";
                public const string Path_DialogContW_Support = "Prefab/UI/Menu/DialogContW_Support.prefab";
                public const string Path_DialogContW_TitleScreen_Item = "Prefab/UI/Menu/DialogContW_TitleScreen_Item.prefab";
                public const string Path_DialogContW_TitleScreen_Scroll = "Prefab/UI/Menu/DialogContW_TitleScreen_Scroll.prefab";
                public const string Path_DialogContW_VoiceSet_Item = "Prefab/UI/Menu/DialogContW_VoiceSet_Item.prefab";
                public const string Path_DialogContW_VoiceSet_Scroll = "Prefab/UI/Menu/DialogContW_VoiceSet_Scroll.prefab";
                public const string Path_Menu = "Prefab/UI/Menu/Menu.prefab";
                public const string Path_Menu_Album = "Prefab/UI/Menu/Menu_Album.prefab";
                public const string Path_Menu_Exchange = "Prefab/UI/Menu/Menu_Exchange.prefab";
                public const string Path_Menu_Exchange_Header = "Prefab/UI/Menu/Menu_Exchange_Header.prefab";
                public const string Path_Menu_Exchange_Item = "Prefab/UI/Menu/Menu_Exchange_Item.prefab";
                public const string Path_Menu_Exchange_Item_Voice = "Prefab/UI/Menu/Menu_Exchange_Item_Voice.prefab";
                public const string Path_Menu_Handover = "Prefab/UI/Menu/Menu_Handover.prefab";
                public const string Path_Menu_Illust = "Prefab/UI/Menu/Menu_Illust.prefab";
                public const string Path_Menu_Illust_Item = "Prefab/UI/Menu/Menu_Illust_Item.prefab";
                public const string Path_Menu_Illust_Zoom = "Prefab/UI/Menu/Menu_Illust_Zoom.prefab";
                public const string Path_Menu_ItemList = "Prefab/UI/Menu/Menu_ItemList.prefab";
                public const string Path_Menu_ItemList_Item = "Prefab/UI/Menu/Menu_ItemList_Item.prefab";
                public const string Path_Menu_ItemList_Item2 = "Prefab/UI/Menu/Menu_ItemList_Item2.prefab";
                public const string Path_Menu_Jukebox = "Prefab/UI/Menu/Menu_Jukebox.prefab";
                public const string Path_Menu_Jukebox_Item = "Prefab/UI/Menu/Menu_Jukebox_Item.prefab";
                public const string Path_Menu_Profile = "Prefab/UI/Menu/Menu_Profile.prefab";
                public const string Path_Menu_TitleList = "Prefab/UI/Menu/Menu_TitleList.prefab";
                public const string Path_Menu_TitleList_Item = "Prefab/UI/Menu/Menu_TitleList_Item.prefab";
                public const string Path_Menu_Voice = "Prefab/UI/Menu/Menu_Voice.prefab";
                public const string Path_Menu_Voice_Item_Chr = "Prefab/UI/Menu/Menu_Voice_Item_Chr.prefab";
                public const string Path_Menu_Voice_Item_Voice = "Prefab/UI/Menu/Menu_Voice_Item_Voice.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_DialogContL_Contact,
                    Path_DialogContL_InputComment,
                    Path_DialogContL_SetMusic,
                    Path_DialogContL_VoiceFilter,
                    Path_DialogContM_ConfirmTitle,
                    Path_DialogContM_InputHeroineName,
                    Path_DialogContM_InputUserName,
                    Path_DialogContW_MusicInfo,
                    Path_DialogContW_MusicList_Item,
                    Path_DialogContW_MusicList_Scroll,
                    Path_DialogContW_Option,
                    Path_DialogContW_Support,
                    Path_DialogContW_TitleScreen_Item,
                    Path_DialogContW_TitleScreen_Scroll,
                    Path_DialogContW_VoiceSet_Item,
                    Path_DialogContW_VoiceSet_Scroll,
                    Path_Menu,
                    Path_Menu_Album,
                    Path_Menu_Exchange,
                    Path_Menu_Exchange_Header,
                    Path_Menu_Exchange_Item,
                    Path_Menu_Exchange_Item_Voice,
                    Path_Menu_Handover,
                    Path_Menu_Illust,
                    Path_Menu_Illust_Item,
                    Path_Menu_Illust_Zoom,
                    Path_Menu_ItemList,
                    Path_Menu_ItemList_Item,
                    Path_Menu_ItemList_Item2,
                    Path_Menu_Jukebox,
                    Path_Menu_Jukebox_Item,
                    Path_Menu_Profile,
                    Path_Menu_TitleList,
                    Path_Menu_TitleList_Item,
                    Path_Menu_Voice,
                    Path_Menu_Voice_Item_Chr,
                    Path_Menu_Voice_Item_Voice,
                ]);
            }

            public static class Mypage
            {
                public const string Path_DialogContM_ChangeLetter = "Prefab/UI/Mypage/DialogContM_ChangeLetter.prefab";
                public const string Path_Mypage = "Prefab/UI/Mypage/Mypage.prefab";
                public const string Path_Mypage_Banner_Item = "Prefab/UI/Mypage/Mypage_Banner_Item.prefab";
                public const string Path_Mypage_Banner_Item2 = "Prefab/UI/Mypage/Mypage_Banner_Item2.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_DialogContM_ChangeLetter,
                    Path_Mypage,
                    Path_Mypage_Banner_Item,
                    Path_Mypage_Banner_Item2,
                ]);
            }

            public static class OutingMain
            {
                public const string Path_OutingMain = "Prefab/UI/OutingMain/OutingMain.prefab";
                public const string Path_OutingMain_Balloon = "Prefab/UI/OutingMain/OutingMain_Balloon.prefab";
                public const string Path_OutingMain_LinkSkill_Panel = "Prefab/UI/OutingMain/OutingMain_LinkSkill_Panel.prefab";
                public const string Path_OutingMain_LinkSkill_Title = "Prefab/UI/OutingMain/OutingMain_LinkSkill_Title.prefab";
                public const string Path_OutingMain_OutingCutin = "Prefab/UI/OutingMain/OutingMain_OutingCutin.prefab";
                public const string Path_OutingMain_Result = "Prefab/UI/OutingMain/OutingMain_Result.prefab";
                public const string Path_OutingMain_Result2 = "Prefab/UI/OutingMain/OutingMain_Result2.prefab";
                public const string Path_OutingMain_ResultClear = "Prefab/UI/OutingMain/OutingMain_ResultClear.prefab";
                public const string Path_OutingMain_ResultFailure = "Prefab/UI/OutingMain/OutingMain_ResultFailure.prefab";
                public const string Path_OutingMain_StartMask = "Prefab/UI/OutingMain/OutingMain_StartMask.prefab";
                public const string Path_OutingMain_TapArea = "Prefab/UI/OutingMain/OutingMain_TapArea.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_OutingMain,
                    Path_OutingMain_Balloon,
                    Path_OutingMain_LinkSkill_Panel,
                    Path_OutingMain_LinkSkill_Title,
                    Path_OutingMain_OutingCutin,
                    Path_OutingMain_Result,
                    Path_OutingMain_Result2,
                    Path_OutingMain_ResultClear,
                    Path_OutingMain_ResultFailure,
                    Path_OutingMain_StartMask,
                    Path_OutingMain_TapArea,
                ]);
            }

            public static class OutingSpotSel
            {
                public const string Path_DialogContL_LessonPartner = "Prefab/UI/OutingSpotSel/DialogContL_LessonPartner.prefab";
                public const string Path_OutingSpotSel = "Prefab/UI/OutingSpotSel/OutingSpotSel.prefab";
                public const string Path_OutingSpotSel_ReleaseCutin = "Prefab/UI/OutingSpotSel/OutingSpotSel_ReleaseCutin.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_DialogContL_LessonPartner,
                    Path_OutingSpotSel,
                    Path_OutingSpotSel_ReleaseCutin,
                ]);
            }

            public static class Present
            {
                public const string Path_DialogContL_PresentFilter = "Prefab/UI/Present/DialogContL_PresentFilter.prefab";
                public const string Path_DialogContM_PresentFilter = "Prefab/UI/Present/DialogContM_PresentFilter.prefab";
                public const string Path_Present = "Prefab/UI/Present/Present.prefab";
                public const string Path_Present_Item = "Prefab/UI/Present/Present_Item.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_DialogContL_PresentFilter,
                    Path_DialogContM_PresentFilter,
                    Path_Present,
                    Path_Present_Item,
                ]);
            }

            public static class RankUp
            {
                public const string Path_RankUp = "Prefab/UI/RankUp/RankUp.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_RankUp,
                ]);
            }

            public static class RevivalEventSel
            {
                public const string Path_DialogContL_ConfirmGetMember = "Prefab/UI/RevivalEventSel/DialogContL_ConfirmGetMember.prefab";
                public const string Path_RevivalEventSel = "Prefab/UI/RevivalEventSel/RevivalEventSel.prefab";
                public const string Path_RevivalEventSel_Item = "Prefab/UI/RevivalEventSel/RevivalEventSel_Item.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_DialogContL_ConfirmGetMember,
                    Path_RevivalEventSel,
                    Path_RevivalEventSel_Item,
                ]);
            }

            public static class Scout
            {
                public const string Path_DialogContL_History_Item = "Prefab/UI/Scout/DialogContL_History_Item.prefab";
                public const string Path_DialogContM_ConfirmLetter = "Prefab/UI/Scout/DialogContM_ConfirmLetter.prefab";
                public const string Path_DialogContM_ConfirmMedal = "Prefab/UI/Scout/DialogContM_ConfirmMedal.prefab";
                public const string Path_DialogContM_ConfirmMedal2 = "Prefab/UI/Scout/DialogContM_ConfirmMedal2.prefab";
                public const string Path_DialogContM_ConfirmScout = "Prefab/UI/Scout/DialogContM_ConfirmScout.prefab";
                public const string Path_DialogContM_ConfirmScoutJewel = "Prefab/UI/Scout/DialogContM_ConfirmScoutJewel.prefab";
                public const string Path_DialogContM_ConfirmScoutMedal = "Prefab/UI/Scout/DialogContM_ConfirmScoutMedal.prefab";
                public const string Path_DialogContW_Scout_Item = "Prefab/UI/Scout/DialogContW_Scout_Item.prefab";
                public const string Path_DialogContW_Scout_Scroll = "Prefab/UI/Scout/DialogContW_Scout_Scroll.prefab";
                public const string Path_Scout = "Prefab/UI/Scout/Scout.prefab";
                public const string Path_Scout_Item_Choice = "Prefab/UI/Scout/Scout_Item_Choice.prefab";
                public const string Path_Scout_Item_Continuity = "Prefab/UI/Scout/Scout_Item_Continuity.prefab";
                public const string Path_Scout_Item_ContinuityMedal = "Prefab/UI/Scout/Scout_Item_ContinuityMedal.prefab";
                public const string Path_Scout_Item_Decision = "Prefab/UI/Scout/Scout_Item_Decision.prefab";
                public const string Path_Scout_Item_Event = "Prefab/UI/Scout/Scout_Item_Event.prefab";
                public const string Path_Scout_Item_Friend = "Prefab/UI/Scout/Scout_Item_Friend.prefab";
                public const string Path_Scout_Item_Normal = "Prefab/UI/Scout/Scout_Item_Normal.prefab";
                public const string Path_Scout_Item_Revival = "Prefab/UI/Scout/Scout_Item_Revival.prefab";
                public const string Path_Scout_Item_RevivalBD = "Prefab/UI/Scout/Scout_Item_RevivalBD.prefab";
                public const string Path_Scout_Item_StartDash = "Prefab/UI/Scout/Scout_Item_StartDash.prefab";
                public const string Path_Scout_NGUI_Item = "Prefab/UI/Scout/Scout_NGUI_Item.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_DialogContL_History_Item,
                    Path_DialogContM_ConfirmLetter,
                    Path_DialogContM_ConfirmMedal,
                    Path_DialogContM_ConfirmMedal2,
                    Path_DialogContM_ConfirmScout,
                    Path_DialogContM_ConfirmScoutJewel,
                    Path_DialogContM_ConfirmScoutMedal,
                    Path_DialogContW_Scout_Item,
                    Path_DialogContW_Scout_Scroll,
                    Path_Scout,
                    Path_Scout_Item_Choice,
                    Path_Scout_Item_Continuity,
                    Path_Scout_Item_ContinuityMedal,
                    Path_Scout_Item_Decision,
                    Path_Scout_Item_Event,
                    Path_Scout_Item_Friend,
                    Path_Scout_Item_Normal,
                    Path_Scout_Item_Revival,
                    Path_Scout_Item_RevivalBD,
                    Path_Scout_Item_StartDash,
                    Path_Scout_NGUI_Item,
                ]);
            }

            public static class ScoutMain
            {
                public const string Path_DialogContW_ScoutResult = "Prefab/UI/ScoutMain/DialogContW_ScoutResult.prefab";
                public const string Path_ScoutMain = "Prefab/UI/ScoutMain/ScoutMain.prefab";
                public const string Path_ScoutMain_DecisionBelt_R = "Prefab/UI/ScoutMain/ScoutMain_DecisionBelt_R.prefab";
                public const string Path_ScoutMain_DecisionBelt_SR = "Prefab/UI/ScoutMain/ScoutMain_DecisionBelt_SR.prefab";
                public const string Path_ScoutMain_DecisionBelt_SSR = "Prefab/UI/ScoutMain/ScoutMain_DecisionBelt_SSR.prefab";
                public const string Path_ScoutMain_TapArea = "Prefab/UI/ScoutMain/ScoutMain_TapArea.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_DialogContW_ScoutResult,
                    Path_ScoutMain,
                    Path_ScoutMain_DecisionBelt_R,
                    Path_ScoutMain_DecisionBelt_SR,
                    Path_ScoutMain_DecisionBelt_SSR,
                    Path_ScoutMain_TapArea,
                ]);
            }

            public static class Shop
            {
                public const string Path_DialogContL_JewelBop_Item01 = "Prefab/UI/Shop/DialogContL_JewelBop_Item01.prefab";
                public const string Path_DialogContL_JewelBop_Item02 = "Prefab/UI/Shop/DialogContL_JewelBop_Item02.prefab";
                public const string Path_DialogContL_JewelBop_Scroll = "Prefab/UI/Shop/DialogContL_JewelBop_Scroll.prefab";
                public const string Path_DialogContM_ExtendCase = "Prefab/UI/Shop/DialogContM_ExtendCase.prefab";
                public const string Path_DialogContM_ExtendCaseSetup = "Prefab/UI/Shop/DialogContM_ExtendCaseSetup.prefab";
                public const string Path_DialogContM_Store = "Prefab/UI/Shop/DialogContM_Store.prefab";
                public const string Path_Shop = "Prefab/UI/Shop/Shop.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_DialogContL_JewelBop_Item01,
                    Path_DialogContL_JewelBop_Item02,
                    Path_DialogContL_JewelBop_Scroll,
                    Path_DialogContM_ExtendCase,
                    Path_DialogContM_ExtendCaseSetup,
                    Path_DialogContM_Store,
                    Path_Shop,
                ]);
            }

            public static class ShowMain
            {
                public const string Path_ShowMain = "Prefab/UI/ShowMain/ShowMain.prefab";
                public const string Path_ShowMain_Balloon = "Prefab/UI/ShowMain/ShowMain_Balloon.prefab";
                public const string Path_ShowMain_Curtain = "Prefab/UI/ShowMain/ShowMain_Curtain.prefab";
                public const string Path_ShowMain_Flash = "Prefab/UI/ShowMain/ShowMain_Flash.prefab";
                public const string Path_ShowMain_Narration = "Prefab/UI/ShowMain/ShowMain_Narration.prefab";
                public const string Path_ShowMain_Result = "Prefab/UI/ShowMain/ShowMain_Result.prefab";
                public const string Path_ShowMain_Spray = "Prefab/UI/ShowMain/ShowMain_Spray.prefab";
                public const string Path_WorkOverlay = "Prefab/UI/ShowMain/WorkOverlay.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_ShowMain,
                    Path_ShowMain_Balloon,
                    Path_ShowMain_Curtain,
                    Path_ShowMain_Flash,
                    Path_ShowMain_Narration,
                    Path_ShowMain_Result,
                    Path_ShowMain_Spray,
                    Path_WorkOverlay,
                ]);

                public static class Balloon
                {
                    public const string Path_Balloon_Angry = "Prefab/UI/ShowMain/Balloon/Balloon_Angry.prefab";
                    public const string Path_Balloon_Default = "Prefab/UI/ShowMain/Balloon/Balloon_Default.prefab";
                    public const string Path_Balloon_Inner = "Prefab/UI/ShowMain/Balloon/Balloon_Inner.prefab";
                    public const string Path_Balloon_Shout = "Prefab/UI/ShowMain/Balloon/Balloon_Shout.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_Balloon_Angry,
                        Path_Balloon_Default,
                        Path_Balloon_Inner,
                        Path_Balloon_Shout,
                    ]);
                }
            }

            public static class ShowUnitSel
            {
                public const string Path_DialogContL_Cast_Item = "Prefab/UI/ShowUnitSel/DialogContL_Cast_Item.prefab";
                public const string Path_DialogContL_Synopsis_Item = "Prefab/UI/ShowUnitSel/DialogContL_Synopsis_Item.prefab";
                public const string Path_ShowUnitSel = "Prefab/UI/ShowUnitSel/ShowUnitSel.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_DialogContL_Cast_Item,
                    Path_DialogContL_Synopsis_Item,
                    Path_ShowUnitSel,
                ]);
            }

            public static class StaffRoll
            {
                public const string Path_StaffRoll01 = "Prefab/UI/StaffRoll/StaffRoll01.prefab";
                public const string Path_StaffRoll02 = "Prefab/UI/StaffRoll/StaffRoll02.prefab";
                public const string Path_StaffRoll02_Class01 = "Prefab/UI/StaffRoll/StaffRoll02_Class01.prefab";
                public const string Path_StaffRoll02_Class02 = "Prefab/UI/StaffRoll/StaffRoll02_Class02.prefab";
                public const string Path_StaffRoll02_Class03 = "Prefab/UI/StaffRoll/StaffRoll02_Class03.prefab";
                public const string Path_StaffRoll02_Class04 = "Prefab/UI/StaffRoll/StaffRoll02_Class04.prefab";
                public const string Path_StaffRoll02_Logo = "Prefab/UI/StaffRoll/StaffRoll02_Logo.prefab";
                public const string Path_StaffRoll02_Sub = "Prefab/UI/StaffRoll/StaffRoll02_Sub.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_StaffRoll01,
                    Path_StaffRoll02,
                    Path_StaffRoll02_Class01,
                    Path_StaffRoll02_Class02,
                    Path_StaffRoll02_Class03,
                    Path_StaffRoll02_Class04,
                    Path_StaffRoll02_Logo,
                    Path_StaffRoll02_Sub,
                ]);
            }

            public static class Story
            {
                public const string Path_DialogContL_StorySummary = "Prefab/UI/Story/DialogContL_StorySummary.prefab";
                public const string Path_DialogContM_StoryFilter = "Prefab/UI/Story/DialogContM_StoryFilter.prefab";
                public const string Path_DialogContM_StoryOpen = "Prefab/UI/Story/DialogContM_StoryOpen.prefab";
                public const string Path_DialogContW_TimeAxis = "Prefab/UI/Story/DialogContW_TimeAxis.prefab";
                public const string Path_Story = "Prefab/UI/Story/Story.prefab";
                public const string Path_Story_Back01_Item = "Prefab/UI/Story/Story_Back01_Item.prefab";
                public const string Path_Story_Back02_Item = "Prefab/UI/Story/Story_Back02_Item.prefab";
                public const string Path_Story_Cross_Item = "Prefab/UI/Story/Story_Cross_Item.prefab";
                public const string Path_Story_Cross_Item_Blank = "Prefab/UI/Story/Story_Cross_Item_Blank.prefab";
                public const string Path_Story_Cross_Item_Title = "Prefab/UI/Story/Story_Cross_Item_Title.prefab";
                public const string Path_Story_Event01_Item = "Prefab/UI/Story/Story_Event01_Item.prefab";
                public const string Path_Story_Event02_Item = "Prefab/UI/Story/Story_Event02_Item.prefab";
                public const string Path_Story_Main01_Item = "Prefab/UI/Story/Story_Main01_Item.prefab";
                public const string Path_Story_Main02_Item = "Prefab/UI/Story/Story_Main02_Item.prefab";
                public const string Path_Story_Mini01_Item = "Prefab/UI/Story/Story_Mini01_Item.prefab";
                public const string Path_Story_Mini02_Item = "Prefab/UI/Story/Story_Mini02_Item.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_DialogContL_StorySummary,
                    Path_DialogContM_StoryFilter,
                    Path_DialogContM_StoryOpen,
                    Path_DialogContW_TimeAxis,
                    Path_Story,
                    Path_Story_Back01_Item,
                    Path_Story_Back02_Item,
                    Path_Story_Cross_Item,
                    Path_Story_Cross_Item_Blank,
                    Path_Story_Cross_Item_Title,
                    Path_Story_Event01_Item,
                    Path_Story_Event02_Item,
                    Path_Story_Main01_Item,
                    Path_Story_Main02_Item,
                    Path_Story_Mini01_Item,
                    Path_Story_Mini02_Item,
                ]);
            }

            public static class StoryMain
            {
                public const string Path_DialogContL_StoryLog_Item = "Prefab/UI/StoryMain/DialogContL_StoryLog_Item.prefab";
                public const string Path_StoryMain = "Prefab/UI/StoryMain/StoryMain.prefab";
                public const string Path_StoryMain_Clear = "Prefab/UI/StoryMain/StoryMain_Clear.prefab";
                public const string Path_StoryMain_Continue = "Prefab/UI/StoryMain/StoryMain_Continue.prefab";
                public const string Path_StoryMain_Filter = "Prefab/UI/StoryMain/StoryMain_Filter.prefab";
                public const string Path_StoryMain_Inste = "Prefab/UI/StoryMain/StoryMain_Inste.prefab";
                public const string Path_StoryMain_Inste_Item = "Prefab/UI/StoryMain/StoryMain_Inste_Item.prefab";
                public const string Path_StoryMain_Lime_NGUI = "Prefab/UI/StoryMain/StoryMain_Lime_NGUI.prefab";
                public const string Path_StoryMain_Lime_NGUI_Item_ImgL = "Prefab/UI/StoryMain/StoryMain_Lime_NGUI_Item_ImgL.prefab";
                public const string Path_StoryMain_Lime_NGUI_Item_ImgR = "Prefab/UI/StoryMain/StoryMain_Lime_NGUI_Item_ImgR.prefab";
                public const string Path_StoryMain_Lime_NGUI_Item_MsgL = "Prefab/UI/StoryMain/StoryMain_Lime_NGUI_Item_MsgL.prefab";
                public const string Path_StoryMain_Lime_NGUI_Item_MsgR = "Prefab/UI/StoryMain/StoryMain_Lime_NGUI_Item_MsgR.prefab";
                public const string Path_StoryMain_Monologue = "Prefab/UI/StoryMain/StoryMain_Monologue.prefab";
                public const string Path_StoryMain_TapArea = "Prefab/UI/StoryMain/StoryMain_TapArea.prefab";
                public const string Path_StoryMain_TrialBelt = "Prefab/UI/StoryMain/StoryMain_TrialBelt.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_DialogContL_StoryLog_Item,
                    Path_StoryMain,
                    Path_StoryMain_Clear,
                    Path_StoryMain_Continue,
                    Path_StoryMain_Filter,
                    Path_StoryMain_Inste,
                    Path_StoryMain_Inste_Item,
                    Path_StoryMain_Lime_NGUI,
                    Path_StoryMain_Lime_NGUI_Item_ImgL,
                    Path_StoryMain_Lime_NGUI_Item_ImgR,
                    Path_StoryMain_Lime_NGUI_Item_MsgL,
                    Path_StoryMain_Lime_NGUI_Item_MsgR,
                    Path_StoryMain_Monologue,
                    Path_StoryMain_TapArea,
                    Path_StoryMain_TrialBelt,
                ]);
            }

            public static class Title
            {
                public const string Path_DialogContL_Handover = "Prefab/UI/Title/DialogContL_Handover.prefab";
                public const string Path_DialogContL_Handover_Confirm = "Prefab/UI/Title/DialogContL_Handover_Confirm.prefab";
                public const string Path_DialogContL_Handover_Input = "Prefab/UI/Title/DialogContL_Handover_Input.prefab";
                public const string Path_DialogContL_InputName = "Prefab/UI/Title/DialogContL_InputName.prefab";
                public const string Path_DialogContM_ConfirmName = "Prefab/UI/Title/DialogContM_ConfirmName.prefab";
                public const string Path_DialogContM_DownloadBulk = "Prefab/UI/Title/DialogContM_DownloadBulk.prefab";
                public const string Path_DialogContM_SignIn = "Prefab/UI/Title/DialogContM_SignIn.prefab";
                public const string Path_DialogContM_TosAgree = "Prefab/UI/Title/DialogContM_TosAgree.prefab";
                public const string Path_DialogContS_TitleMenu = "Prefab/UI/Title/DialogContS_TitleMenu.prefab";
                public const string Path_Title001 = "Prefab/UI/Title/Title001.prefab";
                public const string Path_Title002 = "Prefab/UI/Title/Title002.prefab";
                public const string Path_Title005 = "Prefab/UI/Title/Title005.prefab";
                public const string Path_Title009 = "Prefab/UI/Title/Title009.prefab";
                public const string Path_VideoPanel = "Prefab/UI/Title/VideoPanel.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_DialogContL_Handover,
                    Path_DialogContL_Handover_Confirm,
                    Path_DialogContL_Handover_Input,
                    Path_DialogContL_InputName,
                    Path_DialogContM_ConfirmName,
                    Path_DialogContM_DownloadBulk,
                    Path_DialogContM_SignIn,
                    Path_DialogContM_TosAgree,
                    Path_DialogContS_TitleMenu,
                    Path_Title001,
                    Path_Title002,
                    Path_Title005,
                    Path_Title009,
                    Path_VideoPanel,
                ]);
            }

            public static class Tutorial
            {
                public const string Path_TutorialDialog = "Prefab/UI/Tutorial/TutorialDialog.prefab";
                public const string Path_Tutorial_Cursor = "Prefab/UI/Tutorial/Tutorial_Cursor.prefab";
                public const string Path_Tutorial_Mask = "Prefab/UI/Tutorial/Tutorial_Mask.prefab";
                public const string Path_Tutorial_Navi = "Prefab/UI/Tutorial/Tutorial_Navi.prefab";

                public static readonly ReadOnlyCollection<string> Paths = new(
                [
                    Path_TutorialDialog,
                    Path_Tutorial_Cursor,
                    Path_Tutorial_Mask,
                    Path_Tutorial_Navi,
                ]);

                public static class RenderTexUI
                {
                    public const string Path_BaseSpot = "Prefab/UI/Tutorial/RenderTexUI/BaseSpot.prefab";
                    public const string Path_UIRoot_RenderTexUI = "Prefab/UI/Tutorial/RenderTexUI/UIRoot_RenderTexUI.prefab";

                    public static readonly ReadOnlyCollection<string> Paths = new(
                    [
                        Path_BaseSpot,
                        Path_UIRoot_RenderTexUI,
                    ]);
                }
            }
        }
    }

    /// <summary>The parts that all dialogs share, by short names.</summary>
    public static class Dialog
    {
        public static class Prefab
        {
            public const string Belt = SysPath.Prefab.UI.Dialog.Path_Belt;
            public const string Collider = SysPath.Prefab.UI.Dialog.Path_Collider;
            public const string Connecting = SysPath.Prefab.UI.Dialog.Path_Connecting;
            public const string DialogBase_L = SysPath.Prefab.UI.Dialog.Path_DialogBase_L;
            public const string DialogBase_M = SysPath.Prefab.UI.Dialog.Path_DialogBase_M;
            public const string DialogBase_S = SysPath.Prefab.UI.Dialog.Path_DialogBase_S;
            public const string DialogBase_S_Error = SysPath.Prefab.UI.Dialog.Path_DialogBase_S_Error;
            public const string DialogBase_W = SysPath.Prefab.UI.Dialog.Path_DialogBase_W;
            public const string DialogBtnL_Mi = SysPath.Prefab.UI.Dialog.Path_DialogBtnL_Mi;
            public const string DialogBtnL_Mi_Mi = SysPath.Prefab.UI.Dialog.Path_DialogBtnL_Mi_Mi;
            public const string DialogBtnL_Mi_Ne = SysPath.Prefab.UI.Dialog.Path_DialogBtnL_Mi_Ne;
            public const string DialogBtnL_Mi_Po = SysPath.Prefab.UI.Dialog.Path_DialogBtnL_Mi_Po;
            public const string DialogBtnL_Ne_Po = SysPath.Prefab.UI.Dialog.Path_DialogBtnL_Ne_Po;
            public const string DialogBtnL_Po = SysPath.Prefab.UI.Dialog.Path_DialogBtnL_Po;
            public const string DialogBtnS_Mi = SysPath.Prefab.UI.Dialog.Path_DialogBtnS_Mi;
            public const string DialogBtnS_Mi_Mi = SysPath.Prefab.UI.Dialog.Path_DialogBtnS_Mi_Mi;
            public const string DialogBtnS_Mi_Mi_Mi = SysPath.Prefab.UI.Dialog.Path_DialogBtnS_Mi_Mi_Mi;
            public const string DialogBtnS_Mi_Mi_Po = SysPath.Prefab.UI.Dialog.Path_DialogBtnS_Mi_Mi_Po;
            public const string DialogBtnS_Mi_Ne = SysPath.Prefab.UI.Dialog.Path_DialogBtnS_Mi_Ne;
            public const string DialogBtnS_Mi_Ne_Po = SysPath.Prefab.UI.Dialog.Path_DialogBtnS_Mi_Ne_Po;
            public const string DialogBtnS_Mi_Po = SysPath.Prefab.UI.Dialog.Path_DialogBtnS_Mi_Po;
            public const string DialogBtnS_Mi_Po_Po = SysPath.Prefab.UI.Dialog.Path_DialogBtnS_Mi_Po_Po;
            public const string DialogBtnS_Ne_Po = SysPath.Prefab.UI.Dialog.Path_DialogBtnS_Ne_Po;
            public const string DialogBtnS_Po = SysPath.Prefab.UI.Dialog.Path_DialogBtnS_Po;
            public const string DialogContL_BuyJewel_Item = SysPath.Prefab.UI.Dialog.Path_DialogContL_BuyJewel_Item;
            public const string DialogContL_BuyJewel_Scroll = SysPath.Prefab.UI.Dialog.Path_DialogContL_BuyJewel_Scroll;
            public const string DialogContL_SellSetInfo = SysPath.Prefab.UI.Dialog.Path_DialogContL_SellSetInfo;
            public const string DialogContL_BuyJewel_Scroll_Pe = SysPath.Prefab.UI.Dialog.Path_DialogContL_BuyJewel_Scroll_Pe;
            public const string DialogContL_BuyJewel_Item_Pe = SysPath.Prefab.UI.Dialog.Path_DialogContL_BuyJewel_Item_Pe;
            public const string DialogContL_BuyJewel_Scroll_SetInfo = SysPath.Prefab.UI.Dialog.Path_DialogContL_BuyJewel_Scroll_SetInfo;
            public const string DialogContL_Scroll_RecoverLp = SysPath.Prefab.UI.Dialog.Path_DialogContL_Scroll_RecoverLp;
            public const string DialogContL_GetFreeJewel = SysPath.Prefab.UI.Dialog.Path_DialogContL_GetFreeJewel;
            public const string DialogContS_JewelResult_SellSet = SysPath.Prefab.UI.Dialog.Path_DialogContS_JewelResult_SellSet;
            public const string DialogContL_InputBirthday = SysPath.Prefab.UI.Dialog.Path_DialogContL_InputBirthday;
            public const string DialogContL_InputBirthday_Item = SysPath.Prefab.UI.Dialog.Path_DialogContL_InputBirthday_Item;
            public const string DialogContL_Item_RecoverLp = SysPath.Prefab.UI.Dialog.Path_DialogContL_Item_RecoverLp;
            public const string DialogContL_LinkSkill_Item = SysPath.Prefab.UI.Dialog.Path_DialogContL_LinkSkill_Item;
            public const string DialogContL_Scroll_RecoverSp = SysPath.Prefab.UI.Dialog.Path_DialogContL_Scroll_RecoverSp;
            public const string DialogContL_Scroll_V = SysPath.Prefab.UI.Dialog.Path_DialogContL_Scroll_V;
            public const string DialogContL_SortBtn8_FilterBtn8 = SysPath.Prefab.UI.Dialog.Path_DialogContL_SortBtn8_FilterBtn8;
            public const string DialogContL_Text = SysPath.Prefab.UI.Dialog.Path_DialogContL_Text;
            public const string DialogContL_WebView = SysPath.Prefab.UI.Dialog.Path_DialogContL_WebView;
            public const string DialogContM_ConfirmJewel = SysPath.Prefab.UI.Dialog.Path_DialogContM_ConfirmJewel;
            public const string DialogContM_FilterBtn6 = SysPath.Prefab.UI.Dialog.Path_DialogContM_FilterBtn6;
            public const string DialogContM_ItemInfo = SysPath.Prefab.UI.Dialog.Path_DialogContM_ItemInfo;
            public const string DialogContM_LpResult = SysPath.Prefab.UI.Dialog.Path_DialogContM_LpResult;
            public const string DialogContM_RankResult = SysPath.Prefab.UI.Dialog.Path_DialogContM_RankResult;
            public const string DialogContM_Reward_Msg = SysPath.Prefab.UI.Dialog.Path_DialogContM_Reward_Msg;
            public const string DialogContM_Text = SysPath.Prefab.UI.Dialog.Path_DialogContM_Text;
            public const string DialogContS_FilterBtn3 = SysPath.Prefab.UI.Dialog.Path_DialogContS_FilterBtn3;
            public const string DialogContS_JewelResult = SysPath.Prefab.UI.Dialog.Path_DialogContS_JewelResult;
            public const string DialogContS_Reward = SysPath.Prefab.UI.Dialog.Path_DialogContS_Reward;
            public const string DialogContS_Text = SysPath.Prefab.UI.Dialog.Path_DialogContS_Text;
            public const string DialogContS_ApvPop = SysPath.Prefab.UI.Dialog.Path_DialogContS_ApvPop;
            public const string DialogContW_CardInfo = SysPath.Prefab.UI.Dialog.Path_DialogContW_CardInfo;
            public const string DialogContW_CommonSortFilter = SysPath.Prefab.UI.Dialog.Path_DialogContW_CommonSortFilter;
            public const string DialogContW_Item_GuestSel = SysPath.Prefab.UI.Dialog.Path_DialogContW_Item_GuestSel;
            public const string DialogContW_Notice = SysPath.Prefab.UI.Dialog.Path_DialogContW_Notice;
            public const string DialogContW_Scroll_Icon = SysPath.Prefab.UI.Dialog.Path_DialogContW_Scroll_Icon;
            public const string DialogContW_Scroll_Icon_Info = SysPath.Prefab.UI.Dialog.Path_DialogContW_Scroll_Icon_Info;
            public const string DialogContW_Scroll_V = SysPath.Prefab.UI.Dialog.Path_DialogContW_Scroll_V;
            public const string DialogContW_SortBtn10_FilterBtn10 = SysPath.Prefab.UI.Dialog.Path_DialogContW_SortBtn10_FilterBtn10;
            public const string DialogContW_Tab_Tos = SysPath.Prefab.UI.Dialog.Path_DialogContW_Tab_Tos;
            public const string DialogContW_WebView = SysPath.Prefab.UI.Dialog.Path_DialogContW_WebView;
            public const string DialogTitle = SysPath.Prefab.UI.Dialog.Path_DialogTitle;
            public const string DialogTitle_Icon = SysPath.Prefab.UI.Dialog.Path_DialogTitle_Icon;
            public const string Download_Middle = SysPath.Prefab.UI.Dialog.Path_Download_Middle;
            public const string Fade = SysPath.Prefab.UI.Dialog.Path_Fade;
            public const string Filter = SysPath.Prefab.UI.Dialog.Path_Filter;
            public const string InputPlate_10 = SysPath.Prefab.UI.Dialog.Path_InputPlate_10;
            public const string InputPlate_60 = SysPath.Prefab.UI.Dialog.Path_InputPlate_60;
            public const string Loading = SysPath.Prefab.UI.Dialog.Path_Loading;
            public const string Mask_OutSide = SysPath.Prefab.UI.Dialog.Path_Mask_OutSide;
            public const string Next = SysPath.Prefab.UI.Dialog.Path_Next;
            public const string TouchScreen = SysPath.Prefab.UI.Dialog.Path_TouchScreen;
        }
    }
}

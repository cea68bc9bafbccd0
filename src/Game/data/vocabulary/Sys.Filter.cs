namespace K7.Game;

public static partial class Sys
{
    /// <summary>What lists can be narrowed down to.</summary>
    public static class Filter
    {
        public enum kClear { All, NotClear }

        public enum Act { All, Act1, Act2, Act3, Act4 }

        public enum Class { All = 0, Spring = 1, Summer = 2, Autumn = 3, Winter = 4, Mix = 10 }

        /// <summary>Years in which something first appeared; the numbers count, the names are older.</summary>
        public enum Year { All = 0, y2017 = 2019, y2018 = 2020, y2019 = 2021 }

        /// <summary>Years of the game.</summary>
        public enum AnnivYear { All, y1, y2 }

        public enum ObtainState { All, Yet }

        public enum ObtainStateSeason { All, SpringYet, SummerYet, AutumnYet, WinterYet, Yet }

        public enum EventType
        {
            All = 0,
            Normal = EventKind.Normal,
            Season = EventKind.Season,
            Etude = EventKind.Etude,
            Vote = EventKind.Vote,
            Petit = EventKind.Petit,
            Camp = EventKind.Camp,
            Outing = EventKind.Outing,
            RevivalNormal = EventKind.RevivalNormal,
            RevivalSeason = EventKind.RevivalSeason,
        }

        public enum VoiceType { All, Season, Birthday, Cast }

        public enum kBackStageStoryType { All, Camp, Cross }
    }
}

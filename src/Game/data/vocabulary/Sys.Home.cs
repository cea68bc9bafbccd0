namespace K7.Game;

/// <summary>What the home screen and its menus tell apart.</summary>
public static partial class Sys
{
    public enum TitleType { Main = 1, Event }

    /// <summary>Whether the player has owned a card of the album or only seen it with others.</summary>
    public enum AlbumType { OwnCard = 1, OthersCard }

    /// <summary>Where the account is kept besides the device.</summary>
    public enum BackupStatus { None = 0, Google = 1, Twitter = 2, AfterCancell = 100 }

    public enum HandOverStatus { Incomplete, Done }

    /// <summary>On what occasion somebody speaks on the home screen.</summary>
    public enum MypageVoiceType { General = 1, Season, CharacterBirthday, UserBirthday, Others, CastVoice }

    /// <summary>Feasts, by their months where they have one.</summary>
    public enum MypageSeasonType
    {
        NewYear = 1,
        Valentine = 2,
        WhiteDay = 3,
        AprilFool = 4,
        ChildrensDay = 5,
        StarFestical = 7,
        SummerVacation = 8,
        Halloween = 10,
        Christmas = 12,
        Anniversary_1st = 100,
        Anniversary_2st = 101,
    }

    /// <summary>Where a tap on a banner leads.</summary>
    public enum TransitionType { NextScene = 1, OpenURL, InfoView, ParamScene }
}

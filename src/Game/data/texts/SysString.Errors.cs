using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using ErrorId = K7.Game.FixedStringAppStringD_Error.ID;

namespace K7.Game;

/// <summary>
/// What the error dialogs say: a title and a text for each status of a request, a text for each fault of a download.
/// </summary>
public static partial class SysString
{
    public static string GetErrorNetWorkTitle(enStatusCode statusCode_) => GetCommon(statusCode_ switch
    {
        enStatusCode.DateChanged => CommonId.DayUpdate,
        enStatusCode.ServiceUnavailable => CommonId.MaintenanceInfo,
        _ => CommonId.Error,
    });

    /// <summary>The text for a status. During maintenance the server's own words count; an unlisted status has none.</summary>
    public static string GetErrorNetWork(enStatusCode statusCode_)
    {
        if (statusCode_ == enStatusCode.ServiceUnavailable)
            return ApiCommManager.Instance?.DataStoreReader.LatestDialogMessage ?? "";
        return IdOf(statusCode_) is { } id ? GetD_Error(id) : "";
    }

    public static string GetErrorResource(AppResource.ErrorType type_) => type_ switch
    {
        AppResource.ErrorType.Storage or AppResource.ErrorType.Write => GetD_Error(ErrorId.Error_028),
        AppResource.ErrorType.Hash => GetD_Error(ErrorId.Error_029),
        AppResource.ErrorType.FileNotFound or AppResource.ErrorType.Web or AppResource.ErrorType.TimeOut
            or AppResource.ErrorType.ZeroByte or AppResource.ErrorType.NoAssetBundle or AppResource.ErrorType.NoObject
            => GetD_Error(ErrorId.Error_068),
        _ => "",
    };

    private static ErrorId? IdOf(enStatusCode statusCode_) => statusCode_ switch
    {
        enStatusCode.Unknown => ErrorId.Error_065,
        enStatusCode.OK => ErrorId.Error_001,
        enStatusCode.BadRequest => ErrorId.Error_002,
        enStatusCode.Forbidden => ErrorId.Error_003,
        enStatusCode.NotFound => ErrorId.Error_004,
        enStatusCode.Conflict => ErrorId.Error_005,
        enStatusCode.ChangeAppleJudgeEnv => ErrorId.Error_006,
        enStatusCode.SuspendedAccount => ErrorId.Error_007,
        enStatusCode.RequiredNewestVersion => ErrorId.Error_008,
        enStatusCode.RequiredPlayerInfo => ErrorId.Error_009,
        enStatusCode.GetNewRevision or enStatusCode.DeniedDebugUserAccess => ErrorId.Error_041,
        enStatusCode.InPreparation => ErrorId.Error_042,
        enStatusCode.Closed => ErrorId.Error_043,
        enStatusCode.Updated => ErrorId.Error_044,
        enStatusCode.Used => ErrorId.Error_045,
        enStatusCode.NotEnough => ErrorId.Error_046,
        enStatusCode.FullMyFriendList => ErrorId.Error_014,
        enStatusCode.FullTargetFriendList => ErrorId.Error_015,
        enStatusCode.PlayerNotFound => ErrorId.Error_016,
        enStatusCode.AlreadyFriend => ErrorId.Error_017,
        enStatusCode.AlreadyFriendRequest => ErrorId.Error_018,
        enStatusCode.AlreadyNotFriend => ErrorId.Error_019,
        enStatusCode.AlreadyFlagged => ErrorId.Error_020,
        enStatusCode.ConsumeLimit => ErrorId.Error_047,
        enStatusCode.UpperLimit => ErrorId.Error_048,
        enStatusCode.NotEnoughItem => ErrorId.Error_021,
        enStatusCode.NotEnoughCoin => ErrorId.Error_049,
        enStatusCode.ContainedNgword => ErrorId.Error_050,
        enStatusCode.NotEnoughDiamond => ErrorId.Error_051,
        enStatusCode.NotEnoughFriendPoint => ErrorId.Error_052,
        enStatusCode.InvalidReceipt => ErrorId.Error_062,
        enStatusCode.InvalidSignature => ErrorId.Error_063,
        enStatusCode.DateChanged => ErrorId.Error_064,
        enStatusCode.InternalServerError => ErrorId.Error_022,
        enStatusCode.GatewayTimeout => ErrorId.Error_023,
        enStatusCode.PhysicalError => ErrorId.Error_033,
        enStatusCode.PhysicalError_RequestProcessingSuccessButError => ErrorId.Error_034,
        enStatusCode.PhysicalError_UnexpectedError => ErrorId.Error_035,
        enStatusCode.PhysicalError_RequestAborted => ErrorId.Error_036,
        enStatusCode.PhysicalError_ConnectionTimedOut => ErrorId.Error_037,
        enStatusCode.PhysicalError_RequestProcessingTimedOut => ErrorId.Error_038,
        enStatusCode.PhysicalError_RequestAbortedForced => ErrorId.Error_069,
        enStatusCode.PhysicalError_RequestIdDifferenceSmall => ErrorId.Error_070,
        enStatusCode.ResponseBodyUncompressError => ErrorId.Error_039,
        enStatusCode.ClientParseError => ErrorId.Error_061,
        enStatusCode.CanNotConnectNetwork or enStatusCode.CanNotConnectNetworkApplovin => ErrorId.Error_040,
        _ => null,
    };
}

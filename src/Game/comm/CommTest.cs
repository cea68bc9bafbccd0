using System.Collections;

namespace K7.Game;

/// <summary>
/// A developer's check of a server, without screens and dialogs. On any scene object it walks from the start to the
/// home screen, registering first if need be, and logs how each request ended.
/// </summary>
public sealed class CommTest : Component
{
    private const double Delay = 1.5;
    private const string Success = "FIN: Comm";

    private enStatusCode _status;

    protected override void Begin() => Run(Walk());

    private IEnumerator Walk()
    {
        for (var start = World.Current.Time.UnscaledTime; World.Current.Time.UnscaledTime < start + Delay;)
            yield return null;

        yield return Ask(enApiType.InfoBasic, null);
        if (_status == enStatusCode.OK)
        {
            Log.Info(Success);
            yield return Ask(enApiType.MypageEventranking, new Api.Mypage.Eventranking.Request.Main { event_id = 1 });
            HasWorked();
            yield break;
        }
        if (_status != enStatusCode.RequiredPlayerInfo)
        {
            HasWorked();
            yield break;
        }
        (enApiType, object?)[] steps =
        [
            (enApiType.PlayerRegister, new Api.Player.Register.Request.Main { player_name = "ダミー", heroine_name = "ダミー" }),
            (enApiType.InfoBasic, null),
            (enApiType.InfoLow, null),
            (enApiType.TutorialProgress, new Api.Tutorial.Progress.Request.Main { main_tutorial_id = 21 }),
            (enApiType.MypageMypage, null),
        ];
        foreach (var (apiType, request) in steps)
        {
            yield return Ask(apiType, request);
            if (!HasWorked())
                yield break;
            Log.Info(Success);
        }
    }

    private IEnumerator Ask(enApiType apiType, object? request)
    {
        var isOver = false;
        ApiCommManager.Instance!.Request(
            apiType,
            result =>
            {
                result.Retry?.Invoke(false);
                _status = result.StatusCode;
                isOver = true;
            },
            request);
        while (!isOver)
            yield return null;
    }

    /// <summary>Tells how the last request ended, if it was no success.</summary>
    private bool HasWorked()
    {
        if (_status != enStatusCode.OK)
            Log.Info($"Error code : {_status}");
        return _status == enStatusCode.OK;
    }
}

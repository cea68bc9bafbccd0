namespace K7.Game;

/// <summary>The front of a tracker that this build doesn't have. It would hear of every request.</summary>
public sealed class GrowthPushManager : MonoSingleton<GrowthPushManager>, IRequestWatcher
{
    public static void BeforeRequest(enApiType apiType, object? requestBody)
    {
    }

    public static void AfterRequest()
    {
    }

    public static void Purchase(int product_id)
    {
    }

    public static void EnableGrowthPush(bool enable)
    {
    }

    void IRequestWatcher.BeforeRequest(enApiType apiType) => BeforeRequest(apiType, null);

    void IRequestWatcher.AfterRequest(enApiType apiType) => AfterRequest();

    protected override void onAwake() => SysRequest.Watch(this);

    protected override void onDestroy() => SysRequest.Unwatch(this);
}

using K7.Api.Master;
using K7.Api.User;
using K7.Engine.Scene;

namespace K7.Game.Tests.data;

/// <summary>A game that knows nothing yet, and what it will know.</summary>
public abstract class DataTest : IDisposable
{
    private readonly World _world;

    protected DataTest()
    {
        GameScope.Begin();
        _world = new World();
        var managers = new SceneObject("Managers");
        managers.AddComponent<ApiCommManager>();
        managers.AddComponent<AppUser>();
        managers.AddComponent<CardBloomManager>();
    }

    protected static MasterObject Master => SysMaster.Instance;

    protected static UserObject Player => SysUser.Instance;

    public void Dispose()
    {
        _world.Dispose();
        GC.SuppressFinalize(this);
    }
}

using System.Reflection;
using System.Security.Cryptography;
using K7.Api;
using K7.Api.User;
using K7.Game;
using K7.Play.Walking;
using K7.Server;
using K7.Server.Acts;
using K7.Server.Http;
using K7.Server.Players;
using K7.Server.Rules;
using K7.Server.Store;

namespace K7.Play.Players;

/// <summary>
/// Lets a script at the server's records of the player whose game is running. A preparation is a public static operation of any
/// class in this folder: it takes the server's <see cref="Call"/>, then whatever the script writes after its name.
/// </summary>
internal sealed class StageDoor(GameServer gameServer)
{
    private static readonly Dictionary<string, MethodInfo> Preparations = typeof(StageDoor).Assembly.GetTypes()
        .Where(type => type.Namespace == typeof(StageDoor).Namespace && type is { IsAbstract: true, IsSealed: true })
        .SelectMany(type => type.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
        .ToDictionary(method => method.Name, StringComparer.OrdinalIgnoreCase);

    private readonly ServerContext _server = gameServer.Context.Result;
    private readonly byte[] _device = SHA256.HashData(Guid.Parse(ApiCommManager.Instance!.Uuid).ToByteArray());

    /// <summary>The player as the server has them; nothing before the registration.</summary>
    public UserObject? Player => Load()?.User;

    /// <summary>
    /// Carries out preparations like "rich, rank 40". A device without a player gets one first, who is past the tutorial unless
    /// the first word is "new".
    /// </summary>
    public void Prepare(string preparations)
    {
        var steps = preparations.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        var call = Begin();
        if (call.Player is null)
            Register(call, isNew: steps is ["new", ..]);
        foreach (var step in steps.Where(step => step != "new"))
            CarryOut(call, step);
        call.Changes.AddRange(_server.Store.Write(call.User.player_id, call.Player!.FindChanges()));
        _server.Store.SaveAsync(new Save(null, 0, call.Changes)).Wait();
    }

    /// <summary>The acts that the player could come to today, but for those of outings. Nothing is saved.</summary>
    public List<Act> ActsOfTheDay()
    {
        var call = Begin();
        Calendar.CatchUp(call);
        return
        [
            .. from program in call.User.u_program ?? []
               from act in Act.All(call, program.program_id)
               where act is not Outing && (act.Event is null ? act.IsOnShow : act is { IsOnOffer: true, Event.event_ed_flag: 0 })
               select act,
        ];
    }

    private Call Begin() => new(_server, new RequestHeaders(_device, 0, 0, "", "", ""), _server.Clock.Now, Load());

    private PlayerState? Load() =>
        _server.Store.FindDevice(_device, -1, []) is { } device ? _server.Store.LoadPlayer(device.PlayerId) : null;

    private void Register(Call call, bool isNew)
    {
        var switches = _server.Settings.Switches;
        var before = switches.SkipTutorial;
        switches.SkipTutorial = !isNew;
        var names = new Api.Player.Register.Request.Main { player_name = "Director", heroine_name = "Robin" };
        Handlers.All().Find(ApiOperations.Get(enApiType.PlayerRegister))(call, names);
        switches.SkipTutorial = before;
    }

    private static void CarryOut(Call call, string step)
    {
        var name = step.Split(' ')[0];
        if (!Preparations.TryGetValue(name, out var preparation))
            throw new FormatException($"\"{name}\" is no preparation. There are: {string.Join(", ", Preparations.Keys)}.");
        var parameters = preparation.GetParameters()[1..];
        var words = step.Split(' ', parameters.Length + 1)[1..];
        var values = parameters.Select((parameter, i) =>
            i < words.Length ? Values.Parse(words[i], parameter.ParameterType)
            : parameter.HasDefaultValue ? parameter.DefaultValue
            : throw new FormatException($"\"{name}\" needs its {parameter.Name}."));
        preparation.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [call, .. values], null);
    }
}

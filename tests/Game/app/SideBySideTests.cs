/*
 * Guards the separation of games that share a process. One test plays two headless sessions at
 * once, each on its own thread, and compares rank and screen after every script. The other
 * searches the game's and the engine's assemblies by reflection for static fields through which
 * games could meet.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using K7.Engine.Platform;
using K7.Engine.Scene;
using K7.Play.Walking;

namespace K7.Game.Tests.app;

/// <summary>Several games in one process.</summary>
public sealed class SideBySideTests
{
    [Fact]
    public async Task Two_players_never_meet_each_other()
    {
        using var both = new Barrier(2);
        Assert.Equal(
            ["12 Member_Top, 13 Mypage_Top", "30 Mypage_Top, 30 Mypage_Top"],
            await Task.WhenAll(Play(12, "members", "restart; player rank 13; restart; home"), Play(30, "play 1", "play 1")));

        // On a thread of its own, as a game has one.
        Task<string> Play(int rank, string first, string second) => Task.Factory.StartNew(() =>
        {
            using var session = new Session(GamePlatform.Headless());
            // The query is lazy, and Join takes its items in order, so the second script starts
            // only after the first has been run and read.
            return string.Join(", ", from steps in (string[])[$"player rank {rank}; home; {first}", second] select Look(steps));

            string Look(string steps)
            {
                new Script(session).Run(steps, $"rank {rank}");
                // Neither player reads its state until both have run their steps, so a value
                // written by the other would show. Each comes here twice; if one fails to arrive,
                // the other gives up after two minutes.
                Assert.True(both.SignalAndWait(TimeSpan.FromMinutes(2)));
                return $"{SysUser.Instance.u_status!.player_rank} {AppSceneManager.CurrentScreen}";
            }
        }, TaskCreationOptions.LongRunning);
    }

    [Fact]
    public void What_changes_while_a_game_runs_lies_in_a_field_of_its_own()
    {
        const BindingFlags shared =
            BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        Assert.Empty(
            from type in typeof(World).Assembly.GetTypes().Concat(typeof(GameRun).Assembly.GetTypes())
            where type != typeof(GameScope) && !type.IsDefined(typeof(CompilerGeneratedAttribute))
            from field in type.GetFields(shared)
            where !field.IsLiteral && (!field.IsInitOnly || HoldsLivingThings(field.FieldType))
            select $"{type.Name}.{field.Name} is the same in all games. Make it a PerGame, or read-only.");

        // A read-only field still counts when its contents can belong to one game: a component, or
        // a generic collection with a component or a plain interface among its type arguments. A
        // read-only List<Component> is reported, a List<string> is not.
        static bool HoldsLivingThings(Type type) =>
            type.IsAssignableTo(typeof(Component)) || type.IsAssignableTo(typeof(IEnumerable)) && type.IsGenericType
            && Array.Exists(type.GetGenericArguments(),
                item => item.IsAssignableTo(typeof(Component)) || item is { IsInterface: true, IsGenericType: false });
    }
}

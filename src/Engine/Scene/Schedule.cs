/*
 * Keeps one list of components for each kind of frame call and runs them in the order they were
 * added. Add looks up by reflection, once per type, which hooks a component's class overrides, and
 * enters it only in those lists. The component's Slots hold its places, so Remove can blank an
 * entry without a search or a shift under a running loop. Each run but the fixed one first begins
 * waiting components. CloseHoles moves entries, so it must come after the frame's runs.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace K7.Engine.Scene;

/// <summary>
/// The components that want frame calls, in the order in which they came into the scene. Adding and removing are safe
/// from inside a call; a removed component leaves a hole that is closed after the frame.
/// </summary>
internal sealed class Schedule(World world)
{
    public const int Kinds = 4;

    private const int Tick = 0, Animate = 1, LateTick = 2, FixedTick = 3;

    /// <summary>
    /// Indexed by the kind constants, as are the lists, the slots and the cached arrays, so all
    /// must keep the same order.
    /// </summary>
    private static readonly string[] Hooks = ["Tick", "Animate", "LateTick", "FixedTick"];
    private static readonly ConcurrentDictionary<Type, bool[]> Overrides = [];

    private readonly List<Component?>[] _lists = [[], [], [], []];
    private readonly Queue<Component> _beginning = new();
    private bool _hasHoles;

    public void Add(Component component)
    {
        var wants = WantsOf(component.GetType());
        for (var kind = 0; kind < Kinds && !component.IsResting; kind++)
        {
            if (!wants[kind] || component.Slots[kind] != 0)
                continue;
            _lists[kind].Add(component);
            component.Slots[kind] = _lists[kind].Count;
        }
        // A component added again before it has begun is queued twice; RunBeginnings skips the
        // second entry.
        if (!component.HasBegun)
            _beginning.Enqueue(component);
    }

    public void Remove(Component component)
    {
        for (var kind = 0; kind < Kinds; kind++)
        {
            if (component.Slots[kind] == 0)
                continue;
            _lists[kind][component.Slots[kind] - 1] = null;
            component.Slots[kind] = 0;
            _hasHoles = true;
        }
    }

    public void RunTicks() => Run(Tick);

    public void RunAnimators() => Run(Animate);

    public void RunLateTicks() => Run(LateTick);

    public void RunFixedTicks() => Run(FixedTick);

    public void CloseHoles()
    {
        if (!_hasHoles)
            return;
        _hasHoles = false;
        for (var kind = 0; kind < Kinds; kind++)
        {
            var list = _lists[kind];
            var kept = 0;
            for (var i = 0; i < list.Count; i++)
            {
                if (list[i] is not { } component)
                    continue;
                // Order is kept and the slot follows the move: of A, hole, C, the last goes to
                // index 1 and gets slot 2.
                list[kept++] = component;
                component.Slots[kind] = kept;
            }
            list.RemoveRange(kept, list.Count - kept);
        }
    }

    private void Run(int kind)
    {
        if (kind != FixedTick)
            RunBeginnings();
        var list = _lists[kind];
        // The count is taken once, so a component added to this list by a call waits for the next
        // run of its kind.
        for (int i = 0, count = list.Count; i < count; i++)
        {
            // Fixed runs begin nothing, so a new component gets no fixed call until another kind
            // of run has begun it.
            if (list[i] is not { IsAlive: true } component || kind == FixedTick && !component.HasBegun)
                continue;
            try
            {
                switch (kind)
                {
                    case Tick:
                        component.CallTick();
                        break;
                    case Animate:
                        component.CallAnimate();
                        break;
                    case LateTick:
                        component.CallLateTick();
                        break;
                    default:
                        component.CallFixedTick();
                        break;
                }
            }
            catch (Exception e) when (world.Survives(e))
            {
            }
        }
    }

    private void RunBeginnings()
    {
        while (_beginning.TryDequeue(out var component))
        {
            if (component.HasBegun || !component.IsRunning)
                continue;
            // Set before the call, so a Begin that throws is not tried again.
            component.HasBegun = true;
            try
            {
                component.CallBegin();
            }
            catch (Exception e) when (world.Survives(e))
            {
            }
        }
    }

    private static bool[] WantsOf(Type type) =>
        Overrides.TryGetValue(type, out var wants) ? wants : Overrides[type] = LookUp(type);

    private static bool[] LookUp(Type type)
    {
        return Array.ConvertAll(Hooks, hook => Has(type, hook));

        // Climbs the base classes up to, but not including, Component, so a hook overridden in a
        // class between counts too; only non-public ones without parameters are found.
        static bool Has(Type? type, string hook) =>
            type is not null && type != typeof(Component)
            && (type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic
                | BindingFlags.DeclaredOnly, []) is { IsVirtual: true }
                || Has(type.BaseType, hook));
    }
}

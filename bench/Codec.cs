/*
 * Builds one reply of sample records, packs it with the codec, and prints its size, the first-use
 * times and a comparison of both sides. Compare runs the two actions in turn and takes medians;
 * Measure times one call and counts its bytes. Both decoders read the same body, which the codec
 * wrote, so the library has to understand the codec's output.
 */
using System.Diagnostics;
using K7.Api.Codec;
using K7.Api.Samples;
using MessagePack;
using MessagePack.Resolvers;

namespace K7.Bench;

using Basic = Api.Info.Basic.Response.Main;

/// <summary>
/// Compares the codec with the MessagePack library's own formatter on the largest reply there is: a player with 2,000 cards, and
/// all master data.
/// </summary>
internal static class Codec
{
    /// <summary>
    /// Odd, so that index Rounds / 2, here 20, is the exact middle of the sorted times.
    /// </summary>
    private const int Rounds = 41;

    public static void Run()
    {
        var samples = new SampleRecords(1)
        {
            Nulls = 5,
            Rows = name => name switch
            {
                "u_card" or "m_card" => 2000,
                "m_skill_star" or "m_skill_adlib" or "m_voice" or "u_card_album" => 1500,
                "m_program_lesson" or "m_story_episode" or "m_item" or "u_program_lesson" => 500,
                _ when name.StartsWith("m_") || name.StartsWith("u_") => 100,
                _ => 3,
            },
        };
        var reply = samples.Make<Basic>();
        var codec = MsgPackSerializer<Basic>.GetSerializer();
        var library = ContractlessStandardResolver.Options;

        // These have to stay the first calls of Pack and Unpack, or one-time costs such as
        // compiling the methods would no longer show in the printed times.
        var start = Stopwatch.GetTimestamp();
        var body = codec.Pack(reply);
        var firstPack = Stopwatch.GetElapsedTime(start);
        start = Stopwatch.GetTimestamp();
        codec.Unpack(body);
        var firstUnpack = Stopwatch.GetElapsedTime(start);
        var libraryLength = MessagePackSerializer.Serialize(reply, library).Length;
        Console.WriteLine($"info/basic, {body.Length:#,0} bytes, {libraryLength:#,0} as the library writes it");
        Console.WriteLine($"first use: encode {firstPack.TotalMilliseconds:0} ms, decode {firstUnpack.TotalMilliseconds:0} ms");

        Compare("decode", () => codec.Unpack(body), () => MessagePackSerializer.Deserialize<Basic>(body, library));
        Compare("encode", () => codec.Pack(reply), () => MessagePackSerializer.Serialize(reply, library));
    }

    // The two take turns, so that whatever else the machine does meets both.
    private static void Compare(string what, Func<object?> ours, Func<object?> theirs)
    {
        var times = (Ours: new double[Rounds], Theirs: new double[Rounds]);
        long ourMemory = 0, theirMemory = 0;
        // Rounds -10 to -1 warm both sides up and are dropped. The memory variables are
        // overwritten in each round, so the printed bytes are those of the last one, not a median.
        for (var round = -10; round < Rounds; round++)
        {
            (var ourTime, ourMemory) = Measure(ours);
            (var theirTime, theirMemory) = Measure(theirs);
            if (round < 0)
                continue;
            times.Ours[round] = ourTime;
            times.Theirs[round] = theirTime;
        }
        Array.Sort(times.Ours);
        Array.Sort(times.Theirs);
        double ourMedian = times.Ours[Rounds / 2], theirMedian = times.Theirs[Rounds / 2];
        Console.WriteLine($"{what}: {ourMedian:0.00} ms, {ourMemory:#,0} bytes allocated; "
            + $"library {theirMedian:0.00} ms, {theirMemory:#,0} bytes; "
            + $"time x{ourMedian / theirMedian:0.00}, memory x{(double)ourMemory / theirMemory:0.00}");
    }

    private static (double Milliseconds, long Memory) Measure(Func<object?> action)
    {
        // Collecting first keeps the previous call's garbage out of this time. The byte counter
        // belongs to the current thread, so what an action allocates on other threads isn't
        // counted.
        GC.Collect();
        long memory = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
        action();
        return (Stopwatch.GetElapsedTime(start).TotalMilliseconds, GC.GetAllocatedBytesForCurrentThread() - memory);
    }
}

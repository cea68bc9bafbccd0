namespace TovarLib;

/// <summary>Marsaglia's xorshift128: the same numbers in every run for the same seed.</summary>
public sealed class RandomNumber : Component
{
    private readonly uint[] seed = [123456789, 362436069, 521288629, 88675123];

    public void setRandomSeed(int value)
    {
        var v = (uint)value;
        for (uint i = 0; i < seed.Length; i++)
            seed[i] = v = i + 1812433253 * (v ^ v >> 30);
    }

    public uint getRand()
    {
        var t = seed[0] ^ seed[0] << 11;
        (seed[0], seed[1], seed[2]) = (seed[1], seed[2], seed[3]);
        return seed[3] = seed[3] ^ seed[3] >> 19 ^ t ^ t >> 8;
    }

    /// <summary>From 0 to about 1.</summary>
    public float getRandDec() => (float)(getRand() / 4294967294.0);
}

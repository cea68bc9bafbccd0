/*
 * Checks the finished world and, if nothing is wrong, packs its tables, rules and skills as three
 * files for the server.
 */
using System.Text.Json;
using K7.Api.Codec;
using K7.Packer.Packing;
using K7.Server.World;

namespace K7.Packer.World;

/// <summary>The world as the game server reads it.</summary>
public static class WorldFiles
{
    public static IEnumerable<PackedFile> Make(WorldContent world)
    {
        // Any complaint stops the packing before a file is made; the message carries just the
        // first one and how many there are.
        if (WorldChecker.Check(new GameWorld(world.Master, world.Rules)) is [var first, ..] complaints)
            throw new InvalidDataException($"{first} ({complaints.Count} complaints)");
        return
        [
            new PackedFile("server/master.dat", MsgPackSerializer<MasterObject>.GetSerializer().Pack(world.Master)),
            new PackedFile("server/rules.dat", MsgPackSerializer<WorldRules>.GetSerializer().Pack(world.Rules)),
            new PackedFile("server/skills.json", JsonSerializer.SerializeToUtf8Bytes(world.Skills, GameWorld.SkillFormat)),
        ];
    }
}

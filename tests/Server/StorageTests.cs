/*
 * Brings data folders into a bad state and checks that the server either refuses to start or names
 * the trouble in its answers. The tests work on players.sqlite3 and server.key directly. Where
 * whole files are swapped or a folder changes hands, the fixture's server is disposed first, which
 * frees the folder. The fixture disposes it once more at the end, so GameServer has to bear a
 * second DisposeAsync.
 */
using K7.Server.Store;
using Microsoft.Data.Sqlite;

namespace K7.Server.Tests;

using Basic = Api.Info.Basic.Response;
using Register = Api.Player.Register;

/// <summary>What becomes of a data folder that is shared, damaged or can't be written to.</summary>
public class StorageTests
{
    [Fact]
    public async Task AFolderServesOneServerAtATime()
    {
        await using var fixture = new ServerFixture();
        // The second start fails at once, in the call itself, and its message names the folder.
        Assert.Contains(fixture.DataFolder, Assert.Throws<StorageFault>(() => fixture.Start(fixture.DataFolder)).Message);
        await fixture.Server.DisposeAsync();
        await using var next = fixture.Start(fixture.DataFolder);
        await next.Opened;
    }

    [Theory]
    [InlineData("players.sqlite3", "emptied")]
    [InlineData("players.sqlite3", "cut")]
    [InlineData("players.sqlite3", "garbled")]
    [InlineData("players.sqlite3", "garbled behind its head")]
    [InlineData("server.key", "cut")]
    [InlineData("server.key", "garbled")]
    [InlineData("server.key", "gone")]
    public async Task ADamagedFileIsNamedAndLeftAsItIs(string name, string damage)
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        // The code is kept to show at the end that the mended folder still holds the same player.
        var code = (await client.Do<Basic.Main>()).user!.transfer_code!;
        await fixture.Server.DisposeAsync();
        var file = Path.Combine(fixture.DataFolder, name);
        var sound = File.ReadAllBytes(file);
        // Inverting each byte leaves none as it was, while the length stays the same. The fourth
        // kind spares the first 4096 bytes, so the damage shows only further in. Null stands for a
        // file that is gone.
        var damaged = damage switch
        {
            "emptied" => [],
            "cut" => sound[..(sound.Length / 2)],
            "garbled" => [.. sound.Select(value => (byte)~value)],
            "garbled behind its head" => [.. sound.Select((value, at) => at < 4096 ? value : (byte)~value)],
            _ => null,
        };
        if (damaged is null)
            File.Delete(file);
        else
            File.WriteAllBytes(file, damaged);

        // Damage doesn't keep the server from starting. It answers with 530 and the file's name,
        // so players get to read what is wrong.
        await using (var closed = fixture.Start(fixture.DataFolder))
        {
            client.Address = closed.Address;
            var answer = await client.Send<Basic.Root>();
            Assert.Equal(530, answer.status_code);
            Assert.StartsWith($"{name} in {fixture.DataFolder} is damaged", answer.dialog_message);
        }
        // The server must not repair or replace the file. For the missing key both sides are null,
        // which shows that no new key was made.
        Assert.Equal(damaged, File.Exists(file) ? File.ReadAllBytes(file) : null);

        // The closed server is disposed by now, so the file can be put back for the next start.
        File.WriteAllBytes(file, sound);
        await using var mended = fixture.Start(fixture.DataFolder);
        client.Address = mended.Address;
        Assert.Equal(code, (await client.Do<Basic.Main>()).user!.transfer_code);
    }

    [Fact]
    public async Task AGarbledRecordIsNotTheClientsFault()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        // The file is in order as a database and only one stored value is unreadable, so this
        // shows up when the player is loaded and not when the server starts.
        using (var database = new Database(Path.Combine(fixture.DataFolder, "players.sqlite3")))
            database.Run("UPDATE member SET value = x'c1' WHERE name = 'u_card'");
        Assert.Contains("is damaged", (await client.Send<Basic.Root>()).dialog_message);
    }

    [Fact]
    public async Task AFullDiskIsToldWithItsFolderUntilThereIsRoom()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        var store = (await fixture.Server.Context).Store;
        // SQLite doesn't go below the present size of the file, so a limit of 1 means that it
        // can't grow any further. The 9000 characters of the report need new pages and so fail as
        // on a full disk.
        await Limit(1);
        var report = new Api.Report.Crashreport.Request.Main { report = new string('x', 9000) };
        var answer = await client.Send<Api.Report.Crashreport.Response.Root>(500, report);
        Assert.StartsWith($"Nothing can be saved in {fixture.DataFolder}", answer.dialog_message);
        // The same server saves again as soon as there is room, without a new start.
        await Limit(100_000);
        Assert.Equal(200, await client.Status(report));

        // The limit holds for one connection only, so it has to go through the server's own store.
        Task Limit(int pages) => store.SaveAsync(new Save(null, 0, [new Statement($"PRAGMA max_page_count = {pages}")]));
    }

    [Fact]
    public async Task WhatAFullDiskLeftWithoutTablesIsTakenForNew()
    {
        await using var fixture = new ServerFixture();
        var folder = fixture.DataFolder + "-cut";
        Directory.CreateDirectory(folder);
        // Switching the journal mode writes a database file that has no tables in it.
        using (var database = new Database(Path.Combine(folder, "players.sqlite3"), SqliteOpenMode.ReadWriteCreate))
            database.Run("PRAGMA journal_mode = WAL");
        // The key is copied from the fixture's folder, so that server has to have finished
        // opening.
        await fixture.Server.Opened;
        File.Copy(Path.Combine(fixture.DataFolder, "server.key"), Path.Combine(folder, "server.key"));

        await using var server = fixture.Start(folder);
        using var client = new Client(server.Address);
        Assert.Equal(200, await client.Status(new Register.Request.Main { player_name = "Ann", heroine_name = "Robin" }));
    }

    [Fact]
    public async Task WhoPlayedInTheFolderOfAnOlderServerPlaysOnAndSoDoesThatOne()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register("Ann");
        string older = fixture.DataFolder, folder = older + "-new";
        // The older server still runs and holds its folder, so nothing can be taken over yet.
        Assert.Throws<StorageFault>(() => OwnFolder.TakeOver(older, folder));
        await fixture.Server.DisposeAsync();
        // Of several starts at once, one does it. Others hear that it's being done.
        Parallel.For(0, 8, _ =>
        {
            // A start that comes while another is at work gets a StorageFault, which is expected
            // here. Any other exception leaves the loop and fails the test.
            try
            {
                OwnFolder.TakeOver(older, folder);
            }
            catch (StorageFault)
            {
            }
        });
        Assert.False(Directory.Exists(folder + ".new"));
        // The player is found in both folders, so taking over copies the older one and leaves it
        // usable.
        foreach (var place in (string[])[folder, older])
        {
            await using var server = fixture.Start(place);
            client.Address = server.Address;
            Assert.Equal("Ann", (await client.Do<Basic.Main>()).user!.player_name);
        }
        // Once is enough.
        File.Delete(Path.Combine(folder, "video.key"));
        // The new folder exists already, so this call changes nothing. Otherwise the deleted
        // video.key would come back from the older folder.
        OwnFolder.TakeOver(older, folder);
        Assert.False(File.Exists(Path.Combine(folder, "video.key")));
    }
}

using System.Net;
using System.Net.Http.Headers;

namespace K7.Server.Tests;

public class FileTests
{
    [Fact]
    public async Task AssetsAndPagesAreServedAndNothingElse()
    {
        await using var fixture = new ServerFixture();
        Write("assets/master/Android/resource/movie/0a1b", "0123456789");
        Write("server/pages/scout.html", "any");
        Write("server/pages/scout-3.html", "third");
        Write("server/rules.dat", "secret");
        Write("../diary.html", "private");
        Directory.CreateDirectory(Path.Combine(fixture.ContentFolder, "server", "pages", "x-"));
        using var http = new HttpClient { BaseAddress = fixture.Server.Address };
        const string asset = "assets/master/Android/resource/Movie/0a1b";
        (string Path, string? Range, int Status, string Text)[] cases =
        [
            (asset, null, 200, "0123456789"), (asset, "bytes=4-", 206, "456789"), (asset, "bytes=0-2", 206, "012"),
            (asset, "bytes=-3", 206, "789"), (asset, "bytes=10-", 416, ""), (asset, "bytes=8-99", 206, "89"),
            ("assets/master/Android/resource/movie/ffff", null, 404, ""), ("pages/scout?scout_id=2", null, 200, "any"),
            ("pages/scout?scout_id=3", null, 200, "third"), ("pages/scout?scout_id=..%2f..%2frules.dat", null, 200, "any"),
            ("pages/x?a_id=/../../../../diary", null, 404, ""), ("images/x?a_id=/../../pages/scout", null, 404, ""),
            ("pages/..%2frules.dat", null, 404, ""), ("assets/%2fetc%2fpasswd", null, 404, ""),
            ("assets/..%5cserver%5crules.dat", null, 404, ""),
            ("rules.dat", null, 404, ""), ("assets/", null, 404, ""),
        ];
        foreach ((var path, var range, var status, var text) in cases)
        {
            using var request = new HttpRequestMessage(HttpMethod.Get, path);
            if (range is not null)
                request.Headers.Range = RangeHeaderValue.Parse(range);
            using var answer = await http.SendAsync(request);
            Assert.Equal((path, status), (path, (int)answer.StatusCode));
            Assert.Equal(text, await answer.Content.ReadAsStringAsync());
            if (status < 300)
                Assert.Equal(text.Length, answer.Content.Headers.ContentLength);
        }

        foreach ((var host, var status) in new[] { ("localhost", 200), ("rebound.example", 421), ("10.0.0.7", 421) })
        {
            using var request = new HttpRequestMessage(HttpMethod.Get, "pages/scout") { Headers = { Host = host } };
            using var answer = await http.SendAsync(request);
            Assert.Equal((host, status), (host, (int)answer.StatusCode));
        }

        fixture.Switches.DamagedAsset = "0a1b";
        Assert.NotEqual("0123456789", await http.GetStringAsync(asset));
        fixture.Switches.DamagedAsset = null;
        fixture.Switches.CutBodies = true;
        await Assert.ThrowsAnyAsync<Exception>(() => http.GetStringAsync(asset));

        void Write(string path, string text)
        {
            var file = Path.Combine(fixture.ContentFolder, path);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, text);
        }
    }
}

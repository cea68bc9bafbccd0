/*
 * Checks that HTML is read into the expected blocks, and that a page shown on the screen follows
 * its links and keeps room for pictures under way. The first test uses the reader alone; the
 * others make a page, switch it on and size it before showing HTML, then measure the labels once
 * frames have run.
 */
using System.Net;
using System.Net.Sockets;
using System.Numerics;
using K7.Engine.Ui;

namespace K7.Game.Tests.ui;

/// <summary>Web pages as the game shows them.</summary>
public sealed class WebPageTests : ScreenTest
{
    private static readonly Uri Address = new("http://troupe.test/pages/news");

    /// <summary>
    /// Blocks are written as kind, text and picture address, joined by bars; (S) shows where bold
    /// text opens. Against /pages/news, "../a.png" gives /a.png.
    /// </summary>
    [Theory]
    [InlineData("<h1>News</h1>\n  Two   \n words<br> more", "Heading:News|Text:Two words\nmore")]
    [InlineData("<ul><li>one</li><li><p>two</p></li></ul>", "Item:one|Item:two")]
    [InlineData("a <b>bold</b> word<hr><small>small</small>", "Text:a (S)bold[-] word|Rule:|SmallPrint:small")]
    [InlineData("<script>alert(1)</script><style>p {}</style><p>seen", "Text:seen")]
    [InlineData("text<img src='../a.png'>", "Text:text|Picture:http://troupe.test/a.png")]
    [InlineData("", "")]
    public void A_page_is_read_in_blocks(string html, string blocks) => Assert.Equal(blocks, string.Join('|',
        PageReader.Read(html, Address, "(L)", "(S)").Select(block => $"{block.Kind}:{block.Text}{block.Picture}")));

    [Fact]
    public void Links_are_followed_where_they_stand()
    {
        var page = Make("web-page").GetComponent<PageView>()!;
        page.Object.SetActive(true);
        page.GetComponent<Widget>()!.Size = new Vector2(600, 300);
        var followed = new List<string>();
        page.Followed = link => followed.Add(link.AbsoluteUri);
        page.Show(
            "<p>Read <b>all</b> <a href='a'>about it</a> or <a href='uniwebview://change-scene?screen_id=3'>go there</a></p>",
            Address);
        Frame();

        var label = page.Object.GetComponentsInChildren<Label>().Single(label => label.Text.StartsWith("Read"));
        foreach (var word in (string[])["Read", "about", "there"])
        {
            // The caret two characters into the word gives a point inside it, which is then turned
            // from the label's coordinates into the world's.
            var place =
                label.Object.ToWorld(new Vector3(label.TextMiddle + label.Layout!.CaretAt(label.Text.IndexOf(word) + 2), 0));
            Tap(place.X, place.Y);
        }
        // The tap on "Read" adds nothing, and "a" resolves against /pages/news to /pages/a.
        Assert.Equal(["http://troupe.test/pages/a", "uniwebview://change-scene/?screen_id=3"], followed);
    }

    [Fact]
    public void A_slow_picture_keeps_its_room_until_it_comes_or_fails()
    {
        // Connections are taken but not answered, so the picture stays under way. Port 0 lets the
        // system choose a free one.
        using var slow = new TcpListener(IPAddress.Loopback, 0);
        slow.Start();
        var page = Make("web-page").GetComponent<PageView>()!;
        page.Object.SetActive(true);
        page.GetComponent<Widget>()!.Size = new Vector2(820, 600);
        page.Show($"<img src='http://{slow.LocalEndpoint}/a.png'>below", Address);
        Play(2.1);
        var label = page.Object.GetComponentsInChildren<Label>().Single(label => label.Text == "below");
        // The room is 800 * 0.22 = 176 high, and 12 more put the label 188 down.
        Assert.Equal(-800 * 0.22 - 12, label.Object.LocalPosition.Y, 0.5);

        using var asked = slow.AcceptTcpClient();
        asked.GetStream().Write("HTTP/1.1 404 Not Found\r\nContent-Length: 0\r\n\r\n"u8);
        // The 404 arrives in real time, so frames are run until the label has risen, for ten
        // seconds at most.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            Frame();
            return label.Object.LocalPosition.Y > -20;
        }, TimeSpan.FromSeconds(10)));
    }
}

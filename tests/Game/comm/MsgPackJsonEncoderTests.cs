using K7.Game.Comm;

namespace K7.Game.Tests.comm;

public sealed class MsgPackJsonEncoderTests
{
    [Theory]
    [InlineData("920190", "[1,[]]")]
    [InlineData("8201c0a16180", "{1:null,\"a\":{}}")]
    [InlineData("96c3ffd0ffccffd18000cf8000000000000000", "[true,-1,-1,255,-32768,9223372036854775808]")]
    [InlineData("94ca3f800000cbbfe0000000000000c40201ffd40100", "[1.0,-0.5,1255,]")]
    [InlineData("dc0002d90161de0000", "[\"a\",{}]")]
    public void Values_become_text(string bytes, string text) =>
        Assert.Equal(text, MsgPackJsonEncoder.MsgPackToJson(Convert.FromHexString(bytes)));
}

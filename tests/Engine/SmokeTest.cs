namespace K7.Engine.Tests; public class SmokeTest { [Fact] public void Runs() => Assert.True(true); }

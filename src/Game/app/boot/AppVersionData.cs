namespace K7.Game;

/// <summary>The program's versions, a data asset that ships with it.</summary>
[Authored]
public sealed class AppVersionData
{
    public Version verAndroid = new();
    public Version verIos = new();

    public Version Platform => verAndroid;

    [Authored]
    public sealed class Version
    {
        public AppVersion appVersion = new();

        /// <summary>The format of the local save store.</summary>
        public ushort savedataVersion;

        /// <summary>The format of the asset manifest.</summary>
        public uint manifestSupportVersion;

        public void Copy(Version other)
        {
            appVersion.Copy(other.appVersion);
            savedataVersion = other.savedataVersion;
            manifestSupportVersion = other.manifestSupportVersion;
        }
    }

    [Authored]
    public sealed class AppVersion
    {
        public int major = 1;
        public int minor;
        public int maintenance;

        public string Ver => $"{major}.{minor}.{maintenance}";

        public void Copy(AppVersion other) => (major, minor, maintenance) = (other.major, other.minor, other.maintenance);
    }
}

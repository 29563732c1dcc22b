namespace WrenfoldTools.Lessons;

/// <summary>The folders of what differs between the kinds of English.</summary>
internal static class Cultures
{
    public const string British = "en-UK";
    public const string American = "en-US";

    public static readonly string[] All = [British, American];
}

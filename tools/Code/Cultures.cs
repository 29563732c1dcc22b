namespace WrenfoldTools.Code;

/// <summary>The names of the teaching cultures, which are also the folders of assets that differ between them.</summary>
public static class Cultures
{
    public const string British = "en-UK";
    public const string American = "en-US";

    public static readonly string[] All = [British, American];
}

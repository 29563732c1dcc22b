namespace Tech.General;

/// <summary>Replaces the two characters that field names of a document database cannot hold by their wide forms.</summary>
public static class MongoEncoding
{
    private const char WideDollar = '\uFF04';
    private const char WideFullStop = '\uFF0E';

    public static string EncodeString(string raw) => raw.Replace('$', WideDollar).Replace('.', WideFullStop);

    public static string DecodeString(string coded) => coded.Replace(WideDollar, '$').Replace(WideFullStop, '.');
}
